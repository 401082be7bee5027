#include "battle_session/scenes/BattleSceneManager.h"

#include "engine/time/Routine.h"

DESCRIBE(BattleSceneManager, HighLimitSceneManger) {}

void BattleSceneManager::onWake() { NOT_BUILT(); }

void BattleSceneManager::OnCreate(const std::vector<std::shared_ptr<ObjectData>>& /*records*/) {
  NOT_BUILT();
}

void BattleSceneManager::LateOnCreate() { NOT_BUILT(); }

void BattleSceneManager::OnPress(Node* /*object*/, Vec3 /*point*/) { NOT_BUILT(); }

void BattleSceneManager::OnContinuePress(Node* /*object*/, Vec3 /*point*/) { NOT_BUILT(); }

void BattleSceneManager::OnRelease() { NOT_BUILT(); }

bool BattleSceneManager::OnDrag(Node* /*object*/, Vec3 /*point*/) { NOT_BUILT(); }

void BattleSceneManager::Enter() { NOT_BUILT(); }

void BattleSceneManager::Exit() { NOT_BUILT(); }

void BattleSceneManager::FindOpponent() { NOT_BUILT(); }

void BattleSceneManager::EventGemExchangeRes(Resource /*resource*/, int /*gemNum*/,
                                             int /*resourceNum*/) {
  NOT_BUILT();
}

void BattleSceneManager::OnSupportCall(int /*armyID*/, int /*level*/, int /*count*/,
                                       Vec3 /*origin*/, bool /*friendly*/) {
  NOT_BUILT();
}

void BattleSceneManager::onStep() { NOT_BUILT(); }

void BattleSceneManager::TotalDestroyedEvent() { NOT_BUILT(); }

void BattleSceneManager::UpdateAchievementState() { NOT_BUILT(); }

void BattleSceneManager::UpdateStarCount(int /*star*/) { NOT_BUILT(); }

void BattleSceneManager::UpdateDamagePercent(int /*percent*/) { NOT_BUILT(); }

void BattleSceneManager::RecordData(const std::shared_ptr<AvatarData>& /*data*/) { NOT_BUILT(); }

void BattleSceneManager::SoldierDead(QELObjectID /*id*/, Army* /*army*/) { NOT_BUILT(); }

void BattleSceneManager::SmallCastleSendArmy(SmallCastle* /*castle*/) { NOT_BUILT(); }

void BattleSceneManager::RefillSmallCastle() { NOT_BUILT(); }

int BattleSceneManager::CalcAcheivementPoint() const { NOT_BUILT(); }

int BattleSceneManager::CalcWorldPoint() const { NOT_BUILT(); }

void BattleSceneManager::UpdateWave() { NOT_BUILT(); }

bool BattleSceneManager::IsEnemyHeroDead() const { NOT_BUILT(); }

int BattleSceneManager::GetAliveEnemyArmy() { NOT_BUILT(); }

void BattleSceneManager::RecoverHeroHp() { NOT_BUILT(); }

void BattleSceneManager::UpdateSupportIdle() { NOT_BUILT(); }

void BattleSceneManager::UpdateSupportAI() { NOT_BUILT(); }

std::vector<std::shared_ptr<ObjectData>> BattleSceneManager::ReplaceWallToObstacles(
    const std::vector<std::shared_ptr<ObjectData>>& /*records*/) {
  NOT_BUILT();
}

bool BattleSceneManager::HasArmy(QELObjectID /*kind*/) const { NOT_BUILT(); }

void BattleSceneManager::SetRelativeDamageData() { NOT_BUILT(); }

void BattleSceneManager::FixedAliveArmyCount() { NOT_BUILT(); }

void BattleSceneManager::OnSearchOpponentComplete() { NOT_BUILT(); }

void BattleSceneManager::FindNext() { NOT_BUILT(); }

void BattleSceneManager::InitRobResource() { NOT_BUILT(); }

void BattleSceneManager::InitRobResourceNum() { NOT_BUILT(); }

void BattleSceneManager::InitTowncenter_Local(float /*ratio*/) { NOT_BUILT(); }

void BattleSceneManager::InitTownAndGarages() { NOT_BUILT(); }

void BattleSceneManager::InitGarages(const std::vector<Ref<ResourceGarage>>& /*garages*/,
                                     float /*ratio*/) {
  NOT_BUILT();
}

void BattleSceneManager::InitCollectors(const std::vector<Ref<ResourceCollector>>& /*collectors*/,
                                        int /*reduceRatio*/) {
  NOT_BUILT();
}

float BattleSceneManager::CulRobGarageExtraRate(Resource /*resource*/, float /*robRatio*/,
                                                int /*reduceRatio*/) {
  NOT_BUILT();
}

float BattleSceneManager::CulRobCollectorExtraRate(
    const std::vector<Ref<ResourceCollector>>& /*collectors*/, float /*robRatio*/,
    int /*reduceRatio*/) {
  NOT_BUILT();
}

float BattleSceneManager::GetTownLimitPercent() const { NOT_BUILT(); }

int BattleSceneManager::GetRobResourceNum(Resource /*resource*/) { NOT_BUILT(); }

void BattleSceneManager::AutoPutHeroDown() { NOT_BUILT(); }

void BattleSceneManager::LoadDungeonCastles() { NOT_BUILT(); }

void BattleSceneManager::SetDungeonWave(int /*wave*/) { NOT_BUILT(); }

Routine BattleSceneManager::SetNextWaveAynsc(float /*delay*/) { NOT_BUILT(); }

void BattleSceneManager::SetWallObstacles() { NOT_BUILT(); }
