#include "game/objects/RandomManager.h"

#include "core/logs/ZVGdb.h"
#include "game/objects/QELRandom.h"
#include "net/session/SnsGlobal.h"

DESCRIBE(RandomManager, Component) {}

static Static<Ref<RandomManager>> instance_;

Ref<RandomManager> RandomManager::instance() {
  if (!*instance_) ZVTools::ZVGdb::E("No Active RandomManager in the scene!!!");
  return *instance_;
}

void RandomManager::onWake() { *instance_ = this; }

QELRandom& RandomManager::Get(int uid) {
  std::shared_ptr<QELRandom>& random = dict[uid];
  if (!random) {
    if (mOrginSeed == 0) mOrginSeed = SnsGlobal::instance()->GetIntServerTime();
    random = std::make_shared<QELRandom>();
    random->SetSeed(mOrginSeed);
  }
  return *random;
}

void RandomManager::Reset() {
  mOrginSeed = SnsGlobal::instance()->GetIntServerTime();
  dict.clear();
}
