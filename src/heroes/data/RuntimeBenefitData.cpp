#include "heroes/data/RuntimeBenefitData.h"

namespace QuvData {

DESCRIBE(RuntimeBenefitData) {}

}  // namespace QuvData
