// From which loss on a hero has to recover after a battle.
#pragma once

#include "engine/store/DataAsset.h"

// Constants of the game.
struct HeroRecoverConf {
  float lostHpPercent = 0.1f;      // a smaller share is forgiven
  std::string hero_recovery_code;  // of the item that heals
  DESCRIBED(HeroRecoverConf)
};

// An older form, in percent. Battles go by HeroRecoverConf.
struct HeroRecoverRangeAssets : DataAsset {
  float lostHpPercent = 10;

  static Ref<HeroRecoverRangeAssets> Instance();
  DESCRIBED(HeroRecoverRangeAssets)
};
