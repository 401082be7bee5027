/*
 * Fills the field with the hardware id, stores the chosen id in the player, sets the edit mode and
 * then loads the login scene.
 */
#include "devtools/panels/DebugMode.h"

#include "engine/object/Scene.h"
#include "engine/widgets/TextInput.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "net/session/SnsGlobal.h"

DESCRIBE(DebugMode, Component) {
  PARTS(txtHardID, panLogin);
  HANDLERS(OnLoginEditor, OnLoginGame, OnLoginPlus);
}

void DebugMode::onStart() {
  // A reference, so the next line changes the player's own id; OnLoginPlus relies on that when it
  // ignores the field.
  std::string& id = player().DT_ID;
  id = SnsGlobal::instance()->GetHardID();
  txtHardID->text(id);
}

void DebugMode::OnLoginEditor() {
  player().DT_ID = txtHardID->text();
  EnterLogin(true);
}

void DebugMode::OnLoginGame() {
  player().DT_ID = txtHardID->text();
  EnterLogin(false);
}

void DebugMode::OnLoginPlus() { EnterLogin(false); }

void DebugMode::EnterLogin(bool editing) {
  SnsGlobal::instance()->isEditMode = editing;
  Scene::load("Login");
}
