#pragma once

#include "engine/object/Component.h"

class UIStrengthenViewTest : public Component {
 public:
  DESCRIBED(UIStrengthenViewTest)
};
