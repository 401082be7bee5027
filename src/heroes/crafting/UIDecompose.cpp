#include "heroes/crafting/UIDecompose.h"

DESCRIBE(UIDecompose, Component) {
  PARTS(rootUIBagCells, rootUIEquipments, rootUIDrag, rootUIDecompositions, dropUICells,
        uiBrokendowns, btnDecomposed, btnClearCD, txtCD, ckDecomposition);
}

bool UIDecompose::snsReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) { NOT_BUILT(); }

void UIDecompose::onStart() { NOT_BUILT(); }

void UIDecompose::onFrame() { NOT_BUILT(); }

void UIDecompose::onDestroy() { NOT_BUILT(); }

void UIDecompose::OnTabChanged(UICheckboxEx* /*tab*/) { NOT_BUILT(); }

void UIDecompose::OnPageChanged(int /*page*/) { NOT_BUILT(); }

void UIDecompose::RearrangeItems() { NOT_BUILT(); }

void UIDecompose::LoadItem() { NOT_BUILT(); }

void UIDecompose::RefreshCountDown() { NOT_BUILT(); }

void UIDecompose::OnEquipmentClick(UIItemRef* /*icon*/) { NOT_BUILT(); }

void UIDecompose::OnCellDrop(UICell* /*cell*/, UIItemRef* /*dragged*/) { NOT_BUILT(); }

UIDecompose::DP_Result UIDecompose::AddToDecompositions(UIItemRef* /*icon*/, UICell* /*cell*/) {
  NOT_BUILT();
}

void UIDecompose::RemoveFromDecompositions(UIItemRef* /*icon*/) { NOT_BUILT(); }

void UIDecompose::ClearDecompositions() { NOT_BUILT(); }

void UIDecompose::PredictYields() { NOT_BUILT(); }

void UIDecompose::HideYields() { NOT_BUILT(); }

void UIDecompose::OnDecomposeClick(Node* /*button*/) { NOT_BUILT(); }

void UIDecompose::OnClearCDClick(Node* /*button*/) { NOT_BUILT(); }

void UIDecompose::OnConfirmClearCD(bool /*ok*/) { NOT_BUILT(); }

DESCRIBE_ENUM(UIDecompose::DP_Result) { MEMBERS(None, Add, Exist, Occupancy, Full); }
