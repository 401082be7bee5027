/*
 * Describes the class that stands between SceneManager and the concrete scenes without a battle.
 * Army counts are returned by value as ArmyCounts, whereas AddCampMilitary takes the caller's
 * counts by reference, so one set can be passed along and added to.
 */
#include "game/LowLimitSceneManager.h"

DESCRIBE(LowLimitSceneManager, SceneManager) {}

void LowLimitSceneManager::AttachStateMachine(QELObject* /*object*/) { NOT_BUILT(); }

void LowLimitSceneManager::Select(Node* /*object*/) { NOT_BUILT(); }

void LowLimitSceneManager::UnSelect() { NOT_BUILT(); }

LowLimitSceneManager::ArmyCounts LowLimitSceneManager::GetMilitary() { NOT_BUILT(); }

void LowLimitSceneManager::AddCampMilitary(ArmyCounts& /*counts*/) { NOT_BUILT(); }

LowLimitSceneManager::ArmyCounts LowLimitSceneManager::GetMilitaryForBattle(
    const std::vector<QELObjectID>& /*kinds*/) {
  NOT_BUILT();
}

bool LowLimitSceneManager::HasArmy() { NOT_BUILT(); }

bool LowLimitSceneManager::HasHero() { NOT_BUILT(); }
