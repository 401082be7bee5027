#include "social/profile/PlayerAvatar.h"

DESCRIBE(PlayerAvatar, NewEventDispatcher) { PARTS(Icon, ClickBorder); }

Ref<PlayerAvatar> PlayerAvatar::NewInstance(Node* /*root*/, int /*avatarId*/, int /*frameId*/) {
  NOT_BUILT();
}

void PlayerAvatar::ChangeAvatar(int /*id*/) { NOT_BUILT(); }

void PlayerAvatar::HideAvatar() { NOT_BUILT(); }

void PlayerAvatar::ChangeAvatarFrame(int /*id*/) { NOT_BUILT(); }

void PlayerAvatar::CopyFrameProperties(const std::string& /*frameName*/) { NOT_BUILT(); }

void PlayerAvatar::HideFrame() { NOT_BUILT(); }

void PlayerAvatar::EnableClick(bool /*isEnable*/) { NOT_BUILT(); }

void PlayerAvatar::SetChoosedBorder() { NOT_BUILT(); }

void PlayerAvatar::onClick() { NOT_BUILT(); }

void PlayerAvatar::initListFrame() { NOT_BUILT(); }
