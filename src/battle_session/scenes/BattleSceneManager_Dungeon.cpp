// Dungeons: heroes fight alone against waves of defenders, and some walls become obstacles.
#include "battle_session/scenes/BattleSceneManager.h"

#include "base/buildings/DungeonObstacle.h"
#include "base/walls_and_items/Wall.h"
#include "battle/defences/DungeonCastle.h"
#include "battle/units/Hero.h"
#include "battle/units/Tauren.h"
#include "battle_session/BattleKinds.h"
#include "battle_session/hud/BattleUI.h"
#include "config/modes/StageConf.h"
#include "engine/lang/Dictionary.h"
#include "engine/time/Routine.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/animation/AnimControl.h"
#include "game/buildings/BuildingData.h"
#include "game/objects/MessageRouter.h"
#include "game/objects/ObjectData.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/QuvGameManager.h"
#include "heroes/data/HeroData.h"
#include "net/session/SnsGameManager.h"

namespace {

// Runs a hero dungeon from the moment its layout is filtered until it is won. SetUpWaves chooses a
// hero, collects the castles and starts wave 0; after that UpdateWave decides on each call whether
// the current wave is cleared. WinDungeon then books the stars and either lets SetNextWaveAynsc
// start the following wave after a pause or, at three stars, readies the end of the battle. These
// methods share mCurWave, mNextWaveComes and mDungeonCastles, so the castles must be loaded before
// a wave is set. Turning walls into obstacles is separate from the waves.
const Conf::ChallengeConf* challenge() { return SnsGameManager::instance()->nChallengeCfg.get(); }

// A unit that died in a replay counts as fallen too.
bool fallen(const QELObject& unit) {
  return unit.State() == STATE_Destroy || unit.State() == STATE_ReplayDestroy;
}

}  // namespace

// The result shares its records with the input and keeps their order. The decoration bounds are
// exclusive, those of the dungeon's own buildings inclusive. Needs a current challenge, since its
// is_extra is read without a check.
std::vector<std::shared_ptr<ObjectData>> BattleSceneManager::OfHeroDungeon(
    const std::vector<std::shared_ptr<ObjectData>>& records) const {
  const bool extra = challenge()->is_extra > 0;
  std::vector<std::shared_ptr<ObjectData>> kept;
  for (const auto& record : records) {
    const int id = record->objectID;
    const bool decoration = id > DID_DecorationBegin && id < DID_DecorationEnd;
    const bool ofDungeon = id >= BID_Dungeon_Castle && id <= BID_DungeonObstacle;
    if (decoration || ofDungeon || (extra && (id == BID_Shrine || id == BID_RallyPoint))) {
      kept.push_back(record);
    }
  }
  return kept;
}

// Heroes go into their caves by themselves: there it is a fight once they have fallen.
bool BattleSceneManager::HasFought() {
  const auto battle = QELCamera::ActiveScene<BattleSceneManager>();
  if (!battle) return false;
  return battle->mInHeroDungeon ? battle->aliveArmyCount() < 1 : !battle->consume().empty();
}

// The castles come before SetDungeonWave, which walks mDungeonCastles and would otherwise tell no
// castle about wave 0. Extra challenges have no waves: UpdateWave settles them by the death of an
// enemy hero.
void BattleSceneManager::SetUpWaves() {
  mCurWave = 0;
  AutoPutHeroDown();
  LoadDungeonCastles();
  if (challenge()->is_extra < 1) SetDungeonWave(0);
}

// The next step brings the hero in, which starts the battle.
void BattleSceneManager::AutoPutHeroDown() {
  if (!BattleKind::now().isStage || !challenge()) return;
  const Objects rallies = GetBuilding(BID_Dungeon_HeroRally);
  const auto* rally =
      rallies.empty() ? nullptr : dynamic_cast<const QELBuilding*>(rallies.front().get());
  if (!rally) return;
  // Only the first hero found goes in, even if the player brought several.
  for (const auto& [kind, count] : mDictMilitary) {
    if (!isHero(kind)) continue;
    mCurArmyID = kind;
    ++mCreateArmyCount;
    break;
  }
  if (mCreateArmyCount < 1) return;
  // The rally stores its place as a building position, so it goes through world space to become
  // the map position of a unit.
  const Vec3 place = QELUtility::OneDimenToWorldPos(rally->BuildingData()->leftTopPos, OT_Building);
  mBirthPos = QELUtility::WorldPosToMapPos(place, OT_Avatar);
}

void BattleSceneManager::LoadDungeonCastles() {
  mDungeonCastles.clear();
  for (const Ref<QELObject>& one : GetBuilding(BID_Dungeon_Castle)) {
    if (auto* castle = dynamic_cast<ZVTools::DungeonCastle*>(one.get())) {
      mDungeonCastles.emplace_back(castle);
    }
  }
  mBuildingTotalDestoryRate = 100;
}

void BattleSceneManager::SetDungeonWave(int wave) {
  mCurWave = wave;
  for (const auto& castle : mDungeonCastles) castle->SetWave(wave);
  // All castles get the same wave, and the first one answers for its stars.
  if (!mDungeonCastles.empty()) mCurWaveStar = mDungeonCastles.front()->GetWaveStar(wave);
}

void BattleSceneManager::UpdateWave() {
  if (!mInHeroDungeon || mBattleEnd) return;
  if (challenge()->is_extra > 0) {
    if (IsEnemyHeroDead()) WinDungeon(3);
    return;
  }
  // A wave is cleared when no castle holds troops for it and no defender stands. mNextWaveComes
  // must be tested as well: during the pause both still hold for the old wave, so another call
  // would win it again and start a second routine, which would skip a wave.
  const auto waits = [this](const auto& castle) { return castle->HasArmy(mCurWave) > 0; };
  if (mNextWaveComes || std::ranges::any_of(mDungeonCastles, waits) || GetAliveEnemyArmy() > 0) {
    return;
  }
  WinDungeon(mDungeonCastles.empty() ? 0 : mDungeonCastles.front()->GetWaveStar(mCurWave));
}

// With 2 stars the destroyed rate becomes 66 and the next wave is due in five seconds; with 3 it
// becomes 100, the heroes recover and the battle gets ready to end. Any number outside 1 to 3
// leaves the rate as it was.
void BattleSceneManager::WinDungeon(int star) {
  constexpr int percents[] = {0, 33, 66, 100};
  mBattleStar = star;
  if (star >= 1 && star <= 3) mDestroyedRate = percents[star];
  UpdateStarCount(star);
  UpdateDamagePercent(overallDamageRatio());
  if (star < 3) {
    run(SetNextWaveAynsc(5));
    return;
  }
  RecoverHeroHp();
  QuvGameManager::instance()->battleUI->ReadyEndBattle("the dungeon is won");
}

// The battle may end, or the player leave, during the pauses.
Routine BattleSceneManager::SetNextWaveAynsc(float delay) {
  mNextWaveComes = true;
  UpdateSupportIdle();
  co_await seconds(delay);
  // There is no wait between clearing this flag and setting the next wave, so UpdateWave cannot
  // see the old, cleared wave without it.
  mNextWaveComes = false;
  if (!mInHeroDungeon || mBattleEnd) co_return;
  SetDungeonWave(mCurWave + 1);
  co_await seconds(0.5f);
  if (mInHeroDungeon && !mBattleEnd) UpdateSupportAI();
}

// One fallen hero is enough. With no hero among the enemies the answer is no, so an empty field
// does not win an extra challenge.
bool BattleSceneManager::IsEnemyHeroDead() const {
  for (const auto& [uid, unit] : mDictEnemyArmy) {
    const auto* hero = dynamic_cast<const Hero*>(unit.get());
    if (hero && fallen(*hero)) return true;
  }
  return false;
}

// One that will rise again still stands.
int BattleSceneManager::GetAliveEnemyArmy() {
  int alive = 0;
  for (const auto& [uid, unit] : RealEnemyArmyDict()) {
    const auto* beast = dynamic_cast<const Tauren*>(unit.get());
    if (unit && (unit->State() != STATE_Destroy || (beast && beast->rises()))) ++alive;
  }
  return alive;
}

// Recovery is made to end now. The state of a hero is not looked at, so a fallen one still in
// mDictArmy recovers too.
void BattleSceneManager::RecoverHeroHp() {
  for (const auto& [uid, unit] : mDictArmy) {
    const auto* hero = dynamic_cast<const Hero*>(unit.get());
    if (!hero || !hero->heroData()) continue;
    hero->heroData()->recoverEndTime = serverNow();
    hero->heroData()->IsDirty(true);
  }
}

void BattleSceneManager::ToSupport(QELStateID state) {
  for (const auto& [uid, unit] : mDictArmy) {
    // Heroes keep their own state, and setting one on a fallen unit would bring it out of its
    // death.
    if (!unit || dynamic_cast<const Hero*>(unit.get()) || fallen(*unit)) continue;
    unit->State(state);
    MessageRouter::instance()->SendMessage(MSG_RESERVED_Enter, unit->uID, unit->uID, 0);
    const auto* army = dynamic_cast<const Army*>(unit.get());
    if (state == STATE_Idle && army && army->anim()) {
      army->anim()->ActionChange(AnimationType::Walk, false);
    }
  }
}

void BattleSceneManager::UpdateSupportIdle() { ToSupport(STATE_Idle); }

void BattleSceneManager::UpdateSupportAI() { ToSupport(STATE_Gobal); }

void BattleSceneManager::SetWallObstacles() {
  const auto* stage = challenge();
  if (!BattleKind::now().isStage || !stage || stage->category != Conf::DungeonSK::Skin) return;
  std::vector<Ref<Wall>> walls;
  for (const auto& [uid, object] : mDictWall) {
    if (auto* wall = dynamic_cast<Wall*>(object.get())) walls.emplace_back(wall);
  }
  const auto count = static_cast<int>(walls.size());
  // Integer division rounds down: 25 walls at a rate of 30 give 7 obstacles. The minimum keeps a
  // rate above 100 from drawing more walls than there are.
  for (int left = std::min(count, stage->obstacle_rate * count / 100); left > 0; --left) {
    const auto drawn = walls.begin() + Random::below(0, static_cast<int>(walls.size()));
    (*drawn)->SetObstacle();
    // Taking the drawn wall out of the local list keeps it from being drawn twice; mDictWall is
    // not changed.
    walls.erase(drawn);
  }
}

std::vector<std::shared_ptr<ObjectData>> BattleSceneManager::ReplaceWallToObstacles(
    const std::vector<std::shared_ptr<ObjectData>>& records) {
  // Only the pointers are copied, so each wall gets a new record instead of being changed in
  // place, which would alter the caller's layout. Other records stay shared.
  std::vector<std::shared_ptr<ObjectData>> replaced = records;
  for (auto& record : replaced) {
    if (record->objectID != BID_Wall) continue;
    const auto obstacle = std::make_shared<QuvLua::DungeonObstacleData>();
    // Copied before the id and level are set, or the wall's id would overwrite the obstacle's. A
    // wall record that is no BuildingData makes this cast throw.
    static_cast<BuildingData&>(*obstacle) = dynamic_cast<const BuildingData&>(*record);
    obstacle->objectID = BID_DungeonObstacle;
    obstacle->level = 0;
    record = obstacle;
  }
  return replaced;
}
