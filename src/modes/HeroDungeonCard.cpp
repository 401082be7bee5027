#include "modes/HeroDungeonCard.h"

namespace QuvUI {

DESCRIBE(HeroDungeonCard, Component) {}

DESCRIBE_ENUM(HeroDungeonCard::HeroSK) { MEMBERS(); }

}  // namespace QuvUI
