// The members of the alliance and their raids.
#pragma once

#include "engine/object/Component.h"
#include "ui/lists/ScrollItem.h"

class Label;
class PlayerAvatar;

namespace QelPet {
struct ServerRaidUnionPlayerInfo;
}  // namespace QelPet

namespace ZVTools {
class InfiniteScrollView;
}  // namespace ZVTools

namespace QelPet {

class UIPetRaidPlayerCard : public ZVTools::ScrollItem {
 public:
  // Filled only when the row carries player details.
  Ref<PlayerAvatar> avatar;
  Ref<Label> txtRank, txtNickname, txtScore;

  void Init(const Value& data, int index) override;
  DESCRIBED(UIPetRaidPlayerCard)
};

class UIPetRaidPlayerView : public Component {
 public:
  // The template for the rows; the list is built in the node two levels above it.
  Ref<UIPetRaidPlayerCard> pfbPlayerCard;

  // Returns nothing, because the view does not exist until the server has answered.
  static void Open(Node* parent, const Action& callback);
  void OnCloseClick();

 private:
  // Static for the same reason: there is no view yet to call it on.
  static void OnPlayerInfoReceived(const std::shared_ptr<ServerRaidUnionPlayerInfo>& reply,
                                   Node* parent, const Action& callback);

  Ref<ZVTools::InfiniteScrollView> mRankView;
  // Set when the list is shown and emptied by OnCloseClick.
  Action mClickDlg;
  DESCRIBED(UIPetRaidPlayerView)
};

}  // namespace QelPet
