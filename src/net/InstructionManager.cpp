#include "net/InstructionManager.h"

namespace Sns {

DESCRIBE(InstructionManager) {}

}  // namespace Sns
