#include "devtools/panels/DebugMode.h"

#include "engine/object/Scene.h"
#include "engine/widgets/TextInput.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "net/session/SnsGlobal.h"

DESCRIBE(DebugMode, Component) {
  PARTS(txtHardID, panLogin);
  HANDLERS(OnLoginEditor, OnLoginGame, OnLoginPlus);
}

void DebugMode::onStart() {
  std::string& id = PlayerManager::instance()->Player->DT_ID;
  id = SnsGlobal::instance()->GetHardID();
  txtHardID->text(id);
}

void DebugMode::OnLoginEditor() {
  PlayerManager::instance()->Player->DT_ID = txtHardID->text();
  EnterLogin(true);
}

void DebugMode::OnLoginGame() {
  PlayerManager::instance()->Player->DT_ID = txtHardID->text();
  EnterLogin(false);
}

void DebugMode::OnLoginPlus() { EnterLogin(false); }

void DebugMode::EnterLogin(bool editing) {
  SnsGlobal::instance()->isEditMode = editing;
  Scene::load("Login");
}
