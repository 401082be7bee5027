/*
 * Sends the soldiers of a wave into battle one by one. SetWave takes its own copy of the wave's
 * armies, and onStep then looks for a target at each step and creates a unit whenever the interval
 * has passed with a target in sight. The waves are fetched by the castle's order, so ConfirmBuild
 * or the loaded data must have set that before SetWave runs.
 */
#include "battle/defences/DungeonCastle.h"

#include "api/player/SendGetAvatarListEvent.h"
#include "base/scene/BuildSceneManager.h"
#include "battle/defences/DungeonCastleData.h"
#include "battle/units/ArmyData.h"
#include "battle_session/scenes/BattleSceneManager.h"
#include "config/buildings/TownCenterConf.h"
#include "config/modes/ChallengeConfManager.h"
#include "config/modes/DungeonConfManager.h"
#include "config/modes/StageConf.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "game/objects/AvatarData.h"
#include "game/objects/QELObjectID.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"
#include "net/session/SnsGameManager.h"

namespace ZVTools {

DESCRIBE(DungeonCastle, QELBuilding) {}

void DungeonCastle::onWake() {
  QELBuilding::onWake();
  attackRanageBG = node().find("AttackRangeRoot");
}

void DungeonCastle::InitWithPredefinedData() {
  QELBuilding::InitWithPredefinedData();
  if (const auto row = std::dynamic_pointer_cast<Conf::DungeonCastleConf>(BuildConf())) {
    mAttackRange = row->attackRange;
    mRequestInterval = row->requestInterval;
  }
  if (attackRanageBG) attackRanageBG->active(false);
}

void DungeonCastle::Init(const std::shared_ptr<ObjectData>& data) {
  QELBuilding::Init(data);
  // Null for data of another kind; SetWave then does nothing and GetWaveStar gives 0.
  mDungeonData = std::dynamic_pointer_cast<DungeonCastleData>(data);
}

void DungeonCastle::ConfirmBuild() {
  QELBuilding::ConfirmBuild();
  mDungeonData = std::dynamic_pointer_cast<DungeonCastleData>(mBuildingData);
  const Ref<BuildSceneManager> home = BuildMgr();
  if (mDungeonData && home) mDungeonData->order = home->GetBuildingCount(BID_Dungeon_Castle);
  Dirty(true);
}

void DungeonCastle::SetWave(int wave) {
  const auto& challenge = SnsGameManager::instance()->nChallengeCfg;
  if (!challenge || !mDungeonData) return;
  auto& waves = mDungeonData->solider_waves;
  // Fetched only while the data has none, then kept there for later waves.
  if (waves.empty()) {
    waves = Conf::DungeonConfManager::Instance()->Waves(challenge->map_id, mDungeonData->order);
  }
  mCurWave = wave;
  // Emptied before the range check, so a wave that does not exist leaves no armies.
  mWaveArmies.clear();
  if (wave < 0 || wave >= static_cast<int>(waves.size())) return;
  mWaveStar = waves[wave]->star;
  for (const auto& army : waves[wave]->solider_list) {
    // Copied, because onStep counts the soldiers down and the wave itself must stay full.
    mWaveArmies.push_back(std::make_shared<ArmyData>(*army));
  }
}

int DungeonCastle::GetWaveStar(int wave) const {
  if (!mDungeonData || wave < 0 || wave >= static_cast<int>(mDungeonData->solider_waves.size())) {
    return 0;
  }
  return mDungeonData->solider_waves[wave]->star;
}

int DungeonCastle::HasArmy(int /*wave*/) const {
  int left = 0;
  for (const auto& army : mWaveArmies) left += army->num();
  return left;
}

// Counted from the corner: a castle at 10, 20 sends its units out at 16, 23.
MapPos DungeonCastle::BirthPoint() const { return mColliderRect.leftTop + MapPos{6, 3}; }

// Only a new target is worth a record: the rest of the log would repeat it.
void DungeonCastle::FindTarget() {
  const Ref<QELObject> before = target();
  target(QELCamera::ActiveScene()->GetTarget(this));
  if (target() && target() != before) RecordReplayChangeTargetEvent(target());
}

void DungeonCastle::onStep() {
  const auto battle = QELCamera::ActiveScene<BattleSceneManager>();
  if (!battle || mCurState == STATE_Destroy) return;
  FindTarget();
  if (!target()) return;
  // Time counts only while there is a target; without one it stands still and is not lost.
  mElapseTime += Clock::stepTime();
  if (mElapseTime < mRequestInterval) return;
  // Subtracted, not set to zero, to keep the rhythm: at 2.1 with an interval of 2, 0.1 carries
  // over.
  mElapseTime -= mRequestInterval;
  // Used up armies leave from the front, so the armies fight in the order of the list.
  while (!mWaveArmies.empty() && mWaveArmies.front()->num() < 1) {
    mWaveArmies.erase(mWaveArmies.begin());
  }
  if (mWaveArmies.empty()) return;
  ArmyData& army = *mWaveArmies.front();
  army.num(army.num() - 1);
  const auto unit =
      std::make_shared<AvatarData>(QELObjectID(army.avatar_id), army.level, BirthPoint(), false);
  static_cast<SceneManager*>(battle)->OnCreate(unit);
  // Recorded after it is created, so that the log has the unit too.
  battle->RecordData(unit);
}

}  // namespace ZVTools
