#pragma once

#include "game/QELAvatar.h"

enum class Army_SEType : int;

enum class Army_SEType : int { None = 0, Put = 1, Attack = 2, Hit = 3, Dead = 4 };

class Army : public QELAvatar {
 public:
  using SEType = Army_SEType;
  DESCRIBED(Army)
};
