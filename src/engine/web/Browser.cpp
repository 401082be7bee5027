#include "engine/web/Browser.h"

#include <SDL_misc.h>

bool Browser::isAddress(const std::string& text) {
  const std::string lower = text::lower(text);
  const bool web = lower.starts_with("http://") || lower.starts_with("https://");
  return web && std::ranges::none_of(text, [](unsigned char c) { return c <= ' '; });
}

bool Browser::open(const std::string& address) {
  if (!isAddress(address)) {
    Log::warning("not opened in the browser, since it is no web address: {}", address);
    return false;
  }
  return SDL_OpenURL(address.c_str()) == 0;  // starts the browser without a shell
}
