/*
 * Declares two independent components; NewCustomUISettings does not derive from CustomUISettings.
 */
#pragma once

#include "engine/object/Component.h"

namespace QuvUI {

class CustomUISettings : public Component {
 public:
  DESCRIBED(CustomUISettings)
};

class NewCustomUISettings : public Component {
 public:
  DESCRIBED(NewCustomUISettings)
};

}  // namespace QuvUI
