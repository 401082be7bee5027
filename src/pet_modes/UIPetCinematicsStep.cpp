/*
 * Describes the steps of the scene and the two interfaces around them. The base step receives its
 * master, a node and a follow-up Action through SetStepData, and the three concrete steps each add
 * ICinematicsObserver and their own Play, Stop and OnDispatch.
 */
#include "pet_modes/UIPetCinematicsStep.h"

namespace QelPet {

// Listed in the order of the enum in the header, from None at 0 to ClickGround at 4; keep the two
// in step.
DESCRIBE_ENUM(CinematicsEventSk) { MEMBERS(None, Move, ClickMainPet, PutMainPet, ClickGround); }

DESCRIBE(ICinematicsObserver) {}

DESCRIBE(ICinematicsMaster) {}

DESCRIBE(UIPetCinematicsStep, Component) {}

void UIPetCinematicsStep::SetStepData(ICinematicsMaster* /*master*/, Node* /*ckBox*/,
                                      const Action& /*next*/) {
  NOT_BUILT();
}

void UIPetCinematicsStep::Play() { NOT_BUILT(); }

void UIPetCinematicsStep::Stop() { NOT_BUILT(); }

DESCRIBE(UIPetCinematicsClickGround, UIPetCinematicsStep, ICinematicsObserver) {}

void UIPetCinematicsClickGround::Play() { NOT_BUILT(); }

void UIPetCinematicsClickGround::Stop() { NOT_BUILT(); }

void UIPetCinematicsClickGround::OnDispatch(int /*sk*/) { NOT_BUILT(); }

// The one step here that lists a part of its own, the arrow.
DESCRIBE(UIPetCinematicsClickMainPet, UIPetCinematicsStep, ICinematicsObserver) { PARTS(pfbArrow); }

void UIPetCinematicsClickMainPet::Play() { NOT_BUILT(); }

void UIPetCinematicsClickMainPet::Stop() { NOT_BUILT(); }

void UIPetCinematicsClickMainPet::OnDispatch(int /*sk*/) { NOT_BUILT(); }

DESCRIBE(UIPetCinematicsPutMainPet, UIPetCinematicsStep, ICinematicsObserver) {}

void UIPetCinematicsPutMainPet::Play() { NOT_BUILT(); }

void UIPetCinematicsPutMainPet::Stop() { NOT_BUILT(); }

void UIPetCinematicsPutMainPet::OnDispatch(int /*sk*/) { NOT_BUILT(); }

}  // namespace QelPet
