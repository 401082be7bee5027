// One player with a game of his own, in a process of his own: several play at the same time, and a
// game that ends or stands still is told like any other failure. What he can do and see is in
// Player.cpp.
//
// His process begins as a copy of this one, without its threads. So no game may have run here: a
// test program has either players or a RunningGame.
#pragma once

class Player {
 public:
  struct Place {
    std::string folder;   // of his game's own files
    std::string server;   // folder of the server
    std::string address;  // of the server
    std::string program;  // folder of what comes with the game
    int ahead;            // seconds from the real time to that of the game
  };
  Player(const std::string& name, const Place& place);
  ~Player();  // leaves the game

  static bool knows(const std::string& step);
  static std::string help();  // a line for each step
  // Throws what went wrong: a Fault when the game has logged an error meanwhile, has ended or
  // stands still, whatever the step was.
  void take(const std::string& step);
  struct Fault : std::runtime_error {
    using std::runtime_error::runtime_error;
  };

 private:
  int process_ = 0, link_ = 0;
};
