// Everything that comes in passes here, before it is parsed and before anybody waits for it: who
// asks, how much, how deep and how often. Games stay far below all these limits, also after a long
// battle or with a large city. Operations therefore only look at what a request means.
#pragma once

#include "backend/Players.h"

namespace httplib {
class Server;
struct Request;
}  // namespace httplib

namespace gate {

// It answers some dozen requests at once, one on each link, and takes bodies of some size.
std::unique_ptr<httplib::Server> webServer();
// By its head: none of web pages that a browser shows, and no body that hides its length.
bool lets(const httplib::Request& request);

constexpr std::size_t longestText = 8 << 20;    // of a request, once it is unpacked
constexpr std::size_t largestRecord = 4 << 20;  // of a player, as it is kept
constexpr int largestCity = 44 * 44;            // buildings: one on each cell

// Throws CodecError when the text is no JSON, and TooMuch when a game would not say as much.
struct TooMuch : std::runtime_error {
  using std::runtime_error::runtime_error;
};
json parse(std::string_view text);
// The same for a body in the form of the game. Long ones take turns, or many at once would fill the
// memory.
json parsePacked(std::string_view body);
// What a form says there; throws TooMuch.
std::string field(const httplib::Request& request, const char* name);

// Which account of this machine asks: that of the program at the other end of a link. -1 when it
// has closed the link.
int accountAt(int itsPort, int ownPort);
int asker();  // of the request that this thread answers

double secondsOfWork();  // of this thread so far, however busy the machine is

// Whether the asker may try it once more. Others don't use up what he has.
class Tries {
 public:
  Tries(int most, int seconds) : most_(most), seconds_(seconds) {}
  bool areLeft(const std::string& what);
  void count(const std::string& what);
  void forget(const std::string& what);

 private:
  struct Made {
    int number = 0;
    double first = 0;
  };
  int most_, seconds_;
  std::map<std::pair<std::string, int>, Made> made_;
};

// The first few hundred letters, on one line.
std::string forLog(std::string_view text);

}  // namespace gate
