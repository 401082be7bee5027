#include "battle/effects/AEffect.h"

DESCRIBE(AEffect, Component) { PARTS(cachedNumber, type); }

void AEffect::Play(const std::string& /*aName*/, bool /*isLoop*/, float /*delay*/,
                   const Action& /*dlg*/) {
  NOT_BUILT();
}

void AEffect::Stop() { NOT_BUILT(); }

void AEffect::Exit() { NOT_BUILT(); }

DESCRIBE_ENUM(AEffect::AtkType) { MEMBERS(None, Slime, Bomb, SlimeDebuff, PetTowerProductive); }
