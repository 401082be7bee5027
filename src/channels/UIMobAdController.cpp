/*
 * Describes the ad button controller and defines its handlers. A click leads to a prompt, whose
 * answer comes back in OnPromptConfirm, while new settings come in through OnDataChanged.
 */
#include "channels/UIMobAdController.h"

namespace MobAd {

DESCRIBE(UIMobAdController, Component) {
  PARTS(pfbPromptBox, pfbBtnAd);
  HANDLERS(OnAdClick, OnMobAdMsgReceived);
}

void UIMobAdController::OnAdClick(Node* /*button*/) { NOT_BUILT(); }

void UIMobAdController::HideAllButtons() { NOT_BUILT(); }

void UIMobAdController::OnMobAdMsgReceived(const std::string& /*text*/) { NOT_BUILT(); }

void UIMobAdController::onStart() { NOT_BUILT(); }

void UIMobAdController::onFrame() { NOT_BUILT(); }

void UIMobAdController::OnDataChanged(const std::shared_ptr<MobAdSettings>& /*settings*/) {
  NOT_BUILT();
}

void UIMobAdController::OnPromptConfirm(bool /*ok*/) { NOT_BUILT(); }

}  // namespace MobAd
