#pragma once

#include "engine/object/Component.h"

namespace QuvUI {

class UISkinSmithFactory : public Component {
 public:
  DESCRIBED(UISkinSmithFactory)
};

}  // namespace QuvUI
