#include "engine/web/Browser.h"

#include <SDL_misc.h>

bool Browser::open(const std::string& address) {
  const std::string lower = text::lower(address);
  const bool web = lower.starts_with("http://") || lower.starts_with("https://");
  if (!web || std::ranges::any_of(address, [](unsigned char c) { return c <= ' '; })) {
    Log::warning("not opened in the browser, since it is no web address: {}", address);
    return false;
  }
  return SDL_OpenURL(address.c_str()) == 0;  // starts the browser without a shell
}
