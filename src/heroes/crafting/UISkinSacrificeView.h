#pragma once

#include "engine/object/Component.h"

namespace QuvUI {

class UISkinSacrificeView : public Component {
 public:
  DESCRIBED(UISkinSacrificeView)
};

}  // namespace QuvUI
