#include "base/scene/HomeBase.h"

#include "base/scene/BuildSceneManager.h"
#include "battle/effects/EffectManager.h"
#include "battle_session/scenes/HighLimitSceneManger.h"
#include "config/core/GameSettingsConfManager.h"
#include "core/QELUtility.h"
#include "core/logs/ZVGdb.h"
#include "engine/anim/Particles.h"
#include "engine/object/Node.h"
#include "engine/time/Routine.h"
#include "game/AtHand.h"
#include "game/buildings/QELBuilding.h"
#include "game/map/AStarPath.h"
#include "game/map/MapManager.h"
#include "game/objects/QELObjectID.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/player/QELAchievementData.h"
#include "game/scenes/QuvGameManager.h"
#include "net/session/SnsGlobal.h"
#include "ui/above_objects/ResourceCount.h"
#include "ui/hud/BuildUI.h"

namespace home {


BuildUI& hud() { return *QuvGameManager::instance()->buildUI; }

static void achieve(int id, const std::function<int(int present)>& progress) {
  const auto* entry = PlayerManager::instance()->achievements.find(id);
  if (!entry || !*entry) return;
  QELAchievementData& achievement = **entry;
  achievement.CurrentValue = progress(achievement.CurrentValue);
  achievement.isDirty = true;
  if (sceneAs<BuildSceneManager>()) hud().CheckAchievemnet();
}

void setAchievement(int id, int value) {
  achieve(id, [value](int) { return value; });
}

void addToAchievement(int id, int change) {
  achieve(id, [change](int present) { return present + change; });
}

void raiseAchievement(int id, int value) {
  const auto* entry = PlayerManager::instance()->achievements.find(id);
  if (entry && *entry && (*entry)->CurrentValue < value) setAchievement(id, value);
}

void putDown(QELBuilding& building, const MapPos& cell) {
  building.InitRect(cell);
  building.node().position(QELUtility::LeftTopToBuildingPos(building.BuildingRect()) +
                           Vec3::up() * QELBuilding::yMoveOffset);
  MapManager::instance()->UpdateGraph(&building, building.BuildingRect(), true);
  AStarPath::instance()->UpdateGraph(building.ColliderRect(), building.objectID, true);
  building.operateState(QELBuilding::OperateState::Static);
}

void logMissingRow(const QELObject& object) {
  ZVTools::ZVGdb::E("error: predefined data not found by objectID " + enumText(object.objectID));
}

void reportDeal(const QELObject& object, Resource resource, int amount) {
  if (!Conf::GameSettingsConfManager::Instance()->HasCheckGoldFood()) return;
  SnsGlobal::instance()->BuildingDeal(object.objectID, object.level(), resource, amount);
}

void removeForGood(const QELObject& object) {
  std::vector<int>& removed = player().deleteBuildingList;
  if (std::find(removed.begin(), removed.end(), object.uID) == removed.end()) {
    removed.push_back(object.uID);
  }
}

void unselect(const Node& node) {
  const Ref<BuildSceneManager> scene = sceneAs<BuildSceneManager>();
  if (!scene || scene->Selected().get() != &node) return;
  scene->Selected(nullptr);
  scene->UpdateBuildingOperate();
}

void showCount(const QELObject& object, Resource resource, int count) {
  object.node().getOrAdd<ResourceCount>()->Init(object.UIYOffset(), resource, count,
                                                object.node().position());
}

static Routine endLoot(Ref<Particles> loot) {
  co_await seconds(2);
  if (loot) EffectManager::instance()->UnSpawnLootObject(&loot->node());
}

void showDailyGain(const QELObject& object, Resource resource, int count) {
  const Vec3 place = object.node().position() + Vec3::up() * object.UIYOffset();
  EffectManager& effects = *EffectManager::instance();
  const Ref<Particles> loot =
      resource == RESOURCE_Iron ? effects.EffectLootIron(place) : effects.EffectLootHonor(place);
  showCount(object, resource, count);
  SnsGlobal::instance()->run(endLoot(loot));  // it may outlive the object
}

}  // namespace home
