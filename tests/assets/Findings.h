// What a check has found: all of it is told at once, but for what may be so. That stands in the
// check's own short list, each with its reason; what is on it and no longer found is told too.
#pragma once

#include <gtest/gtest.h>

#include "engine/lang/Text.h"

// Why what is found may be so; a "*" at the end stands for any rest.
using Reasons = std::map<std::string, std::string>;

class Findings {
 public:
  void add(const std::string& what, const std::string& where) { found_[what].insert(where); }

  void expectOnly(const Reasons& accepted) const {
    std::set<std::string> used;
    for (const auto& [what, places] : found_) {
      const auto reason = std::ranges::find_if(
          accepted, [&](const auto& entry) { return fits(entry.first, what); });
      if (reason != accepted.end()) {
        used.insert(reason->first);
        continue;
      }
      const std::vector<std::string> all(places.begin(), places.end());
      ADD_FAILURE() << what << "  in " << text::join(all, ", ");
    }
    for (const auto& [what, why] : accepted) {
      if (!used.contains(what)) std::printf("%s is well: take it off the list\n", what.c_str());
    }
  }

 private:
  static bool fits(const std::string& entry, const std::string& what) {
    return entry.ends_with('*') ? what.starts_with(entry.substr(0, entry.size() - 1))
                                : what == entry;
  }

  std::map<std::string, std::set<std::string>> found_;
};
