#include "devtools/self_checks/ActivityDemo.h"

namespace QuvLua {

DESCRIBE(ActivityDemo, Component) {}

}  // namespace QuvLua
