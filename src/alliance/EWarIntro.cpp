/*
 * Describes the intro screen, where each CheckboxCom pairs a checkbox with its contexts.
 */
#include "alliance/EWarIntro.h"

namespace EWar {

DESCRIBE(EWarIntro, Component) {
  PARTS(checkboxes, sprArrow, clrBg, dgPanel);
  HANDLERS(OnCheckboxStateChanged, OnClosedClick);
}

void EWarIntro::Open(Node* /*root*/, float /*uiZ*/) { NOT_BUILT(); }

// The handler receives just a state, not which checkbox changed.
void EWarIntro::OnCheckboxStateChanged(bool /*state*/) { NOT_BUILT(); }

// The result is a raw pointer that carries no ownership, so callers must not delete it or keep it
// longer than the entry lives.
EWarIntro::CheckboxCom* EWarIntro::GetSelectedCheckboxCom(const CheckBox* /*ck*/) { NOT_BUILT(); }

void EWarIntro::OnClosedClick() { NOT_BUILT(); }

void EWarIntro::onStart() { NOT_BUILT(); }

void EWarIntro::onFrame() { NOT_BUILT(); }

void EWarIntro::onDestroy() { NOT_BUILT(); }

void EWarIntro::SetActiveContexts(const CheckboxCom* /*tab*/) { NOT_BUILT(); }

DESCRIBE(EWarIntro::CheckboxCom) { FIELDS(ckbox, goContexts); }

}  // namespace EWar
