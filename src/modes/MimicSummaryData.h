/*
 * Declares the plain data structs for mimic war players, buffs and battle status. None of them has
 * a base class, so there is no common type through which they could be handled together.
 */
#pragma once

namespace MimicWar {

struct MimicAvatar {
  DESCRIBED(MimicAvatar)
};

struct MimicBattleStatus {
  DESCRIBED(MimicBattleStatus)
};

struct MimicBuffer {
  DESCRIBED(MimicBuffer)
};

struct MimicPlayerData {
  DESCRIBED(MimicPlayerData)
};

struct MimicPlayerStatus {
  DESCRIBED(MimicPlayerStatus)
};

struct MimicReadyData {
  DESCRIBED(MimicReadyData)
};

struct MimicSummaryData {
  DESCRIBED(MimicSummaryData)
};

struct MimicWarBuffers {
  DESCRIBED(MimicWarBuffers)
};

}  // namespace MimicWar
