/*
 * Walks a chain of links step by step. SetCondition wipes this link and all behind it, stores the
 * new value and asks the observer with Stay; a yes enters the next link, which the caller then
 * gets back.
 */
#include "unmade/core/patterns/SampleConditionLink.h"

namespace Gof {

DESCRIBE_ENUM(EConditionSK) { MEMBERS(None, Enter, Stay, Exit, Clear); }

DESCRIBE(ILinkCondition) {}

DESCRIBE(SampleConditionLink) { FIELDS(mObserver); }

namespace {

void tell(SampleConditionLink& link, EConditionSK step) {
  if (link.mObserver) link.mObserver->OnConditionChanged(step, &link);
}

}  // namespace

void SampleConditionLink::InitConditionViewLinks(
    const std::vector<std::shared_ptr<SampleConditionLink>>& srcLst, ILinkCondition* iObv) {
  for (const auto& link : srcLst) link->SetObserver(iObv);
}

SampleConditionLink* SampleConditionLink::SetCondition(const Value& dt) {
  const Value data = dt;  // may be that of a link that is cleared here
  ClearCondition();
  if (!mObserver) return this;
  mData = data;
  tell(*this, EConditionSK::Enter);
  // Looked up again, since the Enter call may have changed the observer.
  const bool passed = mObserver && mObserver->OnConditionChanged(EConditionSK::Stay, this);
  if (!passed || !nextConditionLink) return this;
  tell(*this, EConditionSK::Exit);
  // The next link is entered without data; that comes with its own SetCondition, which sends Enter
  // again.
  tell(*nextConditionLink, EConditionSK::Enter);
  return nextConditionLink.get();
}

void SampleConditionLink::ClearCondition() {
  for (SampleConditionLink* link = this; link; link = link->nextConditionLink.get()) {
    // Told before the data goes, so that the observer can still read the old value.
    tell(*link, EConditionSK::Clear);
    link->mData = {};
  }
}

}  // namespace Gof
