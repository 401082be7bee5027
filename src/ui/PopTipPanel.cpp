/*
 * Describes a tip panel with a text and two buttons, built on NewBaseUI. SetInfo supplies the
 * texts and callbacks, and each button has its own handler.
 */
#include "ui/PopTipPanel.h"

DESCRIBE(PopTipPanel, NewBaseUI) {
  PARTS(Btn_Left, Btn_Right, Txt_Info);
  HANDLERS(OnClickLeft, OnClickRight);
}

void PopTipPanel::SetInfo(const std::string& /*info*/, const std::string& /*left*/,
                          const std::string& /*right*/, const Action& /*leftCallBack*/,
                          const Action& /*rightCallBack*/) {
  NOT_BUILT();
}

// The form for a single button, with one caption and one callback.
void PopTipPanel::SetInfo(const std::string& /*info*/, const std::string& /*one*/,
                          const Action& /*callBack*/) {
  NOT_BUILT();
}

void PopTipPanel::Clear() { NOT_BUILT(); }

void PopTipPanel::OnClickLeft() { NOT_BUILT(); }

void PopTipPanel::OnClickRight() { NOT_BUILT(); }

void PopTipPanel::onDestroy() { NOT_BUILT(); }
