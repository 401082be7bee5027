// The blacksmith's tab that turns a set of good equipment into an artifact.
#pragma once

#include "heroes/crafting/EquipmentTab.h"

class ClickListener;
class Routine;
class ZVSnsEvent;

namespace QuvUI {

// Constants of the game: which items are good enough.
struct UIRefine_RefineItemConf {
  int RefineRequiredQuality = 0;
  int RefineRequiredLevel = 0;  // that it asks of a hero, at least
  int RefineMaxLevel = 0;       // of the item, at most
  DESCRIBED(UIRefine_RefineItemConf)
};

class UIRefine : public EquipmentTab {
 public:
  using RefineItemConf = UIRefine_RefineItemConf;

  Ref<Node> rootUIRefine;  // holds the icons in the cells, which must all be filled
  Ref<ClickListener> btnRefine;
  Ref<UICheckboxEx> ckRefine;
  Ref<UIItemRef> uiFinalItemRef;
  Ref<Node> popupDesc;

  bool OnSnsReceived(const std::shared_ptr<ZVSnsEvent>& evt);
  void OnPopupDescClick();
  void OnPopupDescCloseClick();

  void onStart() override;
  void onDisable() override;

 private:
  const RefineItemConf& ReqCfg();
  bool Accepts(const ItemPtr& item) override;
  void PlacedChanged() override;
  void LogUnplaced(PlaceResult why) const override;
  void OnLeave() override;
  void OnRefineClick(Node* button);
  Routine HideCfx();

  Ref<Node> mCfxRefine;
  std::shared_ptr<RefineItemConf> mReqCfg;
  DESCRIBED(UIRefine)
};

}  // namespace QuvUI
