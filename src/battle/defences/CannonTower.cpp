/*
 * Adds a second ring and achievement counts to the base towers, with each override calling the
 * base first. The cannon finds its ring node by name when it wakes, sizes it from the attack
 * component, and shows it at the same moments as the base shows the range ring. A tower without
 * that node skips all of this.
 */
#include "battle/defences/CannonTower.h"

#include "battle/units/AttackComponent.h"
#include "engine/object/Node.h"
#include "game/player/PlayerManager.h"

DESCRIBE(CannonTower, Defence) {}

void CannonTower::onWake() {
  Defence::onWake();
  forbidRanageBG = node().find("ForbidRangeRoot");
}

void CannonTower::InitWithPredefinedData() {
  Defence::InitWithPredefinedData();
  // The range is a radius, so a forbidden range of 3 gives a ring 6 wide. The base call has to
  // come first, since it fills the attack component.
  const float width = 2 * mAttackComponent->forbidRange();
  if (forbidRanageBG) forbidRanageBG->localScale({width, 1, width});
}

void CannonTower::ShowForbidden(bool show) {
  if (forbidRanageBG) forbidRanageBG->active(show);
}

void CannonTower::Init(const std::shared_ptr<ObjectData>& data) {
  Defence::Init(data);
  ShowForbidden(false);
}

void CannonTower::Reset() {
  Defence::Reset();
  ShowForbidden(false);
}

void CannonTower::Build(const MapPos& leftTop) {
  Defence::Build(leftTop);
  ShowForbidden(true);
}

void CannonTower::Select() {
  Defence::Select();
  ShowForbidden(true);
  PlayMarker(forbidRanageBG, "AttackRangeAppear");
}

void CannonTower::UnSelect() {
  Defence::UnSelect();
  // The ring stays active here, because the disappearing clip plays on its child.
  ShowForbidden(true);
  PlayMarker(forbidRanageBG, "AttackRangeDisappear");
}

void CannonTower::CompleteUpgrade() {
  Defence::CompleteUpgrade();
  PlayerManager::instance()->UpdateRecAchievements({34, 56}, {1, 1}, objectID);
}

DESCRIBE(ArcherTower, Defence) {}

void ArcherTower::CompleteUpgrade() {
  Defence::CompleteUpgrade();
  PlayerManager::instance()->UpdateRecAchievements({40, 54, 68}, {1, 1, 1}, objectID);
}

DESCRIBE(AntiAirTower, Defence) {}

void AntiAirTower::CompleteUpgrade() {
  Defence::CompleteUpgrade();
  PlayerManager::instance()->UpdateRecAchievements({57, 71}, {1, 1}, objectID);
}
