#pragma once  // The machine, the window and the build that the game runs on.
#include <string>
#include <vector>

#include "platform/scene.h"

namespace device {

// ---- Display
double app_width();  // 1024, or more in wide-screen mode
bool full_screen();
bool wide_screen();
bool system_cursor();
int performance_mode();      // 0 full, 1 reduced
double gamma();              // 0.5 to 1.5
void set_full_screen(bool);  // setters act at once and may be refused: read back
void set_wide_screen(bool);
void set_system_cursor(bool);
void set_performance_mode(int);
void set_gamma(double);
bool full_screen_forced_at_start();
bool has_picture(const std::string& path);  // a file, or something that stands in for it
void release_graphics(const scene::Name&);
void purge_resources();

// ---- Build and configuration
std::string platform();  // pc, mac, ios or android
std::string platform_version();
std::string project_version();
bool developer_build();
bool in_editor();
std::string setting(const std::string& key);  // of the configuration; "" when unset
double frame_rate();
void trace(const std::string& line);  // to the debug output
void warn(const std::string& line);   // something is missing or wrong: a fault in the game or its data
double random();                      // 0 to 1, 1 excluded

// ---- Phone services; on a desktop they answer as a phone without them would
std::string expansion_state();  // download, error, ready, or "" where there is none
bool start_allowed();
int consent();
void set_consent(int);
std::string personal_data();
void delete_personal_data();
std::string language();
std::string model();
void keep_awake(bool);
void warn_performance();
void request_rating();
void request_feedback();
void analytics(int code, const std::vector<Value>& details = {});

// ---- What the player's desktop is asked for; false when it failed
bool open_support_page();
bool open_terms_page();
bool open_privacy_page();
bool open_page(const std::string& address);
bool copy_to_documents(const std::string& path);
std::string documents_folder();  // where that goes, as the player knows it: Documents/Marrowgate
bool install_screensaver(const std::string& path);

// ---- No chapter uses this

bool tablet();

}  // namespace device
