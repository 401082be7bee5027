// Effects from bundles that any screen can play.
#pragma once

#include "core/patterns/Singleton.h"

class Node;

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
