// The file in which the server keeps a player, written and read while nobody plays: so a play
// begins in any city, and looks at what was kept.
#pragma once

#include "engine/store/Json.h"

class Record {
 public:
  // Of somebody who has a name and no questions to answer: the level of the town center, or "rich".
  static Record of(const std::string& city, const std::string& name);
  static Record read(const std::string& file);

  // Members are named from the outside in, those of lists by something that is in them:
  // "role.hero_list.hero_id=601.level".
  std::string text(const std::string& path) const;  // empty when there is none
  int count(const std::string& path) const;         // of a list's members
  void set(const std::string& path, const Value& value);
  void add(const std::string& path, const Value& member);
  void movedBack(int seconds);  // every date in it

  void write(const std::string& file) const;

 private:
  explicit Record(Value all) : all_(std::move(all)) {}
  Value all_;
};
