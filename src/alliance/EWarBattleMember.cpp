#include "alliance/EWarBattleMember.h"

namespace EWarData {

DESCRIBE(EWarBattleMember) {}

}  // namespace EWarData
