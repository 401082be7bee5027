/*
 * Declares the options screen and the small language component beside it.
 */
#pragma once

#include "engine/object/Component.h"
#include "ui/QuvUIBase.h"

class OptionUI : public QuvUIBase {
 public:
  DESCRIBED(OptionUI)
};

class SelectLanguage : public Component {
 public:
  DESCRIBED(SelectLanguage)
};
