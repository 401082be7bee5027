// The best of the last pet championship, and what they won.
#pragma once

#include "engine/object/Component.h"
#include "net/requests/ZVSnsEvent.h"

// Forward declarations are enough here because the members only hold pointers to these types; code
// that reads their fields must include their own headers.
class TextAsset;

namespace EWarEvent {
struct Data;
}  // namespace EWarEvent

namespace QelPet {
class UIPetPlayerCard;
struct PlayerInfo;
}  // namespace QelPet

namespace ZVTools {
class InfiniteScrollView;
class ZVCustomTextCard;
struct CustomTextData;
}  // namespace ZVTools

namespace QelPet {

// The reply of SendGetLastLeaderBoard. Both lists start empty and code starts at 0, so a default
// object is valid to read but shows nobody.
struct PetChampionRankData {
  std::vector<std::shared_ptr<PlayerInfo>> rank_list;
  std::vector<std::shared_ptr<ZVTools::CustomTextData>> desc_list;
  int code = 0;
  DESCRIBED(PetChampionRankData)
};

class PetChampionRankUI : public Component {
 public:
  // Data() hands out a shared pointer, so the screen can keep the reply in mData after the event
  // itself is gone.
  class SendGetLastLeaderBoard : public ZVSnsEvent {
   public:
    std::shared_ptr<PetChampionRankData> Data();

   private:
    static constexpr const char* api_name = "petchampion.getLastLeaderBoard";
    DESCRIBED(SendGetLastLeaderBoard)
  };
  using CloseDlg = Delegate<void(bool hidden)>;

  static constexpr const char* UIResName = "PetChampionRankUI";

  // The index is the place, so the order of this list has to match the order of the cards on the
  // screen.
  std::vector<Ref<UIPetPlayerCard>> uiPlayers;  // by place
  Ref<TextAsset> assDesc;                       // of the awards, until the backend tells them
  Ref<ZVTools::ZVCustomTextCard> pfbAwardCard;

  static Ref<PetChampionRankUI> Open(Node* parent, const CloseDlg& callback);
  void RequestLeaderBoardData();
  void ShowUI();
  void HideUI();
  void OnCloseClick();
  void OnPetChampionClick();

 private:
  void ShowBoard();
  void OnPlayerCardClick(const Value& data);

  std::shared_ptr<PetChampionRankData> mData;
  Ref<ZVTools::InfiniteScrollView> mAwardView;
  // Its bool argument tells the receiver whether the screen was hidden.
  CloseDlg mUiCloseDlg;
  DESCRIBED(PetChampionRankUI)
};

}  // namespace QelPet
