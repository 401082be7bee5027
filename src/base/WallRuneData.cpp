#include "base/WallRuneData.h"

namespace QuvData {

DESCRIBE(WallRuneData) {}

}  // namespace QuvData
