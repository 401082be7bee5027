#pragma once

struct EffectManager {
  struct LegacyPetEffects {
    DESCRIBED(LegacyPetEffects)
  };
  DESCRIBED(EffectManager)
};
