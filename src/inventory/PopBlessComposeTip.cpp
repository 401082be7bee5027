/*
 * Lists the title, the message and the OK and cancel handlers of PopBlessComposeTip, an event
 * dispatcher.
 */
#include "inventory/PopBlessComposeTip.h"

DESCRIBE(PopBlessComposeTip, NewEventDispatcher) {
  PARTS(LabTitle, LabMsg);
  HANDLERS(onClickOK, onClickCancel);
}

void PopBlessComposeTip::init(int /*quality*/) { NOT_BUILT(); }

// Both arguments have the same type, so a call with used and target swapped still compiles; used
// comes first.
void PopBlessComposeTip::init(const std::shared_ptr<BlessingItemData>& /*used*/,
                              const std::shared_ptr<BlessingItemData>& /*target*/) {
  NOT_BUILT();
}

void PopBlessComposeTip::onClickOK() { NOT_BUILT(); }

void PopBlessComposeTip::onClickCancel() { NOT_BUILT(); }

void PopBlessComposeTip::Clear() { NOT_BUILT(); }
