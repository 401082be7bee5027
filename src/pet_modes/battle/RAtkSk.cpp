/*
 * Describes the names of the record's hurt kinds for reflection.
 */
#include "pet_modes/battle/RAtkSk.h"

namespace QelPet {

DESCRIBE_ENUM(RAtkSk) { MEMBERS(None, Normal, Skill, Debuff, StartBuff, EndBuff); }

}  // namespace QelPet
