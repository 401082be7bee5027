#include "heroes/crafting/UIRefine.h"

#include "engine/time/Routine.h"

namespace QuvUI {

DESCRIBE(UIRefine::RefineItemConf) {
  FIELDS(RefineRequiredQuality, RefineRequiredLevel, RefineMaxLevel);
}

DESCRIBE(UIRefine, Component) {
  PARTS(rootUIBagCells, rootUIEquipments, rootUIDrag, dropUICells, rootUIRefine, btnRefine,
        ckRefine, uiFinalItemRef, popupDesc);
  HANDLERS(OnPopupDescClick, OnPopupDescCloseClick);
}

bool UIRefine::OnSnsReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) { NOT_BUILT(); }

void UIRefine::OnPopupDescClick() { NOT_BUILT(); }

void UIRefine::OnPopupDescCloseClick() { NOT_BUILT(); }

void UIRefine::onStart() { NOT_BUILT(); }

void UIRefine::onFrame() { NOT_BUILT(); }

void UIRefine::onDisable() { NOT_BUILT(); }

void UIRefine::onDestroy() { NOT_BUILT(); }

const UIRefine::RefineItemConf& UIRefine::ReqCfg() { NOT_BUILT(); }

bool UIRefine::IsItemCanBeRefine(const ItemPtr& /*item*/) { NOT_BUILT(); }

void UIRefine::OnTabChanged(UICheckboxEx* /*tab*/) { NOT_BUILT(); }

void UIRefine::OnPageChanged(int /*page*/) { NOT_BUILT(); }

void UIRefine::RearrangeItems() { NOT_BUILT(); }

void UIRefine::LoadItem() { NOT_BUILT(); }

void UIRefine::OnEquipmentClick(UIItemRef* /*icon*/) { NOT_BUILT(); }

void UIRefine::OnCellDrop(UICell* /*cell*/, UIItemRef* /*dragged*/) { NOT_BUILT(); }

UIRefine::Refine_Result UIRefine::AddToRefineViews(UIItemRef* /*icon*/, UICell* /*cell*/) {
  NOT_BUILT();
}

void UIRefine::RemoveFromRefineViews(UIItemRef* /*icon*/) { NOT_BUILT(); }

void UIRefine::ClearRefineViews() { NOT_BUILT(); }

void UIRefine::OnRefineClick(Node* /*button*/) { NOT_BUILT(); }

Routine UIRefine::HideCfx() { NOT_BUILT(); }

DESCRIBE_ENUM(UIRefine::Refine_Result) { MEMBERS(None, Add, Exist, Occupancy, Full); }

}  // namespace QuvUI
