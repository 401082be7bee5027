#pragma once

#include "engine/object/Component.h"

class MakeNpcPics : public Component {
 public:
  DESCRIBED(MakeNpcPics)
};
