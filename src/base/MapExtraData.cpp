#include "base/MapExtraData.h"

namespace QuvData {

DESCRIBE(MapExtraData) {}

}  // namespace QuvData
