/*
 * Declares the regular ladder view and the component for one level's information.
 */
#pragma once

#include "engine/object/Component.h"

class UpwardsLevelInfoUI : public Component {
 public:
  DESCRIBED(UpwardsLevelInfoUI)
};

class UpwardsNormalViewUI : public Component {
 public:
  DESCRIBED(UpwardsNormalViewUI)
};
