/*
 * Two spring traps, a plain and a timed one, that share their logic through the templates seek and
 * thrown, because their rows have different types. FindTarget looks for somebody who sets the trap
 * off, and AttackTargets then picks who is thrown by the space limits of the row. Without a row of
 * the right type both do nothing.
 */
#include "battle/defences/PowerSpring.h"

#include "battle/units/AttackComponent.h"
#include "config/buildings/TrapConf.h"
#include "engine/draw/Sprite2D.h"
#include "engine/object/Node.h"
#include "game/animation/SpringAnim.h"

DESCRIBE(PowerSpring, TrapBase) {}

namespace {

// Wound at home, flat on the ground elsewhere.
void showSpring(const Ref<Node>& model, bool home) {
  Node* base = model ? model->find("BuildingBase") : nullptr;
  auto* sprite = base ? base->get<Sprite2D>() : nullptr;
  if (sprite) sprite->picture = home ? "powerspring0002" : "powerspring0000";
}

template <class Row>
void seek(TrapBase& trap, const std::shared_ptr<Row>& row) {
  // GetTriggerTargets also sets the trap's target, which is what gets recorded below. In a replay
  // nothing is sought here.
  if (!row || trap.InRecordEventMode() || trap.GetTriggerTargets(*row).empty()) return;
  if (auto* anim = dynamic_cast<SpringAnim*>(trap.anim().get())) {
    anim->AttackDelayTime = row->attackInterval;
  }
  trap.RecordReplayChangeTargetEvent(trap.target());
}

template <class Row>
std::vector<Ref<QELObject>> thrown(TrapBase& trap, const std::shared_ptr<Row>& row) {
  if (!row) return {};
  return trap.GetAttackTargets(row->maxUnitSpace, row->maxPowerSpace);
}

}  // namespace

// The picture is chosen first; TrapBase::onStart then hides the building from anybody but its
// owner.
void PowerSpring::onStart() {
  showSpring(buildingRoot, OwnerLooks());
  TrapBase::onStart();
}

void PowerSpring::InitWithPredefinedData() {
  TrapBase::InitWithPredefinedData();
  // Null if the configuration is of another type; seek and thrown check for that.
  mPsCfg = std::dynamic_pointer_cast<Conf::PowerSpringConf>(BuildConf());
}

void PowerSpring::Init(const std::shared_ptr<ObjectData>& data) {
  TrapBase::Init(data);
  // TrapBase::onWake sets the component up as Fight; a spring needs the type Spring.
  mAttackComponent->Init(this, AttackComponent::AttackType::Spring, nullptr);
}

void PowerSpring::FindTarget() { seek(*this, mPsCfg); }

std::vector<Ref<QELObject>> PowerSpring::AttackTargets() { return thrown(*this, mPsCfg); }

DESCRIBE(PowerSpringTime, TrapTime) {}

void PowerSpringTime::onStart() {
  showSpring(buildingRoot, OwnerLooks());
  TrapTime::onStart();
}

void PowerSpringTime::InitWithPredefinedData() {
  TrapTime::InitWithPredefinedData();
  mPsCfg = std::dynamic_pointer_cast<Conf::PowerSpringTimeConf>(BuildConf());
}

void PowerSpringTime::Init(const std::shared_ptr<ObjectData>& data) {
  TrapTime::Init(data);
  mAttackComponent->Init(this, AttackComponent::AttackType::Spring, nullptr);
}

void PowerSpringTime::FindTarget() { seek(*this, mPsCfg); }

std::vector<Ref<QELObject>> PowerSpringTime::AttackTargets() { return thrown(*this, mPsCfg); }
