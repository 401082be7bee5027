// A place for one item: in the bag, on a hero, in the smithy.
#pragma once

#include "config/core/EConfig.h"
#include "engine/object/Component.h"

class Image;
class Node;
class UIItemRef;

class UICell : public Component {
 public:
  EConfig::Parts mParts = EConfig::Parts::all;  // of the equipment that it takes
  std::vector<EConfig::Parts> customParts;      // several of them
  int position = 0;
  Ref<Image> sprLocked;     // while it is locked
  Ref<Image> sketchSprite;  // the outline of the artifact that fits
  Delegate<void(UICell* cell)> evtOnCellClick;
  Delegate<void(UICell* cell, UIItemRef* item)> evtOnCellDrop;

  bool IsLocked() const { return mIsLocked; }
  void IsLocked(bool locked);
  void SetCellSketch(int hid);                            // for a hero
  static int sortCell(const UICell& a, const UICell& b);  // by name

  void OnClick();
  void OnDrop(Node* dropped);
  void onDestroy() override;

 private:
  bool mIsLocked = false;
  DESCRIBED(UICell)
};
