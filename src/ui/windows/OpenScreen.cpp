/*
 * Finds the nodes under which screens and dialogs are placed.
 */
#include "ui/windows/OpenScreen.h"

#include "engine/object/Node.h"
#include "engine/object/Scene.h"
#include "game/scenes/QuvGameManager.h"
#include "net/session/SnsGlobal.h"
#include "ui/dialogs/DialogUI.h"

Node* screenLayer() {
  const QuvGameManager* const game = QuvGameManager::instance();
  // Screens stand beside the shop; without a game or a shop, the root is found by its name.
  return game && game->ShopUI ? game->ShopUI->parent() : Scene::find(QuvGameManager::cUIRoot);
}

Node* dialogLayer() { return SnsGlobal::instance()->dialogUI->node().parent(); }
