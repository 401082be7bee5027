/*
 * Describes a component with its parts and handlers, which are bound by name, and defines its
 * methods. Each body consists of NOT_BUILT() alone, so no method here reads an argument, touches a
 * part or calls another method.
 */
#include "base_ui/UIBuildCardManager.h"

namespace QuvUI {

DESCRIBE(UIBuildCardManager, Component) {
  PARTS(gdCard, pfbCard, gdOps, btnSelVol, btnSelVolSame, btnSelVolRotate, btnSelVolRemoved);
  // A handler is listed under its exact method name, so renaming a method means changing this list
  // as well. Open, Init, OnCollectDataComplete, the lifecycle methods and the last three methods
  // of the file are not in it.
  HANDLERS(OnSelectedCardChanged, OnSelectedBuildChanged, OnSelectVolClick,
           OnSelectVolSameLevelClick, OnRotateWallsClick, OnRemovedSelectedClick, OnClearBuildings,
           OnHomeClone, OnSaveAndApplyClick, OnApplyToBuildScene, OnGetEWarBattleMap,
           OnLaterCompleteClick, OnExitWhenCloudEnd, OnLocalSaveClick);
}

// There is no return statement after the macro. Whatever replaces it has to return a pointer, as
// running off the end of a non-void function is undefined.
UIBuildCardManager* UIBuildCardManager::sInstance() { NOT_BUILT(); }

void UIBuildCardManager::Open() { NOT_BUILT(); }

void UIBuildCardManager::Init() { NOT_BUILT(); }

void UIBuildCardManager::OnCollectDataComplete(
    const std::vector<std::shared_ptr<BuildCardData>>& /*cards*/,
    const std::vector<std::shared_ptr<ObjectData>>& /*saved*/) {
  NOT_BUILT();
}

void UIBuildCardManager::OnSelectedCardChanged(UIBuildCard* /*card*/) { NOT_BUILT(); }

void UIBuildCardManager::OnSelectedBuildChanged() { NOT_BUILT(); }

void UIBuildCardManager::OnSelectVolClick() { NOT_BUILT(); }

void UIBuildCardManager::OnSelectVolSameLevelClick() { NOT_BUILT(); }

void UIBuildCardManager::OnRotateWallsClick() { NOT_BUILT(); }

void UIBuildCardManager::OnRemovedSelectedClick() { NOT_BUILT(); }

void UIBuildCardManager::OnClearBuildings() { NOT_BUILT(); }

void UIBuildCardManager::OnHomeClone() { NOT_BUILT(); }

// The one handler in the list with a result; the others return void.
bool UIBuildCardManager::OnLocalSaveClick() { NOT_BUILT(); }

void UIBuildCardManager::OnSaveAndApplyClick() { NOT_BUILT(); }

void UIBuildCardManager::OnApplyToBuildScene() { NOT_BUILT(); }

void UIBuildCardManager::OnGetEWarBattleMap() { NOT_BUILT(); }

void UIBuildCardManager::OnLaterCompleteClick() { NOT_BUILT(); }

void UIBuildCardManager::OnExitWhenCloudEnd() { NOT_BUILT(); }

void UIBuildCardManager::onStart() { NOT_BUILT(); }

void UIBuildCardManager::onDestroy() { NOT_BUILT(); }

void UIBuildCardManager::RecycleBuildData(const std::shared_ptr<ObjectData>& /*record*/) {
  NOT_BUILT();
}

void UIBuildCardManager::CloneHome(bool /*ret*/) { NOT_BUILT(); }

void UIBuildCardManager::ExitWithWarning(bool /*ok*/) { NOT_BUILT(); }

}  // namespace QuvUI
