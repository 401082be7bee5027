#include "pet_modes/UIPetSceneCinematics.h"

namespace QelPet {

DESCRIBE(UIPetSceneCinematics, Component, ICinematicsMaster) {}

}  // namespace QelPet
