// The body of a function that is declared but not written yet. It logs the function's name once;
// one that must return something throws, the engine logs that at the next callback boundary and the
// game goes on. Nothing else may stand in for missing work.
#pragma once

#include <stdexcept>
#include <string_view>

class NotBuilt : public std::logic_error {
 public:
  using std::logic_error::logic_error;

  // Counts the call and logs the first one of each function.
  static void called(const char* function);
  static int calls();

  // Reads the compiler's spelling of a signature: is it a void function, constructor or destructor?
  static constexpr bool returnsNothing(std::string_view signature) {
    for (std::string_view word : {"virtual ", "static ", "constexpr "}) {
      if (signature.starts_with(word)) signature.remove_prefix(word.size());
    }
    if (signature.starts_with("void ")) return true;
    const std::string_view name = signature.substr(0, signature.find('('));
    const auto colons = name.rfind("::");
    if (colons == name.npos || name.find(' ') != name.npos) return false;
    std::string_view last = name.substr(colons + 2);
    if (last.starts_with('~')) last.remove_prefix(1);
    return name.substr(0, colons).ends_with(last);
  }
};

#define NOT_BUILT()                                                         \
  do {                                                                      \
    NotBuilt::called(__PRETTY_FUNCTION__);                                  \
    if constexpr (!NotBuilt::returnsNothing(__PRETTY_FUNCTION__)) {         \
      throw NotBuilt(std::string("not built yet: ") + __PRETTY_FUNCTION__); \
    }                                                                       \
  } while (false)
