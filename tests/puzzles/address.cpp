// The rings of the road map: what a turn carries along, what wins, and what a save may hold.
#include "levels/levelext/mg_addressext/address.h"

#include <gtest/gtest.h>

// Follows piece 2 from ring to ring: ring 1 brings it to slot 6, four of the five turns of ring 2
// take it on by way of 3, 4, 7 and 11, the fifth to 10, and ring 3 takes it over to 13.
TEST(Address, ARingHandsItsPieceOnToItsNeighbours) {
  address::State state = {address::IN_ORDER};
  for (const auto& [ring, slot] : {std::pair{1, 6}, {2, 3}, {2, 4}, {2, 7}, {2, 11}, {2, 10}, {3, 13}}) {
    state.turn(ring);
    EXPECT_EQ(state.piece_on(slot), 2) << slot;
    EXPECT_TRUE(state.valid());
  }
}

// The pairs are slots counted from 1. An exchange that still wins shows that the two pieces are
// alike in colour.
TEST(Address, OnlyTheColoursCount) {
  const struct {
    int a, b;
    bool solved;
  } exchanges[] = {{1, 8, true}, {12, 15, true}, {6, 10, true}, {2, 3, false}, {13, 10, false}, {11, 6, false}};
  for (const auto& [a, b, solved] : exchanges) {
    address::State state = {address::IN_ORDER};
    std::swap(state.pieces[a - 1], state.pieces[b - 1]);
    EXPECT_EQ(state.solved(), solved) << a << " and " << b;
  }
}

// 0 and 16 are no pieces, and 9 would be there twice.
TEST(Address, ASaveHoldsEachPieceOnce) {
  for (const int stranger : {0, 9, 16}) {
    address::State state;
    state.pieces[0] = stranger;
    EXPECT_FALSE(state.valid()) << stranger;
  }
}
