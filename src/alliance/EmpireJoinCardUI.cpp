/*
 * Describes EmpireJoinCardUI, which adds two parts and a click handler to EmpireDetailCardUI.
 */
#include "alliance/EmpireJoinCardUI.h"

DESCRIBE(EmpireJoinCardUI, EmpireDetailCardUI) {
  PARTS(m_Requirement, m_Members);
  HANDLERS(OnClick);
}

// Here the hub comes first, while the base class Init takes it last.
void EmpireJoinCardUI::Init(EmpireAndRankUI* /*hub*/,
                            const std::shared_ptr<GuildJoinData>& /*data*/) {
  NOT_BUILT();
}

void EmpireJoinCardUI::OnClick() { NOT_BUILT(); }
