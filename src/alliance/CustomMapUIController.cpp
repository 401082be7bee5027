/*
 * Describes a component with an entrance button and one registered click handler;
 * OpenPrivacyPolicy is a plain method outside the HANDLERS list.
 */
#include "alliance/CustomMapUIController.h"

namespace EWar {

DESCRIBE(CustomMapUIController, Component) {
  PARTS(uiRoot, btnCustomMapEntrance);
  HANDLERS(OnEntranceClick);
}

void CustomMapUIController::Open(Node* /*uiRoot*/) { NOT_BUILT(); }

void CustomMapUIController::OnEntranceClick() { NOT_BUILT(); }

void CustomMapUIController::OpenPrivacyPolicy() { NOT_BUILT(); }

}  // namespace EWar
