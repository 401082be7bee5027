#include "modes/UIOperation.h"

namespace Pvp {

DESCRIBE(UIOperation, Component) {}

}  // namespace Pvp
