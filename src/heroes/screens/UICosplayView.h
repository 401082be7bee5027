#pragma once

#include "engine/object/Component.h"

namespace QuvUI {

class UICosplayView : public Component {
 public:
  DESCRIBED(UICosplayView)
};

}  // namespace QuvUI
