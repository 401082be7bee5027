#include "boot/login/UpdateCompatUtility.h"
#include "base/scene/BuildSceneManager.h"
#include "boot/start/ServerConfig.h"
#include "config/modes/AchievementConfManager.h"
#include "config/modes/AcvBaseConf.h"
#include "engine/store/Settings.h"
#include "game/AtHand.h"
#include "game/objects/QELObject.h"
#include "game/objects/QELObjectID.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/player/QELAchievementData.h"
#include "game/scenes/QELCamera.h"
#include "net/requests/AssetsHelper.h"

DESCRIBE(UpdateCompatUtility) {}

namespace {

// What has run and waits for the next upload, with the player for whom it ran.
struct Pending {
  std::string version, account;
};
Static<Pending> pending;

const std::string& account() { return player().GUID; }

}  // namespace

const std::vector<UpdateCompatUtility::CompatHandler>& UpdateCompatUtility::Handlers() {
  using Site = PlatformConfig::SITE_ID;
  static const std::vector<CompatHandler> all = {
      {Site::DEVELOP, "3.10", "CheckRecommendAchievements_2014_2_26",
       &CheckRecommendAchievements_2014_2_26},
      {Site::ND91, "3.10", "CheckRecommendAchievements_2014_2_26",
       &CheckRecommendAchievements_2014_2_26}};
  return all;
}

// Versions compare as texts, in the order of their characters: "3.9" is later than "3.10".
void UpdateCompatUtility::CheckIncompatData() {
  const std::string done = Settings::text(kPrefPref + account());
  std::vector<CompatHandler> due;
  for (const CompatHandler& repair : Handlers()) {
    if (repair.Site == ServerConfig::SiteID() && repair.BundleVersion > done) due.push_back(repair);
  }
  std::ranges::stable_sort(due, {}, &CompatHandler::BundleVersion);
  for (const CompatHandler& repair : due) {
    repair.mHandler();
    *pending = {repair.BundleVersion, account()};
    Log::info("Apply compat function completed: {}", repair.name);
  }
}

void UpdateCompatUtility::Remember(const std::string& player, const std::string& version) {
  Settings::set(kPrefPref + player, version);
  Settings::save();
  Log::info("Update compat bundle version to {}", version);
}

void UpdateCompatUtility::UpdateCompatBundleVersion() {
  const Pending ran = std::exchange(*pending, {});
  if (!ran.version.empty()) Remember(ran.account, ran.version);
}

void UpdateCompatUtility::UpdateCurrentBundleVersion() {
  *pending = {};
  // Repairs are for older cities, also where the client's own versions have begun anew.
  std::string version = AssetsHelper::Instance()->SvConfig()->platformCf.bundleVersion;
  for (const CompatHandler& repair : Handlers()) version = std::max(version, repair.BundleVersion);
  Remember(account(), version);
}

namespace {

int highestLevel(BuildSceneManager& home, QELObjectID kind) {
  int highest = 0;
  for (const Ref<QELObject>& building : home.GetBuilding(kind)) {
    highest = std::max(highest, building->level());
  }
  return highest;
}

int countFrom(BuildSceneManager& home, QELObjectID kind, int level) {
  const auto buildings = home.GetBuilding(kind);
  return static_cast<int>(std::ranges::count_if(
      buildings, [&](const Ref<QELObject>& one) { return one->level() >= level; }));
}

// How far the base has come with the recommended achievement of that index; none where buildings
// do not tell.
std::optional<int> progress(BuildSceneManager& home, int index, int known) {
  struct Goal {
    QELObjectID kind;
    int level;  // that counts; 0 for any
  };
  static const std::map<int, Goal> counted = {
      {0, {BID_GoldMine, 0}},  {1, {BID_GoldStorage, 0}},  {2, {BID_Farm, 0}},
      {3, {BID_Barn, 0}},      {5, {BID_GoldMine, 0}},     {6, {BID_GoldStorage, 0}},
      {7, {BID_Farm, 0}},      {8, {BID_Barn, 0}},         {9, {BID_BallistaTower, 0}},
      {10, {BID_GoldMine, 3}}, {11, {BID_GoldStorage, 2}}, {12, {BID_Farm, 3}},
      {13, {BID_Barn, 2}},     {15, {BID_Barn, 4}},        {16, {BID_Barracks, 3}},
      {18, {BID_Shrine, 0}},   {27, {BID_Wall, 0}}};
  if (const auto goal = counted.find(index); goal != counted.end()) {
    const auto& [kind, level] = goal->second;
    return level ? countFrom(home, kind, level) : home.GetBuildingCount(kind);
  }
  switch (index) {
    case 4:
    case 14:
      return highestLevel(home, BID_TownCenter);
    case 17: {
      const int barracks = home.GetBuildingCount(BID_Barracks);
      return barracks == known + 1 ? known : barracks - 1;
    }
    case 19:
    case 21:
      return 0;
    case 20:
      return highestLevel(home, BID_EmpireCastle);
    default:
      return std::nullopt;
  }
}

}  // namespace

void UpdateCompatUtility::CheckRecommendAchievements_2014_2_26() {
  constexpr int last = 27;
  const PlayerManager& player = *PlayerManager::instance();
  BuildSceneManager& home = *QELCamera::instance()->buildSceneManager();
  const auto& rows = Conf::AchievementConfManager::Instance()->cnf_recachievement_cnfs;
  const int count = std::min(last + 1, static_cast<int>(rows.size()));
  for (int index = std::max(player.curRecAchieveIndex, 0); index < count; ++index) {
    const auto* const known = player.recAchievements.find(rows[index]->id);
    if (!known) continue;
    QELAchievementData& state = **known;
    const int value = progress(home, index, state.CurrentValue).value_or(state.CurrentValue);
    if (value == state.CurrentValue) continue;
    state.CurrentValue = value;
    state.isDirty = true;
  }
}
