// A line in the report of a mimic war battle.
#pragma once

#include "ui/lists/ScrollItem.h"

class Label;

namespace MimicWar {

class MimicCmdCard : public ZVTools::ScrollItem {
 public:
  Ref<Label> txtMsg;

  void Init(const Value& dt, int idx) override;
  DESCRIBED(MimicCmdCard)
};

}  // namespace MimicWar
