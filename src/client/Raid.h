// An attack that nobody plays. The game logs in, sends the whole army of its city against that of
// another player, and is done once the server has the result. The server on this machine lets
// rivals attack absent players in this way.
#pragma once

struct Raid {
  static void run(const std::string& player);  // throws when it is not possible
};
