// A row of the item table as an icon, for a tool of the developers.
#pragma once

#include "engine/object/Component.h"

class Image;
struct ItemConfig;

class UIConfigCellRef : public Component {
 public:
  Ref<Image> spriteQuality, spriteIcon;
  std::shared_ptr<ItemConfig> itemCf;
  Delegate<void(UIConfigCellRef*cell)> evtOnCellClick, evtOnDoubleClick;

  void refreshUI();
  void OnClick();
  void OnDoubleClick();
  DESCRIBED(UIConfigCellRef)
};
