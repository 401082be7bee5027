#include "social/alliance_social/SendSoldierPanel.h"

DESCRIBE(SendSoldierPanel, Component) {
  PARTS(halfPanelHight, lblNum, m_SendSoldierCardGrid, pfbCard);
  HANDLERS(OnClickClose);
}

void SendSoldierPanel::init(const std::string& /*messageId*/, const std::string& /*playerId*/,
                            float /*x*/, float /*y*/, float /*z*/) {
  NOT_BUILT();
}

void SendSoldierPanel::SetSentNumbers(int /*count*/, const std::string& /*messageId*/) {
  NOT_BUILT();
}

void SendSoldierPanel::UpdataSoliderCard() { NOT_BUILT(); }

void SendSoldierPanel::OnClickClose() { NOT_BUILT(); }
