#include "net/MiniJSON.h"

namespace Sns {

DESCRIBE(MiniJSON) {}

}  // namespace Sns
