#pragma once

#include "engine/object/Component.h"

namespace QuvUI {

class UICosplayItemManager : public Component {
 public:
  DESCRIBED(UICosplayItemManager)
};

}  // namespace QuvUI
