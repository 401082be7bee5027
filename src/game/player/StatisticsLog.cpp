/*
 * Builds usage records as the query part of an address and fetches one address per record. The
 * calls for gems, resources and network errors first ask checkMod whether their kind is sent, then
 * chain pairs with add and hand the text to send, which puts the device's and player's pairs in
 * front. Both checkMod and send begin with check, which fills the shared ids and passLog at its
 * first call, so later records repeat what was found then. The settings are loaded when first
 * needed; without them nothing leaves the device.
 */
#include "game/player/StatisticsLog.h"

#include "base/buildings/TownCenter.h"
#include "base/scene/BuildSceneManager.h"
#include "boot/start/GameDataLoader.h"
#include "boot/start/ServerConfig.h"
#include "engine/web/Form.h"
#include "engine/web/WebRequest.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/player/Purse.h"
#include "game/player/StatisticsLogConfig.h"
#include "game/scenes/QELCamera.h"
#include "net/requests/AssetsHelper.h"
#include "tutorial/TutRoot.h"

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

DESCRIBE(StatisticsLog) {
  CONSTANTS(GUID, SITE_ID, SERVER_ID, CENTER_LEVEL, DEVICE_TYPE, SERVER_URL, IS_TUT,
            STATISTICS_LOG_KEY, VALUE, WHERE, TARGET, CURR_GEM, TARGET_LEVEL, RES_TYPE, RES_NUM,
            RES_USE_TYPE, CURR_RES, IS_ADD);
}

namespace {

// Joins with "&" even when the record is still empty: "k=netError" becomes "k=netError&v=3", while
// "" becomes "&v=3". The second form is what a `param` tail has to look like.
void add(std::string& record, const char* name, const std::string& value) {
  record = StatisticsLog::addS(record, StatisticsLog::getV(name, value));
}

// The pair that opens a record, so the pairs added after it have something in front of their "&".
std::string recordOf(StatisticsLog::S_L_KEY_LIST key) {
  return StatisticsLog::getV(StatisticsLog::STATISTICS_LOG_KEY, enumText(key));
}

// Null without a manager or without a player in it; callers must test it.
const PlayerData* signedIn() {
  const PlayerManager* manager = PlayerManager::instance();
  return manager ? manager->Player.get() : nullptr;
}

// Any missing link on the way from the camera to the town center gives 0, so a record can be sent
// from a scene that has no home base.
int townCenterLevel() {
  const QELCamera* camera = QELCamera::instance();
  const Ref<BuildSceneManager> home = camera ? camera->buildSceneManager() : nullptr;
  const Ref<TownCenter> center = home ? home->townCenter() : nullptr;
  return center ? center->level() : 0;
}

bool holds(const auto& list, const auto& value) {
  return std::ranges::find(list, value) != list.end();
}

}  // namespace

StatisticsLog* StatisticsLog::instance() {
  static Static<StatisticsLog> instance;
  return &instance.get();
}

// The pair for gems holds the balance at the moment of this call, so it depends on the caller
// whether the payment is already taken off. `param` is appended as it is: it must begin with "&"
// and have its values escaped, as add and getV do it.
void StatisticsLog::payDiamond(PAY_DIAMOND_WHERE_LIST where, const std::string& target, int num,
                               const std::optional<std::string>& targetLevel,
                               const std::optional<std::string>& param) {
  const PlayerData* payer = signedIn();
  // The player is tested first, so a call without one does not use up the single run of check.
  if (!payer || !checkMod(S_L_KEY_LIST::payDiamond)) return;
  std::string record = recordOf(S_L_KEY_LIST::payDiamond);
  add(record, WHERE, enumText(where));
  add(record, VALUE, std::to_string(num));
  add(record, TARGET, target);
  if (targetLevel) add(record, TARGET_LEVEL, *targetLevel);
  add(record, CURR_GEM, std::to_string(payer->GetGem()));
  send(record + param.value_or(""));
}

void StatisticsLog::useResource(USE_RESOURCE_WHERE_LIST where, const std::string& target,
                                Resource resType, int num,
                                const std::optional<std::string>& targetLevel, bool isAdd,
                                const std::optional<std::string>& param) {
  const PlayerData* user = signedIn();
  // Gems are turned away here, as payDiamond has a record of its own for them.
  if (!user || resType == RESOURCE_Diamond || !checkMod(S_L_KEY_LIST::useResource)) return;
  std::string record = recordOf(S_L_KEY_LIST::useResource);
  add(record, WHERE, enumText(where));
  add(record, RES_TYPE, enumText(resType));
  add(record, VALUE, std::to_string(num));
  add(record, TARGET, target);
  if (targetLevel) add(record, TARGET_LEVEL, *targetLevel);
  // Only gold, food and iron have their stock looked up in the purse; for other kinds the pair
  // says -1.
  const bool counted =
      resType == RESOURCE_Gold || resType == RESOURCE_Food || resType == RESOURCE_Iron;
  add(record, CURR_RES, std::to_string(counted ? Purse::amountOf(*user, resType) : -1));
  // The pair is there for gains only; a record without it is spending.
  if (isAdd) add(record, IS_ADD, "1");
  send(record + param.value_or(""));
}

// Buying 500 iron for 5 gems for an upgrade gives a payDiamond record with v=5 and the tail
// resN=500, resUT=Upgrade, then a useResource record with v=500, tag=Upgrade and iA=1. Each passes
// checkMod by itself, so settings may let through one and drop the other.
void StatisticsLog::payDiamondBuyExchangeRes(PAY_D_RES_TYPE rWhere, Resource resType,
                                             int resourceNum, const std::string& target, int num,
                                             const std::optional<std::string>& targetLevel) {
  // Starts empty on purpose: the first add then leads with "&", which payDiamond needs, since it
  // adds no separator before the tail.
  std::string bought;
  add(bought, RES_TYPE, enumText(resType));
  add(bought, RES_NUM, std::to_string(resourceNum));
  add(bought, RES_USE_TYPE, enumText(rWhere));
  payDiamond(PAY_DIAMOND_WHERE_LIST::BuyExchangeRes, target, num, targetLevel, bought);
  useResource(USE_RESOURCE_WHERE_LIST::BuyExchangeRes, enumText(rWhere), resType, resourceNum,
              targetLevel, true);
}

// Needs no player, so errors can be recorded before anyone is signed in. Id 7 with the text
// "timeout" is sent as tag=7timeout.
void StatisticsLog::netError(const std::string& where, int errorId, int errorType,
                             const std::optional<std::string>& text) {
  if (!checkMod(S_L_KEY_LIST::netError)) return;
  std::string record = recordOf(S_L_KEY_LIST::netError);
  add(record, WHERE, where);
  add(record, VALUE, std::to_string(errorType));
  add(record, TARGET, std::to_string(errorId) + text.value_or(""));
  send(record);
}

// Skips checkMod, but send still drops the text when passLog is set or when there are no settings
// or no server address.
void StatisticsLog::sLog(S_L_KEY_LIST key, const std::string& text) {
  send(getV(STATISTICS_LOG_KEY, enumText(key) + text));
}

// The value is escaped here, so an "&" inside a target cannot split the pair. Text that already
// went through this must be joined with addS, not passed in as a value again.
std::string StatisticsLog::getV(const std::string& key, const std::string& value) {
  return Form().add(key, value).encoded();
}

std::string StatisticsLog::addS(const std::string& a, const std::string& b) { return a + "&" + b; }

// A load that yields nothing leaves `config` null, so the next call tries again; callers must
// expect null.
StatisticsLogConfig* StatisticsLog::settings() {
  if (!config) config = GameDataLoader::Load<StatisticsLogConfig>(StatisticsLogConfig::RES_NAME);
  return config;
}

void StatisticsLog::check() {
  if (isCheck) return;
  isCheck = true;
  // Taken before the player is tested, so the device type is known in records without a player
  // too.
  deviceType = App::info().platform;
  const PlayerData* sender = signedIn();
  if (!sender || !settings()) return;
  gUID = sender->GUID;
  sID = sender->SITE_ID;
  serVer_ID = sender->SERVER_ID;
  // One match in any of the three lists is enough to silence the device for the run.
  passLog = holds(config->passSiteId, sID) || holds(config->passServerId, serVer_ID) ||
            holds(config->passDeviceType, deviceType);
}

// Kinds are sent only if `allowMod` lists them: with the default list payDiamond passes and
// netError does not. If a kind is listed twice, the first entry counts. Without settings it
// answers true, but send stops the record anyway.
bool StatisticsLog::checkMod(S_L_KEY_LIST key) {
  check();
  if (!settings()) return true;
  const auto allowed = std::ranges::find(config->allowMod, key, &AllowMod::mod);
  // The test against the end must stay first, as the others read the entry that was found.
  return allowed != config->allowMod.end() && !holds(allowed->passSiteId, sID) &&
         !holds(allowed->passServerId, serVer_ID);
}

// Gives "ServerUrl?u=..&si=..&se=..&cl=..&dt=..", then su and tt where they apply, then the
// record. The "?" is added here, so the setting must not bring its own.
void StatisticsLog::send(const std::string& record) {
  check();
  if (passLog || !settings() || config->ServerUrl.empty()) return;
  std::string address = config->ServerUrl + "?" + getV(GUID, gUID);
  add(address, SITE_ID, std::to_string(sID));
  add(address, SERVER_ID, std::to_string(serVer_ID));
  add(address, CENTER_LEVEL, std::to_string(townCenterLevel()));
  add(address, DEVICE_TYPE, enumText(deviceType));
  const ServerConfig* server = AssetsHelper::Instance()->SvConfig();
  // The pair is left out, not sent empty, while no game server address is known.
  if (server && !server->socketCf.socketIp.empty()) {
    add(address, SERVER_URL, server->socketCf.socketIp);
  }
  if (TutRoot::sTutorialMode()) add(address, IS_TUT, "1");
  // addS and not add, because the record is already made of escaped pairs.
  WebRequest::get(addS(address, record))->send();
}

DESCRIBE_ENUM(StatisticsLog::PAY_DIAMOND_WHERE_LIST) {
  MEMBERS(AccelerateArmy, AccelerateResearch, AccelerateBuilding, buy_bag, BuyGemBuilding,
          UpgradeGemBuilding, buy_energy, union_donate, buy_item, buy_pay_item, BuyExchangeRes,
          FillRes, FreeUpBuilder, RecoverHeroHP, sold_building, login_reward, clear_decompose,
          mission, system_award, union_challenge, buyAccelerate, Research, CreateEmpire);
}

DESCRIBE_ENUM(StatisticsLog::S_L_KEY_LIST) { MEMBERS(payDiamond, netError, useResource); }
