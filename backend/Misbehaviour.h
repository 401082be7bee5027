// Makes the web server answer badly, as servers and networks do now and then. It is told in words,
// on the command line or, by developers, in a request to /misbehave (the game server: to
// /misbehave/game):
//
//   late [seconds 7]   answers after that time
//   silent             never answers
//   cut                ends the link in the middle of a reply
//   garbled            changes some bytes
//   short, long        tells a wrong length
//   well               stops all that
//
// "every 3" spares two of three replies, "times 1" makes it the last time.
#pragma once

#include <condition_variable>
#include <random>

namespace httplib {
class Server;
}

class Misbehaviour {
 public:
  bool tell(const std::string& words);  // false when they make no sense
  void install(httplib::Server& web);
  void begin(const std::string& path);  // a request
  void end();                           // lets go of all who are waiting

 private:
  struct Plan {
    std::string kind = "well";
    int seconds = 7, every = 1, times = -1;
  };
  std::string next();  // what to do with the present reply
  void wait(int seconds);

  std::mutex mutex_;
  std::condition_variable ending_;
  bool ended_ = false;
  Plan plan_;
  int replies_ = 0;
};
