/*
 * Describes CallBar as a QELObjectUI without parts or handlers.
 */
#include "ui/CallBar.h"

DESCRIBE(CallBar, QELObjectUI) {}

// The last three arguments are all ints, so a wrong order compiles without complaint.
void CallBar::Init(float /*yOffset*/, int /*callEndTime*/, int /*callTime*/, int /*objectID*/) {
  NOT_BUILT();
}

std::string CallBar::timeText() const { NOT_BUILT(); }

void CallBar::onFrame() { NOT_BUILT(); }

void CallBar::Clear() { NOT_BUILT(); }
