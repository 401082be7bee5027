/*
 * Describes the ladder button's controller, with a background and a level sprite and one click
 * handler. PlayerTopCardUI has parts of the same two names, so check the class when searching.
 */
#include "alliance/UILadderController.h"

DESCRIBE(UILadderController, Component) {
  PARTS(sprLadderBg, sprLadderLv);
  HANDLERS(OnUpwardsClick);
}

UILadderController* UILadderController::sInstance() { NOT_BUILT(); }

void UILadderController::SetNewDataFlag() { NOT_BUILT(); }

void UILadderController::OnUpwardsClick() { NOT_BUILT(); }

void UILadderController::RefreshUI() { NOT_BUILT(); }

bool UILadderController::SnsReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) { NOT_BUILT(); }

void UILadderController::onWake() { NOT_BUILT(); }

void UILadderController::onDestroy() { NOT_BUILT(); }

void UILadderController::onStart() { NOT_BUILT(); }

void UILadderController::onFrame() { NOT_BUILT(); }
