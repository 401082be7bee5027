/*
 * Makes the attack hint a kind of QELObjectUI object.
 */
#pragma once

#include "game/QELObjectUI.h"

namespace QelPet {

class PetAttackEffectHint : public QELObjectUI {
 public:
  DESCRIBED(PetAttackEffectHint)
};

}  // namespace QelPet
