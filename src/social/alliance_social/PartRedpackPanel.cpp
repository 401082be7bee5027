#include "social/alliance_social/PartRedpackPanel.h"

DESCRIBE(PartRedpackPanel, NewEventDispatcher) {
  PARTS(Btn_Donate, lblMessage);
  HANDLERS(OnClick);
}

void PartRedpackPanel::SetData(const std::string& /*playerId*/, const std::string& /*messageId*/,
                               const std::string& /*text*/) {
  NOT_BUILT();
}

void PartRedpackPanel::OnClick() { NOT_BUILT(); }
