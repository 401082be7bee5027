#pragma once

#include "core/ZVEventManager.h"
#include "engine/object/Component.h"

class UIHerosAndBags : public Component, public ZVTools::IEventMessage {
 public:
  struct IsItemDataValid {
    DESCRIBED(IsItemDataValid)
  };
  struct NewUiItem {
    DESCRIBED(NewUiItem)
  };
  struct UiBagTabsRef {
    DESCRIBED(UiBagTabsRef)
  };
  struct UiRootGroup {
    DESCRIBED(UiRootGroup)
  };
  struct UiTabRef {
    DESCRIBED(UiTabRef)
  };
  DESCRIBED(UIHerosAndBags)
};
