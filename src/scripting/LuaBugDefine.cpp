/*
 * Registers the static switches of LuaBugDefine by name for the reflection system, through which
 * scripts get at them. A switch added to the struct needs an entry in this list too; without one
 * the game can read it but scripts cannot set it.
 */
#include "scripting/LuaBugDefine.h"

namespace QuvLua {

DESCRIBE(LuaBugDefine) {
  STATICS(FixedArtifactLevel, IsClearBlessingBag, IsCastleArmySend, IsFixedPlixAtlas,
          FixedMagicTrainUI, FixedPetCultivateDesc, FixedOverlapWhenTrain, HasCallCsActivity,
          ClearOppoSoldiers, SetAvailableArmyList, HasAccGifts, HasRestrictBattle,
          FixedPetStarLevel, FixedPetLevelupManna, FixedStopSkillBug, FixedStandbyPetBug,
          FixedClearPvpCdBug, FixedHeroDefensePostIcon, FixedClearOppoRunes, FixedEmpireSoldierCard,
          HasNewPetChampion, FixedApilinkData, FixedSendPlunderedRes, FixedUIPetEntranceIcon,
          FixedPetMapPageNav, FixedUICustomQueueBug, FixedPetChampionshipResult,
          FixedDefenseItemIcon, FixedRebornPetWhenBattleEnd, FixedPetGodWarHp, FixedPetDefenseHp,
          FixedUIPetRaidMap);
}

}  // namespace QuvLua
