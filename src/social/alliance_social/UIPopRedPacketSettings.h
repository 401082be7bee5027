#pragma once

#include "engine/object/Component.h"

class UIPopRedPacketSettings : public Component {
 public:
  struct UINumberRef {
    virtual ~UINumberRef() = default;
    DESCRIBED(UINumberRef)
  };
  struct UIPeopleSettingRef : UIPopRedPacketSettings::UINumberRef {
    DESCRIBED(UIPeopleSettingRef)
  };
  struct UIRedPacketRef : UIPopRedPacketSettings::UINumberRef {
    DESCRIBED(UIRedPacketRef)
  };
  DESCRIBED(UIPopRedPacketSettings)
};
