#include "core/SampleConditionLink.h"

namespace Gof {

DESCRIBE_ENUM(EConditionSK) { MEMBERS(); }

DESCRIBE(ILinkCondition) {}

DESCRIBE(SampleConditionLink) {}

}  // namespace Gof
