// A player who answered a horn gift.
#pragma once

#include "ui/lists/ScrollItem.h"

class Image;
class Label;
class PlayerAvatar;

namespace QuvData {
struct HornGiftPlayerDataMessage;
}  // namespace QuvData

namespace QuvUI {

// Can be given new data through Init at any time; Player() then returns the new message.
class RecruitPlayerCard : public ZVTools::ScrollItem {
 public:
  using ClickDlg = Delegate<void(RecruitPlayerCard* card)>;

  Ref<Node> AvatarRoot;
  Ref<Label> txtNickname, txtAcvPoint;
  // txtLadderLv is an image too, in spite of its prefix.
  Ref<Image> sprLadderBg, txtLadderLv, sprUnionIcon;
  Ref<Label> txtUnionName;

  void Init(const Value& data, int index) override;
  void RefreshUI();
  // Replaces the earlier callback, so a card has one receiver.
  void SetClickEvent(const ClickDlg& callback) { mDlg = callback; }
  void OnClick();
  const std::shared_ptr<QuvData::HornGiftPlayerDataMessage>& Player() const { return mPlayerMsg; }

 private:
  std::shared_ptr<QuvData::HornGiftPlayerDataMessage> mPlayerMsg;
  // Null until the first RefreshUI with data.
  Ref<PlayerAvatar> mAvatar;
  ClickDlg mDlg;
  DESCRIBED(RecruitPlayerCard)
};

}  // namespace QuvUI
