#include "strings/L.h"

namespace QUVLocalization {

DESCRIBE(CN) {}

DESCRIBE(KR) {}

DESCRIBE(L) {}

DESCRIBE(RU) {}

DESCRIBE(TR) {}

}  // namespace QUVLocalization
