// Switches of corrections, which scripts set and the game reads: on from 1, off at 0 and below.
// Those without a comment are read by scripts only.
//
//   if (LuaBugDefine::Instance()->HasAccGifts > 0) ...
#pragma once

#include "core/patterns/Singleton.h"

namespace QuvLua {

class LuaBugDefine : public Gof::Singleton<LuaBugDefine> {
 public:
  int FixedArtifactLevel = 1;
  int IsClearBlessingBag = 1;
  int IsCastleArmySend = 1;  // the attacker's alliance castle sends its troops into the battle
  int IsFixedPlixAtlas = -1;
  int FixedMagicTrainUI = 1;
  int FixedPetCultivateDesc = 1;  // descriptions open in the cultivation of pets
  int FixedOverlapWhenTrain = 1;  // opening the training deselects the building
  int HasCallCsActivity = 1;
  int ClearOppoSoldiers = 1;  // the opponent's alliance castle can be emptied
  int SetAvailableArmyList = -1;
  int HasAccGifts = -1;          // accelerations that replies bring are applied
  int HasRestrictBattle = 1;     // only the troops in the swap data "AvailableArmy" may fight
  int FixedPetStarLevel = 1;     // a pet with a new star reads its next upgrade anew
  int FixedPetLevelupManna = 1;  // the manna for several levels is summed up level by level
  int FixedStopSkillBug = 1;  // a stopped skill is ready at once only for pets that can deal damage
  int FixedStandbyPetBug = 1;  // a pet on standby has no target and looks for none
  int FixedClearPvpCdBug = 1;
  int FixedHeroDefensePostIcon = -1;
  int FixedClearOppoRunes = 1;  // the home base forgets the opponent's wall runes
  int FixedEmpireSoldierCard = 1;
  int HasNewPetChampion = 1;
  int FixedApilinkData = 1;
  int FixedSendPlunderedRes = 1;
  int FixedUIPetEntranceIcon = -1;
  int FixedPetMapPageNav = 1;
  int FixedUICustomQueueBug = 1;
  int FixedPetChampionshipResult = 1;  // the result of a championship is asked for
  int FixedDefenseItemIcon = 1;
  int FixedRebornPetWhenBattleEnd = -1;
  int FixedPetGodWarHp = 1;   // pets of this role have their former hit points in dungeons
  int FixedPetDefenseHp = 1;  // the same for pets that defend
  int FixedUIPetRaidMap = -1;
  DESCRIBED(LuaBugDefine)
};

}  // namespace QuvLua
