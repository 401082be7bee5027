/*
 * Declares the effect component with its helper records nested inside, so outside code names them
 * through UIQelEffectRef.
 */
#pragma once

#include "engine/object/Component.h"

namespace QelPet {

class UIQelEffectRef : public Component {
 public:
  struct EffectPosRef {
    DESCRIBED(EffectPosRef)
  };
  struct HittedRef {
    DESCRIBED(HittedRef)
  };
  struct SoundRef {
    DESCRIBED(SoundRef)
  };
  DESCRIBED(UIQelEffectRef)
};

}  // namespace QelPet
