/*
 * Keeps the two player records and the lists that a session gathers around them, such as rankings,
 * logs, mails and achievements, behind one live component. Waking registers Init with
 * GameDataLoader; Init empties the lists, after which InitAchievements and InitItems fill theirs
 * from the tables. Game events then move the recommended achievements forward, each update ending
 * in a report to SnsGameManager. The remaining methods answer questions from this state: how many
 * entries are unread, which resource a troop costs, and whether a hint or guide is due.
 */
#include "game/player/PlayerManager.h"

#include "alliance/guild/GuildDetailData.h"
#include "base/scene/BuildSceneManager.h"
#include "battle_session/replay/BattleData.h"
#include "battle_session/replay/BattleLogData.h"
#include "boot/start/GameDataLoader.h"
#include "boot/start/ServerConfig.h"
#include "config/core/GameSettingsConfManager.h"
#include "config/items/ItemLimitedConfManager.h"
#include "config/items/QELItemConf.h"
#include "config/modes/AchievementConfManager.h"
#include "config/modes/AcvBaseConf.h"
#include "config/modes/DungeonConfManager.h"
#include "config/units/AvatarConf.h"
#include "config/units/AvatarConfManager.h"
#include "core/json/JsonDataReflector.h"
#include "core/logs/ZVGdb.h"
#include "engine/store/Settings.h"
#include "game/OpenInTurn.h"
#include "game/layouts/LevelSaveData.h"
#include "game/objects/QELObject.h"
#include "game/player/PlayerData.h"
#include "game/player/QELAchievementData.h"
#include "game/player/SaveDataManager.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/QuvGameManager.h"
#include "l10n/LangMappingKeys.h"
#include "modes/campaign/SinglePlayData.h"
#include "net/session/SnsGameManager.h"
#include "social/profile/Announcement.h"
#include "social/profile/QELMailData.h"
#include "tutorial/RecAchArrowRoot.h"
#include "ui/hud/BuildUI.h"

DESCRIBE(VipShipData) { FIELDS(vipShop); }

DESCRIBE(PlayerManager, Component) {
  PARTS(Player, Opponent, battleData, playerRank, worldRank, caesarRank, guildRank, guildDetail,
        guildJoin, guildSearch, fastBattleLog, battleLog, mails, achievements, recAchievements,
        curRecAchieveIndex, items, announcemnets, invitePlayers, singleData, feedbackDataList,
        EmpireRankAwardTime, PlayerRankAwardTime, CaesarRankAwardTime, PetRankAwardTime,
        CaesarReqiredPoint, curPlayerRank, mLadderCfg, mLadderUpdate, WonderData);
}

// Logs and returns an empty reference while no manager is awake, so early callers have to test the
// result.
Ref<PlayerManager> PlayerManager::instance() {
  if (!*live<PlayerManager>) {
    ZVTools::ZVGdb::L("PlayerManage is singleton, please add the script to a gameobject.");
  }
  return *live<PlayerManager>;
}

PlayerManager::PlayerManager()
    : Player(std::make_shared<PlayerData>()),
      Opponent(std::make_shared<PlayerData>()),
      battleData(std::make_shared<BattleData>()),
      guildDetail(std::make_shared<GuildDetailData>()),
      singleData(std::make_shared<SinglePlayData>()) {}

void PlayerManager::onWake() {
  // A second component returns before it registers anything, so the first stays the live one and
  // its Init is not registered twice.
  if (*live<PlayerManager>) {
    ZVTools::ZVGdb::L("PlayerManage is singleton, please add the script only once!");
    return;
  }
  *live<PlayerManager> = this;
  GameDataLoader::RegisterCallback({this, &PlayerManager::Init});
  Player->SITE_ID = ServerConfig::IntSiteID();
}

// Starts the session data anew but keeps the objects of Player and Opponent, so references to
// those two stay valid. The battle, alliance and single-player data are replaced, and pointers
// taken earlier still lead to the old objects.
void PlayerManager::Init() {
  battleData = std::make_shared<BattleData>();
  guildDetail = std::make_shared<GuildDetailData>();
  singleData = std::make_shared<SinglePlayData>();
  playerRank.clear();
  worldRank.clear();
  caesarRank.clear();
  guildRank.clear();
  guildJoin.clear();
  guildSearch.clear();
  fastBattleLog.clear();
  battleLog.clear();
  mails.clear();
  achievements.clear();
  recAchievements.clear();
  announcemnets.clear();
  invitePlayers.clear();
  feedbackDataList.clear();
  // An mTutDungeon of 0 makes CheckTutDungeon read the stored setting again, under the key of
  // whichever account is then logged in.
  curRecAchieveIndex = curPlayerRank = mTutDungeon = 0;
  mLadderUpdate = nullptr;
  items = nullptr;
  if (const Ref<LevelSaveData> campaign = LevelSaveData::Instance()) campaign->ForgetStars();
}

// Progress that begins anew, for each row of a table.
template <class Row>
static void begin(PlayerManager::Achievements& progress,
                  const std::vector<std::shared_ptr<Row>>& rows) {
  for (const std::shared_ptr<Row>& row : rows) {
    std::shared_ptr<QELAchievementData>& one = progress[row->id];
    // An existing object is reset and not replaced, so pointers to it remain valid. Running this
    // twice does no harm beyond clearing the progress again.
    if (!one) one = std::make_shared<QELAchievementData>();
    one->Id = row->id;
    one->CurrentValue = 0;
    one->CompletedStep = 0;
    one->isDirty = false;
  }
}

// Fills both sets with one entry for each table row. It has to run after Init, which clears them,
// and before any update, because an id without an entry is ignored.
void PlayerManager::InitAchievements() {
  const auto* const tables = Conf::AchievementConfManager::Instance();
  begin(achievements, tables->cnf_achievement_cnfs);
  begin(recAchievements, tables->cnf_recachievement_cnfs);
}

// One that is still open gets its new value, and the HUD tells of it.
static void progress(PlayerManager& player, int id, const std::function<int(int)>& value) {
  const auto* const found = player.recAchievements.find(id);
  // Ids that are unknown or already completed are passed over silently. The callback gets the
  // present value, so the same code serves for counting up and for replacing.
  if (!found || (*found)->CompletedStep != 0) return;
  (*found)->CurrentValue = value((*found)->CurrentValue);
  (*found)->isDirty = true;
  const Ref<BuildUI> hud = QuvGameManager::instance()->buildUI;
  // The HUD may be absent; the progress is kept even so, and only the popup is left out.
  if (hud) hud->ShowRecAchPopup();
}

// Adds 1 to each id that counts. With recordWhenDoIt only the current row's id does: if that row
// has id 7, the ids 5 and 7 move only 7 forward. Once curRecAchieveIndex is past the last row
// there is nothing to compare with, and all the ids count.
void PlayerManager::UpdateRecAchievements(const std::vector<int>& ids, bool recordWhenDoIt) {
  const auto& rows = Conf::AchievementConfManager::Instance()->cnf_recachievement_cnfs;
  const auto next = static_cast<std::size_t>(curRecAchieveIndex);
  for (const int id : ids) {
    if (recordWhenDoIt && next < rows.size() && rows[next]->id != id) continue;
    progress(*this, id, [](int present) { return present + 1; });
  }
  // Sent once after the loop and not for each id, even when no achievement has changed.
  SnsGameManager::instance()->SendMissionData(nullptr);
}

// The level replaces the value and is not added to it, so reporting the same level twice changes
// nothing.
void PlayerManager::UpdateRecAchievements(const std::vector<int>& ids, int level) {
  for (const int id : ids) progress(*this, id, [level](int) { return level; });
  SnsGameManager::instance()->SendMissionData(nullptr);
}

// Sets each achievement to the number of buildings of one kind that have reached its level. Ids
// and levels are paired by position, and surplus entries of the longer list are ignored. The
// camera and its build scene must exist, as neither is tested.
void PlayerManager::UpdateRecAchievements(const std::vector<int>& ids,
                                          const std::vector<int>& requireLevels, int objectID) {
  const auto buildings = QELCamera::instance()->buildSceneManager()->GetBuilding(objectID);
  for (std::size_t i = 0; i < ids.size() && i < requireLevels.size(); ++i) {
    // Buildings of levels 3, 5 and 6 give a count of 2 for a required level of 5. The count is
    // taken afresh each time, so it can also fall.
    const auto count = std::count_if(
        buildings.begin(), buildings.end(),
        [&](const Ref<QELObject>& one) { return one && one->level() >= requireLevels[i]; });
    progress(*this, ids[i], [count](int) { return static_cast<int>(count); });
  }
  SnsGameManager::instance()->SendMissionData(nullptr);
}

// Replaces the entry with the same objectID by the object passed. An item that the list does not
// hold is not added.
void PlayerManager::SetItemData(const std::shared_ptr<Conf::QELItemConf>& item) {
  if (!items) return;
  for (std::shared_ptr<Conf::QELItemConf>& one : *items) {
    if (one->objectID != item->objectID) continue;
    one = item;
    return;
  }
}

std::shared_ptr<Conf::QELItemConf> PlayerManager::GetItemData(int objectID) const {
  // Until loading is complete the answer is null, even if the list already holds the item.
  if (!items || !SnsGameManager::instance()->IsLoadDataComplete) return nullptr;
  for (const std::shared_ptr<Conf::QELItemConf>& one : *items) {
    if (static_cast<int>(one->objectID) == objectID) return one;
  }
  return nullptr;
}

// Counts entries strictly newer than the stored time: with 100 stored, the times 90, 100 and 120
// give 1. The entries must not be null.
template <class T>
static int newerThanRead(const std::vector<std::shared_ptr<T>>& list,
                         SaveDataManager::SAVETIMESTAMP type) {
  const int read = SaveDataManager::instance()->LoadTimeStamp(type);
  return static_cast<int>(std::count_if(list.begin(), list.end(),
                                        [read](const auto& one) { return one->TimeStamp > read; }));
}

int PlayerManager::CheckBattleLogTipsCount() const {
  return newerThanRead(battleLog, SaveDataManager::SAVETIMESTAMP::BattleLog);
}

int PlayerManager::CheckMailTipsCount() const {
  return newerThanRead(mails, SaveDataManager::SAVETIMESTAMP::Mail);
}

int PlayerManager::CheckNewsCount() const {
  return newerThanRead(announcemnets, SaveDataManager::SAVETIMESTAMP::News);
}

// News is left out of this sum and has to be asked for through CheckNewsCount.
int PlayerManager::CheckAllLogTipsCount() const {
  return CheckMailTipsCount() + CheckBattleLogTipsCount();
}

Resource PlayerManager::GetArmyTrainResource(int avatarId, int level) const {
  const auto troop = Conf::AvatarConfManager::Instance()->GetConf(QELObjectID(avatarId));
  if (!troop || troop->upgradeData.empty()) return RESOURCE_Food;
  // The cost of a step stands in the row of the level it leads to, so level 3 asks for row 4. A
  // troop without rows is answered with food above.
  return troop->upgradeData.level(level + 1)->upgradeResource;
}

// Replaces the ship data as a whole and shows no hint, even if the ship is there afterwards. The
// overload with a number is the one that announces it.
void PlayerManager::SetVipShops(const std::shared_ptr<JsonMap>& map) {
  mShipData = VqJson::JsonDataReflector::Instance()->getCustomObjectFromJsonData<VipShipData>(map);
}

void PlayerManager::SetVipShops(int vipShop) {
  // Has to be worked out before vipShop is overwritten, because it compares the old state with the
  // new one. Only the change from absent to present is announced; a further positive value stays
  // quiet.
  const bool arrives = !IsVipShipOnline() && vipShop > 0;
  if (!mShipData) mShipData = std::make_shared<VipShipData>();
  mShipData->vipShop = vipShop;
  if (!arrives) return;
  using Conf::LangMappingKeys;
  tellInTurn(LangMappingKeys::Hint_Aft_UnlockedExtra(), LangMappingKeys::Tit_Aft_UnlockedExtra());
}

// Starts the guide once for each account on this device. In mTutDungeon, 0 stands for not shown as
// far as known, -1 for due now and 1 for shown. The GUID must be set before the call, as it is
// part of the key.
void PlayerManager::CheckTutDungeon() {
  if (!Conf::GameSettingsConfManager::Instance()->HasArtifact()) return;
  const std::string key = Player->GUID + "_TutDungeon";
  if (mTutDungeon == 0) mTutDungeon = Settings::integer(key);
  // While the stage is incomplete the value stays 0 and the method returns below, so a later call
  // checks again.
  if (mTutDungeon == 0 && Conf::DungeonConfManager::Instance()->IsStageComplete("Stage5")) {
    mTutDungeon = -1;
  }
  if (mTutDungeon >= 0) return;
  RecAchArrowRoot::StartGuide("10000");
  mTutDungeon = 1;
  // Stored as 1, which the next session reads back, so the guide does not start again.
  Settings::set(key, 1);
}

// What an earlier login bought and could not report ends with it: nobody pays for it now.
void PlayerManager::InitItems() {
  // Init sets the list to null, so this must run after it. If the table gives no list, items stays
  // null, and both SetItemData and GetItemData allow for that.
  items = Conf::ItemLimitedConfManager::Instance()->Items();
  if (!items) return;
  for (const std::shared_ptr<Conf::QELItemConf>& item : *items) item->isDirty = -1;
}
