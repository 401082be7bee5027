// What the game scene shows: the own base, a battle, another player's base, a replay.
#pragma once

enum GameMode : int {
  MODE_Build = 0,
  MODE_Battle = 1,
  MODE_PVP_Battle = 2,
  MODE_Friend = 3,
  MODE_Replay = 4,
  Mode_Challenge = 5,
  Mode_CustomMap = 6,
  Mode_Wonder = 7,
  Mode_PetDungeon = 8,
  Mode_PetPvp = 9,
  Mode_PetReplay = 10,
};

// At home and on visits the player's windows are open to him, and act on his own things.
constexpr bool isInCity(GameMode mode) { return mode == MODE_Build || mode == MODE_Friend; }
