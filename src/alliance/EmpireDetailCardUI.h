/*
 * Declares EmpireDetailCardUI as a Component; its members come in through DESCRIBED.
 */
#pragma once

#include "engine/object/Component.h"

class EmpireDetailCardUI : public Component {
 public:
  DESCRIBED(EmpireDetailCardUI)
};
