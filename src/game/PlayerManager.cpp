/*
 * Holds the session's shared game data and gives access to it through one instance. The
 * constructor creates the records that must exist at once, for the player, the opponent, the
 * battle, the guild and single play. onWake then makes the component the instance, registers Init
 * with the data loader and sets the player's site. Code that asks for the instance before onWake
 * has run gets null, so the component has to wake before its users.
 */
#include "game/PlayerManager.h"

#include "config/items/ItemLimitedConfManager.h"
#include "alliance/GuildDetailData.h"
#include "battle_session/replay/BattleData.h"
#include "boot/GameDataLoader.h"
#include "boot/ServerConfig.h"
#include "core/ZVGdb.h"
#include "game/PlayerData.h"
#include "modes/SinglePlayData.h"

DESCRIBE(VipShipData) { FIELDS(vipShop); }

// These are the members' real names, so spellings such as announcemnets and CaesarReqiredPoint
// have to be used as they stand.
DESCRIBE(PlayerManager, Component) {
  PARTS(Player, Opponent, battleData, playerRank, worldRank, caesarRank, guildRank, guildDetail,
        guildJoin, guildSearch, fastBattleLog, battleLog, mails, achievements, recAchievements,
        curRecAchieveIndex, items, announcemnets, invitePlayers, singleData, feedbackDataList,
        EmpireRankAwardTime, PlayerRankAwardTime, CaesarRankAwardTime, PetRankAwardTime,
        CaesarReqiredPoint, curPlayerRank, mLadderCfg, mLadderUpdate, WonderData);
}

// Set only by the first component to wake; instance() reads it and never creates one.
static Static<Ref<PlayerManager>> instance_;

// Does not create a manager: without one it writes a log line on each call and returns null, so
// early callers have to check the result.
PlayerManager* PlayerManager::instance() {
  if (!*instance_) {
    ZVTools::ZVGdb::L("PlayerManage is singleton, please add the script to a gameobject.");
  }
  return *instance_;
}

// Player and Opponent are two separate records, so loading an opponent does not touch the player's
// data. All five objects exist before onWake, which relies on this when it writes to Player.
PlayerManager::PlayerManager()
    : Player(std::make_shared<PlayerData>()),
      Opponent(std::make_shared<PlayerData>()),
      battleData(std::make_shared<BattleData>()),
      guildDetail(std::make_shared<GuildDetailData>()),
      singleData(std::make_shared<SinglePlayData>()) {}

void PlayerManager::onWake() {
  // The first component stays the instance. A second one returns here, so it registers no callback
  // and leaves its SITE_ID alone; it is not removed, and its own records are not the ones that
  // instance() leads to.
  if (*instance_) {
    ZVTools::ZVGdb::L("PlayerManage is singleton, please add the script only once!");
    return;
  }
  *instance_ = this;
  // Init is handed over as a callback bound to this object and is not called here, so what it sets
  // up must not be expected right after onWake.
  GameDataLoader::RegisterCallback({this, &PlayerManager::Init});
  // Only the player's record gets the site of this server; the opponent's is left as it was
  // created. ServerConfig has to know the site by the time this component wakes.
  Player->SITE_ID = ServerConfig::IntSiteID();
}

void PlayerManager::Init() { NOT_BUILT(); }

// Replaces the whole of items with what the configuration manager holds at this moment, so a
// repeated call adds no duplicates but drops earlier changes to the member.
void PlayerManager::InitItems() { items = Conf::ItemLimitedConfManager::Instance()->Items(); }

void PlayerManager::InitAchievements() { NOT_BUILT(); }

void PlayerManager::UpdateRecAchievements(const std::vector<int>& /*ids*/,
                                          bool /*recordWhenDoIt*/) {
  NOT_BUILT();
}

void PlayerManager::UpdateRecAchievements(const std::vector<int>& /*ids*/, int /*level*/) {
  NOT_BUILT();
}

void PlayerManager::UpdateRecAchievements(const std::vector<int>& /*ids*/,
                                          const std::vector<int>& /*requireLevels*/,
                                          int /*objectID*/) {
  NOT_BUILT();
}

void PlayerManager::SetItemData(const std::shared_ptr<Conf::QELItemConf>& /*item*/) { NOT_BUILT(); }

std::shared_ptr<Conf::QELItemConf> PlayerManager::GetItemData(int /*objectID*/) const {
  NOT_BUILT();
}

int PlayerManager::CheckBattleLogTipsCount() const { NOT_BUILT(); }

int PlayerManager::CheckMailTipsCount() const { NOT_BUILT(); }

int PlayerManager::CheckNewsCount() const { NOT_BUILT(); }

int PlayerManager::CheckAllLogTipsCount() const { NOT_BUILT(); }

Resource PlayerManager::GetArmyTrainResource(int /*avatarId*/, int /*level*/) const { NOT_BUILT(); }

void PlayerManager::SetVipShops(const std::shared_ptr<JsonMap>& /*map*/) { NOT_BUILT(); }

void PlayerManager::SetVipShops(int /*vipShop*/) { NOT_BUILT(); }

void PlayerManager::CheckTutDungeon() { NOT_BUILT(); }
