// What the skills of heroes do to those around them.
#pragma once

#include "battle/defences/AttackValues.h"

class Hero;

namespace skill {

// The source tells replays and statistics which skill it was.
void hit(const Hero& hero, const QELObject& target, int damage, const std::string& source);
// All opponents around a place; false when there was nobody.
bool hitAround(Hero& hero, Vec3 place, float radius, int damage, const std::string& source);
bool hasLivingTarget(const Hero& hero);

}  // namespace skill
