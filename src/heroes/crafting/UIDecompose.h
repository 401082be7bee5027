// The blacksmith's tab that breaks equipment down into other items and resources. Each item takes
// time, which gems make up for.
#pragma once

#include "heroes/crafting/EquipmentTab.h"

class ClickListener;
class Label;
class UIBrokenRef;
class ZVSnsEvent;

class UIDecompose : public EquipmentTab {
 public:
  Ref<Node> rootUIDecompositions;  // holds the icons in the cells
  std::vector<Ref<UIBrokenRef>> uiBrokendowns;
  Ref<ClickListener> btnDecomposed, btnClearCD;
  Ref<Label> txtCD;  // hidden with its parent
  Ref<UICheckboxEx> ckDecomposition;

  bool snsReceived(const std::shared_ptr<ZVSnsEvent>& evt);

  void onStart() override;
  void onFrame() override;

 private:
  bool Accepts(const ItemPtr& item) override;
  void PlacedChanged() override;
  void LogUnplaced(PlaceResult why) const override;
  void HideYields();
  void RefreshCountDown();
  void OnDecomposeClick(Node* button);
  void OnClearCDClick(Node* button);
  void OnConfirmClearCD(bool ok);

  float lastRealTime = 0;  // of the last look at the clock
  int addIronNumber = 0;   // what the items will yield
  int mCostGem = 0;
  DESCRIBED(UIDecompose)
};
