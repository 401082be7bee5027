// The end of a battle between the pets of two players.
#pragma once

#include "engine/object/Component.h"

class Label;
class PlayerAvatar;

namespace QelPet {
class UIPetSoulRef;
struct PlayerInfo;
struct SendPetPvpResultEvent_ServerData;
struct SendQueryResultEvent_ServerData;
}  // namespace QelPet

namespace QelPet {

// Who took part.
struct UIPetPvpResult_UIPlayerInfoRef {
  Ref<PlayerAvatar> avatar;
  Ref<Label> txtNickname, txtRank;

  void RefreshUI(const PlayerInfo& info);
  DESCRIBED(UIPetPvpResult_UIPlayerInfoRef)
};

class UIPetPvpResult : public Component {
 public:
  using UIPlayerInfoRef = UIPetPvpResult_UIPlayerInfoRef;

  // Both are hidden at first; ShowResult then shows exactly one.
  Ref<Node> goVictory, goDefeat;
  // Filled only after a win, and only with the players that the reply contains.
  UIPlayerInfoRef player, oppo;
  Ref<Label> txtPromoteRank, txtBestRank, txtPetCoin;
  Ref<UIPetSoulRef> pfbSoulRef;

  static Ref<UIPetPvpResult> Open();
  void OnCloseClick();

 private:
  void Report();
  void OnReported(const std::shared_ptr<SendPetPvpResultEvent_ServerData>& reply);
  Routine Query();
  void ShowResult();

  // The latest query reply, replaced by each new one; null until the first arrives.
  std::shared_ptr<SendQueryResultEvent_ServerData> mData;
  // True from Report until the first query reply, whatever its code.
  bool mWaitingResult = false;
  // Never reset, because the screen is destroyed on the way home.
  bool mLeaving = false;
  // The reward icons that PetResults::showItems fills from the template.
  std::vector<Ref<UIPetSoulRef>> mUiSouls;
  DESCRIBED(UIPetPvpResult)
};

}  // namespace QelPet
