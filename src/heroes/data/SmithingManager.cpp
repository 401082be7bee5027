#include "heroes/data/SmithingManager.h"

namespace QuvData {

DESCRIBE_ENUM(SmithDataSk) { MEMBERS(); }

DESCRIBE(ISmithAdapter) {}

DESCRIBE(SmithingManager) {}

}  // namespace QuvData
