/*
 * Describes Shrine as a kind of QELBuilding, with sAutoHired as a static and CompleteRecoverHero
 * as a handler. Its methods fall into the steps of a building's life, the handling of heroes by
 * id, and const queries about the heroes and troops at hand.
 */
#include "base/Shrine.h"

DESCRIBE(Shrine, QELBuilding) {
  // Statics and handlers are listed apart; sAutoHired belongs to the class, so one value serves
  // all shrines.
  STATICS(sAutoHired);
  HANDLERS(CompleteRecoverHero);
}

void Shrine::onWake() { NOT_BUILT(); }

void Shrine::Clear() { NOT_BUILT(); }

void Shrine::Init(const std::shared_ptr<ObjectData>& /*data*/) { NOT_BUILT(); }

Vec3 Shrine::GetAttackPosition(QELObject* /*attacker*/, const MapPos& /*start*/) { NOT_BUILT(); }

MapRect Shrine::PatrolRect() const { NOT_BUILT(); }

void Shrine::Reset() { NOT_BUILT(); }

void Shrine::ConfirmBuild() { NOT_BUILT(); }

void Shrine::CompleteUpgrade() { NOT_BUILT(); }

void Shrine::CancelUpgrade() { NOT_BUILT(); }

void Shrine::Select() { NOT_BUILT(); }

void Shrine::UnSelect() { NOT_BUILT(); }

void Shrine::CompleteMove() { NOT_BUILT(); }

QELBuilding::OperateList Shrine::OperateCodes() { NOT_BUILT(); }

void Shrine::onFrame() { NOT_BUILT(); }

void Shrine::Hire(int /*objectID*/) { NOT_BUILT(); }

void Shrine::Fire(int /*objectID*/) { NOT_BUILT(); }

void Shrine::Defence(int /*objectID*/) { NOT_BUILT(); }

void Shrine::ConfirmDenfence(RallyPoint* /*rally*/) { NOT_BUILT(); }

void Shrine::CancelDefence(int /*objectID*/) { NOT_BUILT(); }

Ref<RallyPoint> Shrine::GetHeroRallyPoint(int /*heroID*/) const { NOT_BUILT(); }

void Shrine::CompleteRecoverHero(int /*heroID*/) { NOT_BUILT(); }

void Shrine::RecoverHeroSomeTime(int /*heroID*/, int /*seconds*/) { NOT_BUILT(); }

// The method is const and returns nothing, so its result can go out only through the caller's
// counts.
void Shrine::GetAvailableArmy(ArmyCounts& /*counts*/) const { NOT_BUILT(); }

void Shrine::GetAvailableArmyForBattle(ArmyCounts& /*counts*/, const HeroList& /*kinds*/) const {
  NOT_BUILT();
}

Shrine::HeroList Shrine::AvailableHeros() const { NOT_BUILT(); }

Shrine::HeroList Shrine::HealthHeros() const { NOT_BUILT(); }

Ref<Hero> Shrine::CreateReplayHero(int /*objectID*/, int /*newUid*/) { NOT_BUILT(); }

int Shrine::getExtraHp(const HeroData& /*hero*/) { NOT_BUILT(); }

MapPos Shrine::birthPoint() const { NOT_BUILT(); }

void Shrine::Setup() { NOT_BUILT(); }

void Shrine::AddFreeHero() { NOT_BUILT(); }

void Shrine::InitHeroStates() { NOT_BUILT(); }

void Shrine::InitSlots() { NOT_BUILT(); }

void Shrine::CreateHeros() { NOT_BUILT(); }

Ref<Hero> Shrine::OnCreateHero(const std::shared_ptr<HeroData>& /*hero*/, int /*campID*/) {
  NOT_BUILT();
}

void Shrine::ShowOperateHint() { NOT_BUILT(); }
