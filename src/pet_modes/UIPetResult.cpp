/*
 * Describes the result screen of a pet battle with its panels, soul prefab and cultivate button,
 * and its click handlers. It also describes the enums for the next phase and for the result.
 */
#include "pet_modes/UIPetResult.h"

namespace QelPet {

DESCRIBE(UIPetResult, Component) {
  PARTS(cUiRoots, pfbSoul, pet_id, btnCultivate);
  HANDLERS(OnVictoryClick, OnHomeClick, OnGotoClutivateClick, OnCultivateClick);
}

Ref<UIPetResult> UIPetResult::Open() { NOT_BUILT(); }

void UIPetResult::onDestroy() { NOT_BUILT(); }

void UIPetResult::OnVictoryClick() { NOT_BUILT(); }

void UIPetResult::OnHomeClick() { NOT_BUILT(); }

void UIPetResult::OnGotoClutivateClick() { NOT_BUILT(); }

void UIPetResult::OnCultivateClick() { NOT_BUILT(); }

DESCRIBE_ENUM(UIPetResult::NextPhase) { MEMBERS(None, Map, Cultivate); }

// The order follows the values in the header: Victory 0, Award 1, Defeat 2.
DESCRIBE_ENUM(UIPetResult::ResultSk) { MEMBERS(Victory, Award, Defeat); }

}  // namespace QelPet
