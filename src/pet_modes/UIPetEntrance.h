// The pet button of the HUD, which unfolds into the modes for pets.
#pragma once

#include "engine/object/Component.h"

class ClipPlayer;

namespace QelPet {

struct ServerPetRaidModel;

class UIPetEntrance : public Component {
 public:
  // Resource name that Open passes on to create the screen.
  static constexpr const char* UIResName = "UIPetEntrance";

  // One clip serves both ways: forward unfolds the buttons, backward folds them in.
  std::string cAnimName = "EntranceBtns";
  Ref<ClipPlayer> etrAnim;
  // May be empty; handlers test it before changing its grey state.
  Ref<Node> btnEmpireRaid;

  static Ref<UIPetEntrance> Open();
  void OnEntranceClick();
  void OnDungeonClick();
  void OnPetPvpClick();
  void OnEmpireRaidClick();
  void OnCultivateClick();
  void OnPetShopClick();
  void OnPetLuckyDrawClick();
  void OnReplayLocalClick();

 private:
  void FoldIn();
  void CheckPetPvpButton();
  // With showMsg, a locked result also shows a tip.
  bool CheckUnlockPetChallengeId(const std::string& key, bool showMsg);
  // Reads raid at once, so it must not be null.
  void OnPetRaidDataReceived(const std::shared_ptr<ServerPetRaidModel>& raid);

  bool bShow = false;  // unfolded
  DESCRIBED(UIPetEntrance)
};

}  // namespace QelPet
