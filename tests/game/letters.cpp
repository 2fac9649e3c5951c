// Names are the same whatever their capitals, in any script.
#include "shared/letters.h"

#include <gtest/gtest.h>

// Lowers names in Latin, Greek, Cyrillic and caseless signs, and cuts and counts them by whole
// characters.
TEST(Letters, CapitalsMakeNoDifference) {
  struct Case {
    const char *capitals, *small;
  };
  for (const auto& [capitals, small] : {Case{"ANN", "ann"},
                                        {"ÉLODIE ŒÜß", "élodie œüß"},
                                        {"ŁŹŻČĐ", "łźżčđ"},
                                        {"ΆΝΝΑ ΏΎΌ", "άννα ώύό"},
                                        {"ЖЁЇҐ", "жёїґ"},
                                        {"花子👻", "花子👻"}})
    EXPECT_EQ(letters::Lower(capitals), small);
}

TEST(Letters, AreWhole) {
  std::string name = "Ж花👻é";
  // The last round removes from an empty name, which must stay empty.
  for (const char* left : {"Ж花👻", "Ж花", "Ж", "", ""}) {
    letters::RemoveLast(name);
    EXPECT_EQ(name, left);
  }
  // Four characters, though they take 2 + 3 + 4 + 2 = 11 bytes.
  EXPECT_EQ(letters::Count("Ж花👻é"), 4u);
}
