#include "devtools/testers/ProgramWindowTest.h"

namespace QuvUI {

DESCRIBE(ProgramWindowTest, Component) {}

}  // namespace QuvUI
