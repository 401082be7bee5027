// The players of this server. Each is one readable file, written whole before an answer tells the
// game that something was kept:
//
//   account     who may be this player, and on which server
//   role        what the game calls role variables: name, resources, heroes, levels
//   buildings   the records of the base, by their id
//   ...         whatever else operations keep, under a name of their own
//
// What they have in common is kept beside them, in common.json.
#pragma once

// A record may lack what somebody asks it for. The library takes that for a fault of the program
// and would end it; here it fails the one request that came upon it.
[[noreturn]] inline void recordIsIncomplete() {
  throw std::out_of_range("a record lacks something");
}
#define JSON_ASSERT(holds) ((holds) ? void() : recordIsIncomplete())
#include <nlohmann/json.hpp>

// Objects are maps: who refers to one of their members may add others. Lists move what is in them.
using json = nlohmann::json;

class Players {
 public:
  // `fresh` is what a new player begins with.
  Players(std::string folder, json fresh);

  // The player of a device on a server, made when there is none yet. Gives its id.
  std::string idOf(const std::string& device, int server);
  // The one that a device played last; empty when it has none.
  std::string lastOf(const std::string& device);
  // None when there is no such player.
  json* find(const std::string& id);
  // Only to read. Whoever is found is written out later on, to see what has changed.
  const json* look(const std::string& id) const;
  std::vector<std::string> ids() const;
  // What belongs to no single one of them: the chat, red packets, accounts.
  json& common();

  // Keeps what has changed since the last call, of all players or of none; throws when that is
  // impossible, and NoRoom when the disk takes no more.
  struct NoRoom : std::runtime_error {
    using std::runtime_error::runtime_error;
  };
  void save();
  // Saves what this changes. When it fails, nothing of that is left.
  void keep(const std::function<void()>& changes);
  // What these operations save is written with the next call after them: all of it or nothing.
  void saveTogether(const std::function<void()>& operations);
  int saved() const { return saved_; }  // how often something was written
  // Forgets it instead.
  void restore();

 private:
  struct Player {
    json data;
    std::string kept;     // as the last operation has left it
    std::string written;  // as the disk has it: in his file, or in the note
    double copied = 0;    // when the second copy was written
  };
  std::string file(const std::string& id) const;
  std::string note() const { return folder_ + "/unfinished"; }
  void read(const std::string& id);
  bool fits(const std::string& id, const std::string& text) const;
  // What the note says, if the server ended while it wrote. Gives whose files take it only later.
  std::map<std::string, std::string> finish();
  void write();
  bool writeFile(const std::string& id);
  void takeBack(const std::string& id);  // he is as he was kept

  std::string folder_;
  json fresh_;
  std::map<std::string, Player> all_;
  std::set<std::string> touched_;    // may have changed since they were kept
  std::set<std::string> changed_;    // are kept, but not written
  std::set<std::string> onlyNoted_;  // of these: the note has them, but not their files
  bool waits_ = false;               // for more to write
  int lastId_ = 1000, saved_ = 0;
};
