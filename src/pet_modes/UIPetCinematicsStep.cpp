#include "pet_modes/UIPetCinematicsStep.h"

namespace QelPet {

DESCRIBE_ENUM(CinematicsEventSk) { MEMBERS(); }

DESCRIBE(ICinematicsMaster) {}

DESCRIBE(ICinematicsObserver) {}

DESCRIBE(UIPetCinematicsStep, Component) {}

DESCRIBE(UIPetCinematicsClickGround, UIPetCinematicsStep, ICinematicsObserver) {}

DESCRIBE(UIPetCinematicsClickMainPet, UIPetCinematicsStep, ICinematicsObserver) {}

DESCRIBE(UIPetCinematicsPutMainPet, UIPetCinematicsStep, ICinematicsObserver) {}

}  // namespace QelPet
