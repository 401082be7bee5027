/*
 * Gathers the steps that buildings of the home base share. The three calls for achievements end in
 * achieve, which alone changes a value, marks it for saving and tells the popup and the HUD. The
 * others place a building in the grids, note its removal, drop the selection or show a gain above
 * an object. They keep no state of their own and work on the game's managers and the player's
 * data.
 */
#include "base/scene/HomeBase.h"

#include "base/buildings/TownCenter.h"
#include "base/scene/BuildSceneManager.h"
#include "battle/effects/EffectManager.h"
#include "battle_session/scenes/HighLimitSceneManger.h"
#include "config/modes/AcvBaseConf.h"
#include "engine/anim/Particles.h"
#include "engine/object/Node.h"
#include "engine/time/Routine.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/buildings/QELBuilding.h"
#include "game/map/AStarPath.h"
#include "game/map/MapManager.h"
#include "game/objects/QELObjectID.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/player/QELAchievementData.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/QuvGameManager.h"
#include "net/session/SnsGlobal.h"
#include "tutorial/PopupAchievementUI.h"
#include "tutorial/TutRoot.h"
#include "ui/above_objects/ResourceCount.h"
#include "ui/hud/BuildUI.h"

namespace home {

BuildUI& hud() { return *QuvGameManager::instance()->buildUI; }

// Counts the targets already reached: with targets of 10, 50 and 100 a value of 60 gives 2.
// Without a row there are no steps, so no popup can follow.
static int stepsOf(QELAchievementData& achievement) {
  const auto row = achievement.AcvConf();
  if (!row) return 0;
  return static_cast<int>(std::ranges::count_if(
      row->CompleteValue(), [&](int target) { return achievement.CurrentValue >= target; }));
}

// The new value is worked out from the present one by the function passed in, so setting and
// adding share the same checks. An unchanged value ends the call before anything is marked or
// shown.
static void achieve(int id, const std::function<int(int present)>& progress) {
  const auto* entry = PlayerManager::instance()->achievements.find(id);
  // A battle of the tutorial, or a map in the editor.
  const bool borrowed =
      (TutRoot::sTutorialMode() && inBattleScene()) || SnsGlobal::instance()->isEditMode;
  if (!entry || !*entry || borrowed) return;
  QELAchievementData& achievement = **entry;
  const int value = progress(achievement.CurrentValue);
  if (value == achievement.CurrentValue) return;
  // Has to be counted before the new value is stored, because the popup plays only when the change
  // passes a further target: from 45 to 55 with a target of 50, but not from 55 to 60.
  const int steps = stepsOf(achievement);
  achievement.CurrentValue = value;
  achievement.isDirty = true;
  const Ref<PopupAchievementUI> popup = SnsGlobal::instance()->popupAchievement;
  if (popup && stepsOf(achievement) > steps) popup->Play(*entry);
  // The buttons are refreshed only when the home base is the active scene.
  if (QELCamera::ActiveScene<BuildSceneManager>()) hud().CheckAchievemnet();
}

void setAchievement(int id, int value) {
  achieve(id, [value](int) { return value; });
}

// The sum is made in 64 bits and capped, so a value near INT_MAX stays there instead of turning
// negative.
void addToAchievement(int id, int change) {
  achieve(id, [change](int present) {
    return int(std::min<std::int64_t>(std::int64_t{present} + change, INT_MAX));
  });
}

// Compares first and leaves equal or lower values alone, which suits records such as a highest
// level.
void raiseAchievement(int id, int value) {
  const auto* entry = PlayerManager::instance()->achievements.find(id);
  if (entry && *entry && (*entry)->CurrentValue < value) setAchievement(id, value);
}

void putDown(QELBuilding& building, const MapPos& cell) {
  // Must come first: the position and the grid entries below are taken from the rectangle it sets.
  building.InitRect(cell);
  building.node().position(QELUtility::LeftTopToBuildingPos(building.BuildingRect()) +
                           Vec3::up() * QELBuilding::yMoveOffset);
  MapManager::instance()->UpdateGraph(&building, building.BuildingRect(), true);
  AStarPath::instance()->UpdateGraph(building.ColliderRect(), building.objectID, true);
  building.operateState(QELBuilding::OperateState::Static);
}

void logMissingRow(const QELObject& object) {
  Log::error("error: predefined data not found by objectID {}", enumText(object.objectID));
}

// Each uID is listed once, so a second call for the same object changes nothing.
void removeForGood(const QELObject& object) {
  std::vector<int>& removed = player().deleteBuildingList;
  if (std::find(removed.begin(), removed.end(), object.uID) == removed.end()) {
    removed.push_back(object.uID);
  }
}

void unselect(const Node& node) {
  const Ref<BuildSceneManager> scene = QELCamera::ActiveScene<BuildSceneManager>();
  if (!scene || scene->Selected().get() != &node) return;
  // Cleared before the update, so that the buttons are worked out for no selection.
  scene->Selected(nullptr);
  scene->UpdateBuildingOperate();
}

// The object keeps one ResourceCount, which is set up again for each new number.
void showCount(const QELObject& object, Resource resource, int count) {
  object.node().getOrAdd<ResourceCount>()->Init(object.UIYOffset(), resource, count,
                                                object.node().position());
}

void showDailyGain(const QELObject& object, Resource resource, int count) {
  const Vec3 place = object.node().position() + Vec3::up() * object.UIYOffset();
  EffectManager& effects = *EffectManager::instance();
  // Iron has its own effect; every other resource gets the one for honor.
  const Ref<Particles> loot =
      resource == RESOURCE_Iron ? effects.EffectLootIron(place) : effects.EffectLootHonor(place);
  showCount(object, resource, count);
  effects.ShowBriefly(loot);
}

}  // namespace home
