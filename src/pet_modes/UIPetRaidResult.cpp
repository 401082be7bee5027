#include "pet_modes/UIPetRaidResult.h"

namespace QelPet {

DESCRIBE(UIPetRaidResult, Component) {
  PARTS(cUiRoots, pfbWinSoulRef, pfbDefeatSoulRef);
  HANDLERS(OnVictoryClick, OnHomeClick);
}

Ref<UIPetRaidResult> UIPetRaidResult::Open() { NOT_BUILT(); }

void UIPetRaidResult::onDestroy() { NOT_BUILT(); }

void UIPetRaidResult::OnVictoryClick() { NOT_BUILT(); }

void UIPetRaidResult::OnHomeClick() { NOT_BUILT(); }

}  // namespace QelPet
