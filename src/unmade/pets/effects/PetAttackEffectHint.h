// The percentage that appears above a pet when its job helps or hinders it.
#pragma once

#include "ui/above_objects/QELObjectUI.h"

class Label;

namespace QelPet {

class UIQelPet;

class PetAttackEffectHint : public QELObjectUI {
 public:
  float posScale = 30;
  Ref<Label> txtHint;

  void Init(UIQelPet* pet, float yOffset, int value);
  void Show() override;
  DESCRIBED(PetAttackEffectHint)
};

}  // namespace QelPet
