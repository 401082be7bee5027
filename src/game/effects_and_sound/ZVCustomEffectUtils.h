// Effects from bundles that any screen can play, and particles that go back to their pool.
#pragma once

#include "core/patterns/Singleton.h"
#include "engine/object/Component.h"

class Node;
class Routine;

// Of a pooled effect: returns it once its time is over and no particle is left.
// Nothing makes one here.
class ParticleAutoDestruct : public Component {
 public:
  bool OnlyDeactivate = false;
  float time = 1;  // seconds

  void SetDestructTime(float seconds) { time = seconds; }
  void onEnable() override;

 private:
  Routine CheckIfAlive();
  DESCRIBED(ParticleAutoDestruct)
};

namespace QuvUI {

class ZVCustomEffectUtils : public Gof::Singleton<ZVCustomEffectUtils> {
 public:
  static constexpr const char* sAbCommonEffectName = "CommonEffects";

  // None when there is no such effect.
  Ref<Node> PlayCommonEffect(Node* root, const std::string& bundleName,
                             const std::string& effectName);
  void LaterCloseEffect(Node* effect, float delay, const Action& onDone);
  DESCRIBED(ZVCustomEffectUtils)
};

}  // namespace QuvUI
