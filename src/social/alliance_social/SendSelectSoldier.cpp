#include "social/alliance_social/SendSelectSoldier.h"

DESCRIBE(SendSelectSoldier, Component) {
  PARTS(m_Icon, m_Count, m_SendTimeInterval, pfbStar);
  HANDLERS(OnPress);
}

void SendSelectSoldier::Init(int /*armyId*/, const std::string& /*spriteName*/) { NOT_BUILT(); }

void SendSelectSoldier::Init(const std::string& /*messageId*/, const std::string& /*playerId*/,
                             int /*level*/, int /*count*/) {
  NOT_BUILT();
}

void SendSelectSoldier::UpdateLeftStorage() { NOT_BUILT(); }

void SendSelectSoldier::OnPress(bool /*pressed*/) { NOT_BUILT(); }

void SendSelectSoldier::onFrame() { NOT_BUILT(); }

bool& SendSelectSoldier::globalLocked() { NOT_BUILT(); }
