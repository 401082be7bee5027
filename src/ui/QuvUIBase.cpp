/*
 * Describes QuvUIBase, a component without parts of its own, and the states it can be in.
 */
#include "ui/QuvUIBase.h"

DESCRIBE(QuvUIBase, Component) {}

void QuvUIBase::Open(bool /*closePre*/) { NOT_BUILT(); }

void QuvUIBase::Close(bool /*immediately*/) { NOT_BUILT(); }

void QuvUIBase::onWake() { NOT_BUILT(); }

void QuvUIBase::onDestroy() { NOT_BUILT(); }

void QuvUIBase::onFrame() { NOT_BUILT(); }

// Returns a reference, so changes reach the shared array itself; valid indices are 0 to 31.
std::array<std::vector<Ref<QuvUIBase>>, 32>& QuvUIBase::sOpendUIs() { NOT_BUILT(); }

// Listed in the order of the enum's values, 0 to 4.
DESCRIBE_ENUM(QuvUIBase::State) { MEMBERS(Unknown, Opening, Closing, Opened, Closed); }
