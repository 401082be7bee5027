/*
 * Describes two components for particle effects. BaseParticleScript carries a stop flag and a stop
 * time, and BaseParticleControl carries lists of things to close and animate along with its own
 * times. The control can be started on different kinds of target, and it takes event listeners
 * filed under a type string.
 */
#include "game/BaseParticleControl.h"

#include "engine/time/Routine.h"

DESCRIBE(BaseParticleScript, Component) { PARTS(isStop, stopTime); }

void BaseParticleScript::Play() { NOT_BUILT(); }

void BaseParticleScript::Stop() { NOT_BUILT(); }

void BaseParticleScript::Pause() { NOT_BUILT(); }

void BaseParticleScript::Init() { NOT_BUILT(); }

void BaseParticleScript::Close() { NOT_BUILT(); }

// A Routine, unlike the plain calls of this class, so the wait can be spread over time.
Routine BaseParticleScript::WaitAndStop() { NOT_BUILT(); }

DESCRIBE(BaseParticleControl, Component) {
  PARTS(isAlways, local, NeedCloseList, Animators, clearTime, completeTime);
}

void BaseParticleControl::onWake() { NOT_BUILT(); }

void BaseParticleControl::onDestroy() { NOT_BUILT(); }

void BaseParticleControl::SetAttr() { NOT_BUILT(); }

// A bare nullptr fits this overload and the QELObject one equally well, so it has to be cast to
// the type that is meant.
void BaseParticleControl::InitAndStart(Node* /*target*/) { NOT_BUILT(); }

void BaseParticleControl::InitAndStart(Node* /*target*/, Vec3 /*position*/) { NOT_BUILT(); }

void BaseParticleControl::InitAndStart(QELObject* /*target*/) { NOT_BUILT(); }

void BaseParticleControl::StartPlay() { NOT_BUILT(); }

void BaseParticleControl::onStep() { NOT_BUILT(); }

void BaseParticleControl::Pause() { NOT_BUILT(); }

void BaseParticleControl::Play() { NOT_BUILT(); }

void BaseParticleControl::Stop() { NOT_BUILT(); }

void BaseParticleControl::Close() { NOT_BUILT(); }

void BaseParticleControl::Open() { NOT_BUILT(); }

void BaseParticleControl::Clear(float /*time*/) { NOT_BUILT(); }

void BaseParticleControl::SetSpeed(float /*speed*/) { NOT_BUILT(); }

void BaseParticleControl::EndParticle() { NOT_BUILT(); }

void BaseParticleControl::Destroy() { NOT_BUILT(); }

void BaseParticleControl::Destroy(float /*time*/) { NOT_BUILT(); }

void BaseParticleControl::DispatchEvent(const std::shared_ptr<NewBaseEvent>& /*evt*/) {
  NOT_BUILT();
}

// Listeners are keyed by type and delegate together; the removing overloads narrow by both, by
// type alone, or by nothing.
void BaseParticleControl::AddEventListener(
    const std::string& /*type*/, const NewEventDispatcher::NewEventDelegate& /*listener*/) {
  NOT_BUILT();
}

void BaseParticleControl::RemoveEventListener(
    const std::string& /*type*/, const NewEventDispatcher::NewEventDelegate& /*listener*/) {
  NOT_BUILT();
}

void BaseParticleControl::RemoveEventListeners(const std::string& /*type*/) { NOT_BUILT(); }

void BaseParticleControl::RemoveEventListeners() { NOT_BUILT(); }
