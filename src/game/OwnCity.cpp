/*
 * Finds the player's own city and switches between it, visits and battles. ownCity asks the camera
 * for the city whatever scene is shown, whereas canBuildHere asks which scene is active; on a
 * visit the two can therefore differ.
 */
#include "game/OwnCity.h"

#include "base/scene/BuildSceneManager.h"
#include "game/AtHand.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/QuvGameManager.h"

Ref<BuildSceneManager> ownCity() {
  const Ref<QELCamera> camera = QELCamera::instance();
  return camera ? camera->buildSceneManager() : nullptr;
}

bool canBuildHere() {
  if (QELCamera::ActiveScene<BuildSceneManager>()) return true;
  showTip(textOf("OwnCity_BuildAtHome"));
  return false;
}

void beginThere(const std::function<void()>& begin) {
  try {
    begin();
  } catch (...) {
    // Goes home first and then rethrows the same exception, so the caller still learns of the
    // failure and must be ready for it.
    QuvGameManager::instance()->ReturnHome();
    throw;
  }
}

void goToBattle() {
  QuvGameManager& game = *QuvGameManager::instance();
  // Only a visit has its own way into battle; every other mode is treated as the player's city.
  game.currentMode() == MODE_Friend ? game.FriendToBattle() : game.BuildToBattle();
}
