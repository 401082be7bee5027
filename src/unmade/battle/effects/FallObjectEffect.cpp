/*
 * Joins the sight and sound of a crash: one call shows the effect at the node's position and plays
 * breaking glass.
 */
#include "unmade/battle/effects/FallObjectEffect.h"

#include "battle/effects/EffectManager.h"
#include "engine/object/Node.h"
#include "game/effects_and_sound/QuvMusicManager.h"

DESCRIBE(FallObjectEffect, Component) { HANDLERS(PlayFallObjectEffect); }

void FallObjectEffect::PlayFallObjectEffect() {
  EffectManager::instance()->FallHitEffect(node().position());
  QuvMusicManager::instance()->PlayGlassBroken();
}
