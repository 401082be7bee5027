#include "battle_session/replay/ReplayUI.h"

DESCRIBE(ReplayUI::BattleHintRef) { FIELDS(uiRoot, texIcon, txtTitle, txtHint); }

void ReplayUI_BattleHintRef::Init(const std::vector<std::string>& /*icons*/,
                                  const std::vector<std::string>& /*hints*/) {
  NOT_BUILT();
}

void ReplayUI_BattleHintRef::SetHint(int /*star*/) { NOT_BUILT(); }

void ReplayUI_BattleHintRef::HideHint() { NOT_BUILT(); }

DESCRIBE(ReplayUI, Component) {
  PARTS(attackName, btnAgain, btnSpeed, lblSpeed, lblEndTime, SpeedScale, m_OverallDamageStars,
        m_OverallDamagePercent, hintRef);
  HANDLERS(OnClickScaleSpeed, OnClickPlayAgain, OnClickReplayReturn);
}

void ReplayUI::OpenUI() { NOT_BUILT(); }

void ReplayUI::InitUI() { NOT_BUILT(); }

void ReplayUI::ReplayStart() { NOT_BUILT(); }

void ReplayUI::ReplayUpdate(int /*endTime*/, int /*releasedArmy*/) { NOT_BUILT(); }

void ReplayUI::ReplayComplete() { NOT_BUILT(); }

void ReplayUI::UpdateOverallDamageStars(int /*count*/) { NOT_BUILT(); }

void ReplayUI::UpdateOverallDamagePercent(int /*percent*/) { NOT_BUILT(); }

void ReplayUI::OnClickScaleSpeed() { NOT_BUILT(); }

void ReplayUI::OnClickPlayAgain() { NOT_BUILT(); }

void ReplayUI::OnClickReplayReturn() { NOT_BUILT(); }

void ReplayUI::StartPetReplay() { NOT_BUILT(); }

void ReplayUI::UpdatePetReplay(int /*endTime*/, int /*releasedArmy*/) { NOT_BUILT(); }

void ReplayUI::EndPetReplay() { NOT_BUILT(); }

void ReplayUI::onWake() { NOT_BUILT(); }

void ReplayUI::onDestroy() { NOT_BUILT(); }

void ReplayUI::CloudFadeInEnd() { NOT_BUILT(); }

void ReplayUI::OnPetReplayCloudEnd() { NOT_BUILT(); }
