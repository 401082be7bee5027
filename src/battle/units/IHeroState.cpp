#include "battle/units/IHeroState.h"

#include "battle/units/Hero.h"

namespace Gof {

DESCRIBE(IHeroState) {}

IHeroState::IHeroState(Hero* hero) : mHero(hero) {}

}  // namespace Gof

namespace ZVTools {

DESCRIBE(BattleHeroState, Gof::IHeroState) {}

void BattleHeroState::Enter() { NOT_BUILT(); }

void BattleHeroState::Update() { NOT_BUILT(); }

void BattleHeroState::Exit() { NOT_BUILT(); }

DESCRIBE(IdleHeroState, Gof::IHeroState) {}

IdleHeroState::IdleHeroState(Hero* hero) : IHeroState(hero), mBirthPos(hero->BirthPos()) {}

void IdleHeroState::Enter() { NOT_BUILT(); }

void IdleHeroState::Update() { NOT_BUILT(); }

void IdleHeroState::Exit() { NOT_BUILT(); }

void IdleHeroState::UpdateStandby() { NOT_BUILT(); }

void IdleHeroState::UpdateMove() { NOT_BUILT(); }

void IdleHeroState::NextAction() { NOT_BUILT(); }

DESCRIBE_ENUM(IdleHeroState::IdleSk) { MEMBERS(None, Standanby, Move); }

}  // namespace ZVTools
