#include "modes/MimicAvatarCard.h"

namespace MimicWar {

DESCRIBE(MimicAvatarCard, Component) {}

DESCRIBE_ENUM(MimicAvatarCard::ActionSk) { MEMBERS(); }

}  // namespace MimicWar
