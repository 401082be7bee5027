/*
 * Describes the settlement screen, an EWarBaseState with a time text and click handlers for
 * closing and the intro.
 */
#include "alliance/EWarSettlement.h"

namespace EWar {

DESCRIBE(EWarSettlement, EWarBaseState) {
  PARTS(txtTime);
  HANDLERS(OnClosedClick, OnIntroClick);
}

void EWarSettlement::Open(Node* /*root*/) { NOT_BUILT(); }

void EWarSettlement::OnClosedClick() { NOT_BUILT(); }

void EWarSettlement::OnIntroClick() { NOT_BUILT(); }

void EWarSettlement::OnEnterNextState() { NOT_BUILT(); }

void EWarSettlement::OnCalendarDataChanged() { NOT_BUILT(); }

void EWarSettlement::onStart() { NOT_BUILT(); }

void EWarSettlement::RefreshUis() { NOT_BUILT(); }

}  // namespace EWar
