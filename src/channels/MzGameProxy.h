#pragma once

#include "engine/object/Component.h"

class MzGameProxy : public Component {
 public:
  DESCRIBED(MzGameProxy)
};
