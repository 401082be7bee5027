// What the game's code says in so many words: names in text, which no compiler checks.
#pragma once

#include <regex>
#include <string>

struct SourceFile {
  std::string path, text;
};

class Sources {
 public:
  static const std::vector<SourceFile>& all();  // of the game, without the engine

  // Where the pattern is found, with what its first group holds.
  static void each(const std::regex& pattern,
                   const std::function<void(const SourceFile& file, const std::string& found)>&);
};
