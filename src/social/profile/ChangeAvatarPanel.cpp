#include "social/profile/ChangeAvatarPanel.h"

DESCRIBE(ChangeAvatarPanel, NewEventDispatcher) {
  PARTS(AvatarGird, DraggablePanel);
  HANDLERS(OnClickClose);
}

void ChangeAvatarPanel::onEnable() { NOT_BUILT(); }

void ChangeAvatarPanel::SetAvatar(const Owned& /*listUnlockID*/) { NOT_BUILT(); }

void ChangeAvatarPanel::SetAvatar() { NOT_BUILT(); }

void ChangeAvatarPanel::SetUnLockAvatar(const Owned& /*listUnlockID*/) { NOT_BUILT(); }

void ChangeAvatarPanel::updateChoosedBorder() { NOT_BUILT(); }

void ChangeAvatarPanel::onChooseAvatarHandler(const std::shared_ptr<NewBaseEvent>& /*evt*/) {
  NOT_BUILT();
}

void ChangeAvatarPanel::OnClickClose() { NOT_BUILT(); }

void ChangeAvatarPanel::Clear() { NOT_BUILT(); }
