#include "pets/BlazeConf.h"

namespace Conf {

DESCRIBE(BlazeConf, PetSkillConf) {}

}  // namespace Conf
