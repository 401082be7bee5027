#pragma once

namespace QuvUI {

struct UISkinHintRef {
  DESCRIBED(UISkinHintRef)
};

}  // namespace QuvUI
