// "Damage:12", as screens write a value beside its name.
#pragma once
#include <string>

inline std::string labelled(const std::string& label, const std::string& value = "") {
  return label + ":" + value;
}
