/*
 * Hands out one generator for each object id, made on first use from a shared seed, so that one
 * object's draws do not shift another's. The component must have woken before instance() can
 * return it.
 */
#include "game/objects/RandomManager.h"

#include "core/logs/ZVGdb.h"
#include "game/AtHand.h"
#include "game/objects/QELRandom.h"

DESCRIBE(RandomManager, Component) {}

Ref<RandomManager> RandomManager::instance() {
  if (!*live<RandomManager>) ZVTools::ZVGdb::E("No Active RandomManager in the scene!!!");
  return *live<RandomManager>;
}

void RandomManager::onWake() { *live<RandomManager> = this; }

QELRandom& RandomManager::Get(int uid) {
  std::shared_ptr<QELRandom>& random = dict[uid];
  if (!random) {
    if (mOrginSeed == 0) mOrginSeed = serverNow();
    random = std::make_shared<QELRandom>();
    random->SetSeed(mOrginSeed);
  }
  return *random;
}

void RandomManager::Reset() {
  mOrginSeed = serverNow();
  // Generators already made would otherwise go on from the old seed.
  dict.clear();
}
