#include "core/FSMMachine.h"

namespace Gof {

DESCRIBE(ITransition) {}

DESCRIBE(FSMMachine, ITransition) {}

DESCRIBE(FSMState) {}

}  // namespace Gof
