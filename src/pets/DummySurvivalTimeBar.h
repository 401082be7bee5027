/*
 * Makes the survival time bar a kind of QELObjectUI object.
 */
#pragma once

#include "game/QELObjectUI.h"

namespace QelPet {

class DummySurvivalTimeBar : public QELObjectUI {
 public:
  DESCRIBED(DummySurvivalTimeBar)
};

}  // namespace QelPet
