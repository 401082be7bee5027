// A play: written steps of one or more players, against a server of their own. README.md tells how
// they are written.
#pragma once

#include "tests/backend/RunningBackend.h"
#include "tests/plays/Player.h"
#include "tests/plays/Record.h"

class Play {
 public:
  // The folder keeps the players and the server's files: a later play in it goes on from there.
  // The game's data are a copy of those in the second one.
  explicit Play(std::string folder, const std::string& game = "backend/data");

  static std::string help();
  // Blank lines and comments are no steps. Throws what was expected and what was seen instead.
  void take(const std::string& line);
  void end();                                 // all leave, and the last refusals are told
  bool savePicture(const std::string& file);  // of who plays now; false when nobody does

 private:
  struct Step;
  static const std::vector<Step> steps;

  void begin();  // the server
  void endServer();
  void addScripts();
  void readLog();
  bool hearsRefusal(const std::string& operation);
  void tellRefusals();
  Player& player();
  std::string withDates(std::string text) const;
  std::string fileOf(const std::string& name) const;
  void change(const std::function<void(Record&)>& change);

  std::string folder_, name_ = "Cato", program_ = "assets";
  std::optional<RunningBackend> server_;
  std::map<std::string, std::unique_ptr<Player>> playing_;  // they leave before the server ends
  std::vector<std::string> refused_;  // operations, until somebody has expected them
  bool mayRefuse_ = false;
  std::size_t read_ = 0;  // bytes of the server's log
  int ahead_ = 0;         // seconds from the real time to that of the play
};
