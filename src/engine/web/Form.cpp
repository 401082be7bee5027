/*
 * Builds the body of a form request piece by piece; names and values are escaped as they are
 * added, so a "&" or "=" within them cannot split a field.
 */
#include "engine/web/Form.h"

namespace {
std::string escaped(std::string_view text) {
  std::string made;
  for (const char c : text) {
    const bool letterOrDigit =
        (c >= '0' && c <= '9') || (c >= 'A' && c <= 'Z') || (c >= 'a' && c <= 'z');
    if (letterOrDigit || c == '-' || c == '.' || c == '_' || c == '*') {
      made += c;
    } else if (c == ' ') {
      made += '+';
    } else {
      // Works byte by byte, so "é" in UTF-8 becomes "%C3%A9". The cast keeps bytes above 127 from
      // being formatted as negative numbers.
      made += fmt::format("%{:02X}", static_cast<unsigned char>(c));
    }
  }
  return made;
}
}  // namespace

Form& Form::add(std::string_view name, std::string_view value) {
  if (!encoded_.empty()) encoded_ += '&';
  encoded_ += escaped(name) + '=' + escaped(value);
  return *this;
}

Form& Form::add(std::string_view name, std::int64_t value) {
  return add(name, std::to_string(value));
}
