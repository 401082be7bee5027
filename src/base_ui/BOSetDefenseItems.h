/*
 * Declares BOSetDefenseItems, a BuildingOperate that lives in the QuvUI namespace.
 */
#pragma once

#include "base_ui/BuildingOperate.h"

namespace QuvUI {

class BOSetDefenseItems : public BuildingOperate {
 public:
  DESCRIBED(BOSetDefenseItems)
};

}  // namespace QuvUI
