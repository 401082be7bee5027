/*
 * Fires one tower at several targets by pairing entry i of now with attack component i. prepare
 * has to run before fire, since it fills attacks. In live play the owner sets now and record
 * writes it down if it differs from the last set; in a replay, replay fills recorded and
 * takeRecorded moves it on to now.
 */
#include "battle/defences/MultiTargets.h"

#include "battle_session/replay/RecordEvent.h"
#include "engine/object/Node.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"

void MultiTargets::prepare(QELObject& tower, Node* attackPoint, int count) {
  const Ref<AttackComponent> own = tower.attackComponent();
  constexpr int most = 100;  // whatever a server's table says
  if (attacks.empty()) attacks.push_back(own);
  while (static_cast<int>(attacks.size()) < std::min(count, most)) {
    auto* more = tower.node().add<AttackComponent>();
    more->Init(&tower, AttackComponent::AttackType::Shoot, attackPoint);
    attacks.emplace_back(more);
  }
  // The added components get their values from own, so own must be filled before this call. A
  // later call adds only what is missing and copies the values again; a smaller count removes
  // nothing.
  for (const Ref<AttackComponent>& attack : attacks) {
    attack->favoriteTarget(own->favoriteTarget());
    attack->AvoidObjects(own->AvoidObjects());
    attack->targets(own->targets());
    attack->damageType(own->damageType());
    attack->range(own->range());
    attack->forbidRange(own->forbidRange());
    attack->areaRange(own->areaRange());
    attack->interval(own->interval());
    attack->damage(own->damage());
    attack->damageMax(own->damageMax());
    attack->additionalEffect(own->additionalEffect());
    attack->shakeCamera(own->shakeCamera());
    attack->antiArmor(own->antiArmor());
  }
}

// A recorded set can be longer than this tower has attacks.
void MultiTargets::fire() {
  // A copy, so that a hit which changes now does not disturb the loop. With 5 targets and 3
  // attacks the first 3 are shot at.
  const Objects targets = now;
  for (std::size_t i = 0; i < std::min(targets.size(), attacks.size()); ++i) {
    if (targets[i]) attacks[i]->AttackTarget(targets[i]);
  }
}

void MultiTargets::record(QELObject& tower) {
  if (same(recorded, now)) return;
  recorded = now;
  tower.RecordReplayChangeTargetEvent(now);
}

bool MultiTargets::takeRecorded(QELObject& tower) {
  if (recorded.empty()) return false;
  // Leaves recorded empty, so each set is taken once; the next call returns false and keeps now.
  now = std::exchange(recorded, {});
  tower.target(now.front());
  return true;
}

void MultiTargets::replay(const ChangeMultiTargetsEvent& event) {
  recorded.clear();
  now.clear();
  const Ref<SceneManager> scene = QELCamera::ActiveScene();
  for (const int uid : event.rovers) {
    const Ref<QELObject> object = scene->GetObjectFromID(uid, false);
    if (!object || object->State() == STATE_Destroy || object->State() == STATE_ReplayDestroy) {
      continue;
    }
    recorded.push_back(object);
  }
}

void MultiTargets::drop(QELObject& tower) {
  for (const Ref<QELObject>& target : now) {
    if (target) target->RemoveAttacker(&tower);
  }
  now.clear();
  tower.target(nullptr);
}

// {A, B} against {B, A} finds 1 + 1 = 2, which is the size. The count relies on no entry being in
// a list twice.
bool MultiTargets::same(const Objects& a, const Objects& b) {
  if (a.size() != b.size()) return false;
  std::size_t found = 0;
  for (const Ref<QELObject>& one : a) found += std::ranges::count(b, one);
  return found == a.size();
}
