// The cards of the units that can be put down, and of the spells of heroes.
#include "battle_session/hud/BattleUI.h"

#include "battle/units/Hero.h"
#include "battle_session/scenes/HighLimitSceneManger.h"
#include "config/core/GameplayConfManager.h"
#include "engine/object/Node.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/ScrollPanel.h"
#include "engine/widgets/UiRoot.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/QuvGameManager.h"
#include "heroes/data/HeroData.h"
#include "pet_modes/battle_screens/UIPetBattleManager.h"
#include "tutorial/TutRoot.h"
#include "ui/windows/QuvUIUtility.h"

namespace {

constexpr const char* cardLayer = "QelUI";

}  // namespace

// The strip of cards is as wide as the screen, whatever its shape.
static void fitStrip(ScrollPanel& cards, const UiRoot& screen) {
  constexpr float rim = 8;
  // On a screen 1000 wide the strip is 984 wide with its middle at 500. If the panel has scrolled
  // to x = -100, the clip centre becomes 600, which keeps the visible window in place on the
  // screen.
  const float width = screen.size().x - 2 * rim, middle = rim + width / 2;
  cards.clipSize.x = width;
  cards.clipCenter.x = middle - cards.node().localPosition().x;  // it moves with its content
  // The plate is optional, but one that exists must have an Image. Just its width and x change.
  Node* const plate = cards.node().parent()->find("Plate");
  if (!plate) return;
  Image& picture = *plate->get<Image>();
  picture.size({width, picture.size().y});
  plate->localPosition({middle, plate->localPosition().y, plate->localPosition().z});
}

// Fits the strip to the screen, has the pet manager fill the grid and mSoldierCards from the
// template, then listens to the count of every card. Outside the tutorial the first card is
// clicked for the player.
void BattleUI::FillSoldierCards() {
  auto* const cards = m_TroopsGrid->node().nearestAbove<ScrollPanel>();
  const Ref<UiRoot> screen = QuvUIUtility::TopUIRoot(&node());
  if (cards && screen) fitStrip(*cards, *screen);
  m_SoldierCardTemplate->node().active(false);
  const auto first = QelPet::UIPetBattleManager::FillSoldierCards(
      &m_TroopsGrid->node(), m_SoldierCardTemplate, this, mSoldierCards);
  for (const auto& [id, card] : mSoldierCards) card->SetCardChangedEvent(this);
  m_TroopsGrid->layout();
  if (first && !TutRoot::sTutorialMode()) first->OnClick();
}

// A kind without a card is ignored.
void BattleUI::OnCreateSoldier(QELObjectID id, int count) {
  if (const auto card = mSoldierCards.get(id)) card->UpdateCount(count);
}

// The result's cards are these, too, and can be clicked until it has closed, at home.
void BattleUI::OnSoldierCardSelected(SoldierCard_Camp* card, Vec3 position) {
  if (!card || !QELCamera::ActiveScene<HighLimitSceneManger>()) return;
  m_Selection->active(true);
  // The world position goes first: the offset is in local units and is added to the place that
  // results from it.
  m_Selection->position(position);
  m_Selection->localPosition(m_Selection->localPosition() + m_SelectionOffset);
  QuvGameManager::instance()->CreateAvatar(card);
  if (const auto pets = QelPet::UIPetBattleManager::Instance()) pets->UnSelect();
}

// Some kinds go when they are used up.
void BattleUI::OnSoldierCardChanged(SoldierCard_Camp* card, int count) {
  if (count > 0) return;
  // The list is read from the configuration once and then kept. If it cannot be converted, an
  // empty list is kept and no card is hidden.
  if (!mAutoHideIds) {
    const auto listed = QuvUIUtility::ConvertServerStringToIntArray(
        Conf::GameplayConfManager::Instance()->GetFieldVal("AutoHideSoldierCardIds"));
    mAutoHideIds.emplace();
    if (listed) mAutoHideIds->assign(listed->begin(), listed->end());
  }
  if (std::ranges::find(*mAutoHideIds, card->GetItemId()) == mAutoHideIds->end()) return;
  card->node().active(false);
  m_Selection->active(false);
  m_TroopsGrid->layout();
}

// Gives a hero with a manual skill a spell card; other heroes get none. A card whose hero was
// cleared by ClearMagicCards is used again before a new one is made.
void BattleUI::SetHeroMagicCard(Hero* hero) {
  if (!hero->heroData() || !hero->heroData()->IsManualSkill()) return;
  const auto isFree = [](const auto& card) { return card && !card->MagicHero(); };
  const auto found = std::ranges::find_if(mMagicCards, isFree);
  Ref<SoldierCard_Camp> card = found == mMagicCards.end() ? nullptr : *found;
  if (!card) {
    card = Node::instantiate(m_SoldierCardTemplate.get(), &m_TroopsGrid->node());
    card->SetLayer(cardLayer);
    mMagicCards.push_back(card);
  }
  card->node().siblingIndex(-1);
  // Needed for both sources: the template is inactive, and a card to be reused was hidden when it
  // was cleared.
  card->node().active(true);
  card->Init(this, -1, hero->MagicTimes(), hero->heroData()->SkillLevel(), "Magic");
  // Having a hero marks the card as taken, so the next hero's search passes over it.
  card->SetMagicHero(hero);
  m_TroopsGrid->layout();
}

void BattleUI::NotifyMagicCards() {
  for (const auto& card : mMagicCards) {
    if (card) card->RefreshMagicCard();
  }
}

// The cards stay in mMagicCards, hidden and without a hero, which is what SetHeroMagicCard looks
// for when it needs a free one.
void BattleUI::ClearMagicCards() {
  for (const auto& card : mMagicCards) {
    if (!card) continue;
    card->SetMagicHero(nullptr);
    card->node().active(false);
  }
}

void BattleUI::ResetCardsDraggablePanel() {
  if (auto* panel = m_TroopsGrid->node().nearestAbove<ScrollPanel>()) panel->reset();
}
