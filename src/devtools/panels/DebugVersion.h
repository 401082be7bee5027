// Starts the program with another version number.
#pragma once

#include "engine/object/Component.h"

class ServerConfig;

class DebugVersion : public Component {
 public:
  static constexpr const char *CheatKey = "ToggleCheat", *RateKey = "ToggleRate";

  std::string curVersion, dbgVersion;

  void onStart() override;
  void onFrame() override;
  // Draws a toggle; a changed value is stored in the settings under the key.
  static void DrawToggle(const std::string& title, const std::string& key, int& value);
  DESCRIBED(DebugVersion)
};
