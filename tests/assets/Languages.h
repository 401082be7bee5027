// The languages that the game offers: each is looked at by the tests of texts and screens.
#pragma once

#include "engine/store/Files.h"
#include "engine/store/Json.h"
#include "l10n/ConfigData.h"

inline std::vector<ConfigData_Language> offeredLanguages() {  // English first
  const std::string file = "backend/data/gateway.json";
  const Value gateway = json::read(*Files::read(file), file);
  std::vector<ConfigData_Language> all;
  for (const std::string& number : text::split(gateway.map()->get("languages").text(), '|'))
    all.push_back(ConfigData_Language(std::stoi(number)));
  return all;
}
