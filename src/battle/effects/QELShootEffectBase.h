#pragma once

#include "engine/object/Component.h"

class QELShootEffectBase : public Component {
 public:
  DESCRIBED(QELShootEffectBase)
};
