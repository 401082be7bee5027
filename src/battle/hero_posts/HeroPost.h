// What posts and rally points have in common: a hero stands guard there, on a cell nearby.
#pragma once

#include "game/map/MapPos.h"

class Hero;
class QELStateMachine;
enum QELStateID : int;

namespace heroPost {

// Unit cells within two lots around a building where somebody can stand, by columns.
std::vector<MapPos> cellsAround(const MapPos& leftTop);
// One of them by the hero's own chance, the middle one without a hero; the second where there is
// none.
MapPos choose(const std::vector<MapPos>& cells, const Hero* hero, const MapPos& otherwise);
// The hero goes on with a new machine, from this state.
template <class Machine>
void follow(Hero& hero, QELStateID state);
void restart(Hero& hero, QELStateMachine* machine, QELStateID state);

}  // namespace heroPost

#include "battle/units/Hero.h"
#include "engine/object/Node.h"

template <class Machine>
void heroPost::follow(Hero& hero, QELStateID state) {
  hero.ClearOldState();
  restart(hero, hero.add<Machine>(), state);
}
