#pragma once

#include "pets/UIQelPet.h"

namespace QelPet {

class UIPetDuyan : public UIQelPet {
 public:
  DESCRIBED(UIPetDuyan)
};

class UIPetGemini : public UIQelPet {
 public:
  DESCRIBED(UIPetGemini)
};

class UIPetHawk : public UIQelPet {
 public:
  DESCRIBED(UIPetHawk)
};

class UIPetSnake : public UIQelPet {
 public:
  DESCRIBED(UIPetSnake)
};

class UIPetWolf : public UIQelPet {
 public:
  DESCRIBED(UIPetWolf)
};

}  // namespace QelPet
