/*
 * Declares CollectResource, a QELObjectUI that has its own type description.
 */
#pragma once

#include "game/QELObjectUI.h"

class CollectResource : public QELObjectUI {
 public:
  DESCRIBED(CollectResource)
};
