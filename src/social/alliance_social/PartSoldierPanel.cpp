#include "social/alliance_social/PartSoldierPanel.h"

DESCRIBE(PartSoldierPanel, NewEventDispatcher) {
  PARTS(Btn_Donate, lblThanks, barStorage);
  HANDLERS(OnClick);
}

void PartSoldierPanel::SetData(const std::string& /*playerId*/, const std::string& /*messageId*/,
                               int /*current*/, int /*max*/) {
  NOT_BUILT();
}

void PartSoldierPanel::OnClick() { NOT_BUILT(); }
