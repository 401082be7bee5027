#pragma once

#include "game/QELMessage.h"

struct ReplayChangedTargetMsg : QELMessage {
  DESCRIBED(ReplayChangedTargetMsg)
};

struct ReplayDestroyMsg : QELMessage {
  DESCRIBED(ReplayDestroyMsg)
};
