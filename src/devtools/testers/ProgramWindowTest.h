#pragma once

#include "engine/object/Component.h"

namespace QuvUI {

class ProgramWindowTest : public Component {
 public:
  DESCRIBED(ProgramWindowTest)
};

}  // namespace QuvUI
