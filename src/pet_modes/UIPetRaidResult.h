// The end of a raid battle.
#pragma once

#include "engine/object/Component.h"

namespace QelPet {
class UIPetSoulRef;
}  // namespace QelPet

namespace QelPet {

class UIPetRaidResult : public Component {
 public:
  std::vector<std::string> cUiRoots;
  Ref<UIPetSoulRef> pfbWinSoulRef, pfbDefeatSoulRef;

  static Ref<UIPetRaidResult> Open();
  void onDestroy() override;
  void OnVictoryClick();
  void OnHomeClick();

 private:
  std::vector<Ref<Node>> mUis;
  bool mWaitingResult = false;
  DESCRIBED(UIPetRaidResult)
};

}  // namespace QelPet
