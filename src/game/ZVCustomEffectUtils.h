/*
 * Declares the ParticleAutoDestruct component and, in QuvUI, the plain struct ZVCustomEffectUtils.
 */
#pragma once

#include "engine/object/Component.h"

class ParticleAutoDestruct : public Component {
 public:
  DESCRIBED(ParticleAutoDestruct)
};

namespace QuvUI {

struct ZVCustomEffectUtils {
  DESCRIBED(ZVCustomEffectUtils)
};

}  // namespace QuvUI
