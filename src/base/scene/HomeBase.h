// Short ways to what the buildings of a base need again and again: the buttons around it, the
// player's achievements, and reports on objects. See game/AtHand.h for what everybody needs.
#pragma once

#include "game/map/MapPos.h"
#include "game/player/Resource.h"

class BuildUI;
class Node;
class QELBuilding;
class QELObject;

namespace home {

BuildUI& hud();

// Achievements of the player. The HUD counts them anew; one that the game does not know is left
// out.
void setAchievement(int id, int value);
void addToAchievement(int id, int change);
void raiseAchievement(int id, int value);  // never down

// Puts it there and writes it into both grids.
void putDown(QELBuilding& building, const MapPos& cell);

// The line that tells of a kind of building without a row in its table.
void logMissingRow(const QELObject& object);

// Takes it out of the base for good; the next upload tells the server.
void removeForGood(const QELObject& object);
void unselect(const Node& node);  // if it is what the player has selected

// A number that rises from an object, and for the resource of a day some sparkle as well.
void showCount(const QELObject& object, Resource resource, int count);
void showDailyGain(const QELObject& object, Resource resource, int count);

}  // namespace home
