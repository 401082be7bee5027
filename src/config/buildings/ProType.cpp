#include "config/buildings/ProType.h"

namespace Conf {

DESCRIBE_ENUM(ProType) { MEMBERS(None, Normal, Duplation, Quatary, Octuple); }

}  // namespace Conf
