#include "heroes/bag/UIItemDialogBox.h"

#include "engine/time/Routine.h"

DESCRIBE(UIItemDialogBox, Component) {
  PARTS(goUIRoot, itemsGrid, armedItRef, willItRef, txtConfirm, btnGrids, btnClosed, btnConfirm,
        btnSacrifice, btnDestroy, btnUpgrad, btnCosplay, uiArtifactBarRoot);
  PART(sldExp, "uiArtifactBarRoot/expBar");
  PART(txtExp, "uiArtifactBarRoot/txtExp");
  PARTS(goLegacyRoot, goSkinRoot, uiSkinArmed, uiSkinWillArmed);
}

UIItemDialogBox* UIItemDialogBox::sInstance() { NOT_BUILT(); }

void UIItemDialogBox::OpenDialogArmed(UIItemRef* /*uiRef*/, const ItemPtr& /*armedIt*/,
                                      const IconDlg& /*confirmCall*/,
                                      const IconDlg& /*destroyCall*/) {
  NOT_BUILT();
}

void UIItemDialogBox::OpenDialogUnArmed(UIItemRef* /*uiRef*/, const IconDlg& /*confirmCall*/) {
  NOT_BUILT();
}

void UIItemDialogBox::OpenDialogUsed(UIItemRef* /*uiRef*/, const IconDlg& /*confirmCall*/,
                                     const IconDlg& /*destroyCall*/) {
  NOT_BUILT();
}

void UIItemDialogBox::OpenDialogWithItem(UIItemRef* /*uiRef*/, const IconDlg& /*destroyCall*/) {
  NOT_BUILT();
}

void UIItemDialogBox::openDialogSmithyOperation(UIItemRef* /*uiRef*/,
                                                const IconDlg& /*confirmCall*/,
                                                const std::string& /*txt*/) {
  NOT_BUILT();
}

void UIItemDialogBox::CloseDialog() { NOT_BUILT(); }

std::string UIItemDialogBox::GetItemName(const ItemPtr& /*item*/) { NOT_BUILT(); }

std::string UIItemDialogBox::GetItemName(const std::shared_ptr<ItemConfig>& /*config*/) {
  NOT_BUILT();
}

std::string UIItemDialogBox::GetItemName(const std::string& /*item_code*/) { NOT_BUILT(); }

void UIItemDialogBox::onWake() { NOT_BUILT(); }

void UIItemDialogBox::onStart() { NOT_BUILT(); }

void UIItemDialogBox::onFrame() { NOT_BUILT(); }

void UIItemDialogBox::onDestroy() { NOT_BUILT(); }

void UIItemDialogBox::Open(UIItemRef* /*uiRef*/, const ItemPtr& /*armedIt*/,
                           const std::string& /*confirm*/, bool /*canDiscard*/) {
  NOT_BUILT();
}

void UIItemDialogBox::Clear() { NOT_BUILT(); }

void UIItemDialogBox::SetSacrificeUI(const ItemPtr& /*item*/) { NOT_BUILT(); }

void UIItemDialogBox::SetSkinsUI(const ItemPtr& /*item*/, const ItemPtr& /*armedIt*/) {
  NOT_BUILT();
}

void UIItemDialogBox::SetCosplayItem(const ItemPtr& /*item*/) { NOT_BUILT(); }

Routine UIItemDialogBox::LaterAlignButtons(Ref<Node> /*panel*/) { NOT_BUILT(); }

void UIItemDialogBox::OnCloseClick(Node* /*button*/) { NOT_BUILT(); }

void UIItemDialogBox::OnConfirmClick(Node* /*button*/) { NOT_BUILT(); }

void UIItemDialogBox::OnDestroyClick(Node* /*button*/) { NOT_BUILT(); }

void UIItemDialogBox::OnSacrificeClick(Node* /*button*/) { NOT_BUILT(); }

void UIItemDialogBox::OnUpgradeClick(Node* /*button*/) { NOT_BUILT(); }

void UIItemDialogBox::OnCosplayClick(Node* /*button*/) { NOT_BUILT(); }

DESCRIBE(UIItemDialogBox::ItemCfgs) {
  FIELDS(rootUI, uiRef, itName, txtArmed, txtLv, txtClasses, txtCategory, txtEnhanceLv,
         txtProperty);
}

void UIItemDialogBox::ItemCfgs::refreshUI(const ItemPtr& /*item*/, const ItemPtr& /*compared*/,
                                          int /*exNum*/) const {
  NOT_BUILT();
}

void UIItemDialogBox::ItemCfgs::setClasses(const Inv::Item& /*item*/) const { NOT_BUILT(); }
