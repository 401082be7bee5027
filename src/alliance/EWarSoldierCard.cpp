/*
 * Describes EWarSoldierCard as a Component with three parts and one click handler.
 */
#include "alliance/EWarSoldierCard.h"

namespace EWar {

DESCRIBE(EWarSoldierCard, Component) {
  PARTS(sprIcon, txtCount, pfbStar);
  HANDLERS(OnClick);
}

// Three ints in a row: a caller that swaps level and cnt still compiles.
void EWarSoldierCard::Init(int /*aid*/, int /*level*/, int /*cnt*/, const SentDlg& /*dlg*/) {
  NOT_BUILT();
}

void EWarSoldierCard::OnClick() { NOT_BUILT(); }

void EWarSoldierCard::RestoreSoldier() { NOT_BUILT(); }

void EWarSoldierCard::RefreshUI() { NOT_BUILT(); }

}  // namespace EWar
