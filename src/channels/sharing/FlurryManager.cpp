/*
 * Finds the one FlurryManager inside the UISingletonManager and registers the names of its events.
 */
#include "channels/sharing/FlurryManager.h"

#include "ui/windows/UISingletonManager.h"

DESCRIBE(FlurryManager, Component) {}

Ref<FlurryManager> FlurryManager::Instance() {
  // Callers have to expect null as long as the holder does not exist.
  if (!UISingletonManager::IsCreated()) return nullptr;
  return UISingletonManager::Instance()->Singleton<FlurryManager>();
}

DESCRIBE_ENUM(FlurryManager::FEvent) {
  // Listed in the order of the values, from LoadingTime as 0 to AntiAddiction as 41.
  MEMBERS(LoadingTime, Player, LoadFinished, CutScenesOne, CutScenesTwo, TutorialFinished, FirstPvp,
          FirstPve, UpgradeCastleToLv2, ClickIcon, PvpSearch, PveSearch, ChangeOpponent,
          StartBattle, EndBattle, PvpBattleSucceed, PvpBattleFailed, CollectResource,
          CreateBuilding, UpgradeBuilding, UpgradeWall, UpgradeArmy, AccelerateArmy,
          AccelerateBuilding, BuyHut, DonateEmpire, AccelerateResearch, BuyResource, BuyShield,
          BuyGift, ChallengeSingleDungeon, ChallengeEmpireDungeon, DonateEmpireStar,
          OpenNoticeTimes, ClickHeroIcons, PvpLossArmy, PveBattleSucceed, PveBattleFailed,
          OfflinePoint, LoginTime, LuxuryBuildings, AntiAddiction);
}
