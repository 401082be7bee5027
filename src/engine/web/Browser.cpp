#include "engine/web/Browser.h"

#include <SDL_misc.h>
#include <unistd.h>

bool Browser::isAddress(const std::string& text) {
  const std::string lower = text::lower(text);
  const bool web = lower.starts_with("http://") || lower.starts_with("https://");
  return web && std::ranges::none_of(text, [](unsigned char c) { return c <= ' '; });
}

bool Browser::isSafeAddress(const std::string& text) {
  const std::string lower = text::lower(text);
  const auto isHere = [&](const std::string& host) {
    const bool named = lower.starts_with(host + "/") || lower.starts_with(host + ":");
    return named && lower.find('@') == lower.npos;  // "localhost:x@elsewhere" is elsewhere
  };
  return isAddress(text) && (lower.starts_with("https://") || isHere("http://127.0.0.1") ||
                             isHere("http://localhost"));
}

bool Browser::open(const std::string& address) {
  if (!isAddress(address)) {
    Log::warning("not opened in the browser, since it is no web address: {}", address);
    return false;
  }
  // It outlives the game, whose server waits until nobody has its files open.
  close_range(3, ~0U, CLOSE_RANGE_CLOEXEC);
  return SDL_OpenURL(address.c_str()) == 0;  // starts the browser without a shell
}
