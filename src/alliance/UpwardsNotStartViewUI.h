/*
 * Declares the two views as independent components that share only the Component base.
 */
#pragma once

#include "engine/object/Component.h"

class UpwardsNoLadderViewUI : public Component {
 public:
  DESCRIBED(UpwardsNoLadderViewUI)
};

class UpwardsNotStartViewUI : public Component {
 public:
  DESCRIBED(UpwardsNotStartViewUI)
};
