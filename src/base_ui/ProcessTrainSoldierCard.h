/*
 * Declares ProcessTrainSoldierCard as a Component in the QuvUI namespace.
 */
#pragma once

#include "engine/object/Component.h"

namespace QuvUI {

class ProcessTrainSoldierCard : public Component {
 public:
  DESCRIBED(ProcessTrainSoldierCard)
};

}  // namespace QuvUI
