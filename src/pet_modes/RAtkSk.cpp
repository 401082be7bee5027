/*
 * Names the six members of the RAtkSk enum, starting with None.
 */
#include "pet_modes/RAtkSk.h"

namespace QelPet {

DESCRIBE_ENUM(RAtkSk) { MEMBERS(None, Normal, Skill, Debuff, StartBuff, EndBuff); }

}  // namespace QelPet
