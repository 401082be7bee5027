/*
 * Declares a Component subclass that the .cpp describes.
 */
#pragma once

#include "engine/object/Component.h"

class BlessingToOldUI : public Component {
 public:
  DESCRIBED(BlessingToOldUI)
};
