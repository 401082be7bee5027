/*
 * Registers the fields of a hero group for reflection.
 */
#include "heroes/screens/HeroCategory.h"

namespace QuvUI {

DESCRIBE(HeroCategory) { FIELDS(name, uiName, heroes); }

}  // namespace QuvUI
