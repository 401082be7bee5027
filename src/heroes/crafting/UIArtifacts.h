#pragma once

#include "engine/object/Component.h"

namespace QuvUI {

class UIArtifacts : public Component {
 public:
  DESCRIBED(UIArtifacts)
};

}  // namespace QuvUI
