#include "tutorial/TutDialog.h"

DESCRIBE(TutDialog, Component) {
  PARTS(m_Mode, m_People, m_PeopleBackground, m_Dialog, m_DialogBackground, m_DialogLabel,
        m_PeopleAnimationCurve, m_PeopleAnimationDuration, m_DialogAnimationCurve,
        m_DialogAnimationDuration);
}

void TutDialog::ShowText(const std::string& /*text*/) { NOT_BUILT(); }

void TutDialog::HideAll() { NOT_BUILT(); }

void TutDialog::onStart() { NOT_BUILT(); }

void TutDialog::onFrame() { NOT_BUILT(); }

DESCRIBE_ENUM(TutDialog::Mode) { MEMBERS(Left, Right); }

DESCRIBE_ENUM(TutDialog::Status) { MEMBERS(Begin, Forward, Backward, End); }
