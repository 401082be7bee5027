#pragma once

#include "modes/UIChampionshipVsView.h"

namespace Championship {

class UIChampionshipVs16 : public UIChampionshipVsView {
 public:
  DESCRIBED(UIChampionshipVs16)
};

}  // namespace Championship
