/*
 * Fills the summary page with cards for camp troops, spells, heroes and alliance troops. InitViews
 * redraws the four lists; a list hides its old cards, and CardFor then shows a matching one again
 * or copies the model, so cards are pooled and not destroyed. Dismissing a camp troop redraws the
 * camp list and sets mNeedFillCamp, which SetToBackground uses up when the page is left. Meanwhile
 * onFrame compares the castle's housed troops with mSupportHoused and redraws the support list
 * when they differ.
 */
#include "base_ui/shared_training/SummaryTrainingUI.h"

#include "alliance/guild/GuildCastleData.h"
#include "alliance/guild/GuildInfoData.h"
#include "base/buildings/EmpireCastle.h"
#include "base/buildings/Shrine.h"
#include "base/scene/BuildSceneManager.h"
#include "base/scene/HomeBase.h"
#include "base/training/AlchemyFactory.h"
#include "base/training/IntegratedCampManager.h"
#include "base/training/IntegratedTrainingData.h"
#include "base/training/MilitaryCamp.h"
#include "base_ui/army/RequestArmyCard.h"
#include "base_ui/army/SoldierCard_Camp.h"
#include "base_ui/shared_training/IntegratedTrainingManager.h"
#include "base_ui/shared_training/UIIntegratedCreator.h"
#include "base_ui/training/MagicCard_Complete.h"
#include "battle/units/ArmyData.h"
#include "config/assets/ZVControlCenterAssets.h"
#include "config/units/AvatarConf.h"
#include "config/units/AvatarConfManager.h"
#include "config/units/MagicBaseConf.h"
#include "config/units/MagicConfManager.h"
#include "engine/object/Node.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/QuvGameManager.h"
#include "game/scenes/SceneManager.h"
#include "heroes/data/HeroData.h"
#include "heroes/screens/HeroIcon.h"
#include "heroes/screens/HeroUI.h"
#include "l10n/LangMappingKeys.h"
#include "ui/windows/QuvUIUtility.h"

namespace QuvUI {

using Conf::LangMappingKeys;

DESCRIBE(SummaryTrainingUI, Component) {
  PARTS(pfbCampCard, pfbMagicCard, pfbHeroCard, pfbSupportCard, pfbHeroFollowCard,
        popupHeroFollowRoot, bntFollowHeroes, txtSoldider, txtMagic, txtSupport, btnRequest);
  HANDLERS(OnCampArmyRemoved, OnHeroUIClick, OnHeroFollowClick, OnHeroFollowCloseClick);
}

namespace {

// With 45 of 200 used, this gives the translated text followed by 45/200.
std::string Filled(const char* key, int used, int all) {
  return fmt::format("{} {}/{}", LangMappingKeys::GetString(key), used, all);
}

template <class Card>
void Hide(const std::vector<Ref<Card>>& cards) {
  for (const Ref<Card>& card : cards) card->node().active(false);
}

template <class Card>
void LayOut(const Ref<Card>& pfb) {
  if (auto* const grid = pfb->node().parent()->template get<Grid>()) grid->layout();
}

// The card that the test accepts, or a new one; shown.
template <class Card, class Test>
Ref<Card> CardFor(std::vector<Ref<Card>>& cards, const Ref<Card>& pfb, const Test& test) {
  // Hidden cards are searched too, so callers hide the old ones first; what they do not ask for
  // again then stays hidden.
  const auto known = std::ranges::find_if(cards, test);
  const Ref<Card> card =
      known != cards.end() ? *known : QuvUIUtility::CreateInstance(pfb.get(), pfb->node().parent());
  if (known == cards.end()) cards.push_back(card);
  card->node().active(true);
  return card;
}

Ref<Shrine> FirstShrine() {
  const SceneManager::Objects found = QELCamera::ActiveScene()->GetBuilding(BID_Shrine);
  return found.empty() ? nullptr : dynamic_cast<Shrine*>(found[0].get());
}

}  // namespace

// The models sit below the same parents as their copies and would otherwise show as cards of their
// own.
void SummaryTrainingUI::onWake() {
  for (const Ref<Component>& model : std::initializer_list<Ref<Component>>{
           pfbCampCard, pfbMagicCard, pfbHeroCard, pfbSupportCard, pfbHeroFollowCard}) {
    model->node().active(false);
  }
}

// Others may send troops meanwhile.
void SummaryTrainingUI::onFrame() {
  const Ref<BuildSceneManager> home = QELCamera::ActiveScene<BuildSceneManager>();
  const Ref<EmpireCastle> castle = home ? home->empireCastle() : nullptr;
  // ShowSupportSpace stores the current number in mSupportHoused, so one change leads to one
  // redraw and not to one per frame.
  if (castle && castle->curHoursed() != mSupportHoused) InitSupportList();
}

void SummaryTrainingUI::InitViews() {
  InitCampList();
  InitMagicList();
  InitHeroList();
  InitSupportList();
  bntFollowHeroes->active(QuvData::ZVControlCenterAssets::Instance()->fnHasFollow > 0);
}

void SummaryTrainingUI::ShowCampSpace() {
  const auto& queue = IntegratedTrainingManager::Instance()->Data();
  if (!queue) return;
  txtSoldider->text(
      Filled("New_Barrack_Info1", queue->OccupiedCampSpacing(), queue->TotalCampSpacing()));
}

// Troops are as good as the player has learned to train them, also those that stand there already.
// Camps that share their troops tell the level themselves.
void SummaryTrainingUI::InitCampList() {
  Hide(mCampCards);
  const ArmyList troops = MilitaryCamp::TroopsOfAll();
  if (!QuvData::IntegratedCampManager::Instance()->IsReleased()) {
    // The level is written into the entries, so it has to happen before InitSoldierList passes it
    // on to the cards.
    for (const auto& entry : troops) entry->level = player().GetSoldierLevel(entry->avatar_id);
  }
  InitSoldierList(pfbCampCard, mCampCards, troops, false);
  for (const Ref<SoldierCard_Camp>& card : mCampCards) {
    card->SetRemovedDlg({this, &SummaryTrainingUI::OnCampArmyRemoved});
  }
  ShowCampSpace();
  LayOut(pfbCampCard);
}

// Makes or refreshes the card for an entry. With byLevel, levels 3 and 5 of a troop get two cards;
// without it they share one, which then shows the count of the later entry.
void SummaryTrainingUI::InitSoldierList(const Ref<SoldierCard_Camp>& pfb, SoldierCards& cards,
                                        const ArmyList& armies, bool byLevel) {
  for (const auto& entry : armies) {
    const auto card = CardFor(cards, pfb, [&](const Ref<SoldierCard_Camp>& known) {
      return known->GetItemId() == entry->avatar_id &&
             (!byLevel || known->ArmyLevel() == entry->level);
    });
    const auto troop = Conf::AvatarConfManager::Instance()->GetConf(QELObjectID(entry->avatar_id));
    card->Init(nullptr, entry->avatar_id, entry->num(), entry->level, troop ? troop->name : "");
    card->InitSpaceBar(nullptr, entry->num());
  }
}

void SummaryTrainingUI::InitMagicList() {
  Hide(mMagicCards);
  const Ref<AlchemyFactory> factory = QELCamera::ActiveScene()->alchemyFactory();
  if (!factory) {
    txtMagic->text(LangMappingKeys::New_Barrack_Info2());
    return;
  }
  // The used part adds both numbers: 2 and 5 with room for 11 show as 7/11.
  txtMagic->text(Filled("ITT_MAGIC_TITLE", factory->curUnitNum() + factory->CompleteUnitNum(),
                        factory->housingSpace()));
  for (const auto& entry : factory->AlchemyList()) {
    const auto card = CardFor(mMagicCards, pfbMagicCard, [&](const Ref<MagicCard_Complete>& known) {
      return known->GetItemId() == entry->avatar_id;
    });
    const auto spell = Conf::MagicConfManager::Instance()->GetData(QELObjectID(entry->avatar_id));
    card->Init(entry->avatar_id, entry->num(), player().GetSoldierLevel(entry->avatar_id),
               spell ? spell->name : "");
  }
  LayOut(pfbMagicCard);
}

void SummaryTrainingUI::InitHeroList() {
  const Ref<Shrine> shrine = FirstShrine();
  if (!shrine) return;
  Hide(mHeroCards);
  // This counts slots, not cards. If the second of three slots holds a hero the player does not
  // have, the cards get places 0 and 2.
  int place = 0;
  for (const int hero : shrine->slotHeroList()) {
    if (player().heroDict.find(QELObjectID(hero))) {
      NewHeroCard(mHeroCards, pfbHeroCard, hero, place);
    }
    ++place;
  }
  LayOut(pfbHeroCard);
}

// The card is returned even when no state was found and Init was skipped, so a caller can use the
// result at once.
Ref<HeroIcon> SummaryTrainingUI::NewHeroCard(HeroCards& cards, const Ref<HeroIcon>& pfb, int heroId,
                                             int index) {
  const Ref<HeroIcon> card =
      CardFor(cards, pfb, [&](const Ref<HeroIcon>& known) { return known->HeroId() == heroId; });
  card->node().siblingIndex(index);
  const Ref<Shrine> shrine = FirstShrine();
  const auto state = shrine ? shrine->heroStateDict().get(QELObjectID(heroId)) : nullptr;
  if (state) card->Init(nullptr, heroId, true, state);
  return card;
}

// Donated troops of one kind may differ in their levels.
void SummaryTrainingUI::InitSupportList() {
  Hide(mSupportCards);
  const Ref<EmpireCastle> castle = QELCamera::ActiveScene()->empireCastle();
  // Hidden first, because there are early exits on the way; ShowSupportSpace turns it on again
  // when its conditions hold.
  btnRequest->node().active(false);
  if (!castle) {
    txtSupport->text(LangMappingKeys::New_Barrack_Info3());
    return;
  }
  // A castle at level 0 gets no cards but still its space text.
  if (castle->level() > 0) {
    InitSoldierList(pfbSupportCard, mSupportCards, castle->militaryList(), true);
  }
  for (const Ref<SoldierCard_Camp>& card : mSupportCards) {
    card->SetRemovedDlg({this, &SummaryTrainingUI::OnSupportRemoved});
  }
  ShowSupportSpace(*castle);
}

// The cards are not rebuilt here, just the space text, the layout and the request button are
// renewed.
void SummaryTrainingUI::OnSupportRemoved() {
  if (const auto castle = QELCamera::ActiveScene()->empireCastle()) ShowSupportSpace(*castle);
}

// And whether there is room for more.
void SummaryTrainingUI::ShowSupportSpace(EmpireCastle& castle) {
  // Stored after a dismissal as well, or onFrame would take the new number for a donation and
  // rebuild the list.
  mSupportHoused = castle.curHoursed();
  txtSupport->text(Filled("New_Barrack_Info3", castle.curHoursed(), castle.housingSpace()));
  LayOut(pfbSupportCard);
  const auto record = std::dynamic_pointer_cast<GuildCastleData>(castle.BuildingData());
  // The button is for players in a guild whose castle is complete. Other cases leave it as it is,
  // which after InitSupportList means hidden.
  if (!record || !record->isComplete || !player().GuildInfo->HasGuild) return;
  btnRequest->node().active(true);
  btnRequest->Init();
}

void SummaryTrainingUI::SetToBackground() {
  // The flag is cleared as it is read, so the camps are filled once even if a tab change and Close
  // both come here.
  if (std::exchange(mNeedFillCamp, false)) {
    IntegratedTrainingManager::Instance()->AddCompleteArmyToCamp();
  }
}

// Others may have got ready since the cards were made.
void SummaryTrainingUI::OnCampArmyRemoved() {
  InitCampList();
  mNeedFillCamp = true;
}

void SummaryTrainingUI::OnHeroUIClick() {
  if (const Ref<Shrine> shrine = FirstShrine()) {
    QuvGameManager::instance()->heroUI->Init(shrine);
    // Close also runs SetToBackground, so the room made by dismissals is filled on this way out
    // too.
    UIIntegratedCreator::Close();
  }
}

void SummaryTrainingUI::OnHeroFollowClick() {
  SetHeroFollowView(true);
  Hide(mHeroFollowCards);
  // Unlike in InitHeroList, this counts the cards themselves: heroes that do not follow leave no
  // gap.
  int place = 0;
  for (const auto& [id, hero] : player().heroDict) {
    if (!hero->IsFollow()) continue;
    NewHeroCard(mHeroFollowCards, pfbHeroFollowCard, id, place++)->SetIgnoreFollowHire(true);
  }
  LayOut(pfbHeroFollowCard);
}

void SummaryTrainingUI::OnHeroFollowCloseClick() { SetHeroFollowView(false); }

void SummaryTrainingUI::SetHeroFollowView(bool show) {
  // Without a popup root nothing is shown or hidden, though OnHeroFollowClick still prepares its
  // cards.
  if (popupHeroFollowRoot) popupHeroFollowRoot->active(show);
}

}  // namespace QuvUI
