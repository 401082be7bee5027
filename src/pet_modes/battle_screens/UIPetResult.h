// The end of a battle in the pet dungeon: victory, rewards, defeat; and the way to a new pet.
#pragma once

#include "engine/object/Component.h"

namespace QelPet {
class UIPetSoulRef;
struct PetChallengeData;
}  // namespace QelPet

namespace QelPet {

class UIPetResult : public Component {
 public:
  enum class NextPhase : int { None = 0, Map = 1, Cultivate = 2 };
  enum class ResultSk : int { Victory = 0, Award = 1, Defeat = 2 };

  std::vector<std::string> cUiRoots{"uiVictory", "uiPetAward", "uiDefeat"};  // by ResultSk
  Ref<UIPetSoulRef> pfbSoul;
  std::string pet_id;  // offered after a victory
  Ref<Node> btnCultivate;

  static Ref<UIPetResult> Open();
  void OnVictoryClick();
  void OnHomeClick();
  void OnGotoClutivateClick();
  void OnCultivateClick();

 private:
  void Report();
  void OnReported(const std::shared_ptr<PetChallengeData>& reply);
  void ShowNewPet();
  void GotoHomeTwon(NextPhase next);

  std::vector<Ref<Node>> mUis;
  bool mWaitingResult = false;
  std::shared_ptr<PetChallengeData> mData;
  std::vector<Ref<UIPetSoulRef>> mUiSouls;
  DESCRIBED(UIPetResult)
};

}  // namespace QelPet
