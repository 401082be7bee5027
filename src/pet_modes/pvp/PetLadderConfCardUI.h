// What a range of ranks of the pet ladder is paid.
#pragma once

#include "ui/lists/ScrollItem.h"

class Label;

namespace QelPet {

class PetLadderConfCardUI : public ZVTools::ScrollItem {
 public:
  Ref<Label> txtName, txtPrice;

  void Init(const Value& data, int index) override;
  DESCRIBED(PetLadderConfCardUI)
};

}  // namespace QelPet
