#include "heroes/screens/HeroSlot.h"

DESCRIBE(HeroSlot, Component) {
  PARTS(color, bg, icon, achievLbl, achievIcon, fireBtn, defenceRoot, cancelDefenceRoot);
  HANDLERS(Fire, Defence, CancelDefence);
}

void HeroSlot::Init(int /*require*/) { NOT_BUILT(); }

void HeroSlot::Init(HeroUI* /*heroUI*/, int /*id*/, const std::shared_ptr<HeroState>& /*state*/) {
  NOT_BUILT();
}

void HeroSlot::Fire() { NOT_BUILT(); }

void HeroSlot::Defence() { NOT_BUILT(); }

void HeroSlot::CancelDefence() { NOT_BUILT(); }

void HeroSlot::ConfirmFire(const std::optional<std::string>& /*caption*/) { NOT_BUILT(); }
