/*
 * Names the two fields through which a dungeon's differing buildings are described.
 */
#include "config/pets/PetDungeonExtraConf.h"

namespace Conf {

DESCRIBE(PetDungeonExtraConf) { FIELDS(challenge_id, builds); }

}  // namespace Conf
