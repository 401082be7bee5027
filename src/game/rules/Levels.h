// The level of a player, as the game shows it and the server program reckons with it. Both call
// these.
#pragma once

namespace rules {

int levelOf(int experience, float& ratio);  // the second: the part of it that is reached
int levelOf(int experience);

}  // namespace rules
