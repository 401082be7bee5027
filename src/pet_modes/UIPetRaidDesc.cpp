#include "pet_modes/UIPetRaidDesc.h"

namespace QelPet {

DESCRIBE(UIPetRaidDesc, Component) {
  PARTS(sprStageName, txtRaidBossDesc, pfbSoulRef);
  HANDLERS(OnChallegeClick, OnCloseClick, OnInfoClick);
}

Ref<UIPetRaidDesc> UIPetRaidDesc::Open(const std::shared_ptr<Conf::PetRaidConf>& /*stage*/) {
  NOT_BUILT();
}

void UIPetRaidDesc::onDestroy() { NOT_BUILT(); }

void UIPetRaidDesc::InitConf() { NOT_BUILT(); }

void UIPetRaidDesc::OnChallegeClick() { NOT_BUILT(); }

void UIPetRaidDesc::OnCloseClick() { NOT_BUILT(); }

void UIPetRaidDesc::OnInfoClick() { NOT_BUILT(); }

}  // namespace QelPet
