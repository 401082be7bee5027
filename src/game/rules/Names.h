// How players are named, for the game and the server program. Both call these.
#pragma once

namespace rules {

// So games call who has not chosen a name yet.
inline bool isPlaceholder(std::string_view name) {
  return name.starts_with("g_") && text::length(name) > 9;
}

}  // namespace rules
