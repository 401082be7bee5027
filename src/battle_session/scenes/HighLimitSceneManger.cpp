#include "battle_session/scenes/HighLimitSceneManger.h"

DESCRIBE(HighLimitSceneManger, SceneManager) {}

void HighLimitSceneManger::Enter() { NOT_BUILT(); }

void HighLimitSceneManger::OnCreate(const std::vector<std::shared_ptr<ObjectData>>& /*records*/) {
  NOT_BUILT();
}

void HighLimitSceneManger::LateOnCreate() { NOT_BUILT(); }

void HighLimitSceneManger::AttachStateMachine(QELObject* /*object*/) { NOT_BUILT(); }

void HighLimitSceneManger::Exit() { NOT_BUILT(); }

void HighLimitSceneManger::onStep() { NOT_BUILT(); }

void HighLimitSceneManger::AddFollowPet(const std::shared_ptr<QelPet::PetData>& /*pet*/) {
  NOT_BUILT();
}

void HighLimitSceneManger::FixedUpdateFollowPets() { NOT_BUILT(); }

void HighLimitSceneManger::AddBattlePetCount() { NOT_BUILT(); }

void HighLimitSceneManger::StartBattle() { NOT_BUILT(); }

void HighLimitSceneManger::EndBattle() { NOT_BUILT(); }

void HighLimitSceneManger::ObjectDestroyed(QELObject* /*obj*/) { NOT_BUILT(); }

std::shared_ptr<HeroData> HighLimitSceneManger::GetBattleHeroData(QELObjectID /*hid*/) {
  NOT_BUILT();
}

void HighLimitSceneManger::RecordData(const std::shared_ptr<AvatarData>& /*data*/) { NOT_BUILT(); }

int HighLimitSceneManger::GetBattleAvatarLevel(QELObjectID /*id*/) { NOT_BUILT(); }

void HighLimitSceneManger::RemoveArmyFromBuildScene(const std::shared_ptr<AvatarData>& /*data*/) {
  NOT_BUILT();
}

void HighLimitSceneManger::RushToBattleField(const Action& /*done*/) { NOT_BUILT(); }

bool HighLimitSceneManger::RecordBirthPosition(Vec3 /*hitPos*/) { NOT_BUILT(); }

void HighLimitSceneManger::CalculateArmyCount() { NOT_BUILT(); }

void HighLimitSceneManger::CheckAliveArmy() { NOT_BUILT(); }

void HighLimitSceneManger::SubtractionAliveCont(Army* /*army*/) { NOT_BUILT(); }

void HighLimitSceneManger::SetBattleBuildTotalDestroy() { NOT_BUILT(); }

void HighLimitSceneManger::SetDefenseAdditions() { NOT_BUILT(); }

void HighLimitSceneManger::UpdateAI() { NOT_BUILT(); }

void HighLimitSceneManger::UpdateSameLineAI(QelPet::UIQelPet* /*pet*/) { NOT_BUILT(); }

void HighLimitSceneManger::UpdateDictAI(const ObjectDict& /*dict*/, QelPet::UIQelPet* /*pet*/) {
  NOT_BUILT();
}

std::vector<Ref<QelPet::UIQelPet>> HighLimitSceneManger::GetBattlePets(bool /*friendly*/) {
  NOT_BUILT();
}

Ref<QelPet::UIQelPet> HighLimitSceneManger::GetMinCdPet(bool /*friendly*/) { NOT_BUILT(); }

Ref<QELAvatar> HighLimitSceneManger::GetWeakestTarget(bool /*friendly*/,
                                                      const Conf::RangeDataConf* /*excluded*/) {
  NOT_BUILT();
}

int HighLimitSceneManger::score() const { NOT_BUILT(); }

int HighLimitSceneManger::overallDamageRatio() const { NOT_BUILT(); }

std::vector<std::vector<int>> HighLimitSceneManger::BattleMapNodes() const { NOT_BUILT(); }

void HighLimitSceneManger::MagicHero(Hero* /*hero*/) { NOT_BUILT(); }

void HighLimitSceneManger::ClearFollowPets() { NOT_BUILT(); }

void HighLimitSceneManger::ClearArmies(const ObjectDict& /*dict*/) { NOT_BUILT(); }
