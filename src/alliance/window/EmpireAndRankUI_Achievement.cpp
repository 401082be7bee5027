/*
 * Fills the achievement page in the list that battle log and mails also use, and swaps its cards
 * in place. Opening the page sets the completed count to zero and then builds the cards; the count
 * goes up through AchievementCompletes, and each change rewrites the tip. In a swap the old card
 * slides out and is destroyed on arrival, while its successor slides into the same spot and takes
 * over its slot in the card list.
 */
#include "alliance/window/EmpireAndRankUI.h"

#include "config/modes/AchievementConfManager.h"
#include "config/modes/AcvBaseConf.h"
#include "engine/object/Node.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/ScrollPanel.h"
#include "game/effects_and_sound/CardFadeEffect.h"
#include "game/player/PlayerManager.h"
#include "l10n/LangMappingKeys.h"
#include "tutorial/AchievementCardUI.h"
#include "tutorial/RecAchievementCardUI.h"
#include "ui/lists/DeferredCardsCreator.h"

// Of the way on which cards are exchanged, and their speed.
static constexpr float width = 900, speed = 1800;

void EmpireAndRankUI::AchievementCompletes() {
  ++mCompleteCount;
  UpdateAchievementUI();
}

// Zero hides a badge: with 3 and 0 the achievement tab shows 3 and the daily task tab shows none.
void EmpireAndRankUI::SetCompletedAchievementAndTask(int achievement, int task) {
  m_AchievementRewardTipBg->active(achievement != 0);
  m_AchievementRewardTip->text(std::to_string(achievement));
  m_DailyTaskRewardTipBg->active(task != 0);
  m_DailyTaskRewardTip->text(std::to_string(task));
}

// The card lives until its flight ends, though the swap gives its list slot to the successor. A
// card that flew in earlier has its effect reused.
void EmpireAndRankUI::FlyOut(Component& card, Vec3 to) {
  card.node().getOrAdd<CardFlyEffect>()->Play(to, speed, {this, &EmpireAndRankUI::DestroyOnFlyout});
}

void EmpireAndRankUI::FlyIn(Component& card, Vec3 from, Vec3 to) {
  card.node().active(true);
  card.node().localScale(Vec3::one());
  card.node().localPosition(from);
  card.node().getOrAdd<CardFlyEffect>()->Play(to, speed);
}

// A card that is no longer in the list is ignored. The slot index goes to the reward card because
// the swap back finds the slot by index, not by search.
void EmpireAndRankUI::OnReplaceAchievementCard(
    AchievementCardUI* card, const std::shared_ptr<Conf::AchievementConf>& achievement) {
  auto& cards = *mListBattleLogCards;
  const auto place = std::ranges::find(cards, card, [](const auto& one) { return one.get(); });
  if (place == cards.end()) return;
  const int index = static_cast<int>(place - cards.begin());
  // Read before the flight starts, since both flights are measured from this resting place.
  const Vec3 at = card->node().localPosition();
  FlyOut(*card, at - Vec3{width, 0, 0});
  auto* const reward =
      Node::instantiate(m_AchievementRewardCardPrefab.get(), &m_BattleLogGrid->node());
  *place = reward;
  FlyIn(*reward, at + Vec3{width, 0, 0}, at);
  reward->Init(this, achievement, index);
}

// Mirrors the other swap: the reward leaves to the right and the next card enters from the left.
void EmpireAndRankUI::OnReplaceAchievementRewardCard(
    AchievementRewardCardUI* card, const std::shared_ptr<Conf::AchievementConf>& achievement,
    int index) {
  const Vec3 at = card->node().localPosition();
  FlyOut(*card, at + Vec3{width, 0, 0});
  auto* const next = Node::instantiate(m_AchievementCardPrefab.get(), &m_BattleLogGrid->node());
  FlyIn(*next, at - Vec3{width, 0, 0}, at);
  const int completed = mCompleteCount;
  next->Init(this, achievement);
  mCompleteCount = completed;  // its forerunner is in it
  UpdateAchievementUI();
  if (index >= 0 && index < std::ssize(*mListBattleLogCards)) (*mListBattleLogCards)[index] = next;
}

void EmpireAndRankUI::InitPageAchievement() {
  ShowMailList();
  mCompleteCount = 0;
  UpdateAchievementUI();
  if (!PlayerManager::instance()->achievements.empty()) FillPageAchievement();
}

// The grid is shared, so nothing may be added once another page is current.
void EmpireAndRankUI::FillPageAchievement() {
  if (mCurrPage != Page::Achievement) return;
  PlayerManager& player = *PlayerManager::instance();
  auto* const tables = Conf::AchievementConfManager::Instance();
  const auto& recommended = tables->cnf_recachievement_cnfs;
  // An index below 0 or past the table means no recommended card.
  const int next = player.curRecAchieveIndex;
  if (next >= 0 && next < std::ssize(recommended)) {
    auto* const card = NewCard(m_RecAchievementCardPrefab, m_BattleLogGrid, mListBattleLogCards);
    card->Init(this, recommended[next], player.recAchievements.get(recommended[next]->id));
    card->node().name = "0_" + m_RecAchievementCardPrefab->node().name;
  }
  const auto& achievements = tables->cnf_achievement_cnfs;
  constexpr int firstCards = DeferredCardsCreator::kPageCardCount_Inbox;
  for (int i = 0; i < std::min<int>(std::ssize(achievements), firstCards); ++i) {
    auto* const card = NewCard(m_AchievementCardPrefab, m_BattleLogGrid, mListBattleLogCards);
    const char letter = card->Init(this, achievements[i]);
    // Init must come first, as it supplies the letter: 'b' at i = 3 gives "b3_" and the prefab's
    // name.
    card->node().name = fmt::format("{}{}_{}", letter, i, m_AchievementCardPrefab->node().name);
  }
  if (std::ssize(achievements) > firstCards) {
    mDCCProcessEmpire = DeferredCardsCreator::sInstance()->SetAchievementCards(
        this, achievements, m_BattleLogGrid, &m_BattleLogGrid->node(), m_AchievementCardPrefab,
        m_BattleLogClipRoot, mListBattleLogCards);
  }
  // Sorting is on for this one layout, after the names are set.
  m_BattleLogGrid->sorted = true;
  m_BattleLogGrid->layout();
  m_BattleLogGrid->sorted = false;
  m_BattleLogClipRoot->reset();
}

void EmpireAndRankUI::UpdateAchievementUI() {
  // The total counts what the player holds, not the configured table.
  const auto count = PlayerManager::instance()->achievements.size();
  m_BattleLogTip->text(text::format(Conf::LangMappingKeys::IET_ACHIEVEMENTTIP(),
                                    {std::to_string(mCompleteCount), std::to_string(count)}));
}

void EmpireAndRankUI::DestroyOnFlyout(CardFlyEffect* effect) { effect->node().destroy(); }
