/*
 * Declares IntegratedTrainingUI as a Component in the QuvUI namespace.
 */
#pragma once

#include "engine/object/Component.h"

namespace QuvUI {

class IntegratedTrainingUI : public Component {
 public:
  DESCRIBED(IntegratedTrainingUI)
};

}  // namespace QuvUI
