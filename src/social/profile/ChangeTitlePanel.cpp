#include "social/profile/ChangeTitlePanel.h"

DESCRIBE(ChangeTitlePanel, NewEventDispatcher) {
  PARTS(Title_Info, Msg_Title_Info, Title_Obtain, Msg_Title_Obtain, Msg_Expiration_Time, pfbTitle);
  HANDLERS(OnClickClose);
}

void ChangeTitlePanel::onEnable() { NOT_BUILT(); }

void ChangeTitlePanel::SetTitle(const Owned& /*listUnlockID*/) { NOT_BUILT(); }

void ChangeTitlePanel::SetTitle() { NOT_BUILT(); }

void ChangeTitlePanel::UpdateTitleList(const Owned& /*listUnlockID*/) { NOT_BUILT(); }

void ChangeTitlePanel::updateChoosedBorder() { NOT_BUILT(); }

void ChangeTitlePanel::onChooseTitleHandler(const std::shared_ptr<NewBaseEvent>& /*evt*/) {
  NOT_BUILT();
}

void ChangeTitlePanel::OnClickClose() { NOT_BUILT(); }

void ChangeTitlePanel::Clear() { NOT_BUILT(); }
