/*
 * Describes the flag component, with mFlag as its one part and OnClick as its handler.
 */
#include "modes/SinglePlayFlagUI.h"

DESCRIBE(SinglePlayFlagUI, Component) {
  PARTS(mFlag);
  HANDLERS(OnClick);
}

void SinglePlayFlagUI::UpdateStar() { NOT_BUILT(); }

void SinglePlayFlagUI::OnClick() { NOT_BUILT(); }

void SinglePlayFlagUI::onEnable() { NOT_BUILT(); }
