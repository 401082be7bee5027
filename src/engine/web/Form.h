// The fields of an HTML form, in the order added, as a request sends them.
#pragma once

#include <cstdint>
#include <string>
#include <string_view>

class Form {
 public:
  Form& add(std::string_view name, std::string_view value);
  Form& add(std::string_view name, std::int64_t value);

  // "name=value&name=value" with everything but letters, digits and "-._*" escaped; a space is "+".
  const std::string& encoded() const { return encoded_; }

 private:
  std::string encoded_;
};
