#include "social/profile/PlayerAvatarFrame.h"

DESCRIBE(PlayerAvatarFrame, NewEventDispatcher) {
  PARTS(TxtName, TxtInfo, PlayerAvatarPanel, LockIcon, Height);
}

void PlayerAvatarFrame::InitTitle(const std::string& /*title*/) { NOT_BUILT(); }

void PlayerAvatarFrame::InitFrame(int /*id*/, const std::string& /*name*/,
                                  const std::string& /*info*/) {
  NOT_BUILT();
}

void PlayerAvatarFrame::SetUnlock(bool /*unlocked*/) { NOT_BUILT(); }

void PlayerAvatarFrame::onClick() { NOT_BUILT(); }
