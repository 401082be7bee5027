#include "base/BuildSceneManager.h"

void BuildSceneManager::RevertBuilding() { NOT_BUILT(); }

void BuildSceneManager::OnPress(Node* /*object*/, Vec3 /*point*/) { NOT_BUILT(); }

void BuildSceneManager::OnContinuePress(Node* /*object*/, Vec3 /*point*/) { NOT_BUILT(); }

void BuildSceneManager::OnRelease() { NOT_BUILT(); }

bool BuildSceneManager::OnDrag(Node* /*object*/, Vec3 /*point*/) { NOT_BUILT(); }

void BuildSceneManager::UpdateBuildingOperate() { NOT_BUILT(); }

void BuildSceneManager::OnPress_Single(Node* /*object*/, Vec3 /*point*/) { NOT_BUILT(); }

void BuildSceneManager::OnPress_Vol(Node* /*object*/) { NOT_BUILT(); }

void BuildSceneManager::OnRelease_Single() { NOT_BUILT(); }

void BuildSceneManager::OnRelease_Vol() { NOT_BUILT(); }

bool BuildSceneManager::OnDrag_Single(Node* /*object*/, Vec3 /*point*/) { NOT_BUILT(); }

bool BuildSceneManager::OnDrag_Vol(Node* /*object*/, Vec3 /*point*/) { NOT_BUILT(); }

void BuildSceneManager::CancelSelect() { NOT_BUILT(); }

void BuildSceneManager::StartVolSelect() { NOT_BUILT(); }

void BuildSceneManager::EndVolSelect() { NOT_BUILT(); }

void BuildSceneManager::SelectVolBuilding(QELBuilding* /*building*/) { NOT_BUILT(); }

void BuildSceneManager::SelectSameLevelVolBuilding(QELBuilding* /*building*/) { NOT_BUILT(); }

void BuildSceneManager::SearchVolBuilding(QELBuilding* /*building*/, Buildings& /*xList*/,
                                          Buildings& /*yList*/) {
  NOT_BUILT();
}

bool BuildSceneManager::CheckVolBuilding(int /*objectID*/, const MapPos& /*pos*/,
                                         Buildings& /*list*/) {
  NOT_BUILT();
}

void BuildSceneManager::UpdateMulUpgradeList() { NOT_BUILT(); }

void BuildSceneManager::RotateSelectedWalls() { NOT_BUILT(); }

void BuildSceneManager::UpdateMovingWallsDirect(const Buildings& /*walls*/) { NOT_BUILT(); }
