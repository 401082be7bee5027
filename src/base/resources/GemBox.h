// The storage of gems in other players' bases.
#pragma once

#include "base/resources/ResourceGarage.h"

class GemBox : public ResourceGarage {
 public:
  DESCRIBED(GemBox)
};
