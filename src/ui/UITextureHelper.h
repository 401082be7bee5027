/*
 * Declares UITextureHelper with a scoped enum nested in it, based on int.
 */
#pragma once

#include "engine/object/Component.h"

class UITextureHelper : public Component {
 public:
  enum class ImgMode : int {};
  DESCRIBED(UITextureHelper)
};
