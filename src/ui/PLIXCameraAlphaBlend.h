/*
 * Declares the alpha-blend and background-colour components for cameras.
 */
#pragma once

#include "engine/object/Component.h"

class PLIXCameraAlphaBlend : public Component {
 public:
  DESCRIBED(PLIXCameraAlphaBlend)
};

class UICameraColorHelper : public Component {
 public:
  DESCRIBED(UICameraColorHelper)
};
