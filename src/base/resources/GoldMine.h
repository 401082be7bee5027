// The two collectors. They show their boost and count for the achievements of their kind.
#pragma once

#include "base/resources/ResourceCollector.h"

class Particles;

class GoldMine : public ResourceCollector {
 public:
  Ref<Particles> accParticle;

  void CompleteUpgrade() override;
  void SetAccState(bool on) override;
  void onFrame() override;
  DESCRIBED(GoldMine)
};

class Farm : public ResourceCollector {
 public:
  Ref<Particles> accParticle;

  void CompleteUpgrade() override;
  void SetAccState(bool on) override;
  void onFrame() override;
  DESCRIBED(Farm)
};
