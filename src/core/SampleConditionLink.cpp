/*
 * Describes the condition types: the five member names of EConditionSK, the one listed field
 * mObserver of the link, and an ILinkCondition that lists no fields.
 */
#include "core/SampleConditionLink.h"

namespace Gof {

DESCRIBE_ENUM(EConditionSK) { MEMBERS(None, Enter, Stay, Exit, Clear); }

DESCRIBE(ILinkCondition) {}

DESCRIBE(SampleConditionLink) { FIELDS(mObserver); }

void SampleConditionLink::InitConditionViewLinks(
    const std::vector<std::shared_ptr<SampleConditionLink>>& /*srcLst*/, ILinkCondition* /*iObv*/) {
  NOT_BUILT();
}

SampleConditionLink* SampleConditionLink::SetCondition(const Value& /*dt*/) { NOT_BUILT(); }

void SampleConditionLink::ClearCondition() { NOT_BUILT(); }

}  // namespace Gof
