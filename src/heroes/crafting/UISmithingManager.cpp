#include "heroes/crafting/UISmithingManager.h"

#include "engine/time/Routine.h"

namespace QuvUI {

DESCRIBE(UISmithingManager, Component, QuvData::ISmithAdapter) {
  PARTS(popUpHome, popUpSelect, popUpSmith, tabItemParts, selPfbRoot, goSelectBg, txtHeroName,
        selSmithUiRoot, txtSmithLv, btnPreSmithLevel, btnNextSmithLevel, sprAtt, txtAttVal,
        txtSmithingRate, txtRateRange, txtRateRangeHint, pfbReqItem, btnUpGrade, smithingStars,
        appearStars, animSmith, smithingDuration, startAlpha, appearDuration);
  HANDLERS(OnSelectItemClick, OnConfirmSmithClick, OnLevelSubClick, OnLevelAddClick, OnSmithClick,
           OnUpgradeClick, OnInfoClick, OnCloseClick);
}

UISmithingManager* UISmithingManager::sInstance() { NOT_BUILT(); }

Ref<UISmithingManager> UISmithingManager::Open() { NOT_BUILT(); }

void UISmithingManager::OnSmithingDataChanged(QuvData::SmithDataSk /*sk*/, const Value& /*args*/) {
  NOT_BUILT();
}

void UISmithingManager::OnSelectItemClick() { NOT_BUILT(); }

void UISmithingManager::OnConfirmSmithClick() { NOT_BUILT(); }

void UISmithingManager::OnLevelSubClick() { NOT_BUILT(); }

void UISmithingManager::OnLevelAddClick() { NOT_BUILT(); }

void UISmithingManager::OnSmithClick() { NOT_BUILT(); }

void UISmithingManager::OnUpgradeClick() { NOT_BUILT(); }

void UISmithingManager::OnInfoClick() { NOT_BUILT(); }

void UISmithingManager::OnCloseClick() { NOT_BUILT(); }

void UISmithingManager::onStart() { NOT_BUILT(); }

void UISmithingManager::onDestroy() { NOT_BUILT(); }

void UISmithingManager::OpenPopupView(PopupSk /*sk*/) { NOT_BUILT(); }

void UISmithingManager::OnPartTabChanged(UICheckboxEx* /*tab*/) { NOT_BUILT(); }

void UISmithingManager::InitSelectData() { NOT_BUILT(); }

void UISmithingManager::InitPartItemViews(const std::vector<ItemPtr>& /*list*/) { NOT_BUILT(); }

void UISmithingManager::SelectLastItem() { NOT_BUILT(); }

void UISmithingManager::OnItemRefClick(UIItemRef* /*icon*/) { NOT_BUILT(); }

Routine UISmithingManager::LaterMoveFrame(Ref<UIItemRef> /*icon*/) { NOT_BUILT(); }

void UISmithingManager::LoadRequiredData() { NOT_BUILT(); }

void UISmithingManager::RefreshSmithView() { NOT_BUILT(); }

void UISmithingManager::RefreshRequirements() { NOT_BUILT(); }

void UISmithingManager::RefreshAttribute() { NOT_BUILT(); }

void UISmithingManager::RefreshRateRange() { NOT_BUILT(); }

void UISmithingManager::SetSmithLevelLimit() { NOT_BUILT(); }

void UISmithingManager::StepLevel(int /*step*/) { NOT_BUILT(); }

int UISmithingManager::MaxSmLevel() const { NOT_BUILT(); }

std::shared_ptr<Inv::SmithLevel> UISmithingManager::SmLevelData() const { NOT_BUILT(); }

int UISmithingManager::AllowLevel() const { NOT_BUILT(); }

void UISmithingManager::PlayAppearStars(float /*startAlpha*/) { NOT_BUILT(); }

void UISmithingManager::PlaySmithClip(int /*index*/) { NOT_BUILT(); }

Routine UISmithingManager::PlaySmithing() { NOT_BUILT(); }

DESCRIBE_ENUM(UISmithingManager::PopupSk) { MEMBERS(Home, SelectItem, Smith); }

}  // namespace QuvUI
