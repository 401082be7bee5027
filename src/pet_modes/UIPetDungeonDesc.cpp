/*
 * Describes a component with its parts and seven click handlers, where sweep and info each have a
 * handler to open and another to close. Open comes in two forms, one without arguments and one
 * with a stage name and a number name.
 */
#include "pet_modes/UIPetDungeonDesc.h"

namespace QelPet {

DESCRIBE(UIPetDungeonDesc, Component) {
  PARTS(sprStageName, sprNumName, txtScName, pfbCard, pfbSoul, cTabDesc, cTabGift, challengHelper,
        txtLeftTime, txtBuyChallengeCost, saodangHelper, txtRainNum, txtBuyRainCost);
  HANDLERS(OnCloseClick, OnChallegeClick, OnSweepClick, OnSweepCloseClick, OnInfoClick,
           OnInfoCloseClick, OnCultivateClick);
}

Ref<UIPetDungeonDesc> UIPetDungeonDesc::Open() { NOT_BUILT(); }

Ref<UIPetDungeonDesc> UIPetDungeonDesc::Open(const std::string& /*stageName*/,
                                             const std::string& /*numName*/) {
  NOT_BUILT();
}

void UIPetDungeonDesc::onDestroy() { NOT_BUILT(); }

void UIPetDungeonDesc::OnCloseClick() { NOT_BUILT(); }

void UIPetDungeonDesc::OnChallegeClick() { NOT_BUILT(); }

void UIPetDungeonDesc::OnSweepClick() { NOT_BUILT(); }

void UIPetDungeonDesc::OnSweepCloseClick() { NOT_BUILT(); }

void UIPetDungeonDesc::OnInfoClick() { NOT_BUILT(); }

void UIPetDungeonDesc::OnInfoCloseClick() { NOT_BUILT(); }

void UIPetDungeonDesc::OnCultivateClick() { NOT_BUILT(); }

// The icon list comes by non-const reference, so the caller's own list can change and serve again
// at the next call; the items come in a read-only list.
void UIPetDungeonDesc::ShowObtainItems(std::vector<Ref<UIPetSoulRef>>& /*icons*/,
                                       const std::vector<std::shared_ptr<Inv::Item>>& /*items*/,
                                       UIPetSoulRef* /*pfb*/) {
  NOT_BUILT();
}

void UIPetDungeonDesc::RefreshUI() { NOT_BUILT(); }

}  // namespace QelPet
