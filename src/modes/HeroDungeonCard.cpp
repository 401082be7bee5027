/*
 * Describes the hero dungeon card and defines how it takes its hero, either as hero data or as an
 * object id. UpdateCardUI has no parameters, so it depends on the card's own state and on a hero
 * having been set earlier.
 */
#include "modes/HeroDungeonCard.h"

namespace QuvUI {

DESCRIBE(HeroDungeonCard, Component) { PARTS(lockRoot, clipBox, heroIcon); }

void HeroDungeonCard::SetCardData(const std::shared_ptr<HeroData>& /*h*/) { NOT_BUILT(); }

void HeroDungeonCard::SetCardData(QELObjectID /*hid*/) { NOT_BUILT(); }

void HeroDungeonCard::UpdateCardUI() { NOT_BUILT(); }

DESCRIBE_ENUM(HeroDungeonCard::HeroSK) { MEMBERS(None, Unavailable, Available, Done); }

}  // namespace QuvUI
