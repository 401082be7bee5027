#include "pets/DummySurvivalTimeBar.h"

namespace QelPet {

DESCRIBE(DummySurvivalTimeBar, QELObjectUI) {}

}  // namespace QelPet
