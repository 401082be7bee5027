/*
 * Declares GodOfBlessing as an event dispatcher; its parts and handlers are listed in
 * GodOfBlessing.cpp.
 */
#pragma once

#include "ui/NewEventDispatcher.h"

class GodOfBlessing : public NewEventDispatcher {
 public:
  DESCRIBED(GodOfBlessing)
};
