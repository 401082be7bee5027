/*
 * Loads the effect bundle for a hero, hangs a copy of the strike effect on it and shows one of its
 * two streaks. Load comes first, as its callback supplies the original that Attach copies. Play
 * does nothing until Attach has found both streaks.
 */
#include "battle/units/KnifeSwing.h"

#include "battle/units/Hero.h"
#include "engine/anim/Particles.h"
#include "engine/object/Node.h"
#include "engine/store/Bundle.h"
#include "scripting/AssetbundleManager.h"

void KnifeSwing::Load(Hero& hero, const Delegate<void(Bundle& bundle)>& loaded) {
  auto* bundles = ZVTools::AssetbundleManager::Instance();
  const auto arrived = [self = Ref<Hero>(&hero), loaded, bundles](const Ref<Bundle>& bundle,
                                                                  const std::string& /*args*/) {
    if (!bundle) return;
    if (self) {
      loaded(*bundle);
    } else {
      // The hero vanished while the bundle was loading, so its callback can't run and the bundle
      // is given back here.
      bundles->FreeAssetBundle(Hero::cCfxAbName);
    }
  };
  bundles->LoadAssetBundle(Hero::cCfxAbName, "", {Owner::always(), arrived});
}

void KnifeSwing::Attach(Hero& hero, Node* original) {
  if (!original) return;
  Node* mount = hero.node().find("Root/Avatar/Octavian_effect_Atk_normal01_root");
  instance = Node::instantiate(original, mount ? mount : &hero.node());
  instance->localPosition({});
  instance->localScale(Vec3::one());
  instance->active(false);
  horizon = instance->find<Particles>("horizon");
  vertical = instance->find<Particles>("vertical");
}

void KnifeSwing::Play(bool upright) {
  if (!horizon || !vertical) return;
  instance->active(true);
  // Both are switched off first, so the streak of the previous strike doesn't linger beside the
  // new one.
  horizon->node().active(false);
  vertical->node().active(false);
  Particles& shown = upright ? *vertical : *horizon;
  shown.node().active(true);
  shown.play();
}
