/*
 * Loads an effect from a bundle and puts a copy under a given node, and can switch an effect off
 * after a delay. The two calls are independent: playing an effect does not schedule its end.
 */
#include "game/effects_and_sound/ZVCustomEffectUtils.h"

#include "engine/object/Node.h"
#include "engine/store/Bundle.h"
#include "engine/time/Routine.h"
#include "net/session/SnsGlobal.h"
#include "scripting/AssetbundleManager.h"

namespace QuvUI {

DESCRIBE(ZVCustomEffectUtils) {}

Ref<Node> ZVCustomEffectUtils::PlayCommonEffect(Node* root, const std::string& bundleName,
                                                const std::string& effectName) {
  const Ref<Bundle> bundle =
      ZVTools::AssetbundleManager::Instance()->LoadAssetBundleImmediate(bundleName);
  const Node* original = bundle ? bundle->load<Node>(effectName) : nullptr;
  if (!original) return nullptr;
  Node* effect = Node::instantiate(original, root);
  // Takes over the root's layer, so root must not be null.
  effect->setLayer(root->layer);
  effect->localPosition({});
  effect->localScale(Vec3::one());
  return effect;
}

// Takes its arguments by value, because they must outlive the caller during the wait. If the
// effect is gone by then, done is still called.
static Routine closeLater(Ref<Node> effect, float delay, Action done) {
  co_await seconds(delay);
  if (effect) effect->active(false);
  done();
}

void ZVCustomEffectUtils::LaterCloseEffect(Node* effect, float delay, const Action& onDone) {
  SnsGlobal::instance()->run(closeLater(effect, delay, onDone));
}

}  // namespace QuvUI
