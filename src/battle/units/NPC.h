#pragma once

#include "game/QELAvatar.h"

class NPC : public QELAvatar {
 public:
  DESCRIBED(NPC)
};

class Farmer : public NPC {
 public:
  DESCRIBED(Farmer)
};

class Worker : public NPC {
 public:
  DESCRIBED(Worker)
};
