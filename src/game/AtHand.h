// Short ways to what everybody needs: the player, the scene on the screen, the server's clock, a
// tip for the player.
#pragma once

#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"

struct PlayerData;

PlayerData& player();

// The active scene, if it is of that kind.
template <class T>
Ref<T> sceneAs() {
  const Ref<QELCamera> camera = QELCamera::instance();
  return camera ? dynamic_cast<T*>(camera->activeSceneManager().get()) : nullptr;
}
bool inBattleScene();
bool inVirtualScene();  // of a simulator or the layout editor, where nothing counts

int serverNow();  // in whole seconds

// A line that floats over the screen for a moment.
void showTip(const std::string& text);
