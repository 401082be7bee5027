#include "alliance/EWarUIController.h"

namespace EWar {

DESCRIBE(EWarUIController, Component) {
  PARTS(uiRoot, btnEWarEntrance);
  HANDLERS(OnEntranceClick);
}

void EWarUIController::Open(Node* /*uiRoot*/) { NOT_BUILT(); }

void EWarUIController::Reinit() { NOT_BUILT(); }

void EWarUIController::OnEntranceClick() { NOT_BUILT(); }

void EWarUIController::onDestroy() { NOT_BUILT(); }

void EWarUIController::Init() { NOT_BUILT(); }

void EWarUIController::DoEntrance() { NOT_BUILT(); }

}  // namespace EWar
