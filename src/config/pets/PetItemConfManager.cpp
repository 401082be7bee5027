#include "config/pets/PetItemConfManager.h"

namespace Conf {

DESCRIBE(PetItemConfManager, Conf::AConf, IParseServerEx) {}

}  // namespace Conf
