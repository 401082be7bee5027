/*
 * Declares the texture loader with its nested record and resource kind.
 */
#pragma once

#include "engine/object/Component.h"

class LoadResourceUI : public Component {
 public:
  enum class ResType : int { Built = 0, Streaming = 1 };
  struct TextureRef {
    DESCRIBED(TextureRef)
  };
  DESCRIBED(LoadResourceUI)
};
