#pragma once

#include "engine/object/Component.h"

namespace QuvUI {

class SummaryTrainingUI : public Component {
 public:
  DESCRIBED(SummaryTrainingUI)
};

}  // namespace QuvUI
