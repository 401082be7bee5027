#include "alliance/EWarStateData.h"

namespace EWarData {

DESCRIBE(EWarStateData) {}

}  // namespace EWarData
