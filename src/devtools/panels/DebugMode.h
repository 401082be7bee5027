// Chooses the device id, and whether the level editor opens, before the login. The scene DebugLogin
// shows it.
#pragma once

#include "engine/object/Component.h"

class TextInput;

class DebugMode : public Component {
 public:
  Ref<TextInput> txtHardID;
  Ref<Node> panLogin;

  void onStart() override;
  void OnLoginEditor();
  void OnLoginGame();
  void OnLoginPlus();  // with the id that the player has

 private:
  void EnterLogin(bool editing);
  DESCRIBED(DebugMode)
};
