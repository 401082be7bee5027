#include "base/TombstoneData.h"

namespace QuvData {

DESCRIBE(RecordDeadData) {}

DESCRIBE(TombstoneData) {}

}  // namespace QuvData
