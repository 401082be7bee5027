/*
 * Derives both hints from QELObjectUI, so either can be used as one.
 */
#pragma once

#include "game/QELObjectUI.h"

class OperateHint : public QELObjectUI {
 public:
  DESCRIBED(OperateHint)
};

namespace QuvUI {

class TextEffectHint : public QELObjectUI {
 public:
  DESCRIBED(TextEffectHint)
};

}  // namespace QuvUI
