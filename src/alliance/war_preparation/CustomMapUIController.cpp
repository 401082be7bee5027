/*
 * Places an entrance button under a given node and opens the window of maps when it is clicked.
 * That window goes under the parent of the shop's node, so without a shop the click does nothing.
 */
#include "alliance/war_preparation/CustomMapUIController.h"

#include "alliance/war_preparation/EWarShowMaps.h"
#include "engine/object/Node.h"
#include "engine/store/Resources.h"
#include "game/scenes/QuvGameManager.h"
#include "scripting/QelCsProxy.h"

namespace EWar {

DESCRIBE(CustomMapUIController, Component) {
  PARTS(uiRoot, btnCustomMapEntrance);
  HANDLERS(OnEntranceClick);
}

void CustomMapUIController::Open(Node* uiRoot) {
  auto* const button = Node::instantiate(
      Resources::load<CustomMapUIController>("EWar/CustomMapUIController"), uiRoot);
  // Position and scale are set explicitly, so those stored in the prefab do not matter.
  button->node().localPosition({});
  button->node().localScale(Vec3::one());
}

void CustomMapUIController::OnEntranceClick() {
  const Ref<Node> shop = QuvGameManager::instance()->ShopUI;
  if (shop) EWarShowMaps::Open(shop->parent());
}

void CustomMapUIController::OpenPrivacyPolicy() { QuvLua::QelCsProxy::Instance()->OpenPrivacy(); }

}  // namespace EWar
