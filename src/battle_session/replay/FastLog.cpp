#include "battle_session/replay/FastLog.h"

DESCRIBE(FastLogInfo, Component) {
  PARTS(lblLevel, lblPlayerName, lblTime, lblResult, sprNormalIcon, sprWorldIcon);
}

void FastLogInfo::SetFastLogInfo(const FastBattleLogData& /*data*/) { NOT_BUILT(); }

DESCRIBE(FastLog, Component) {
  PARTS(LogNum, FastLogInfoTemplate, FastLogInfoParent, NormalPanel, WorldPanel, NormalTotalResult,
        WorldTotalResult, WorldTotalExploitResult);
  HANDLERS(OnClickClose);
}

void FastLog::OnClickClose() { NOT_BUILT(); }

void FastLog::onWake() { NOT_BUILT(); }

void FastLog::onEnable() { NOT_BUILT(); }

void FastLog::onDestroy() { NOT_BUILT(); }
