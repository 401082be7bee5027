// Leads from the forge scene to the item factory.
#pragma once

#include "engine/object/Component.h"

class UIStrengthenViewTest : public Component {
 public:
  void onWake() override;
  void onEnterBagClick();
  DESCRIBED(UIStrengthenViewTest)
};
