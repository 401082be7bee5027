#include "boot/CustomLoginView.h"

namespace ZVTools {

DESCRIBE(CustomLoginView, BaseEmail) {}

}  // namespace ZVTools
