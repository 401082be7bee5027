/*
 * Declares the war status card as a plain Component.
 */
#pragma once

#include "engine/object/Component.h"

class EmpireWarChoiceCardUI : public Component {
 public:
  DESCRIBED(EmpireWarChoiceCardUI)
};
