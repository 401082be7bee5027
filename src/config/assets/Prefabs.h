// The templates of everything that stands or moves on a map. It sits beside the scene manager,
// which finds them by their object id.
#pragma once

#include "engine/object/Component.h"

class QELObject;

class Prefabs : public Component {
 public:
  Array<Ref<QELObject>> prefabs;  // the first of an id counts
  DESCRIBED(Prefabs)
};
