/*
 * Describes the health bar as a QELObjectUI, with its colour settings in a separate BarConf.
 */
#include "ui/HealthBar.h"

DESCRIBE(HealthBar::BarConf) { FIELDS(show_diff_hp_colors); }

DESCRIBE(HealthBar, QELObjectUI) {}

// Takes the total as a float, while UpdateHP takes whole numbers.
void HealthBar::Init(QELObject* /*tgt*/, float /*yOffset*/, float /*totalHP*/, bool /*isFriend*/,
                     bool /*isBuilding*/) {
  NOT_BUILT();
}

void HealthBar::UpdateHP(int /*curHP*/) { NOT_BUILT(); }

// For when the total has changed as well as the current value.
void HealthBar::UpdateHP(int /*curHp*/, int /*totalHp*/) { NOT_BUILT(); }

void HealthBar::onFrame() { NOT_BUILT(); }

void HealthBar::Clear() { NOT_BUILT(); }

HealthBar::BarConf* HealthBar::sBarCnf() { NOT_BUILT(); }
