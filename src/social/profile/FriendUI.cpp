#include "social/profile/FriendUI.h"

DESCRIBE(FriendUI, Component) {
  PARTS(NameTxt, LevelTxt, ReputePointTxt);
  HANDLERS(OnClickFriendReturn);
}

void FriendUI::Init() { NOT_BUILT(); }

void FriendUI::OnClickFriendReturn() { NOT_BUILT(); }

void FriendUI::CloudFadeInEnd() { NOT_BUILT(); }
