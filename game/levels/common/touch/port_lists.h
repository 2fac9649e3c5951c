/*
 * Holds the tables that the touch layer looks up by name: videos to enlarge and passages that
 * blink. VideoResizeInRoom goes through the videos whenever a room comes into view, and the
 * chapter's name picks one list of passages. The rows are constant; what the story opens or closes
 * is kept elsewhere and only overrides them. Names are compared as text, so a row whose object is
 * renamed in its scene no longer has any effect.
 */
#pragma once  // What the touch layer treats specially, object by object.
#include <map>
#include <span>
#include <string>

namespace port {

// Videos that play at twice the size that their scene file gives them, when it gives them the scale listed here.
struct Video {
  // The place decides when the video is looked for, and the video's own name needn't contain it:
  // vid_lobbyext_flashback_james belongs to jamesandjessicasroomext.
  const char *place, *name;  // in a screen, without its kind, or in a chapter's inventory
  // Compared as text by its first three characters, so 1.333 stands for every scale that is
  // written with 1.3 at the start. A video with a different scale is left as it is, which also
  // keeps it from being doubled twice.
  const char* scale = "1";
};
// A place may have many rows, and all of them are gone through. A row whose video isn't in the
// scene at that moment is skipped, so its order here doesn't matter.
inline constexpr Video VIDEOS[] = {
    {"cellar", "vid_cellar_angry_ghosts", "1.333"},
    {"hotelgrounds", "vid_hotelgrounds_intro", "1.333"},
    {"hotelgrounds", "vid_hotelgrounds_outro", "1.333"},
    {"hotelgrounds", "vid_chapeldoor_handle"},
    {"hotelgrounds", "vid_chapeldoor_screwdriver"},
    {"jamesroom", "vid_drawerchest_screwdriver"},
    {"rachelsroom", "vid_table_bulb_qz"},
    {"rachelsroom", "vid_table_glove"},
    {"rachelsroom", "vid_safe_safespinner"},
    {"level2_inv", "vid_deploy_inv_brokenlantern_fire"},
    {"level2_inv", "vid_deploy_inv_brokenlantern_lighter"},
    {"level2_inv", "vid_deploy_inv_box_bottle"},
    {"level2_inv", "vid_deploy_inv_box_key"},
    {"level2_inv", "vid_deploy_inv_box_acid_qz"},
    {"level2_inv", "vid_deploy_inv_box_rust"},
    {"beyondthelabyrinth", "vid_beyondthelabyrinth_valve_water"},
    {"beyondthelabyrinth", "vid_beyondthelabyrinth_water_cycle"},
    {"beyondthelabyrinth", "vid_beyondthelabyrinth_water_cycle_3"},
    {"beyondthelabyrinth", "vid_beyondthelabyrinth_valve"},
    {"jamesroom2", "vid_cabinettop_screwdriver"},
    {"jamesroom2", "vid_lamp2_bulb"},
    {"strangeroom", "vid_strangeroom_outro_2", "1.333"},
    {"strangeroom", "vid_waterfall_water_cycle"},
    {"strangeroom", "vid_waterfall_bucket"},
    {"strangeroom", "vid_fireplace_fire"},
    {"strangeroom", "vid_fireplace_bucket"},
    {"strangeroom", "vid_fireplace_fireplace_qz"},
    {"attic", "vid_attic_ghosts_released", "1.333"},
    {"basement", "vid_roots_jug"},
    {"hotelroof", "vid_hotelroof_fall", "1.333"},
    {"hotelroof", "vid_hotelroof_outro_3", "1.333"},
    {"strangeroom3", "vid_strangeroom3_transition", "1.333"},
    {"levelext_inv", "vid_deploy_inv_twigsext_burner"},
    {"levelext_inv", "vid_deploy_inv_twigsext_burner_start"},
    {"homeext", "vid_homeext_outro_4", "1.333"},
    {"behindlabyrinthext", "vid_behindlabyrinthext_water_cycle"},
    {"behindlabyrinthext", "vid_waterext_water_cycle"},
    {"behindlabyrinthext", "vid_waterext_water_magic"},
    {"behindlabyrinthext", "vid_waterext_toy_qz"},
    {"behindlabyrinthext", "vid_waterext_vase"},
    {"behindlabyrinthext", "vid_waterext_magic_bottle"},
    {"behindlabyrinthext", "vid_waterext_paint_start"},
    {"behindlabyrinthext", "vid_waterext_paint"},
    {"betweenworldsext", "vid_betweenworldsext_intro_4", "1.333"},
    {"betweenworldsext", "vid_betweenworldsext_flashback_life", "1.333"},
    {"betweenworldsext", "vid_briefcaseswithpatternsext_rust"},
    {"jamesandjessicasroomext", "vid_lobbyext_flashback_james", "1.333"},
    {"jamesatticext", "vid_jamesatticext_return_of_james", "1.333"},
    {"lobbyext", "vid_lobbyext_flashback_ritual", "1.333"},
};

// Passages that blink, a list for each chapter.
struct Passage {
  // The first needs its prefix, because GrmLightOn compares it with the whole name of the screen.
  // The second must be without one, because it is added to the gate's name as it stands: rm_lobby
  // and cellar would give grm_lobby_cellar.
  const char *screen, *to;
  // Holds until the story reports a change for this highlight. The passage from rm_lobby to
  // hotelgrounds blinks at the first visit; after GrmEventLightOff for
  // grm_lobby_hotelgrounds_focus it no longer does.
  bool open = false;  // from the start; the others once the story has opened them
};
// clang-format off
inline constexpr Passage PASSAGES_1[] = {
    {"ho_prediction", "hotelgrounds"},
    {"ho_rachelssecret", "rachelsroom"},
    {"ho_truth", "concerthall"},
    {"mg_avoidtrap", "hotelgrounds"},
    {"mg_conversation", "lobby"},
    {"rm_cellar", "jamesroom", true},
    {"rm_hotelgrounds", "lobby"},
    {"rm_jamesroom", "lobby", true},
    {"rm_jamesroom", "cellar"},
    {"rm_lobby", "hotelgrounds", true},
    {"rm_lobby", "jamesroom"},
    {"rm_lobby", "rachelsroom"},
    {"rm_rachelsroom", "lobby", true},
    {"rm_rachelsroom", "concerthall"},
};
// Used while the chapter is level2. Each direction is a row of its own: the way from
// rm_hotelneighborhood to the chapel is open from the start, while the way back from rm_chapel
// waits for the story.
inline constexpr Passage PASSAGES_2[] = {
    {"ho_beauty", "strangeroom"},
    {"ho_inmirror", "jamesroom2"},
    {"ho_stainedglass", "chapel"},
    {"mg_road", "hotelneighborhood"},
    {"mg_stones", "catacombs"},
    {"mg_valentine", "chapel"},
    {"rm_beyondthelabyrinth", "hotelneighborhood", true},
    {"rm_beyondthelabyrinth", "catacombs"},
    {"rm_catacombs", "beyondthelabyrinth", true},
    {"rm_catacombs", "strangeroom"},
    {"rm_chapel", "hotelneighborhood"},
    {"rm_hotelneighborhood", "lobby2"},
    {"rm_hotelneighborhood", "beyondthelabyrinth"},
    {"rm_hotelneighborhood", "chapel", true},
    {"rm_jamesroom2", "lobby2", true},
    {"rm_lobby2", "hotelneighborhood", true},
    {"rm_lobby2", "jamesroom2"},
    {"rm_strangeroom", "catacombs", true},
};
// Used while the chapter is level3. On entering rm_concerthall3 the way to rachelsroom3 blinks at
// once, but the one to the attic only after GrmEventLightOn has been called with
// grm_concerthall3_attic_focus. Both ways out of rm_lobby3 start closed.
inline constexpr Passage PASSAGES_3[] = {
    {"ho_forgottenstuff", "attic"},
    {"ho_mummy", "basement"},
    {"mg_drawing", "rachelsroom3"},
    {"mg_mystery", "lobby3"},
    {"mg_ritual", "attic"},
    {"rm_attic", "concerthall3", true},
    {"rm_attic", "hotelroof"},
    {"rm_basement", "lobby3", true},
    {"rm_concerthall3", "rachelsroom3", true},
    {"rm_concerthall3", "attic"},
    {"rm_hotelroof", "attic", true},
    {"rm_lobby3", "basement"},
    {"rm_lobby3", "rachelsroom3"},
    {"rm_rachelsroom3", "lobby3", true},
    {"rm_rachelsroom3", "concerthall3"},
};
// Used while the chapter is levelext. As in the other lists, no passage out of an ho or mg screen
// is open from the start. A highlight's name has to be unique within its list, since find_passage
// takes the first row that fits.
inline constexpr Passage PASSAGES_EXT[] = {
    {"ho_celebrationext", "hotelvicinityext"},
    {"ho_everythingforpetext", "betweenworldsext"},
    {"ho_lunchext", "jameshouseext"},
    {"ho_storageext", "jamesandjessicasroomext"},
    {"mg_addressext", "hotelvicinityext"},
    {"mg_homeext", "jamesatticext"},
    {"mg_hopscotchext", "behindlabyrinthext"},
    {"mg_moonlightext", "ancientforestext"},
    {"rm_ancientforestext", "hotelvicinityext"},
    {"rm_behindlabyrinthext", "lobbyext", true},
    {"rm_behindlabyrinthext", "ancientforestext"},
    {"rm_betweenworldsext", "lobbyext"},
    {"rm_hotelvicinityext", "ancientforestext", true},
    {"rm_jamesandjessicasroomext", "lobbyext", true},
    {"rm_jamesatticext", "jameshouseext", true},
    {"rm_jameshouseext", "jamesatticext"},
    {"rm_lobbyext", "jamesandjessicasroomext"},
    {"rm_lobbyext", "behindlabyrinthext"},
};
// clang-format on

// Any other has those of the first.
inline std::map<std::string, std::span<const Passage>> passages = {
    {"level1", PASSAGES_1}, {"level2", PASSAGES_2}, {"level3", PASSAGES_3}, {"levelext", PASSAGES_EXT}};

}  // namespace port
