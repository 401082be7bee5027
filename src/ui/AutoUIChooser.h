/*
 * Declares AutoUIChooser as a Component whose parts and handler are listed in the source file.
 */
#pragma once

#include "engine/object/Component.h"

class AutoUIChooser : public Component {
 public:
  DESCRIBED(AutoUIChooser)
};
