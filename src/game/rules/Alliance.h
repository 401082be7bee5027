// What the game tells of alliances and the server program holds to. Both call these.
#pragma once

namespace rules {

int roomInAlliance(int level);  // for how many members
// Who has more achievement points than this may join by himself. By the requirement that an
// alliance has chosen: 10, 15, 20 or 30, -1 lets everybody in, 0 and -2 nobody.
int pointsToJoin(int requirement);

}  // namespace rules
