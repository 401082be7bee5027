// The slime on a troop: the splash of the hit, and what stays while it is slow.
#pragma once

#include "battle/effects/AEffect.h"

class SpriteAnimator;

class SlimeAttackEffect : public AEffect {
 public:
  static constexpr const char* SlimeName = "SlimeAttack";

  std::string AnimSlime = SlimeName;
  float AnimTime = 1;  // seconds

  using AEffect::Play;
  void Play() override;
  DESCRIBED(SlimeAttackEffect)
};

class SlimeDebuffEffect : public AEffect {
 public:
  using AEffect::Play;
  void Play() override;
  void Stop() override;

 private:
  Ref<SpriteAnimator> mQk2dAnimator;
  DESCRIBED(SlimeDebuffEffect)
};
