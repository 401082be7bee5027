/*
 * Runs the raid map: a home panel, and a panel with pages of stage cards. The decorator holds the
 * raid, the open page and the last page allowed, and notifies its observers when the page changes.
 * InitMapView sets it up and registers the map, the arrows change the page, and InitRaidCards then
 * deals the stages of that page to the fixed set of cards. RefreshAllCards only redraws the stages
 * the cards already hold, so a page turn needs InitRaidCards as well. Pop-ups hide the panels, and
 * OnInfoCloseClick brings them back.
 */
#include "pet_modes/dungeon_and_raid/UIPetRaidMap.h"

#include "config/assets/ZVControlCenterAssets.h"
#include "config/pets/PetRaidConf.h"
#include "engine/draw/Display.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/UiRoot.h"
#include "pet_modes/cards/UIPetPopupDesc.h"
#include "pet_modes/dungeon_and_raid/UIPetRaidCard.h"
#include "pet_modes/dungeon_and_raid/UIPetRaidPlayerView.h"
#include "pets/collection/PetManager.h"
#include "pets/requests/ServerPetRaidModel.h"
#include "ui/windows/OpenScreen.h"
#include "ui/windows/QuvUIUtility.h"
#include "ui/windows/UICustomQueueManager.h"

namespace QelPet {

DESCRIBE(UIPetRaidMap::ServerPetRaidModelDecorator) { FIELDS(model, numPerPage, maxShowPage); }

void UIPetRaidMap_ServerPetRaidModelDecorator::CurrentPage(int page) {
  // The new page is stored before Notify, so observers already read the new value. Setting the
  // page that is open notifies nobody.
  if (std::exchange(mCurPage, page) != page) Notify();
}

const std::shared_ptr<Gof::QelObserverProxy>& UIPetRaidMap_ServerPetRaidModelDecorator::Observer() {
  // Made on first use, so nobody may rely on mObserver directly; Notify goes through here for that
  // reason.
  if (!mObserver) mObserver = Gof::QelObserverProxy::NewInstance();
  return mObserver;
}

void UIPetRaidMap_ServerPetRaidModelDecorator::Notify() { Observer()->OnDataChanged(); }

// The last page that can be opened holds the stage that is fought now.
int UIPetRaidMap_ServerPetRaidModelDecorator::PageOfPresentStage() const {
  const auto* const stages = model ? model->AllRaidConfs() : nullptr;
  // Without stages the answer is 1, but InitMapView then leaves the open page at 0.
  if (!stages || numPerPage < 1) return 1;
  const auto found = std::ranges::find(*stages, model->CurRaidConf());
  // Pages count from 0: with 4 cards a page, the stage at index 9 lies on page 2. A present stage
  // that is not in the list gives page 0.
  return found == stages->end() ? 0 : static_cast<int>(found - stages->begin()) / numPerPage;
}

DESCRIBE(UIPetRaidMap, Component, Gof::IQelObserver) {
  PARTS(raidCards, uiHome, uiMaps, btnLeft, btnRight);
  HANDLERS(OnEasyClick, OnNormalClick, OnDifficultyClick, OnLeftClick, OnRightClick, OnCloseClick,
           OnInfoDescClick, OnPlayerViewClick, OnInfoCloseClick);
}

Ref<UIPetRaidMap> UIPetRaidMap::OpenMapView(const std::shared_ptr<ServerPetRaidModel>& raid) {
  // Must be read before openScreen, after which a map exists in any case. A map that was already
  // there keeps its page and its raid and is only refreshed; the argument matters to a new one
  // alone.
  const bool isNew = !*live<UIPetRaidMap>;
  const auto map = openScreen<UIPetRaidMap>("pets/atlasuis", UIResName);
  if (!map) return nullptr;
  isNew ? map->InitMapView(raid) : map->RefreshAllCards();
  QuvUI::UICustomQueueManager::Instance()->Add(&map->node());
  return map;
}

Ref<UIPetRaidMap> UIPetRaidMap::ReOpen() {
  return OpenMapView(PetManager::Instance()->PetRaidData());
}

void UIPetRaidMap::InitMapView(const std::shared_ptr<ServerPetRaidModel>& raid) {
  mData = std::make_shared<ServerPetRaidModelDecorator>();
  mData->model = raid;
  // The page size follows the number of cards in the layout and replaces the default of 4. It has
  // to be set before PageOfPresentStage, which divides by it.
  mData->numPerPage = static_cast<int>(raidCards.size());
  mData->maxShowPage = mData->PageOfPresentStage();
  // The page is set before the map becomes an observer, so this first change does not refresh
  // cards that have no stage yet.
  if (raid && raid->AllRaidConfs()) mData->CurrentPage(mData->maxShowPage);
  mData->Observer()->AddObserver(this);
  uiHome->active(true);
  uiMaps->active(false);
}

void UIPetRaidMap::OnDataChanged() { RefreshAllCards(); }

void UIPetRaidMap::SetFullScreenSize(Image* sprite) {
  if (!mUIRoot) mUIRoot = node().nearestAbove<UiRoot>();
  const Vec2 screen = mUIRoot->size();
  // Two units larger than the screen each way, so 1280 by 720 becomes 1282 by 722. This works as a
  // size only for a sprite that measures one unit.
  sprite->node().localScale({screen.x + 2, screen.y + 2, 1});
}

void UIPetRaidMap::RefreshAllCards() {
  // The present stage may have moved on since the last time, which can open a further page. The
  // page being viewed stays as it is.
  mData->maxShowPage = mData->PageOfPresentStage();
  for (const auto& card : raidCards) card->RefreshUI();
  ShowArrows();
}

void UIPetRaidMap::ShowArrows() {
  btnLeft->active(mData->CurrentPage() > 0);
  // With the last allowed page at 2, page 2 has no right arrow and page 0 no left one.
  btnRight->active(mData->CurrentPage() < mData->maxShowPage);
}

// Cards behind the last stage keep what they showed.
void UIPetRaidMap::InitRaidCards(const std::string& /*stageName*/) {
  const auto* const stages = mData->model ? mData->model->AllRaidConfs() : nullptr;
  if (!stages) return;
  // Page 2 with 4 cards starts at index 8 and deals the stages 8 to 11.
  std::size_t place = static_cast<std::size_t>(mData->CurrentPage()) * raidCards.size();
  for (const auto& card : raidCards) {
    if (place >= stages->size()) break;
    const auto& stage = (*stages)[place++];
    // The level is passed as the index, so the number on the card is the stage's level and not its
    // place on the page.
    card->Init(stage, stage->level);
  }
  ShowArrows();
}

void UIPetRaidMap::ShowMapUi() {
  // When the stages are already showing, the panels and buttons are left alone.
  if (uiMaps->active()) return;
  uiMaps->active(true);
  uiHome->active(false);
  if (QuvData::ZVControlCenterAssets::Instance()->fnPetRaidUiNew >= 1) return;
  // The player view button can sit under either of these two corners, so both paths are switched
  // off in the older interface.
  for (const char* const button : {"TR (1)/btnPlayerView", "TR/btnPlayerView"}) {
    QuvUIUtility::SetUiGameObject(uiMaps, button, false);
  }
}

void UIPetRaidMap::OnEasyClick() {
  ShowMapUi();
  InitRaidCards("normalRaid");
}

// All three difficulties open the same stages.
void UIPetRaidMap::OnNormalClick() { OnEasyClick(); }

void UIPetRaidMap::OnDifficultyClick() { OnEasyClick(); }

void UIPetRaidMap::OnLeftClick() {
  // The limit is tested here too, so a click at the first page changes nothing and merely deals
  // the same cards again.
  if (mData->CurrentPage() > 0) mData->CurrentPage(mData->CurrentPage() - 1);
  InitRaidCards("normalRaid");
}

void UIPetRaidMap::OnRightClick() {
  if (mData->CurrentPage() < mData->maxShowPage) mData->CurrentPage(mData->CurrentPage() + 1);
  InitRaidCards("normalRaid");
}

void UIPetRaidMap::OnCloseClick() {
  // Closing takes two steps: from the stages back to the home panel, and from there out of the
  // window queue.
  if (!uiMaps->active()) {
    return QuvUI::UICustomQueueManager::Instance()->Remove(&node(), true, true);
  }
  uiHome->active(true);
  uiMaps->active(false);
}

void UIPetRaidMap::KeepPanels() {
  mSvHomeActive = uiHome->active();
  mSvMapActive = uiMaps->active();
}

void UIPetRaidMap::OnInfoDescClick() {
  UIPetPopupDesc::Open(node().parent(), cUIDescName, {this, &UIPetRaidMap::OnInfoCloseClick});
  // The panels have to be remembered before the next line hides one, or OnInfoCloseClick would
  // bring back the hidden state.
  KeepPanels();
  uiMaps->active(false);
}

void UIPetRaidMap::OnPlayerViewClick() {
  // Remembered before Open, because the callback also runs when the player list cannot be shown,
  // and it restores whatever was saved last.
  KeepPanels();
  uiHome->active(false);
  uiMaps->active(false);
  UIPetRaidPlayerView::Open(node().parent(), {this, &UIPetRaidMap::OnInfoCloseClick});
}

void UIPetRaidMap::OnInfoCloseClick() {
  uiHome->active(mSvHomeActive);
  uiMaps->active(mSvMapActive);
}

}  // namespace QelPet
