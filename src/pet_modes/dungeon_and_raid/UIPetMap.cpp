/*
 * Drives a screen with two views: goMap shows a page of stages, goStage the challenges of one
 * stage. InitData loads the dungeon data, and its answer restores the last page, fills the cards
 * and may start the tutorial. A click on a stage card opens its challenges; a click on a challenge
 * card puts it into the session and opens UIPetDungeonDesc. The third page has a gate, whose
 * status PetManager holds and whose popup takes the place of the map. mStageStart is the index of
 * the first stage on the page, mLastStage the stage that is open.
 */
#include "pet_modes/dungeon_and_raid/UIPetMap.h"

#include "battle_session/replay/BattleData.h"
#include "config/pets/PetConfManager.h"
#include "config/pets/PetDungeonConf.h"
#include "config/pets/PetItemConfManager.h"
#include "config/pets/PetStageConf.h"
#include "engine/object/Node.h"
#include "engine/store/Settings.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/session/SnsGameManager.h"
#include "pet_modes/battle/PetDungeonStageAssets.h"
#include "pet_modes/cards/UIPetPopupDesc.h"
#include "pet_modes/cultivation/UICultivatePandora.h"
#include "pet_modes/dungeon_and_raid/EnterDungeon.h"
#include "pet_modes/dungeon_and_raid/UIPetDungeonDesc.h"
#include "pet_modes/dungeon_and_raid/UIStageNavigator.h"
#include "pets/collection/PetDungeonData.h"
#include "pets/collection/PetItemConf.h"
#include "pets/collection/PetManager.h"
#include "pets/fighting/PetData.h"
#include "ui/grids/UICenterGrid.h"
#include "ui/windows/OpenScreen.h"
#include "ui/windows/QuvUIUtility.h"
#include "ui/windows/UICustomQueueManager.h"

namespace QelPet {

DESCRIBE(UIStageCardsRef) {
  FIELDS(uiRoot, sprStageName, cards, masterIcon, masterName, masterFlag);
}

DESCRIBE(UIPetMap, Component, IPetCardLister) {
  PARTS(goMap, goStage, pfbCard, uiTemplateStage, txtScName, pageNav, sprChapter, btnOnePageClick,
        btnTwoPageClick, btnThreePageClick, btnLeft, btnRight, btnOpenThirdDungeonCode,
        PopupThirdDungeonCodeDesc, btnPopupClose, btnUnlockThirdDungeon);
  HANDLERS(OnCultivateOpen, OnCloseClick, OnInfoDescClick, OnInfoCloseClick, OnCultivateClick,
           OnLeftClick, OnRightClick, OnOnePageClick, OnTwoPageClick, OnThreePageClick,
           OnOpenThirdDungeonCodeDesc, OnThirdDungeonCodeDescOpenClick,
           OnUnlockThirdDungeonCodeClick);
  // The name is overloaded, so each signature is registered on its own.
  HANDLER(OnThirdDungeonCodeDescCloseClick, void(Node*));
  HANDLER(OnThirdDungeonCodeDescCloseClick, void());
}

static constexpr int cardsOfPage = 4;  // as the buttons of the pages suppose

static const Conf::Rows<Conf::PetStageConf>& stages() {
  return Conf::PetConfManager::Instance()->LegacyStages();
}

static std::shared_ptr<PetSingleMapOpenStatus> thirdMap() {
  return PetManager::Instance()->ParallelSpaceData();
}

static void show(const Ref<Node>& part, bool shown) {
  if (part) part->active(shown);
}

static void showPicture(const Ref<Image>& image, const std::string& picture) {
  if (!image) return;
  image->picture(picture);
  image->naturalSize();
}

Ref<UIPetMap> UIPetMap::Open() {
  // Asked before openScreen, since afterwards there is a map in either case.
  const bool isNew = !*live<UIPetMap>;
  const auto map = openScreen<UIPetMap>("pets/atlasuis", UIResName);
  if (!map) return nullptr;
  // Clicks are bound and the gate's status is requested once for each new map. One that was still
  // alive only redraws the gate from the status already held.
  if (isNew) {
    map->SetButtonEvents();
    map->HideNativePageNav();
    map->RequestThirdDungeonStatus();
  } else {
    map->RefreshUnlockDesc();
  }
  QuvUI::UICustomQueueManager::Instance()->Add(&map->node());
  return map;
}

// Static, so that other panels can leave for the cultivation screen without holding the map. The
// live pointer is emptied, so that the next Open treats its map as new.
void UIPetMap::OnCultivateOpen() {
  if (const Ref<UIPetMap> map = *live<UIPetMap>) {
    // Must come before OnCloseClick, which removes the screen only when goStage is hidden and
    // otherwise just steps back to the map.
    map->goStage->active(false);
    map->goMap->active(true);
    map->OnCloseClick();
    *live<UIPetMap> = nullptr;
  }
  UICultivatePandora::Open();
}

// Buttons that the layout doesn't have are skipped.
void UIPetMap::SetButtonEvents() {
  const auto bind = [this](const Ref<Node>& button, void (UIPetMap::*handler)(Node*)) {
    if (button) ClickListener::of(*button).click = {this, handler};
  };
  bind(btnOnePageClick, &UIPetMap::OnOnePageClick);
  bind(btnTwoPageClick, &UIPetMap::OnTwoPageClick);
  bind(btnThreePageClick, &UIPetMap::OnThreePageClick);
  bind(btnOpenThirdDungeonCode, &UIPetMap::OnOpenThirdDungeonCodeDesc);
  bind(btnPopupClose, &UIPetMap::OnThirdDungeonCodeDescCloseClick);
  bind(btnUnlockThirdDungeon, &UIPetMap::OnUnlockThirdDungeonCodeClick);
}

void UIPetMap::HideNativePageNav() {
  show(btnLeft, false);
  show(btnRight, false);
}

void UIPetMap::InitData() {
  PetManager::Instance()->LoadSingleDungeonData({this, &UIPetMap::OnLoadDungeonDataReceived});
}

void UIPetMap::OnLoadDungeonDataReceived() {
  // The stored start may be absent, which keeps the present one, or negative, which becomes 0.
  mStageStart = std::max(Settings::integer(cStageStart, mStageStart), 0);
  InitDungeons();
  SetMapPageNav();
  // InitDungeons has just switched the map on, but an open gate popup must stay alone on the
  // screen.
  if (PopupThirdDungeonCodeDesc && PopupThirdDungeonCodeDesc->active()) goMap->active(false);
  BeginTutorial();
}

// Whoever comes for the first time fights with a pet that is lent. That costs and brings nothing.
void UIPetMap::BeginTutorial() {
  const auto first = Conf::PetConfManager::Instance()->FirstDungeon();
  const auto lesson = Conf::PetConfManager::Instance()->GetDungeonConf("tutorial001");
  // Whoever has won the first challenge needs no lesson.
  if (!first || !lesson || PetManager::Instance()->CheckChallengeClear(first->challenge_id)) return;
  // The GUID in the key lets several players on one device each have their own tutorial.
  const std::string begun = player().GUID + "_PetTutorialBegun";
  if (Settings::integer(begun, 0) > 0) return;
  // Marked as begun only when the backend has answered, so a failed request leaves the lesson for
  // the next time.
  const auto loaded = [begun] { Settings::set(begun, 1); };
  // The lent pets must be in the battle data before the dungeon is entered.
  PlayerManager::instance()->battleData->BattlePets(PetManager::Instance()->TutorialPets());
  enterDungeon(
      this, lesson, {this, loaded},
      {this, [this] { QuvUI::UICustomQueueManager::Instance()->Remove(&node(), true, false); }});
}

// Also when there are fewer than the page has room for.
static void center(const std::vector<Ref<UIPetCard>>& cards) {
  // The grid is looked up from the first card, so the list must not be empty and its cards must
  // share one parent.
  if (auto* const grid = cards.front()->node().parent()->get<UICenterGrid>()) grid->Reposition();
}

// Draws the page that begins at mStageStart and ends on the map, or on the challenges if a stage
// was open.
void UIPetMap::InitDungeons() {
  goStage->active(false);
  goMap->active(true);
  // The cards are collected once and then filled again for each page; their number is also the
  // step of a page turn.
  if (mMapCards.empty()) {
    for (UIPetCard* card : pfbCard->node().parent()->allBelow<UIPetCard>(true)) {
      mMapCards.emplace_back(card);
    }
  }
  for (int i = 0; i < std::ssize(mMapCards); ++i) {
    UIPetCard& card = *mMapCards[i];
    // With four cards, seven stages and a start of 4, the first three cards show stages 4 to 6 and
    // the last is hidden.
    const bool used = mStageStart + i < std::ssize(stages());
    card.node().active(used);
    if (used) {
      card.SetData(stages()[mStageStart + i]);
      card.SetCardLister(this);
      card.SetModel3D();
      const auto first = stages()[mStageStart + i]->FirstDungeon();
      if (first) card.WriteName(first->sc_name);
    }
    card.SetChallengeStatus();
  }
  center(mMapCards);
  // Pages count from 1: a start of 0 gives page 1, a start of 4 gives page 2.
  const int page = mStageStart / cardsOfPage + 1;
  QuvUIUtility::SetLabel(goMap.get(), "txtPage",
                         Conf::LangMappingKeys::GetString(fmt::format("UIPetMap_Page{}", page)));
  if (pageNav) {
    // This control counts in stages and not in pages, so the start is passed as it is.
    pageNav->maxPage = static_cast<int>(stages().size());
    pageNav->SetPage(mStageStart);
  }
  // Reopens the stage the player was in, for instance when the dungeon data are loaded again.
  // Closing the stage empties mLastStage and so prevents this.
  if (mLastStage) ShowChallenges(*mLastStage);
}

// Serves the cards of both views and tells them apart by the type of their data: a stage opens its
// challenges, a challenge opens its panel.
void UIPetMap::OnPetCardClick(UIPetCard* card) {
  if (card->IsChallengeLocked()) return;
  if (const auto stage = card->Data().as<std::shared_ptr<Conf::PetStageConf>>()) {
    mLastStage = stage;
    return ShowChallenges(*stage);
  }
  const auto challenge = card->Data().as<std::shared_ptr<Conf::PetDungeonConf>>();
  if (!challenge) return;
  // Must be set before the panel opens, which reads its challenge from the session.
  SnsGameManager::instance()->nPetDungeonCfg = challenge;
  node().active(false);
  UIPetDungeonDesc::Open(mStageName, card->sprAlias ? card->sprAlias->picture() : "");
}

void UIPetMap::ShowChallenges(const Conf::PetStageConf& stage) {
  goMap->active(false);
  goStage->active(true);
  uiTemplateStage.uiRoot->active(true);
  const auto assets = PetDungeonStageAssets::Instance();
  const auto look = assets ? assets->GetConf(stage.stage_id) : nullptr;
  if (look) mStageName = look->stageNameAlias;
  showPicture(uiTemplateStage.sprStageName, mStageName);
  const auto& cards = uiTemplateStage.cards;
  // Fills only as many cards as there are challenges and the loop after it hides the rest: of four
  // cards with three challenges, the last goes. Challenges beyond the number of cards are not
  // shown.
  for (std::size_t i = 0; i < std::min(cards.size(), stage.challenges.size()); ++i) {
    cards[i]->node().active(true);
    cards[i]->SetData(stage.challenges[i]);
    cards[i]->SetCardLister(this);
    cards[i]->WriteName(stage.challenges[i]->name);
    cards[i]->SetChallengeStatus();
    cards[i]->SetMasterChallengeStatus();
  }
  for (std::size_t i = stage.challenges.size(); i < cards.size(); ++i)
    cards[i]->node().active(false);
  center(cards);
  if (txtScName && stage.FirstDungeon()) {
    txtScName->text(Conf::LangMappingKeys::GetString(stage.FirstDungeon()->sc_name));
  }
  ShowMaster(stage);
}

// The pet that the hardest challenge asks for.
void UIPetMap::ShowMaster(const Conf::PetStageConf& stage) {
  const auto master = stage.MasterDungeon();
  // Only the first of the required pets is shown, even if the challenge names more.
  if (!master || master->RequiredPets().empty()) return;
  const auto row = std::dynamic_pointer_cast<PetItemConf>(
      Conf::PetItemConfManager::Instance()->GetPetItemConf(master->RequiredPets().front()));
  if (!row) return;
  const UIStageCardsRef& ui = uiTemplateStage;
  QuvUIUtility::SetLabel(ui.uiRoot.get(), "masterWords",
                         text::format(Conf::LangMappingKeys::notication_required_pet(),
                                      {Conf::LangMappingKeys::GetStringEx(row->name)}));
  showPicture(ui.masterIcon, row->moshen_sprite);
  showPicture(ui.masterName, row->alias_name);
  if (!ui.masterFlag || !ui.masterName) return;
  const Node& line = *ui.masterName->node().parent();
  Vec3 below = line.localPosition();
  // Puts the flag one name's height under the line. The height is scaled like the line: at y 100,
  // with a height of 40 and a scale of 0.5, the flag lands at 80. The result is in the coordinates
  // of the line's parent, so the flag has to hang under the same parent.
  below.y -= ui.masterName->size().y * line.localScale().y;
  ui.masterFlag->localPosition(below);
}

// Closes in two steps: from the challenges back to the map, and from the map out of the screen.
// mLastStage is emptied in both, or the next InitDungeons would jump back into the stage.
void UIPetMap::OnCloseClick() {
  mLastStage = nullptr;
  if (!goStage->active()) {
    return QuvUI::UICustomQueueManager::Instance()->Remove(&node(), true, true);
  }
  goStage->active(false);
  goMap->active(true);
}

void UIPetMap::OnInfoDescClick() {
  // The map is hidden only if the popup did open, or the player would face an empty screen.
  if (UIPetPopupDesc::Open(&node(), {this, &UIPetMap::OnInfoCloseClick})) goMap->active(false);
}

void UIPetMap::OnInfoCloseClick() {
  // The map comes back only if neither the challenges nor the gate's popup are on the screen, as
  // it would show up along with them.
  const bool gate = PopupThirdDungeonCodeDesc && PopupThirdDungeonCodeDesc->active();
  if (!goStage->active() && !gate) goMap->active(true);
}

void UIPetMap::OnCultivateClick() { OnCultivateOpen(); }

void UIPetMap::TurnTo(int start) {
  mStageStart = start;
  // Stored at each turn, so that the next load of the dungeon data returns to this page.
  Settings::set(cStageStart, mStageStart);
  InitDungeons();
}

void UIPetMap::OnLeftClick(Node* /*button*/) {
  const int cards = static_cast<int>(mMapCards.size());
  // A start smaller than one page stays, so it can't become negative.
  if (mStageStart >= cards) TurnTo(mStageStart - cards);
}

void UIPetMap::OnRightClick(Node* /*button*/) {
  const int next = mStageStart + static_cast<int>(mMapCards.size());
  // Turns only if at least one stage lies on the next page, which may be partly filled.
  if (next < std::ssize(stages())) TurnTo(next);
}

// Takes the start of the page beside the wanted one and then steps once to the left or right. From
// 4 a step left gives 0, from 0 a step right gives 4, and from 4 a step right gives 8. This holds
// as long as the page has cardsOfPage cards.
void UIPetMap::GoToPage(int start, bool isLeft) {
  mStageStart = start;
  isLeft ? OnLeftClick(nullptr) : OnRightClick(nullptr);
}

void UIPetMap::OnOnePageClick(Node* /*button*/) {
  GoToPage(cardsOfPage, true);
  SetMapPageNav();
}

void UIPetMap::OnTwoPageClick(Node* /*button*/) {
  GoToPage(0, false);
  SetMapPageNav();
}

// The gate is checked in order: first whether it is switched on at all, then whether the player
// has unlocked it. Each failure has its own tip and leaves the page as it is.
void UIPetMap::OnThreePageClick(Node* /*button*/) {
  const auto status = thirdMap();
  if (!status) return;
  if (status->isSwitchEnabled < 1) {
    showTip(Conf::LangMappingKeys::GetStringEx("通过第七关，开启平行时空活动"));
  } else if (status->isLevelUnlocked <= 0) {
    showTip(Conf::LangMappingKeys::GetStringEx("时空碎片不足，无法开启时空之门"));
  } else {
    GoToPage(cardsOfPage, false);
  }
  SetMapPageNav();
}

// The first page offers the ways to pages two and three, the other pages only the way back.
// Without a status the buttons stay as they are.
void UIPetMap::SetMapPageNav() {
  const auto status = thirdMap();
  if (!status) return;
  show(btnOpenThirdDungeonCode, status->isSwitchEnabled > 0);
  show(btnOnePageClick, mStageStart != 0);
  show(btnTwoPageClick, mStageStart == 0);
  show(btnThreePageClick, mStageStart == 0);
  HideNativePageNav();
  if (sprChapter) sprChapter->naturalSize();
}

void UIPetMap::RequestThirdDungeonStatus() {
  PetManager::Instance()->SendGetParallelSpaceData({this, &UIPetMap::OnGetDataReceived});
}

void UIPetMap::OnGetDataReceived(const std::shared_ptr<PetSingleMapOpenStatus>& status) {
  if (!status) return;
  show(btnOpenThirdDungeonCode, status->isSwitchEnabled > 0);
  // The popup opens by itself when the gate can be unlocked but hasn't been yet.
  if (status->canUnlock > 0 && status->isLevelUnlocked < 1) OnOpenThirdDungeonCodeDesc(nullptr);
  // Reads the status from PetManager and not from the argument.
  RefreshUnlockDesc();
  SetMapPageNav();
}

// Shows one of three states: still collecting, ready to unlock, or unlocked. With canUnlock 1 and
// isLevelUnlocked 0 that is status002. Being unlocked outranks being ready.
void UIPetMap::RefreshUnlockDesc() {
  const auto status = thirdMap();
  Node* const eggs = node().find("uiRoot/PopupThirdDungeonCodeDesc/Uis/ContextTabs/eggCollection");
  if (!status || !eggs) return;
  const bool unlocked = status->isLevelUnlocked > 0, ready = status->canUnlock > 0;
  QuvUIUtility::SetLabel(eggs, "status001/egg/txtThirdDungeonCode",
                         unlocked ? "Unlocked" : std::to_string(status->itemCount));
  if (btnThreePageClick) QuvUIUtility::SetSpriteGray(btnThreePageClick.get(), !unlocked, true);
  QuvUIUtility::SetUiGameObject(eggs, "status001", !unlocked && !ready);
  QuvUIUtility::SetUiGameObject(eggs, "status002", !unlocked && ready);
  QuvUIUtility::SetUiGameObject(eggs, "status003", unlocked);
  // Hidden while the gate is ready but still locked, so the popup then offers unlocking and no way
  // out; OnUnlockDataReceived brings the button back after a refusal.
  show(btnPopupClose, !ready || unlocked);
  show(btnUnlockThirdDungeon, !unlocked);
}

void UIPetMap::OnOpenThirdDungeonCodeDesc(Node* /*button*/) {
  show(PopupThirdDungeonCodeDesc, true);
  SetCfxAwards(false);
  goMap->active(false);
}

// Unlike the overload without a parameter, this one also brings the map back and forgets the open
// stage.
void UIPetMap::OnThirdDungeonCodeDescCloseClick(Node* /*button*/) {
  mLastStage = nullptr;
  show(PopupThirdDungeonCodeDesc, false);
  goMap->active(true);
  goStage->active(false);
}

void UIPetMap::OnThirdDungeonCodeDescOpenClick() { show(PopupThirdDungeonCodeDesc, true); }

void UIPetMap::OnThirdDungeonCodeDescCloseClick() { show(PopupThirdDungeonCodeDesc, false); }

void UIPetMap::OnUnlockThirdDungeonCodeClick(Node* /*button*/) {
  PetManager::Instance()->SendUnlockParallelSpaceData({this, &UIPetMap::OnUnlockDataReceived});
}

// A refused player can leave.
void UIPetMap::OnUnlockDataReceived(const std::shared_ptr<PetSingleMapOpenStatus>& status) {
  // Comes first, because it may hide the close button that the next line shows.
  RefreshUnlockDesc();
  if (!status || status->code != 0) show(btnPopupClose, true);
  if (!status) return;
  if (status->code == 0) {
    showGreenTip(Conf::LangMappingKeys::GetStringEx("时空之门已开启"));
    SetCfxAwards(true);
  }
  // A message is shown whenever there is one, also beside a success.
  if (!status->msg.empty()) showRedTip(Conf::LangMappingKeys::GetStringEx(status->msg));
}

void UIPetMap::SetCfxAwards(bool showing) {
  // The effect is looked up from the node two levels above the unlock button; without that button
  // or those parents nothing happens.
  Node* const box = btnUnlockThirdDungeon ? btnUnlockThirdDungeon->parent() : nullptr;
  if (box && box->parent()) QuvUIUtility::SetUiGameObject(box->parent(), "Cfx_Awards", showing);
}

}  // namespace QelPet
