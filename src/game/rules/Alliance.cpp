/*
 * Turns an alliance's level into its room for members, and its chosen requirement into the points
 * that a player must exceed.
 */
#include "game/rules/Alliance.h"

namespace rules {

int roomInAlliance(int level) { return level + 14; }

// -1 lets in even players with 0 points; no int exceeds the largest one, so that shuts everybody
// out.
int pointsToJoin(int requirement) {
  switch (requirement) {
    case -1:
      return -1;
    case -2:
    case 0:
      return std::numeric_limits<int>::max();
    case 10:
      return 100;
    case 15:
      return 500;
    case 20:
      return 1000;
    case 30:
      return 1500;
    default:
      return 0;
  }
}

}  // namespace rules
