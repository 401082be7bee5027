/*
 * Declares the lists of places and purposes that the statistics calls take as arguments. Two of
 * the enumerations stand at global scope and get short names inside StatisticsLog through aliases;
 * the others are nested in it.
 */
#pragma once

/* Declaring an enumeration ahead of its members works because the underlying type is fixed; the
   definition below must name the same type, int. */
enum class StatisticsLog_PAY_D_RES_TYPE : int;
enum class StatisticsLog_USE_RESOURCE_WHERE_LIST : int;

/* Unknown is 7 and not 0, so a zero-initialised value reads as Building. */
enum class StatisticsLog_PAY_D_RES_TYPE : int {
  Building = 0,
  Upgrade = 1,
  Train = 2,
  Research = 3,
  FindOpponent = 4,
  Repair = 5,
  RepairAll = 6,
  Unknown = 7
};

/* Shares names with the other lists but not their numbers: Research is 9 here, 3 in
   StatisticsLog_PAY_D_RES_TYPE and 21 in PAY_DIAMOND_WHERE_LIST. The scoped enumerations stop one
   from passing for another, but a bare int loses that protection. */
enum class StatisticsLog_USE_RESOURCE_WHERE_LIST : int {
  CollectResource = 0,
  BuyBuilding = 1,
  UpgradeBuilding = 2,
  UpgradeBuildingMul = 3,
  CancelUpgrade = 4,
  TrainArmy = 5,
  CancelArmy = 6,
  TrainMagic = 7,
  CancelMagic = 8,
  Research = 9,
  Repair = 10,
  FindOpponent = 11,
  BattleResult = 12,
  Sell = 13,
  LootNatural = 14,
  GetDailyIron = 15,
  Reload = 16,
  BuyExchangeRes = 17,
  FillRes = 18,
  BattleEarned = 19,
  BattleLosted = 20,
  Mission = 21,
  Message = 22,
  Enhance = 23,
  Decompose = 24,
  BuyItem = 25,
  Compound = 26,
  UnionChallenge = 27,
  RecoveryHero = 28,
  CreateEmpire = 29,
  AccelerateResearch = 30,
  AccelerateArmy = 31,
  AccelerateUpgrade = 32,
  CompleteUpgrade = 33,
  CompleteResearch = 34,
  CompleteTrainArmy = 35,
  DeleteTraindArmy = 36,
  MoveTrainedArmy = 37,
  TrainedArmyToCompleteList = 38,
  CancelCompleteArmy = 39
};

struct StatisticsLog {
  enum class PAY_DIAMOND_WHERE_LIST : int {
    AccelerateArmy = 0,
    AccelerateResearch = 1,
    AccelerateBuilding = 2,
    buy_bag = 3,
    BuyGemBuilding = 4,
    UpgradeGemBuilding = 5,
    buy_energy = 6,
    union_donate = 7,
    buy_item = 8,
    buy_pay_item = 9,
    BuyExchangeRes = 10,
    FillRes = 11,
    FreeUpBuilder = 12,
    RecoverHeroHP = 13,
    sold_building = 14,
    login_reward = 15,
    clear_decompose = 16,
    mission = 17,
    system_award = 18,
    union_challenge = 19,
    buyAccelerate = 20,
    Research = 21,
    CreateEmpire = 22
  };
  using PAY_D_RES_TYPE = StatisticsLog_PAY_D_RES_TYPE;
  enum class S_L_KEY_LIST : int {};
  using USE_RESOURCE_WHERE_LIST = StatisticsLog_USE_RESOURCE_WHERE_LIST;
  DESCRIBED(StatisticsLog)
};
