/*
 * Describes the four sums, whole numbers except for speed.
 */
#include "heroes/data/RuntimeBenefitData.h"

namespace QuvData {

DESCRIBE(RuntimeBenefitData) { FIELDS(hp, hit, defense, speed); }

}  // namespace QuvData
