// The pop-up that describes an item and offers one thing to do with it, beside throwing it away.
// Whoever opens it says what, and does it: the dialog itself sends nothing.
#pragma once

#include "engine/object/Component.h"

class ClickListener;
class Image;
class Label;
class Node;
class Routine;
class UICenterGrid;
class UIItemRef;
struct ItemConfig;
namespace Inv {
struct Item;
}
namespace QuvUI {
class UIItemDesc;
}

class UIItemDialogBox : public Component {
 public:
  using ItemPtr = std::shared_ptr<Inv::Item>;
  using IconDlg = Delegate<void(UIItemRef* icon)>;

  // The panel of one item.
  struct ItemCfgs {
    Ref<Node> rootUI;
    Ref<UIItemRef> uiRef;
    Ref<Label> itName;
    Ref<Label> txtArmed;  // only on what a hero wears
    Ref<Label> txtLv, txtClasses, txtCategory;
    Ref<Label> txtEnhanceLv;  // hidden with its parent
    Ref<Label> txtProperty;

    void refreshUI(const ItemPtr& item, const ItemPtr& compared, int exNum) const;

   private:
    void setClasses(const Inv::Item& item) const;
    DESCRIBED(ItemCfgs)
  };

  Ref<Node> goUIRoot;
  Ref<UICenterGrid> itemsGrid;
  ItemCfgs armedItRef, willItRef;  // what the hero wears there, and the item
  Ref<Label> txtConfirm;
  Ref<UICenterGrid> btnGrids;
  Ref<ClickListener> btnClosed, btnConfirm, btnSacrifice, btnDestroy, btnUpgrad, btnCosplay;
  Ref<Node> uiArtifactBarRoot;
  Ref<Image> sldExp;
  Ref<Label> txtExp;
  Ref<Node> goLegacyRoot, goSkinRoot;  // skins have a layout of their own
  Ref<QuvUI::UIItemDesc> uiSkinArmed, uiSkinWillArmed;

  static UIItemDialogBox* sInstance();

  void OpenDialogArmed(UIItemRef* uiRef, const ItemPtr& armedIt, const IconDlg& confirmCall,
                       const IconDlg& destroyCall);
  void OpenDialogUnArmed(UIItemRef* uiRef, const IconDlg& confirmCall);
  void OpenDialogUsed(UIItemRef* uiRef, const IconDlg& confirmCall, const IconDlg& destroyCall);
  void OpenDialogWithItem(UIItemRef* uiRef, const IconDlg& destroyCall = nullptr);
  void openDialogSmithyOperation(UIItemRef* uiRef, const IconDlg& confirmCall,
                                 const std::string& txt);
  void CloseDialog();
  void UseRefused();  // the item counts again that was to be used up

  static std::string GetItemName(const ItemPtr& item);
  static std::string GetItemName(const std::shared_ptr<ItemConfig>& config);
  static std::string GetItemName(const std::string& item_code);

  void onWake() override;
  void onStart() override;
  void onFrame() override;

 private:
  void Open(UIItemRef* uiRef, const ItemPtr& armedIt, const std::string& confirm, bool canDiscard);
  void Clear();
  void SetSacrificeUI(const ItemPtr& item);
  void SetSkinsUI(const ItemPtr& item, const ItemPtr& armedIt);
  void SetCosplayItem(const ItemPtr& item);
  Routine LaterAlignButtons(Ref<Node> panel);
  void OnCloseClick(Node* button);
  void OnConfirmClick(Node* button);
  void OnDestroyClick(Node* button);
  void OnSacrificeClick(Node* button);
  ItemPtr LeaveForCosplay();
  void OnUpgradeClick(Node* button);
  void OnCosplayClick(Node* button);

  Ref<UIItemRef> mDescItem;
  IconDlg mConfirmCall, mDestroyCall, mOperationCall;
  DESCRIBED(UIItemDialogBox)
};
