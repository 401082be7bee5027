#include "base/BuildTombstoneDecorator.h"

namespace QuvData {

DESCRIBE(BuildTombstoneDecorator) {}

}  // namespace QuvData
