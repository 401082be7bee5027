#include "battle/units/Hero.h"

DESCRIBE(Hero::ISlave) {}

DESCRIBE(Hero, Army, Gof::IQelObserver) {
  PARTS(uiArtifactRoot, UiSkinsRoot, heroMatRef);
  HANDLERS(OnArtifactChanged);
  PART(mAvatarRoot, "Root/Avatar");
}

int Hero::GetMinDamaged(int /*attack*/) { NOT_BUILT(); }

void Hero::RelocateTarget(QELObject* /*target*/) { NOT_BUILT(); }

void Hero::onWake() { NOT_BUILT(); }

void Hero::onDestroy() { NOT_BUILT(); }

void Hero::InitWithPredefinedData() { NOT_BUILT(); }

void Hero::Init(const std::shared_ptr<ObjectData>& /*data*/) { NOT_BUILT(); }

void Hero::FindTarget() { NOT_BUILT(); }

void Hero::StateIdle() { NOT_BUILT(); }

void Hero::StateSeek() { NOT_BUILT(); }

void Hero::StateAttacked(AttackMsg* /*message*/) { NOT_BUILT(); }

void Hero::StateDestory(int /*senderID*/) { NOT_BUILT(); }

void Hero::SetReplayTarget(QELObject* /*target*/) { NOT_BUILT(); }

void Hero::StateReplayDestroy(QELMessage* /*message*/) { NOT_BUILT(); }

void Hero::onStep() { NOT_BUILT(); }

void Hero::StateMove() { NOT_BUILT(); }

void Hero::AttackCompleteDelegate() { NOT_BUILT(); }

void Hero::OnDataChanged() { NOT_BUILT(); }

void Hero::StateSkill() { NOT_BUILT(); }

void Hero::SkillDelegate() { NOT_BUILT(); }

void Hero::SkillCompleteDelegate() { NOT_BUILT(); }

std::shared_ptr<HeroData> Hero::Data() const { NOT_BUILT(); }

void Hero::SetHeroData(const std::shared_ptr<HeroData>& /*data*/) { NOT_BUILT(); }

void Hero::ClearHeroData() { NOT_BUILT(); }

void Hero::SetHeroDecorations() { NOT_BUILT(); }

Vec3 Hero::forward() const { NOT_BUILT(); }

bool Hero::InDungeon() const { NOT_BUILT(); }

bool Hero::IsSkinChallenge() const { NOT_BUILT(); }

void Hero::SetReplayHero(bool /*show*/) { NOT_BUILT(); }

void Hero::FixedDungeonHeroHp() { NOT_BUILT(); }

void Hero::CalculateSmithData(const std::shared_ptr<Inv::SmithData>& /*data*/) { NOT_BUILT(); }

void Hero::SetNewState(NewStateSk /*state*/) { NOT_BUILT(); }

void Hero::SetNewState(const std::shared_ptr<Gof::IHeroState>& /*state*/) { NOT_BUILT(); }

void Hero::ClearOldState() { NOT_BUILT(); }

bool Hero::FindSurroundTarget() { NOT_BUILT(); }

void Hero::AddSlave(const std::shared_ptr<ISlave>& /*slave*/) { NOT_BUILT(); }

void Hero::RemoveSlave(const std::shared_ptr<ISlave>& /*slave*/) { NOT_BUILT(); }

void Hero::ClearSlaves() { NOT_BUILT(); }

void Hero::NotifySlaves() { NOT_BUILT(); }

void Hero::PlayTheMoqiPet(const std::shared_ptr<HeroData>& /*data*/) { NOT_BUILT(); }

bool Hero::MoshenCanBattle(const std::shared_ptr<HeroData>& /*data*/) const { NOT_BUILT(); }

void Hero::PlayBattleMoshenPet(const std::shared_ptr<HeroData>& /*data*/, Vec3 /*position*/) {
  NOT_BUILT();
}

void Hero::SetHeroTextures() { NOT_BUILT(); }

void Hero::OnArtifactChanged() { NOT_BUILT(); }

void Hero::PlayTheSwordCfx(const std::shared_ptr<HeroData>& /*data*/) { NOT_BUILT(); }

void Hero::PlayWingCfx(const std::shared_ptr<HeroData>& /*data*/) { NOT_BUILT(); }

void Hero::OnPetDataChanged() { NOT_BUILT(); }

DESCRIBE_ENUM(Hero::NewStateSk) { MEMBERS(None, Idle, Battle); }
