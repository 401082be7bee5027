#include "heroes/crafting/UIEnhancement.h"

DESCRIBE(UIEnhancement, Component) {
  PARTS(ckEnhancement, ckBagEquipments, ckArmedEquipments, rootCells, rootHeroCells, rootDrag,
        uiHeroRoot, goHint, goEnhancementRoot, enhanceUICell, enhanceUIBagRef, propetiesGrid,
        uiRequirements, txtName, txtRate, btnEnhance, pfbHammer);
}

UIEnhancement* UIEnhancement::sInstance() { NOT_BUILT(); }

bool UIEnhancement::snsReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) { NOT_BUILT(); }

void UIEnhancement::onWake() { NOT_BUILT(); }

void UIEnhancement::onStart() { NOT_BUILT(); }

void UIEnhancement::onFrame() { NOT_BUILT(); }

void UIEnhancement::onDestroy() { NOT_BUILT(); }

void UIEnhancement::OnTabChanged(UICheckboxEx* /*tab*/) { NOT_BUILT(); }

void UIEnhancement::OnSourceChanged(UICheckboxEx* /*tab*/) { NOT_BUILT(); }

void UIEnhancement::OnPageChanged(int /*page*/) { NOT_BUILT(); }

void UIEnhancement::Clear() { NOT_BUILT(); }

void UIEnhancement::ListBagItems() { NOT_BUILT(); }

void UIEnhancement::ListHeroItems() { NOT_BUILT(); }

void UIEnhancement::ShowHero(const std::shared_ptr<HeroData>& /*hero*/) { NOT_BUILT(); }

void UIEnhancement::SetArtifactCells(const HeroData& /*hero*/) { NOT_BUILT(); }

void UIEnhancement::LoadItem() { NOT_BUILT(); }

void UIEnhancement::OnItemClick(UIItemRef* /*icon*/) { NOT_BUILT(); }

void UIEnhancement::OnCellDrop(UICell* /*cell*/, UIItemRef* /*dragged*/) { NOT_BUILT(); }

void UIEnhancement::OnEnhanceCellDrop(UICell* /*cell*/, UIItemRef* /*dragged*/) { NOT_BUILT(); }

void UIEnhancement::Select(UIItemRef* /*icon*/) { NOT_BUILT(); }

bool UIEnhancement::InitRequirements() { NOT_BUILT(); }

void UIEnhancement::ShowGrowth(const Inv::Item& /*item*/) { NOT_BUILT(); }

void UIEnhancement::ClearRequirements() { NOT_BUILT(); }

void UIEnhancement::RefreshUI() { NOT_BUILT(); }

void UIEnhancement::OnEnhanceClick(Node* /*button*/) { NOT_BUILT(); }
