/*
 * Declares the mimic war report screen as a Component with a nested enum for the two sides.
 */
#pragma once

#include "engine/object/Component.h"

namespace MimicWar {

class MimicWarReportUI : public Component {
 public:
  enum class SideSk : int {};
  DESCRIBED(MimicWarReportUI)
};

}  // namespace MimicWar
