/*
 * Describes WonderSceneManager as a LowLimitSceneManager with one part and one listed function,
 * SetSavedMapData.
 */
#include "game/WonderSceneManager.h"

DESCRIBE(WonderSceneManager, LowLimitSceneManager) {
  PARTS(MaxCreateFrames);
  FUNCTIONS(SetSavedMapData);
}

void WonderSceneManager::OnPress(Node* /*object*/, Vec3 /*point*/) { NOT_BUILT(); }

void WonderSceneManager::OnRelease() { NOT_BUILT(); }

bool WonderSceneManager::OnDrag(Node* /*object*/, Vec3 /*point*/) { NOT_BUILT(); }

void WonderSceneManager::Enter() { NOT_BUILT(); }

void WonderSceneManager::Exit() { NOT_BUILT(); }

void WonderSceneManager::AddBuildToDict(QELBuilding* /*building*/) { NOT_BUILT(); }

void WonderSceneManager::AttachHomeStateMachine(QELObject* /*object*/) { NOT_BUILT(); }

void WonderSceneManager::onFrame() { NOT_BUILT(); }

bool WonderSceneManager::InHomeWonder() const { NOT_BUILT(); }

void WonderSceneManager::SetupWonders() { NOT_BUILT(); }

// The vector is the caller's own but its records are shared, so editing one is seen by its other
// holders.
std::vector<std::shared_ptr<WonderData>> WonderSceneManager::GetWonderMapData() { NOT_BUILT(); }

void WonderSceneManager::SetChangedWonderData(const WonderData& /*record*/) { NOT_BUILT(); }

// The list comes by value, so a caller can move its vector in; the ObjectData behind the pointers
// stay shared.
void WonderSceneManager::SetSavedMapData(std::vector<std::shared_ptr<ObjectData>> /*records*/) {
  NOT_BUILT();
}

void WonderSceneManager::CancelMoving(QELBuilding* /*building*/) { NOT_BUILT(); }
