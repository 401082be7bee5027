#pragma once

#include "engine/object/Component.h"

namespace QuvUI {

class UISkinDialogView : public Component {
 public:
  DESCRIBED(UISkinDialogView)
};

}  // namespace QuvUI
