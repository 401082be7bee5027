/*
 * Describes a cinematics screen that is also an ICinematicsMaster. It names a root, the steps and
 * two timing values, mStopTime and delay, and handles clicks for the entrance and for the end of
 * the cinematics. Opening takes a resource name and a callback, and events are sent by a plain int
 * kind.
 */
#include "pet_modes/UIPetSceneCinematics.h"

namespace QelPet {

DESCRIBE(UIPetSceneCinematics, Component, ICinematicsMaster) {
  PARTS(uiRoot, goCk, steps, mStopTime, delay);
  HANDLERS(OnCinematicsEndClick, OnEntranceClick);
}

Ref<UIPetSceneCinematics> UIPetSceneCinematics::Open(const std::string& /*uiResName*/,
                                                     const Action& /*callback*/) {
  NOT_BUILT();
}

void UIPetSceneCinematics::Close() { NOT_BUILT(); }

bool UIPetSceneCinematics::InTutorial() { NOT_BUILT(); }

void UIPetSceneCinematics::SendCinematicsEvent(int /*sk*/) { NOT_BUILT(); }

void UIPetSceneCinematics::Enter() { NOT_BUILT(); }

void UIPetSceneCinematics::Exit() { NOT_BUILT(); }

void UIPetSceneCinematics::OnCinematicsEndClick() { NOT_BUILT(); }

void UIPetSceneCinematics::OnEntranceClick() { NOT_BUILT(); }

// Observers are passed as raw pointers, so the signature hands over no ownership.
void UIPetSceneCinematics::AddCinematicsObserver(ICinematicsObserver* /*observer*/) { NOT_BUILT(); }

void UIPetSceneCinematics::RemoveCinematicsObserver(ICinematicsObserver* /*observer*/) {
  NOT_BUILT();
}

void UIPetSceneCinematics::onDestroy() { NOT_BUILT(); }

}  // namespace QelPet
