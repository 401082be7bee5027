/*
 * Declares the row type for mimic war messages, which builds on ZVTools::ScrollItem instead of
 * using Component directly.
 */
#pragma once

#include "ui/ScrollItem.h"

namespace MimicWar {

class MimicCmdCard : public ZVTools::ScrollItem {
 public:
  DESCRIBED(MimicCmdCard)
};

}  // namespace MimicWar
