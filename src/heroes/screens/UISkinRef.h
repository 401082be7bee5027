#pragma once

#include "heroes/bag/UIItemRef.h"

namespace QuvUI {

class UISkinRef : public UIItemRef {
 public:
  DESCRIBED(UISkinRef)
};

}  // namespace QuvUI
