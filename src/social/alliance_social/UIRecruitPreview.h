// The list of those who answered a horn gift.
#pragma once

#include "engine/object/Component.h"

namespace QuvData {
struct HornGiftPlayerData;
}  // namespace QuvData

namespace QuvUI {
class RecruitPlayerCard;
}  // namespace QuvUI

namespace ZVTools {
class InfiniteScrollView;
class ScrollItem;
}  // namespace ZVTools

namespace QuvUI {

class UIRecruitPreview : public Component {
 public:
  using Players = std::vector<std::shared_ptr<QuvData::HornGiftPlayerData>>;

  Ref<ZVTools::InfiniteScrollView> playerView;
  Ref<RecruitPlayerCard> PfbRecruitPlayerCard;

  void InitTestPlayers();  // asks for them
  void OnGetPreviewListReceived(const Players& players);
  void InitPlayers(const Players& players);
  void OnPlayerCardCreate(ZVTools::ScrollItem* row);
  void OnPlayerCardClick(RecruitPlayerCard* card);
  DESCRIBED(UIRecruitPreview)
};

}  // namespace QuvUI
