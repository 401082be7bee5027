#include "ui/GoLaterHideHelper.h"

namespace ZVTools {

DESCRIBE(GoLaterHideHelper, Component) {}

}  // namespace ZVTools
