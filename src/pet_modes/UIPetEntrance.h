// The pet button of the HUD, which unfolds into the modes for pets.
#pragma once

#include "engine/object/Component.h"

class ClipPlayer;

namespace QelPet {

class UIPetEntrance : public Component {
 public:
  static constexpr const char* UIResName = "UIPetEntrance";

  std::string cAnimName = "EntranceBtns";
  Ref<ClipPlayer> etrAnim;
  Ref<Node> btnEmpireRaid;

  static Ref<UIPetEntrance> Open();
  void onDestroy() override;
  void OnEntranceClick();
  void OnDungeonClick();
  void OnPvpClick();
  void OnRaidClick();
  void OnCultivateClick();
  void OnLocalReplayClick();

 private:
  bool bShow = false;  // unfolded
  DESCRIBED(UIPetEntrance)
};

}  // namespace QelPet
