// The end of a raid battle.
#pragma once

#include "engine/object/Component.h"

namespace QelPet {
class UIPetSoulRef;
struct ServerPetRaidModel;
}  // namespace QelPet

namespace QelPet {

class UIPetRaidResult : public Component {
 public:
  // The order follows UIPetResult::ResultSk, whose value picks the panel: 0 victory, 1 award, 2
  // defeat.
  std::vector<std::string> cUiRoots{"uiVictory", "uiPetAward", "uiDefeat"};
  Ref<UIPetSoulRef> pfbWinSoulRef, pfbDefeatSoulRef;

  static Ref<UIPetRaidResult> Open();
  void OnVictoryClick();
  void OnHomeClick();

 private:
  void Report();
  void OnReported(const std::shared_ptr<ServerPetRaidModel>& raid);

  std::vector<Ref<Node>> mUis;
  std::vector<Ref<UIPetSoulRef>> mWinSouls, mDefeatSouls;
  // True while the report is out and again once the way home is taken; clicks do nothing
  // meanwhile.
  bool mWaitingResult = false;
  DESCRIBED(UIPetRaidResult)
};

}  // namespace QelPet
