/*
 * Describes the raid map as a Component that is also an observer, together with a paging record
 * for the raid model. The map names its cards, two roots and a left and right button, and lists
 * its click handlers separately. OpenMapView and InitMapView both take the raid model as a shared
 * pointer.
 */
#include "pet_modes/UIPetRaidMap.h"

namespace QelPet {

DESCRIBE(UIPetRaidMap::ServerPetRaidModelDecorator) { FIELDS(model, numPerPage, maxShowPage); }

void UIPetRaidMap_ServerPetRaidModelDecorator::CurrentPage(int /*page*/) { NOT_BUILT(); }

const std::shared_ptr<Gof::QelObserverProxyEx>&
UIPetRaidMap_ServerPetRaidModelDecorator::Observer() {
  NOT_BUILT();
}

void UIPetRaidMap_ServerPetRaidModelDecorator::Notify() { NOT_BUILT(); }

// Each name in HANDLERS is also the name of a method below, so a rename has to touch both places.
DESCRIBE(UIPetRaidMap, Component, Gof::IQelObserver) {
  PARTS(raidCards, uiHome, uiMaps, btnLeft, btnRight);
  HANDLERS(OnEasyClick, OnNormalClick, OnDifficultyClick, OnLeftClick, OnRightClick, OnCloseClick,
           OnInfoDescClick, OnPlayerViewClick, OnInfoCloseClick);
}

Ref<UIPetRaidMap> UIPetRaidMap::OpenMapView(const std::shared_ptr<ServerPetRaidModel>& /*raid*/) {
  NOT_BUILT();
}

// Needs no raid model, unlike OpenMapView. UIPetRaidResult calls it from the callback it hands to
// PetResults::goHome.
Ref<UIPetRaidMap> UIPetRaidMap::ReOpen() { NOT_BUILT(); }

void UIPetRaidMap::onDestroy() { NOT_BUILT(); }

void UIPetRaidMap::OnDataChanged() { NOT_BUILT(); }

void UIPetRaidMap::SetFullScreenSize(Image* /*sprite*/) { NOT_BUILT(); }

void UIPetRaidMap::InitMapView(const std::shared_ptr<ServerPetRaidModel>& /*raid*/) { NOT_BUILT(); }

void UIPetRaidMap::RefreshAllCards() { NOT_BUILT(); }

void UIPetRaidMap::ShowMapUi() { NOT_BUILT(); }

void UIPetRaidMap::InitRaidCards(const std::string& /*stageName*/) { NOT_BUILT(); }

void UIPetRaidMap::OnEasyClick() { NOT_BUILT(); }

void UIPetRaidMap::OnNormalClick() { NOT_BUILT(); }

void UIPetRaidMap::OnDifficultyClick() { NOT_BUILT(); }

void UIPetRaidMap::OnLeftClick() { NOT_BUILT(); }

void UIPetRaidMap::OnRightClick() { NOT_BUILT(); }

void UIPetRaidMap::OnCloseClick() { NOT_BUILT(); }

void UIPetRaidMap::OnInfoDescClick() { NOT_BUILT(); }

void UIPetRaidMap::OnPlayerViewClick() { NOT_BUILT(); }

void UIPetRaidMap::OnInfoCloseClick() { NOT_BUILT(); }

}  // namespace QelPet
