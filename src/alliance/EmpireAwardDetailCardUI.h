/*
 * Declares EmpireAwardDetailCardUI as a Component; its members come in through DESCRIBED.
 */
#pragma once

#include "engine/object/Component.h"

class EmpireAwardDetailCardUI : public Component {
 public:
  DESCRIBED(EmpireAwardDetailCardUI)
};
