/*
 * Declares the two sizing components and the ImgMode enum, which is nested in the first.
 */
#pragma once

#include "engine/object/Component.h"

class FullScreenHelper : public Component {
 public:
  enum class ImgMode : int {};
  DESCRIBED(FullScreenHelper)
};

class PixelPerfecter : public Component {
 public:
  DESCRIBED(PixelPerfecter)
};
