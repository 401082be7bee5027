#pragma once

namespace QelPet {

struct EffectUtils {
  DESCRIBED(EffectUtils)
};

}  // namespace QelPet
