#pragma once

#include "game/QELObject.h"

class QELMagic : public QELObject {
 public:
  DESCRIBED(QELMagic)
};
