/*
 * Declares ResourceCount as a QELObjectUI, its members coming through DESCRIBED.
 */
#pragma once

#include "game/QELObjectUI.h"

class ResourceCount : public QELObjectUI {
 public:
  DESCRIBED(ResourceCount)
};
