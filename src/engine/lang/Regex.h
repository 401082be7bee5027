// Regular expressions, as far as the game's patterns go: classes, groups, alternatives, repeats and
// anchors. \w stands for letters of any script. The time for a search grows with the lengths of
// text and pattern alone, whatever they hold.
#pragma once

#include <memory>
#include <string_view>
#include <vector>

class Regex {
 public:
  // A pattern that is none matches nothing.
  explicit Regex(std::string_view pattern, bool ignoreCase = false);
  // Whether the pattern occurs anywhere in the text.
  bool matches(std::string_view text) const;

 private:
  struct Letters;
  struct Step;
  class Parser;
  std::shared_ptr<const std::vector<Step>> steps_;
  bool ignoreCase_;
};
