#pragma once

#include "ui/ScrollItem.h"

namespace QuvUI {

class RecruitPlayerCard : public ZVTools::ScrollItem {
 public:
  DESCRIBED(RecruitPlayerCard)
};

}  // namespace QuvUI
