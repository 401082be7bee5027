/*
 * Fills a card of a scrolling list with a player's name, points, avatar, ladder level and union.
 * The list hands data to Init, which stores the message and redraws; a click passes the card
 * itself to the delegate, whose receiver can read the player from it.
 */
#include "social/alliance_social/RecruitPlayerCard.h"

#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "social/horns/HornGiftPlayerData.h"
#include "social/profile/PlayerAvatar.h"
#include "ui/windows/QuvUIUtility.h"

namespace QuvUI {

DESCRIBE(RecruitPlayerCard, ZVTools::ScrollItem) {
  PARTS(AvatarRoot, txtNickname, txtAcvPoint, sprLadderBg, txtLadderLv, sprUnionIcon, txtUnionName);
  HANDLERS(OnClick);
}

void RecruitPlayerCard::Init(const Value& data, int index) {
  ScrollItem::Init(data, index);
  mPlayerMsg = data.as<std::shared_ptr<QuvData::HornGiftPlayerDataMessage>>();
  RefreshUI();
}

void RecruitPlayerCard::RefreshUI() {
  // Without a message the card keeps what it showed before.
  if (!mPlayerMsg) return;
  const auto& player = mPlayerMsg->player_info;
  txtNickname->text(player.nickname);
  txtAcvPoint->text(std::to_string(mPlayerMsg->achieve_point));
  // A card may be filled again, so the avatar is built once and afterwards only changed; otherwise
  // a second one would be put under AvatarRoot.
  if (!mAvatar) {
    mAvatar = PlayerAvatar::NewInstance(AvatarRoot.get(), player.avatar, player.avatar_frame);
  } else {
    mAvatar->ChangeAvatar(player.avatar);
    mAvatar->ChangeAvatarFrame(player.avatar_frame);
  }
  QuvUIUtility::SetLadderIcons(sprLadderBg.get(), txtLadderLv.get(), player.curr_upward_level);
  QuvUIUtility::SetUnionInfo(&mPlayerMsg->union_info, sprUnionIcon.get(), txtUnionName.get());
}

void RecruitPlayerCard::OnClick() { mDlg(this); }

}  // namespace QuvUI
