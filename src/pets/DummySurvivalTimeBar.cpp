/*
 * Defines a time bar built on QELObjectUI, with a per-frame hook, Clear, and Init from offset and
 * duration.
 */
#include "pets/DummySurvivalTimeBar.h"

namespace QelPet {

DESCRIBE(DummySurvivalTimeBar, QELObjectUI) {}

void DummySurvivalTimeBar::onFrame() { NOT_BUILT(); }

void DummySurvivalTimeBar::Clear() { NOT_BUILT(); }

void DummySurvivalTimeBar::Init(float /*yOffset*/, float /*duration*/) { NOT_BUILT(); }

}  // namespace QelPet
