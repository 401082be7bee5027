#pragma once

namespace QuvUI {

struct UIConditionView {
  DESCRIBED(UIConditionView)
};

}  // namespace QuvUI
