/*
 * Declares the draggable hero icon and the road selector it can be dropped on, as two independent
 * Components.
 */
#pragma once

#include "engine/object/Component.h"

namespace MimicWar {

class MimicHeroIcon : public Component {
 public:
  DESCRIBED(MimicHeroIcon)
};

class MimicPathSelector : public Component {
 public:
  DESCRIBED(MimicPathSelector)
};

}  // namespace MimicWar
