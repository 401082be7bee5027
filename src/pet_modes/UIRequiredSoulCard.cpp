#include "pet_modes/UIRequiredSoulCard.h"

namespace QelPet {

DESCRIBE(UIRequiredSoulCard, Component) {}

DESCRIBE(UIRequiredSoulCard::CheckSoulExp) {}

DESCRIBE(UIRequiredSoulCard_RequiredSoulData) {}

}  // namespace QelPet
