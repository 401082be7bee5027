/*
 * Declares the temple panel and its info entry as components.
 */
#pragma once

#include "engine/object/Component.h"

class TempleInfoUI : public Component {
 public:
  DESCRIBED(TempleInfoUI)
};

class TempleUI : public Component {
 public:
  DESCRIBED(TempleUI)
};
