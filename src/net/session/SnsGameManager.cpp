/*
 * Carries out a switch of the game mode from the first lock to the moment the new scene is shown.
 * ChangeGameMode takes the lock, notes where the player comes from, drops leftovers of earlier
 * battles and branches to GoHome or GoTo. The lock often outlives that call: a mode that waits for
 * the server keeps it until the answer has been handled, so a new path has to release it on
 * success and on failure. AskToBegin covers the failing answers, and ShowBase tells the listeners
 * that a loaded base can be shown.
 */
#include "net/session/SnsGameManager.h"

#include "alliance/ladder/UILadderController.h"
#include "battle_session/BattleKinds.h"
#include "battle_session/replay/BattleData.h"
#include "battle_session/replay/ReplayManager.h"
#include "config/core/GameSettingsConfManager.h"
#include "config/core/GameplayConfManager.h"
#include "config/modes/StageConf.h"
#include "core/logs/ZVGdb.h"
#include "engine/time/Clock.h"
#include "game/layouts/LevelSaveData.h"
#include "game/layouts/QELDataManager.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/QuvGameManager.h"
#include "net/requests/AskBackend.h"
#include "net/requests/ZVSnsProxy.h"
#include "net/session/SnsGlobal.h"
#include "tutorial/TutRoot.h"

using ZVTools::ZVGdb;

DESCRIBE_ENUM(SnsGameManager_BattleType) {
  MEMBERS(NormalBattle, AppointBattle, LocalBattle, WorldWar, EmpireWar, Challenge, NewUnionBattle,
          PetBattle, PetPvp, Championship);
}

DESCRIBE(SnsGameManager::SeaWaveConf) { FIELDS(has_sea_wave); }

DESCRIBE(SnsGameManager, Component) {
  PARTS(battleType, isWorldBattle, challenge, nChallengeCfg, nPetDungeonCfg,
        changeModeCompleteDelegate, searchOpponentComplete, realBattleStart, realBattleTimeEnd,
        onSendSoldierComplete, onGemCheckComplete, isLock, popUis, NeedNews, NeedFastBattleLog,
        HasCheckedAnnounce, HasCheckedFastLog, IsLoadDataComplete, NeedUploadBattleData,
        BuildSendInterval, BattleSendInterval, BattleViewTime, BattleTime, WaitStartTime,
        BattleStartTime, BattleViewMode, isBattleRealyStart, isBattleRealyEnd, MessageID);
  CONSTANTS(SearchQueueMax);
  HANDLERS(OnErrorGameStatus, OnNoOpponentFind);
}

DESCRIBE_ENUM(SnsGameManager::PopSk) { MEMBERS(News, FastLog, Arch); }

namespace {

// A setting of 0 or less leaves the value as it is: with 0 a BattleTime of 30 stays 30, with 45 it
// becomes 45.
void setFrom(const char* setting, float& seconds) {
  const int value = Conf::GameplayConfManager::Instance()->GetConfField(setting);
  if (value > 0) seconds = float(value);
}

}  // namespace

Ref<SnsGameManager> SnsGameManager::instance() {
  if (!*live<SnsGameManager>) {
    ZVGdb::L("SnsGameManager is singleton, please add the script to a gameobjec.");
  }
  return *live<SnsGameManager>;
}

void SnsGameManager::onWake() {
  if (*live<SnsGameManager>) {
    Log::error("SnsGameManager is singleton, please add the script only once!");
    return;
  }
  *live<SnsGameManager> = this;
}

void SnsGameManager::onStart() {
  mLastOpTime = Clock::realNow();
  deltaTime = 0;
  IsLoadDataComplete = false;
  setFrom("BattleViewTime", BattleViewTime);
  setFrom("BattleTime", BattleTime);
  ZVSnsProxy::Instance()->addListener({this, &SnsGameManager::snsReceived});
  if (!SnsGlobal::instance()->isEditMode) {
    // The mode has to be set before the test below reads it; in the tutorial the usual start is
    // not made from here.
    TutRoot::sTutorialMode(TutRoot::IsDue());
    if (!TutRoot::sTutorialMode()) StartSnsGameManager();
  }
  const auto sounds = Conf::GameSettingsConfManager::Instance()->GetConfig<SeaWaveConf>();
  if (sounds) mWaveCnf = *sounds;
  // Without a config has_sea_wave keeps its -1, so the camera gets no callback and IsSeaArea stays
  // false.
  if (mWaveCnf.has_sea_wave < 1) return;
  QELCamera::instance()->playSeaMusic = {this, [this](bool atSea) { IsSeaArea = atSea; }};
}

void SnsGameManager::onDestroy() {
  if (ZVSnsProxy::IsCreated()) ZVSnsProxy::Instance()->removeListener(Owner(this));
}

void SnsGameManager::ChangeGameMode(GameMode mode) {
  // A switch asked for during another one is dropped, not queued.
  if (isLock) return;
  isLock = true;
  // From home into a battle this gives fromMode MODE_Build and toMode MODE_Battle. GoHome later
  // needs fromMode to know what to wind up.
  fromMode = std::exchange(toMode, mode);
  ForgetEarlierBattle(mode);
  try {
    mode == MODE_Build ? GoHome() : GoTo(mode);
  } catch (...) {
    isLock = false;  // or the player could not even go home
    // A failed way home is not tried again from here, which could go round in circles.
    if (mode != MODE_Build) QuvGameManager::instance()->ReturnHome();
    throw;
  }
}

// What was chosen for another battle neither limits this one nor follows the player home.
void SnsGameManager::ForgetEarlierBattle(GameMode mode) {
  const bool fights = mode == MODE_Battle, stage = fights && BattleKind::now().isStage;
  // The order matters: a config that survives this line makes the next one drop the other choice,
  // so at most one of the two is left and a stage has one source.
  if (!stage) nChallengeCfg = nullptr;
  if (!stage || nChallengeCfg) challenge = nullptr;
  if (!fights || !BattleKind::now().canBeWorldBattle) isWorldBattle = false;
  // Reads the usual length again, in case the battle before ran with another.
  setFrom("BattleTime", BattleTime);
}

bool SnsGameManager::IsEmpireChallenge() const {
  if (!BattleKind::now().isStage) return false;
  const std::string stage = LevelSaveData::kStageIdChallenge;
  // A config decides alone: when its stage differs, the answer is false without a look at
  // challenge.
  if (nChallengeCfg) return nChallengeCfg->stage_id == stage;
  return challenge && challenge->m_StageId == stage;
}

void SnsGameManager::GoTo(GameMode mode) {
  if (mode == Mode_CustomMap || mode == Mode_Wonder) isLock = false;
  // Lives until the function returns, so it must stand before the upload and the requests of the
  // switch that it is to cover.
  const SentTogether upload;  // what the way there costs, and the way
  BindAllSendData();          // the session may end before he is back in his city
  switch (mode) {
    case MODE_Battle:
    case MODE_PVP_Battle:
    case Mode_Challenge:
    case Mode_PetDungeon:
    case Mode_PetPvp:
      QELCamera::instance()->SetGameMode(mode);
      GoToBattleMode();
      break;
    case MODE_Friend:
      GoToFriendMode();
      break;
    case MODE_Replay: {
      const std::string& battle = PlayerManager::instance()->battleData->BattleID;
      if (TutRoot::sTutorialMode()) {
        QELDataManager::instance()->LoadLevelMap("TutSelf");
      } else if (battle.empty()) {
        isLock = false;  // no reply will come that does it
      } else {
        GetBattleLog(battle);
      }
      break;
    }
    case Mode_CustomMap:
      QELCamera::instance()->SetGameMode(mode);
      break;
    case Mode_Wonder:
      GoToWonderMode("abc");
      break;
    case Mode_PetReplay:  // its scene releases the lock itself
      break;
    default:
      // A mode without a case of its own would otherwise block further switches.
      isLock = false;
      break;
  }
}

// There is no way out of a battle, a replay or a visit without what it should bring: when the
// answer cannot be read, the player gets home.
void SnsGameManager::AskToBegin(const Evt& request, const Delegate<void(const Evt&)>& answered) {
  askInBackground(this, request, [this, answered, mode = toMode](const Evt& reply) {
    // The mode was noted when the request went out. If it was MODE_Battle and the player has gone
    // home since, toMode is MODE_Build and the answer is dropped before it can load a base over
    // his city.
    if (toMode != mode) return;  // he has left
    try {
      answered(reply);
    } catch (...) {
      isLock = false;  // or it would hold him up
      QuvGameManager::instance()->ReturnHome();
      TellNoOpponent();
      throw;
    }
  });
}

// The player gets home whatever fails beside it.
void SnsGameManager::GoHome() {
  const bool fromBattle = fromMode == MODE_Battle || fromMode == Mode_Challenge ||
                          fromMode == Mode_PetDungeon || fromMode == Mode_PetPvp;
  // A new series of searches may offer the same opponents again.
  if (fromBattle || fromMode == Mode_PetReplay) searchQueue.clear();
  if (fromMode == MODE_Replay)
    guarded("ending a replay", [] { ReplayManager::instance()->EndReplay(); });
  QELCamera::instance()->SetGameMode(MODE_Build);
  GoToBuildMode();
  // Past this point it is about the ladder, whose points a battle can have changed.
  if (!fromBattle) return;
  guarded("marking the ladder as out of date", [] {
    if (UILadderController* const ladder = UILadderController::sInstance())
      ladder->SetNewDataFlag();
  });
}

void SnsGameManager::GoToBuildMode() {
  changeModeCompleteDelegate(MODE_Build);
  // Released after the listeners have run, so a switch that one of them asks for meanwhile is
  // turned away.
  isLock = false;
}

// Announces the mode first, so that listeners of searchOpponentComplete find it already changed.
// The lock is left to the callers, which have more to do before they release it.
void SnsGameManager::ShowBase(GameMode gmode) {
  changeModeCompleteDelegate(gmode);
  searchOpponentComplete();
}
