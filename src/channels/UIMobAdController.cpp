#include "channels/UIMobAdController.h"

namespace MobAd {

DESCRIBE(UIMobAdController, Component) {}

DESCRIBE(UIMobAdController::UIBtnAdRef) {}

}  // namespace MobAd
