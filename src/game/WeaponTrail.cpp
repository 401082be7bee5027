#include "game/WeaponTrail.h"

DESCRIBE(WeaponTrail, Drawable) {}

void WeaponTrail::clear() { NOT_BUILT(); }

void WeaponTrail::timing(float /*length*/, float /*nextLength*/, float /*changeSpeed*/) {
  NOT_BUILT();
}

void WeaponTrail::advance(float /*time*/, float /*elapsed*/) { NOT_BUILT(); }

void WeaponTrail::draw(Canvas& /*canvas*/, const Camera& /*camera*/) { NOT_BUILT(); }
