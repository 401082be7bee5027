/*
 * Declares the picker, which LoginModeEx holds several of, and its card.
 */
#pragma once

#include "engine/object/Component.h"

class SelectServerUI : public Component {
 public:
  DESCRIBED(SelectServerUI)
};

class ServerCard : public Component {
 public:
  DESCRIBED(ServerCard)
};
