#pragma once

#include "engine/object/Component.h"

namespace QuvUI {

enum class UISmithView_eTabSk : int;

enum class UISmithView_eTabSk : int {};

class UISmithView : public Component {
 public:
  using eTabSk = UISmithView_eTabSk;
  DESCRIBED(UISmithView)
};

}  // namespace QuvUI
