#include "core/StatisticsLog.h"

DESCRIBE_ENUM(StatisticsLog_PAY_D_RES_TYPE) {
  MEMBERS(Building, Upgrade, Train, Research, FindOpponent, Repair, RepairAll, Unknown);
}

DESCRIBE_ENUM(StatisticsLog_USE_RESOURCE_WHERE_LIST) {
  MEMBERS(CollectResource, BuyBuilding, UpgradeBuilding, UpgradeBuildingMul, CancelUpgrade,
          TrainArmy, CancelArmy, TrainMagic, CancelMagic, Research, Repair, FindOpponent,
          BattleResult, Sell, LootNatural, GetDailyIron, Reload, BuyExchangeRes, FillRes,
          BattleEarned, BattleLosted, Mission, Message, Enhance, Decompose, BuyItem, Compound,
          UnionChallenge, RecoveryHero, CreateEmpire, AccelerateResearch, AccelerateArmy,
          AccelerateUpgrade, CompleteUpgrade, CompleteResearch, CompleteTrainArmy, DeleteTraindArmy,
          MoveTrainedArmy, TrainedArmyToCompleteList, CancelCompleteArmy);
}

DESCRIBE(StatisticsLog) {}

DESCRIBE_ENUM(StatisticsLog::PAY_DIAMOND_WHERE_LIST) {
  MEMBERS(AccelerateArmy, AccelerateResearch, AccelerateBuilding, buy_bag, BuyGemBuilding,
          UpgradeGemBuilding, buy_energy, union_donate, buy_item, buy_pay_item, BuyExchangeRes,
          FillRes, FreeUpBuilder, RecoverHeroHP, sold_building, login_reward, clear_decompose,
          mission, system_award, union_challenge, buyAccelerate, Research, CreateEmpire);
}

DESCRIBE_ENUM(StatisticsLog::S_L_KEY_LIST) { MEMBERS(); }
