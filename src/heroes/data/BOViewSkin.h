#pragma once

#include "base_ui/BuildingOperate.h"

namespace QuvData {

enum class cSkinView : int {};

}  // namespace QuvData

namespace QuvUI {

class BOViewSkin : public BuildingOperate {
 public:
  DESCRIBED(BOViewSkin)
};

}  // namespace QuvUI
