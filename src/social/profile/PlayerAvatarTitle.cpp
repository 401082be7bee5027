#include "social/profile/PlayerAvatarTitle.h"

DESCRIBE(PlayerAvatarTitle, NewEventDispatcher) { PARTS(TxtName, BG, ChoosedBG); }

void PlayerAvatarTitle::SetInfo(const std::shared_ptr<Conf::PlayerAvatarTitleData>& /*data*/) {
  NOT_BUILT();
}

void PlayerAvatarTitle::SetServerInfo(const ServerTitle& /*data*/) { NOT_BUILT(); }

void PlayerAvatarTitle::SetUnLock(bool /*unlocked*/) { NOT_BUILT(); }

void PlayerAvatarTitle::SetChoosedBorder() { NOT_BUILT(); }

void PlayerAvatarTitle::onClick() { NOT_BUILT(); }
