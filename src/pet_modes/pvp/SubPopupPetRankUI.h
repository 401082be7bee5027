// The pet ladder, a page of the leaderboards.
#pragma once

#include "engine/object/Component.h"
#include "pets/requests/SendPetPvpResultEvent.h"

class Label;

namespace QelPet {
class PetLadderConfCardUI;
class PetRankCardUI;
}  // namespace QelPet

namespace ZVTools {
class InfiniteScrollView;
}  // namespace ZVTools

namespace QelPet {

// One request drives the whole page: its reply fills the ladder, the player's own labels and the
// awards.
class SubPopupPetRankUI : public Component {
 public:
  Ref<Node> goNormalRoot;
  Ref<PetRankCardUI> pfbCard;
  Ref<Label> txtMyRank, txtMyAward, txtNextAwardTime;
  Ref<PetLadderConfCardUI> pfbLadderCnf;

  // The callback runs when a ladder with at least one row has arrived, not when Open returns.
  void Open(const Action& shown);
  void LoadNormalLadderData();

 private:
  using Ladder = std::vector<std::shared_ptr<SendGetPetLadderEvent::PetLadderRankData>>;

  void ShowLadder(const Ladder& rows);
  void ShowAwards();

  Ref<ZVTools::InfiniteScrollView> mPetLadderView, mLadderCfgView;
  // Kept between loads, so LoadNormalLadderData called by itself reports to the callback of the
  // last Open.
  Action mUiShowDlg;
  DESCRIBED(SubPopupPetRankUI)
};

}  // namespace QelPet
