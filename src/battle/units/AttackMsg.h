#pragma once

#include "game/QELMessage.h"

struct AttackMsg : QELMessage {
  DESCRIBED(AttackMsg)
};

struct SetStateMsg : QELMessage {
  DESCRIBED(SetStateMsg)
};

struct ShockBackMsg : QELMessage {
  DESCRIBED(ShockBackMsg)
};
