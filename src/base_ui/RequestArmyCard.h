#pragma once

#include "engine/object/Component.h"

namespace QuvUI {

class RequestArmyCard : public Component {
 public:
  DESCRIBED(RequestArmyCard)
};

}  // namespace QuvUI
