// Checks the program's version once more under another number, as an older or newer one would.
#pragma once

#include "engine/object/Component.h"

class DebugVersion : public Component {
 public:
  static constexpr const char *CheatKey = "ToggleCheat", *RateKey = "ToggleRate";

  std::string curVersion, dbgVersion;

  void onStart() override;
  void onFrame() override;
  // Draws a toggle; a changed value is stored in the settings under the key.
  static void DrawToggle(const std::string& title, const std::string& key, int& value);

 private:
  void CheckAgain(const std::string& version);
  DESCRIBED(DebugVersion)
};
