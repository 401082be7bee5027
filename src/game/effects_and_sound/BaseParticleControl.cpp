/*
 * Runs a pooled effect from placing to return. InitAndStart puts it at its target and calls
 * StartPlay, which opens emission, plays the parts and sets the count to 0. onStep then adds up
 * time until clearTime is reached, when EndParticle stops and closes the effect and hands it to
 * the pool; listeners get SkillEvent::OVER only after that. onWake has to come first, as it fills
 * the lists the other methods walk and makes the dispatcher. While isStop is set the count rests,
 * so a paused effect does not age.
 */
#include "game/effects_and_sound/BaseParticleControl.h"

#include "battle/magic/SkillEffectManager.h"
#include "battle/units/Hero.h"
#include "engine/anim/Particles.h"
#include "engine/anim/StateAnimator.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "engine/time/Routine.h"
#include "game/animation/AnimControl.h"
#include "ui/events/SkillEvent.h"

DESCRIBE(BaseParticleScript, Component) { PARTS(isStop, stopTime); }

void BaseParticleScript::Play() {
  isStop = false;
  // At the default of -1 no wait starts, and the script runs until it is stopped.
  if (stopTime > 0) run(WaitAndStop());
}

void BaseParticleScript::Stop() { isStop = true; }

void BaseParticleScript::Pause() { isStop = true; }

void BaseParticleScript::Init() {}

void BaseParticleScript::Close() { Stop(); }

Routine BaseParticleScript::WaitAndStop() {
  co_await seconds(stopTime);
  Stop();
}

DESCRIBE(BaseParticleControl, Component) {
  PARTS(isAlways, local, NeedCloseList, Animators, clearTime, completeTime);
}

template <class T>
static std::vector<Ref<T>> below(const Node& node) {
  const std::vector<T*> found = node.allBelow<T>(true);
  return {found.begin(), found.end()};
}

void BaseParticleControl::onWake() {
  mDispatcher = add<NewEventDispatcher>();
  ParticleArr = below<Particles>(node());
  PScriptArr = below<BaseParticleScript>(node());
  // Only an empty list falls back to all particles, so ParticleArr must be filled first.
  if (NeedCloseList.empty()) NeedCloseList = ParticleArr;
  completeTimeCount = -1;
  // This list, not the described Animators, is the one played, paused and sped up.
  animators = below<StateAnimator>(node());
}

void BaseParticleControl::onDestroy() {
  if (mDispatcher) mDispatcher->Destroy();
}

void BaseParticleControl::SetAttr() { isInit = true; }

// A hero's effects go with its model.
Node* BaseParticleControl::ParentFor(Node* target) const {
  if (!local) return target->parent();
  const auto* hero = target->get<Hero>();
  return hero && hero->anim() ? &hero->anim()->node() : target;
}

void BaseParticleControl::InitAndStart(Node* target) {
  node().parent(ParentFor(target));
  node().localScale(Vec3::one());
  if (local) {
    node().localPosition({});
    node().localRotation({});
  } else {
    node().position(target->position());
  }
  StartPlay();
}

// position is in the parent's space: that of the target or its model if local, otherwise that of
// the target's parent.
void BaseParticleControl::InitAndStart(Node* target, Vec3 position) {
  node().parent(ParentFor(target));
  if (local) node().localRotation({});
  node().localPosition(position);
  node().localScale(Vec3::one());
  StartPlay();
}

void BaseParticleControl::InitAndStart(QELObject* target) { InitAndStart(&target->node()); }

void BaseParticleControl::StartPlay() {
  // Close turned emission off when the effect last ended, so a reused one would play without
  // emitting.
  Open();
  Play();
  clearTimeCount = completeTimeCount = 0;
  toBeClear = true;
}

void BaseParticleControl::onStep() {
  if (isStop || isAlways || !toBeClear) return;
  // Tested before adding: with clearTime 1 and steps of 0.5 the count is 0, 0.5, 1, so the third
  // step ends it.
  if (clearTimeCount >= clearTime) {
    EndParticle();
    DispatchEvent(std::make_shared<SkillEvent>(SkillEvent::OVER, this));
  }
  clearTimeCount += Clock::stepTime();
}

void BaseParticleControl::Pause() {
  isStop = true;
  for (const auto& particles : ParticleArr) particles->pause();
  for (const auto& script : PScriptArr) script->Pause();
  for (const auto& animator : animators) animator->speed = 0;
}

void BaseParticleControl::Play() {
  isStop = false;
  for (const auto& particles : ParticleArr) particles->play();
  for (const auto& script : PScriptArr) script->Play();
  for (const auto& animator : animators) animator->speed = currSpeed;
}

void BaseParticleControl::Stop() {
  isStop = true;
  for (const auto& script : PScriptArr) script->Stop();
  for (const auto& particles : ParticleArr) particles->stop();
  for (const auto& animator : animators) {
    animator->speed = 0;
    animator->rebind();
  }
}

void BaseParticleControl::Close() {
  for (const auto& particles : NeedCloseList) particles->emission = false;
  for (const auto& script : PScriptArr) script->Close();
}

void BaseParticleControl::Open() {
  for (const auto& particles : NeedCloseList) particles->emission = true;
  for (const auto& script : PScriptArr) script->Init();
}

// StartPlay resets the count but not clearTime, so the new time also holds for later plays. An
// isAlways effect is not ended by it.
void BaseParticleControl::Clear(float time) {
  clearTime = time;
  toBeClear = true;
  clearTimeCount = 0;
}

// At 0 the animators stand still; particles keep their last speed.
void BaseParticleControl::SetSpeed(float speed) {
  for (const auto& animator : animators) animator->speed = speed;
  // 0 is not kept in currSpeed: it would be the divisor next time, and Play needs the last real
  // speed to resume.
  if (speed <= 0 || speed == currSpeed) return;
  // Relative to the last speed, since the values are changed in place: a lifetime of 4 is 2 at
  // speed 2 and 4 again at 1.
  const float factor = speed / currSpeed;
  for (const auto& particles : NeedCloseList) {
    particles->lifetime /= factor;
    particles->delay /= factor;
  }
  currSpeed = speed;
}

void BaseParticleControl::EndParticle() {
  Stop();
  Close();
  toBeClear = false;
  // Handed over last, when it is stopped and no longer counting.
  SkillEffectManager::Instance()->AddToPool(this);
}

void BaseParticleControl::Destroy() { node().destroy(); }

void BaseParticleControl::Destroy(float time) { node().destroyAfter(time); }

void BaseParticleControl::DispatchEvent(const std::shared_ptr<NewBaseEvent>& evt) {
  mDispatcher->DispatchEvent(evt);
}

void BaseParticleControl::AddEventListener(const std::string& type,
                                           const NewEventDispatcher::NewEventDelegate& listener) {
  mDispatcher->AddEventListener(type, listener);
}

void BaseParticleControl::RemoveEventListener(
    const std::string& type, const NewEventDispatcher::NewEventDelegate& listener) {
  mDispatcher->RemoveEventListener(type, listener);
}

void BaseParticleControl::RemoveEventListeners(const std::string& type) {
  mDispatcher->RemoveEventListeners(type);
}

void BaseParticleControl::RemoveEventListeners() { mDispatcher->RemoveEventListeners(); }
