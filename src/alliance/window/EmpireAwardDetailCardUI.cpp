/*
 * Writes one row of the awards table, with the rank and the award for each of five jobs, read from
 * a flat table at the place the caller gives.
 */
#include "alliance/window/EmpireAwardDetailCardUI.h"

#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "l10n/LangMappingKeys.h"

DESCRIBE(EmpireAwardDetailCardUI, Component) {
  PARTS(m_Index, m_CaeserAward, m_PraetorAward, m_GoddessAward, m_ElderAward, m_KnightAward,
        m_Background);
}

void EmpireAwardDetailCardUI::Init(const Array<int>& awards, int start, int rank) {
  m_Index->text(std::to_string(rank));
  const Ref<Label> lines[] = {m_CaeserAward, m_PraetorAward, m_GoddessAward, m_ElderAward,
                              m_KnightAward};
  // Start 5 reads entries 5 to 9. If the table ends sooner, the remaining labels keep their text.
  for (int i = 0; i < std::ssize(lines) && start + i < awards.size(); ++i) {
    lines[i]->text(text::format(Conf::LangMappingKeys::IET_AWARD_DIAMOND_AWARD(),
                                {std::to_string(awards[start + i])}));
  }
  m_Background->color = rank % 2 == 1 ? kOddColor : kEvenColor;
}
