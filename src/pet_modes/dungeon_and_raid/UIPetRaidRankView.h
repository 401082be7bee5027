// Which alliance has raided farthest; a click shows its members. A page of the leaderboards.
#pragma once

#include "engine/object/Component.h"

// The page keeps the last ranking it received and two lists, one for alliances and one for
// members, of which ShowEmpireMemberView shows one at a time. Its host opens it with a callback
// that receives the page now in view.
class Label;

namespace QelPet {
class UIPetRaidEmpireMemberCard;
class UIPetRaidRankCard;
struct PetRaidUnionRankData;
struct ServerPetRaidLeaderboardData;
}  // namespace QelPet

namespace ZVTools {
class InfiniteScrollView;
}  // namespace ZVTools

namespace QelPet {

enum class PetRankViewState : int { MainView = 0, SubView = 1 };

class UIPetRaidRankView : public Component {
 public:
  using StatusDlg = Delegate<void(PetRankViewState state)>;

  static constexpr const char* UIResName = "UIPetRaidRankView";

  Ref<Node> goRankView, goEmpireView;
  Ref<UIPetRaidRankCard> pfbRankCard;
  Ref<UIPetRaidEmpireMemberCard> pfbEmpireMemberCard;
  Ref<Label> txtLeftTime, txtAwardDesc;

  static Ref<UIPetRaidRankView> Open(Node* parent, const StatusDlg& callback);
  void InitData();
  void CheckRequestData();
  // Only marks the ranking as stale; the request waits for the next CheckRequestData.
  void OnAllViewClosed() { mNeedRefresh = true; }
  void ShowEmpireMemberView(bool show);
  void OnPetRankCardClick(const std::shared_ptr<PetRaidUnionRankData>& row);
  void OnCloseClick();
  void RefreshUI();
  Routine LaterLoadPlayerList();

 private:
  void ShowMembers();

  // Null until the first reply, and RefreshUI does nothing while it is.
  std::shared_ptr<ServerPetRaidLeaderboardData> mData;
  Ref<ZVTools::InfiniteScrollView> mRankView, mEmpireView;
  StatusDlg mStatusDlg;
  bool mNeedRefresh = false;
  DESCRIBED(UIPetRaidRankView)
};

}  // namespace QelPet
