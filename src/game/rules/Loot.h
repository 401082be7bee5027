// How much attackers can take at all. The game shows it and takes it, the server program lets the
// player who is attacked lose no more. Both read it here.
#pragma once

namespace rules {

constexpr double lootShare = 0.33;  // of what lies in a city

}  // namespace rules
