/*
 * Declares a plain data struct and a card derived from ScrollItem.
 */
#pragma once

#include "ui/ScrollItem.h"

namespace ZVTools {

struct CustomTextData {
  DESCRIBED(CustomTextData)
};

class ZVCustomTextCard : public ScrollItem {
 public:
  DESCRIBED(ZVCustomTextCard)
};

}  // namespace ZVTools
