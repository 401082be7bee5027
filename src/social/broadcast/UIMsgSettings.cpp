#include "social/broadcast/UIMsgSettings.h"

DESCRIBE(UIMsgSettings, AUiPop) {
  PARTS(commonSelector, empireSelector, colorfulSelector, dynamicSelector, txtType, txtLeftTimes);
}

void UIMsgSettings::initPlayerData(const std::shared_ptr<PlayerMsgData>& /*data*/) { NOT_BUILT(); }

void UIMsgSettings::initMsgEvents(const Delegate<void(UIMsgSelector*)>& /*handler*/) {
  NOT_BUILT();
}

void UIMsgSettings::openWithType(UIMsgSelector_GlobalMsgType /*kind*/) { NOT_BUILT(); }

void UIMsgSettings::refreshUI() { NOT_BUILT(); }

DESCRIBE(UIPlayerMsgSettings, AUiPop) {
  PARTS(rootColorSetting, txtPlayerName, btnChangedColor, txtCommonBugles, txtEmpireBugles,
        txtColorfulBugles, txtDynamicBugles, colorBoxes);
}

void UIPlayerMsgSettings::openWithPlayerData(const std::shared_ptr<PlayerMsgData>& /*data*/) {
  NOT_BUILT();
}

void UIPlayerMsgSettings::refreshUI(const PlayerMsgData& /*data*/) { NOT_BUILT(); }

void UIPlayerMsgSettings::onOpenColorClick() { NOT_BUILT(); }

void UIPlayerMsgSettings::onColorBoxClick(Node* /*box*/) { NOT_BUILT(); }

void UIPlayerMsgSettings::onColorBack() { NOT_BUILT(); }

void UIPlayerMsgSettings::onClosePlayerDialog() { NOT_BUILT(); }
