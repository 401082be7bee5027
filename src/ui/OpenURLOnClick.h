/*
 * Declares the component that opens a link on a click.
 */
#pragma once

#include "engine/object/Component.h"

class OpenURLOnClick : public Component {
 public:
  DESCRIBED(OpenURLOnClick)
};
