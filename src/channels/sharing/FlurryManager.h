// Events that an analysis of players could use. No service is connected and nothing leaves the
// client.
#pragma once

#include "engine/object/Component.h"

class FlurryManager : public Component {
 public:
  enum class FEvent : int {
    LoadingTime = 0,
    Player = 1,
    LoadFinished = 2,
    CutScenesOne = 3,
    CutScenesTwo = 4,
    TutorialFinished = 5,
    FirstPvp = 6,
    FirstPve = 7,
    UpgradeCastleToLv2 = 8,
    ClickIcon = 9,
    PvpSearch = 10,
    PveSearch = 11,
    ChangeOpponent = 12,
    StartBattle = 13,
    EndBattle = 14,
    PvpBattleSucceed = 15,
    PvpBattleFailed = 16,
    CollectResource = 17,
    CreateBuilding = 18,
    UpgradeBuilding = 19,
    UpgradeWall = 20,
    UpgradeArmy = 21,
    AccelerateArmy = 22,
    AccelerateBuilding = 23,
    BuyHut = 24,
    DonateEmpire = 25,
    AccelerateResearch = 26,
    BuyResource = 27,
    BuyShield = 28,
    BuyGift = 29,
    ChallengeSingleDungeon = 30,
    ChallengeEmpireDungeon = 31,
    DonateEmpireStar = 32,
    OpenNoticeTimes = 33,
    ClickHeroIcons = 34,
    PvpLossArmy = 35,
    PveBattleSucceed = 36,
    PveBattleFailed = 37,
    OfflinePoint = 38,
    LoginTime = 39,
    LuxuryBuildings = 40,
    AntiAddiction = 41
  };

  static Ref<FlurryManager> Instance();  // none before the holder of all singletons is there

  void Init() {}
  void StartFlurry() {}
  void FlushFlurry() {}
  void StartGame() {}
  void EnterGame() {}
  void OnStartSession() {}
  void OnEndSession() {}
  void LogEvent(FEvent /*evt*/) {}
  void LogEvent(FEvent /*evt*/, const std::string& /*key*/, const std::string& /*value*/) {}
  void LogEvent(const std::string& /*name*/) {}
  void LogEvent(const std::string& /*name*/, const std::string& /*key*/,
                const std::string& /*value*/) {}
  DESCRIBED(FlurryManager)
};
