#pragma once

#include "modes/UIChampionshipVsView.h"

namespace Championship {

class UIChampionshipVs4 : public UIChampionshipVsView {
 public:
  DESCRIBED(UIChampionshipVs4)
};

}  // namespace Championship
