#include "base/DefenseProductiveData.h"

namespace QuvData {

DESCRIBE(DefenseProductiveData) {}

}  // namespace QuvData
