#include "social/profile/ChangeFramePanel.h"

DESCRIBE(ChangeFramePanel, NewEventDispatcher) {
  PARTS(pfbTitle, pfbFrame);
  HANDLERS(OnClickClose);
}

void ChangeFramePanel::onEnable() { NOT_BUILT(); }

void ChangeFramePanel::SetFrame(const Owned& /*unlockLst*/) { NOT_BUILT(); }

void ChangeFramePanel::SetFrame() { NOT_BUILT(); }

bool ChangeFramePanel::IsShowlockedFrame(const Owned& /*unlockLst*/,
                                         const Conf::PlayerAvatarFrameData& /*dt*/) const {
  NOT_BUILT();
}

void ChangeFramePanel::UpdateFrameList(const Owned& /*listUnlockID*/) { NOT_BUILT(); }

void ChangeFramePanel::createFrameList(bool /*isUnlcok*/) { NOT_BUILT(); }

void ChangeFramePanel::onChooseFrameHandler(const std::shared_ptr<NewBaseEvent>& /*evt*/) {
  NOT_BUILT();
}

void ChangeFramePanel::OnClickClose() { NOT_BUILT(); }

void ChangeFramePanel::Clear() { NOT_BUILT(); }
