/*
 * Describes EmpireAwardDetailCardUI, a Component with one part for each of five award kinds.
 */
#include "alliance/EmpireAwardDetailCardUI.h"

DESCRIBE(EmpireAwardDetailCardUI, Component) {
  PARTS(m_Index, m_CaeserAward, m_PraetorAward, m_GoddessAward, m_ElderAward, m_KnightAward,
        m_Background);
}

void EmpireAwardDetailCardUI::Init(const Array<int>& /*awards*/, int /*start*/, int /*rank*/) {
  NOT_BUILT();
}
