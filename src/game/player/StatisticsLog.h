// Usage records for the statistics server: gems spent, resources spent and gained, network errors.
// Each record is one address that is fetched; nothing waits for it and no reply is read.
#pragma once

#include "game/player/Resource.h"

enum class Platform;
struct StatisticsLogConfig;

// What resources that were bought with gems were for.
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

// Where resources went or came from; also the kinds of action in the action log and in the rules
// for uploads.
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

class StatisticsLog {
 public:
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
  using USE_RESOURCE_WHERE_LIST = StatisticsLog_USE_RESOURCE_WHERE_LIST;
  enum class S_L_KEY_LIST : int { payDiamond = 0, netError = 1, useResource = 2 };

  // Names of the pairs in the address.
  static constexpr const char* GUID = "u";
  static constexpr const char* SITE_ID = "si";
  static constexpr const char* SERVER_ID = "se";
  static constexpr const char* CENTER_LEVEL = "cl";
  static constexpr const char* DEVICE_TYPE = "dt";
  static constexpr const char* SERVER_URL = "su";
  static constexpr const char* IS_TUT = "tt";
  static constexpr const char* STATISTICS_LOG_KEY = "k";
  static constexpr const char* VALUE = "v";
  static constexpr const char* WHERE = "whe";
  static constexpr const char* TARGET = "tag";
  static constexpr const char* CURR_GEM = "cg";
  static constexpr const char* TARGET_LEVEL = "tagL";
  static constexpr const char* RES_TYPE = "resT";
  static constexpr const char* RES_NUM = "resN";
  static constexpr const char* RES_USE_TYPE = "resUT";
  static constexpr const char* CURR_RES = "cR";
  static constexpr const char* IS_ADD = "iA";
  static constexpr const char* TARGET_GROUP_ID = "tagG";

  static StatisticsLog* instance();

  // `param` is a further tail of the address: addS("", getV(RES_NUM, "5")).
  void payDiamond(PAY_DIAMOND_WHERE_LIST where, const std::string& target, int num,
                  const std::optional<std::string>& targetLevel = {},
                  const std::optional<std::string>& param = {});
  void useResource(USE_RESOURCE_WHERE_LIST where, const std::string& target, Resource resType,
                   int num, const std::optional<std::string>& targetLevel = {}, bool isAdd = false,
                   const std::optional<std::string>& param = {});
  // Gems paid for missing resources: one record for the gems and one for the resources.
  void payDiamondBuyExchangeRes(PAY_D_RES_TYPE rWhere, Resource resType, int resourceNum,
                                const std::string& target, int num,
                                const std::optional<std::string>& targetLevel = {});
  // The text follows the error's id in the same pair.
  void netError(const std::string& where, int errorId, int errorType,
                const std::optional<std::string>& text = {});
  // Sends a text, right behind the name of the key, whatever the settings say of that.
  void sLog(S_L_KEY_LIST key, const std::string& text);

  // "key=value", the value escaped as addresses need it.
  static std::string getV(const std::string& key, const std::string& value);
  static std::string addS(const std::string& a, const std::string& b);  // "a&b"

 private:
  void check();  // takes the player's ids, once in a run
  bool checkMod(S_L_KEY_LIST key);
  StatisticsLogConfig* settings();
  void send(const std::string& record);

  bool isCheck = false;
  bool passLog = false;  // no record of this device is sent
  std::string gUID;
  int sID = 0, serVer_ID = 0;
  Platform deviceType{};
  Ref<StatisticsLogConfig> config;
  DESCRIBED(StatisticsLog)
};
