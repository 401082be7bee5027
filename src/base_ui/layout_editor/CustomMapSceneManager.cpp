#include "base_ui/layout_editor/CustomMapSceneManager.h"

DESCRIBE(CustomMapSceneManager, LowLimitSceneManager) { PARTS(MaxCreateFrames); }

void CustomMapSceneManager::OnCreate(const std::vector<std::shared_ptr<ObjectData>>& /*records*/) {
  NOT_BUILT();
}

void CustomMapSceneManager::OnPress(Node* /*object*/, Vec3 /*point*/) { NOT_BUILT(); }

void CustomMapSceneManager::OnContinuePress(Node* /*object*/, Vec3 /*point*/) { NOT_BUILT(); }

void CustomMapSceneManager::OnRelease() { NOT_BUILT(); }

bool CustomMapSceneManager::OnDrag(Node* /*object*/, Vec3 /*point*/) { NOT_BUILT(); }

void CustomMapSceneManager::Enter() { NOT_BUILT(); }

void CustomMapSceneManager::Exit() { NOT_BUILT(); }

void CustomMapSceneManager::UpdateBuildingOperate() { NOT_BUILT(); }

void CustomMapSceneManager::onFrame() { NOT_BUILT(); }

void CustomMapSceneManager::SetSavedMapData(
    const std::vector<std::shared_ptr<ObjectData>>& /*svBlds*/) {
  NOT_BUILT();
}

void CustomMapSceneManager::SelectVolBuilding(QELBuilding* /*selectBuilding*/) { NOT_BUILT(); }

void CustomMapSceneManager::SelectSameLevelVolBuilding(QELBuilding* /*selectBuilding*/) {
  NOT_BUILT();
}

void CustomMapSceneManager::RotateSelectedWalls() { NOT_BUILT(); }

CustomMapSceneManager::Buildings CustomMapSceneManager::SelectedBuildings() const { NOT_BUILT(); }

void CustomMapSceneManager::RemovedBuilding(QELBuilding* /*bld*/) { NOT_BUILT(); }

bool CustomMapSceneManager::CreateSelectedCard(const std::shared_ptr<BuildCardData>& /*cardDt*/,
                                               int /*leftTop*/) {
  NOT_BUILT();
}

bool CustomMapSceneManager::CreateSelectedCard(const std::shared_ptr<ObjectData>& /*dt*/) {
  NOT_BUILT();
}

CustomMapSceneManager::LockedDirCnf& CustomMapSceneManager::sLockedDir() { NOT_BUILT(); }

void CustomMapSceneManager::CreateSavedBuildings() { NOT_BUILT(); }

MapPos CustomMapSceneManager::GetHitMapPos(Vec3 /*hitPos*/, const LockedDirCnf* /*lkCnf*/) {
  NOT_BUILT();
}

std::optional<MapPos> CustomMapSceneManager::CreateSelectedCard(Vec3 /*hitPos*/,
                                                                const LockedDirCnf* /*lkCnf*/) {
  NOT_BUILT();
}

bool CustomMapSceneManager::IsTheSpaceCanPutWall(Vec3 /*hitPos*/,
                                                 const LockedDirCnf* /*lkCnf*/) const {
  NOT_BUILT();
}

void CustomMapSceneManager::PressSingle(Node* /*object*/, Vec3 /*point*/) { NOT_BUILT(); }

void CustomMapSceneManager::PressLine(Node* /*object*/) { NOT_BUILT(); }

bool CustomMapSceneManager::DragSingle(Node* /*object*/, Vec3 /*point*/) { NOT_BUILT(); }

bool CustomMapSceneManager::DragLine(Node* /*object*/, Vec3 /*point*/) { NOT_BUILT(); }

void CustomMapSceneManager::ReleaseSingle() { NOT_BUILT(); }

void CustomMapSceneManager::ReleaseLine() { NOT_BUILT(); }

void CustomMapSceneManager::CollectLine(QELBuilding* /*pivot*/, bool /*sameLevel*/) { NOT_BUILT(); }

bool CustomMapSceneManager::CheckVolBuilding(const MapPos& /*cell*/, int /*objectID*/,
                                             Buildings& /*line*/) const {
  NOT_BUILT();
}

void CustomMapSceneManager::StartVolSelect() { NOT_BUILT(); }

void CustomMapSceneManager::EndVolSelect() { NOT_BUILT(); }

void CustomMapSceneManager::UpdateMovingWallsDirect() { NOT_BUILT(); }

DESCRIBE(CustomMapSceneManager::LockedDirCnf) { FIELDS(state, fstDir, lkDir); }

void CustomMapSceneManager::LockedDirCnf::SetDir(const MapPos& /*tPos*/) { NOT_BUILT(); }
