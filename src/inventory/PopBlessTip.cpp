/*
 * Lists the title, message, ckNoTip and two click handlers of PopBlessTip, whose init takes a
 * ResultHandler.
 */
#include "inventory/PopBlessTip.h"

DESCRIBE(PopBlessTip, Component) {
  PARTS(LabTitle, LabMsg, ckNoTip);
  HANDLERS(onClickOK, onClickCancel);
}

// Title and message are both strings, so the compiler does not notice when they are swapped; the
// title comes first.
void PopBlessTip::init(const ResultHandler& /*handler*/, int /*price*/,
                       const std::string& /*title*/, const std::string& /*message*/) {
  NOT_BUILT();
}

void PopBlessTip::onClickOK() { NOT_BUILT(); }

void PopBlessTip::onClickCancel() { NOT_BUILT(); }
