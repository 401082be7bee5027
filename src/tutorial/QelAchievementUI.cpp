/*
 * Fills a grid with achievement cards copied from a template and orders them. SetAchievementCards
 * enables the component while cards are missing, and onFrame then makes them in small groups and
 * disables it after the last. Once each row has its card, later calls only sort and refresh. The
 * size of mCards tells which row comes next, so cards must be added in the order of the rows.
 */
#include "tutorial/QelAchievementUI.h"

#include "config/modes/AchievementConfManager.h"
#include "config/modes/AcvBaseConf.h"
#include "engine/object/Node.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/ScrollPanel.h"
#include "game/player/QELAchievementData.h"
#include "tutorial/AchievementCardUI.h"
#include "ui/windows/QuvUIUtility.h"

namespace QelTut {

DESCRIBE(QelAchievementUI, Component) { PARTS(pfbCard); }

void QelAchievementUI::SetAchievementCards() {
  pfbCard->node().active(false);
  const auto& rows = Conf::AchievementConfManager::Instance()->cnf_achievement_cnfs;
  if (mCards.size() < rows.size()) return enabled(true);
  SortCards();
  for (const Ref<AchievementCardUI>& card : mCards) card->Refresh(false);
}

// A few in each frame, so that the window opens at once. Their names begin with how far each is,
// and order them.
void QelAchievementUI::onFrame() {
  constexpr std::size_t perFrame = 3;
  const auto& rows = Conf::AchievementConfManager::Instance()->cnf_achievement_cnfs;
  Node* const list = pfbCard->node().parent();
  // With 10 rows the count goes 3, 6, 9, 10 over four frames.
  const std::size_t end = std::min(rows.size(), mCards.size() + perFrame);
  while (mCards.size() < end) {
    const Ref<AchievementCardUI> card = QuvUIUtility::CreateInstance(pfbCard.get(), list);
    card->node().active(true);
    const char letter = card->Init(nullptr, rows[mCards.size()]);
    card->node().name = fmt::format("{}{}_{}", letter, mCards.size(), pfbCard->node().name);
    mCards.push_back(card);
  }
  if (auto* const grid = list->get<Grid>()) {
    // Sorting is on for this layout alone; later ones, such as that of SortCards, must follow the
    // sibling order.
    grid->sorted = true;
    grid->layout();
    grid->sorted = false;
  }
  if (mCards.size() < rows.size()) return;
  enabled(false);
  if (auto* const scroll = list->parent()->get<ScrollPanel>()) scroll->reset();
}

// Those with a reward to take come first.
void QelAchievementUI::SortCards() {
  std::vector<Ref<AchievementCardUI>> sorted = mCards;
  // Stable, so that within both groups the cards keep their order in mCards, which itself is left
  // as it is.
  std::ranges::stable_partition(sorted,
                                [](const auto& card) { return card->Data()->ShowReward(); });
  int place = 0;
  for (const Ref<AchievementCardUI>& card : sorted) card->node().siblingIndex(place++);
  if (auto* const grid = pfbCard->node().parent()->get<Grid>()) grid->layout();
}

}  // namespace QelTut
