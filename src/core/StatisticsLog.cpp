/*
 * Describes the statistics types: member names for four enumerations and the list of constants of
 * StatisticsLog, along with the definitions of its methods. The two enumerations at global scope
 * are described under their full names, while the method signatures use the shorter aliases from
 * the class. The key list names payDiamond, netError and useResource, the same names as three of
 * the reporting methods.
 */
#include "core/StatisticsLog.h"

DESCRIBE_ENUM(StatisticsLog_PAY_D_RES_TYPE) {
  MEMBERS(Building, Upgrade, Train, Research, FindOpponent, Repair, RepairAll, Unknown);
}

// Repeats the enumerators of the header in the same order, so counting from 0 the name at position
// 20, BattleLosted, is the value 20. An enumerator added there belongs here as well.
DESCRIBE_ENUM(StatisticsLog_USE_RESOURCE_WHERE_LIST) {
  MEMBERS(CollectResource, BuyBuilding, UpgradeBuilding, UpgradeBuildingMul, CancelUpgrade,
          TrainArmy, CancelArmy, TrainMagic, CancelMagic, Research, Repair, FindOpponent,
          BattleResult, Sell, LootNatural, GetDailyIron, Reload, BuyExchangeRes, FillRes,
          BattleEarned, BattleLosted, Mission, Message, Enhance, Decompose, BuyItem, Compound,
          UnionChallenge, RecoveryHero, CreateEmpire, AccelerateResearch, AccelerateArmy,
          AccelerateUpgrade, CompleteUpgrade, CompleteResearch, CompleteTrainArmy, DeleteTraindArmy,
          MoveTrainedArmy, TrainedArmyToCompleteList, CancelCompleteArmy);
}

DESCRIBE(StatisticsLog) {
  CONSTANTS(GUID, SITE_ID, SERVER_ID, CENTER_LEVEL, DEVICE_TYPE, SERVER_URL, IS_TUT,
            STATISTICS_LOG_KEY, VALUE, WHERE, TARGET, CURR_GEM, TARGET_LEVEL, RES_TYPE, RES_NUM,
            RES_USE_TYPE, CURR_RES, IS_ADD);
}

StatisticsLog* StatisticsLog::instance() { NOT_BUILT(); }

// The last two arguments are optional, which keeps a missing text apart from an empty one:
// std::nullopt and "" are different values here.
void StatisticsLog::payDiamond(PAY_DIAMOND_WHERE_LIST /*where*/, const std::string& /*target*/,
                               int /*num*/, const std::optional<std::string>& /*targetLevel*/,
                               const std::optional<std::string>& /*param*/) {
  NOT_BUILT();
}

// The flag isAdd stands between two optional texts. A string literal in its place would still
// compile, since a pointer converts to bool, so count the arguments when changing a call.
void StatisticsLog::useResource(USE_RESOURCE_WHERE_LIST /*where*/, const std::string& /*target*/,
                                Resource /*resType*/, int /*num*/,
                                const std::optional<std::string>& /*targetLevel*/, bool /*isAdd*/,
                                const std::optional<std::string>& /*param*/) {
  NOT_BUILT();
}

// Takes its place from PAY_D_RES_TYPE and not from the longer list that payDiamond uses. The two
// int arguments, resourceNum and num, are told apart by position alone, and swapped values would
// compile.
void StatisticsLog::payDiamondBuyExchangeRes(PAY_D_RES_TYPE /*rWhere*/, Resource /*resType*/,
                                             int /*resourceNum*/, const std::string& /*target*/,
                                             int /*num*/,
                                             const std::optional<std::string>& /*targetLevel*/) {
  NOT_BUILT();
}

// Here the place is free text and not an enumeration. The number and the type of the error are
// neighbouring ints, so their order matters.
void StatisticsLog::netError(const std::string& /*where*/, int /*errorId*/, int /*errorType*/,
                             const std::optional<std::string>& /*param*/) {
  NOT_BUILT();
}

void StatisticsLog::sLog(S_L_KEY_LIST /*key*/, const std::string& /*value*/) { NOT_BUILT(); }

std::string StatisticsLog::getV(const std::string& /*key*/, const std::string& /*value*/) {
  NOT_BUILT();
}

std::string StatisticsLog::addS(const std::string& /*a*/, const std::string& /*b*/) { NOT_BUILT(); }

void StatisticsLog::check() { NOT_BUILT(); }

bool StatisticsLog::checkMod(S_L_KEY_LIST /*key*/) { NOT_BUILT(); }

// Same order as in the header, from AccelerateArmy at 0 to CreateEmpire at 22. Names in lower case
// with underscores stand beside capitalised ones, and the spelling is part of the name.
DESCRIBE_ENUM(StatisticsLog::PAY_DIAMOND_WHERE_LIST) {
  MEMBERS(AccelerateArmy, AccelerateResearch, AccelerateBuilding, buy_bag, BuyGemBuilding,
          UpgradeGemBuilding, buy_energy, union_donate, buy_item, buy_pay_item, BuyExchangeRes,
          FillRes, FreeUpBuilder, RecoverHeroHP, sold_building, login_reward, clear_decompose,
          mission, system_award, union_challenge, buyAccelerate, Research, CreateEmpire);
}

DESCRIBE_ENUM(StatisticsLog::S_L_KEY_LIST) { MEMBERS(payDiamond, netError, useResource); }
