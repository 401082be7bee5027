/*
 * Declares the camp card and its two listener interfaces.
 */
#pragma once

#include "engine/object/Component.h"

/* The interfaces are declared ahead so that the class can alias them as its own nested names
   before they are defined below. */
struct SoldierCard_Camp_ISoldierCardChange;
struct SoldierCard_Camp_ISoldierCardSelect;

class SoldierCard_Camp : public Component {
 public:
  using ISoldierCardChange = SoldierCard_Camp_ISoldierCardChange;
  using ISoldierCardSelect = SoldierCard_Camp_ISoldierCardSelect;
  DESCRIBED(SoldierCard_Camp)
};

struct SoldierCard_Camp_ISoldierCardChange {
  virtual ~SoldierCard_Camp_ISoldierCardChange() = default;
  DESCRIBED(SoldierCard_Camp_ISoldierCardChange)
};

struct SoldierCard_Camp_ISoldierCardSelect {
  virtual ~SoldierCard_Camp_ISoldierCardSelect() = default;
  DESCRIBED(SoldierCard_Camp_ISoldierCardSelect)
};
