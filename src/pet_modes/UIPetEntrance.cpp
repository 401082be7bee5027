#include "pet_modes/UIPetEntrance.h"

namespace QelPet {

DESCRIBE(UIPetEntrance, Component) {
  PARTS(cAnimName, etrAnim, btnEmpireRaid);
  HANDLERS(OnEntranceClick, OnDungeonClick, OnPvpClick, OnRaidClick, OnCultivateClick,
           OnLocalReplayClick);
}

Ref<UIPetEntrance> UIPetEntrance::Open() { NOT_BUILT(); }

void UIPetEntrance::onDestroy() { NOT_BUILT(); }

void UIPetEntrance::OnEntranceClick() { NOT_BUILT(); }

void UIPetEntrance::OnDungeonClick() { NOT_BUILT(); }

void UIPetEntrance::OnPvpClick() { NOT_BUILT(); }

void UIPetEntrance::OnRaidClick() { NOT_BUILT(); }

void UIPetEntrance::OnCultivateClick() { NOT_BUILT(); }

void UIPetEntrance::OnLocalReplayClick() { NOT_BUILT(); }

}  // namespace QelPet
