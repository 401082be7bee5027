/*
 * Makes MapManager a component, so it lives on a node of the scene.
 */
#pragma once

#include "engine/object/Component.h"

class MapManager : public Component {
 public:
  DESCRIBED(MapManager)
};
