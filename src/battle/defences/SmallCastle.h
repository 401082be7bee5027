#pragma once

#include "game/QELObject.h"

class SmallCastle : public QELObject {
 public:
  DESCRIBED(SmallCastle)
};
