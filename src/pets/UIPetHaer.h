#pragma once

#include "pets/UIQelPet.h"

namespace QelPet {

class UIPetAquarius : public UIQelPet {
 public:
  DESCRIBED(UIPetAquarius)
};

class UIPetDragonBaby : public UIQelPet {
 public:
  DESCRIBED(UIPetDragonBaby)
};

class UIPetHaer : public UIQelPet {
 public:
  DESCRIBED(UIPetHaer)
};

class UIPetKalv : public UIQelPet {
 public:
  DESCRIBED(UIPetKalv)
};

class UIPetSairen : public UIQelPet {
 public:
  DESCRIBED(UIPetSairen)
};

class UIPetTitan : public UIQelPet {
 public:
  DESCRIBED(UIPetTitan)
};

class UIPetVirgo : public UIQelPet {
 public:
  DESCRIBED(UIPetVirgo)
};

}  // namespace QelPet
