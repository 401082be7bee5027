// Switches of corrections, which scripts set and the game reads: on from 1, off at 0 and below.
// Those without a comment are read by scripts only.
//
//   if (LuaBugDefine::HasAccGifts > 0) ...
#pragma once

#include "engine/lang/Object.h"

namespace QuvLua {

struct LuaBugDefine {
  static inline int FixedArtifactLevel = 1;
  static inline int IsClearBlessingBag = 1;
  static inline int IsCastleArmySend =
      1;  // the attacker's alliance castle sends its troops into the battle
  static inline int IsFixedPlixAtlas = -1;
  static inline int FixedMagicTrainUI = 1;
  static inline int FixedPetCultivateDesc = 1;  // descriptions open in the cultivation of pets
  static inline int FixedOverlapWhenTrain = 1;  // opening the training deselects the building
  static inline int HasCallCsActivity = 1;
  static inline int ClearOppoSoldiers = 1;
  static inline int SetAvailableArmyList = -1;
  static inline int HasAccGifts = -1;  // accelerations that replies bring are applied
  static inline int HasRestrictBattle =
      1;  // only the troops in the swap data "AvailableArmy" may fight
  static inline int FixedPetStarLevel = 1;  // a pet with a new star reads its next upgrade anew
  static inline int FixedPetLevelupManna =
      1;  // the manna for several levels is summed up level by level
  static inline int FixedStopSkillBug =
      1;  // a stopped skill is ready at once only for pets that can deal damage
  static inline int FixedStandbyPetBug = 1;  // a pet on standby has no target and looks for none
  static inline int FixedClearPvpCdBug = 1;
  static inline int FixedHeroDefensePostIcon = -1;
  static inline int FixedClearOppoRunes = 1;
  static inline int FixedEmpireSoldierCard = 1;
  static inline int HasNewPetChampion = 1;
  static inline int FixedApilinkData = 1;
  static inline int FixedSendPlunderedRes = 1;
  static inline int FixedUIPetEntranceIcon = -1;
  static inline int FixedPetMapPageNav = 1;
  static inline int FixedUICustomQueueBug = 1;
  static inline int FixedPetChampionshipResult = 1;  // the result of a championship is asked for
  static inline int FixedDefenseItemIcon = 1;
  static inline int FixedRebornPetWhenBattleEnd = -1;
  static inline int FixedPetGodWarHp =
      1;  // pets of this role have their former hit points in dungeons
  static inline int FixedPetDefenseHp = 1;  // the same for pets that defend
  static inline int FixedUIPetRaidMap = -1;
  DESCRIBED(LuaBugDefine)
};

}  // namespace QuvLua
