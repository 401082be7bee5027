// The network side of a battle: the viewing phase, its clock, its uploads and its end. Times are
// the server's.
#include "alliance/older_war/Attack.h"
#include "api/player/SetRoleVatEvent.h"
#include "base/scene/HomeBase.h"
#include "battle_session/BattleKinds.h"
#include "battle_session/hud/ResultUI.h"
#include "battle_session/replay/BattleLogData.h"
#include "battle_session/replay/ReplayManager.h"
#include "battle_session/requests/EndBattleEvent.h"
#include "battle_session/requests/GetBattleResultEvent.h"
#include "battle_session/requests/SaveBattleLogEvent.h"
#include "battle_session/scenes/BattleSceneManager.h"
#include "battle_session/scenes/ReplaySceneManager.h"
#include "core/logs/ZVGdb.h"
#include "game/AtHand.h"
#include "game/layouts/QELDataManager.h"
#include "game/objects/RandomManager.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/player/QELAchievementData.h"
#include "game/scenes/QELCamera.h"
#include "modes/player_challenges/ChallengeManager.h"
#include "net/requests/AskBackend.h"
#include "net/requests/ZVSnsProxy.h"
#include "net/session/NewBattleCmdCallsEvent.h"
#include "net/session/SnsGameManager.h"
#include "net/session/SnsGlobal.h"
#include "tutorial/QelTutorialManager.h"
#include "tutorial/TutRoot.h"

namespace {

using BattleType = SnsGameManager::BattleType;

// Rounds to the nearest second, as the start times are kept in whole seconds: 1000.6 becomes 1001.
int wholeTime() { return num::round(SnsGlobal::instance()->GetServerTime()); }

// With a length of 30 begun at 1000, 1012 leaves 18 and 1040 leaves 0 instead of -10. A clock that
// reads 998 gives 30, not 32. The result thus stays within 0 and length, whatever the server's
// clock does.
float secondsLeft(float length, int begun) {
  return num::clamp(length - float(wholeTime() - begun), 0.0f, length);
}

// Special must derive from Usual for the first return to compile; callers work with the result as
// a Usual in both cases.
template <class Special, class Usual>
std::shared_ptr<Usual> either(bool special) {
  if (special) return std::make_shared<Special>();
  return std::make_shared<Usual>();
}

// The points that the stars are worth now, counted from those at the start of the battle.
void updatePoints(const BattleSceneManager& battle, bool isWorldBattle) {
  PlayerManager* manager = PlayerManager::instance();
  // What one side wins the other loses: a change of 12 is set as 12 for the player and -12 for the
  // opponent. The war points further down go to both sides with the same sign.
  const int change = battle.CalcAcheivementPoint();
  if (isWorldBattle) {
    ZVTools::ZVGdb::L(change);
    const int warPoints = battle.CalcWorldPoint();
    manager->Player->SetWorldBattleAcheivePoint(change, warPoints);
    manager->Opponent->SetWorldBattleAcheivePoint(-change, warPoints);
    return;
  }
  manager->Player->SetBattleAcheivePoint(change);
  manager->Opponent->SetBattleAcheivePoint(-change);
  // Comes after the points are set, because it reads the new total.
  home::raiseAchievement(Achievement::HonorPoints, manager->Player->GetAcheivePoint());
}

}  // namespace

// Resets the state of the battle before, then gets a base by the kind of battle. Kinds that wait
// for the server return from the switch with the lock still held; ShowBattleBase releases it when
// the base is there. Stages and the two kinds with pets are set up on the spot and reach the
// release at the end.
void SnsGameManager::GoToBattleMode() {
  ZVTools::ZVGdb::L("GoToBattleMode=" + Value(battleType).text());
  isBattleRealyEnd = false;
  BattleViewMode = true;
  isBattleRealyStart = false;
  // Zero keeps UpdateBattleTime idle until a base is shown.
  WaitStartTime = BattleStartTime = 0;
  // A search still waiting to be repeated could otherwise bring an opponent into this battle.
  stopRoutines("SearchAgain");
  QELDataManager* data = QELDataManager::instance();
  switch (battleType) {
    case BattleType::NormalBattle:
      AutoMatchGame(isWorldBattle);
      return;
    case BattleType::AppointBattle:
      GetOpponentOrNpcRoleData();
      return;
    case BattleType::EmpireWar:
      CommonSnsEvent::Send<EWarEvent::Attack>();
      return;
    case BattleType::LocalBattle:
      data->SetupLocalLevel();
      changeModeCompleteDelegate(toMode);
      break;
    case BattleType::PetBattle:
      data->SetupPetDungeon();
      changeModeCompleteDelegate(toMode);
      break;
    case BattleType::PetPvp:
      changeModeCompleteDelegate(toMode);
      data->SetupPetPvp();
      break;
    default:  // their managers fetch the base
      return;
  }
  isLock = false;
}

void SnsGameManager::ReadyForBattle(const JsonMap& buildData, GameMode gmode) {
  // Has to come before the base is loaded, so that loading starts from the fresh state too.
  RandomManager::instance()->Reset();  // the opponent before has drawn from it
  LoadBase(buildData);
  ShowBattleBase(gmode);
}

void SnsGameManager::ShowBattleBase(GameMode gmode) {
  ShowBase(gmode);
  // The viewing time starts after the base is shown, so loading it costs the player none of it.
  WaitStartTime = wholeTime();
  ReplayManager::instance()->StartRecord();
  isLock = false;
}

void SnsGameManager::ReadyForChallenge(const JsonMap& buildData) {
  ReadyForBattle(buildData, Mode_Challenge);
}

void SnsGameManager::ReadyForUnionBattle(const std::vector<std::shared_ptr<ObjectData>>& blds) {
  RandomManager::instance()->Reset();
  QELDataManager::instance()->CreateBuildingData(blds);
  ShowBattleBase(MODE_Battle);
}

void SnsGameManager::ReadyForChampionshipBattle(
    const std::vector<std::shared_ptr<ObjectData>>& blds) {
  ReadyForUnionBattle(blds);
}

// For looking only: unlike ReadyForUnionBattle it starts neither the viewing clock nor a
// recording, and it shows the base in the mode of a visit.
void SnsGameManager::ReadyForEWarView(const std::vector<std::shared_ptr<ObjectData>>& blds) {
  QELDataManager::instance()->CreateBuildingData(blds);
  ShowBase(MODE_Friend);
  isLock = false;
}

void SnsGameManager::UpdateBattleTime() {
  const double time = SnsGlobal::instance()->GetServerTime();
  if (BattleViewMode) {
    // With a start at 1000 and 5 seconds to view, 1005 still waits and 1005.1 goes on.
    if (WaitStartTime <= 0 || time - WaitStartTime <= BattleViewTime) return;
    // Cleared before the event, so its listeners already see the battle phase.
    BattleViewMode = false;
    realBattleStart();
    BattleStartTime = wholeTime();
  } else if (BattleStartTime > 0 && time - BattleStartTime > BattleTime) {
    realBattleTimeEnd();
  }
}

float SnsGameManager::GetWaitCountDownTime() const {
  return secondsLeft(BattleViewTime, WaitStartTime);
}

float SnsGameManager::GetBattleCountDownTime() const {
  return secondsLeft(BattleTime, BattleStartTime);
}

// Tells whether the current phase ran out during a pause. It subtracts by itself because
// secondsLeft stops at 0 and could not show an overrun: 30 seconds begun at 1000 give false at
// 1030 and true at 1031.
bool SnsGameManager::CheckUnPauseBattleNeedReset() const {
  return isBattleRealyStart ? BattleTime - float(wholeTime() - BattleStartTime) < 0
                            : BattleViewTime - float(wholeTime() - WaitStartTime) < 0;
}

void SnsGameManager::StartRealyBattle() {
  // The flag makes a second call do nothing until GoToBattleMode clears it for the next battle.
  if (isBattleRealyStart || *SnsGlobal::isInResetMode) return;
  isBattleRealyStart = true;
  // If the viewing time ran out by itself, UpdateBattleTime has set the start already and it is
  // kept: with a start at 1005, a call at 1010 wins no extra 5 seconds.
  if (BattleViewMode) BattleStartTime = wholeTime();
  BattleViewMode = false;
  realBattleStart();
  const PlayerManager* manager = PlayerManager::instance();
  // Both sides need their starting points before the upload below, which works out the change from
  // them.
  for (const auto& side : {manager->Player, manager->Opponent}) {
    isWorldBattle ? side->InitWorldBattleAcheivePoint() : side->InitBattleAcheivePoint();
  }
  if (!BattleKind::now().requests.base || TutRoot::sTutorialMode()) return;
  SaveBattleMap();
  SaveBattleDataImmediate();
}

void SnsGameManager::SaveBattleMap() {
  // Kinds of battle without such a request leave it empty, and nothing is sent.
  if (const auto base = BattleKind::now().requests.base) askForListeners(base());
}

// Runs at the start of a battle and again from EndBattle, so it sends the state as it stands at
// that moment. A local battle uploads the player's state alone, a challenge adds its own log, and
// other recorded kinds go through the points, the missions and the battle request.
void SnsGameManager::SaveBattleDataImmediate() {
  if (*SnsGlobal::isInResetMode) return;
  const BattleKind& kind = BattleKind::now();
  if (kind.isLocal) return BindAllSendData();
  if (!kind.isRecorded) return;
  const BattleSceneManager* battle = QELCamera::ActiveScene<BattleSceneManager>();
  if (kind.isChallenge) {
    if (battle)
      Pvp::ChallengeManager::Instance()->SaveChallengeLog(battle->star(), battle->score());
    BindAllSendData();
    return;
  }
  // Watching a replay must not be uploaded as a fight.
  if (!battle || QELCamera::ActiveScene<ReplaySceneManager>()) return;
  *SetRoleVatEvent::sReceived = false;
  // For the championship and the war, should the player never come to its end.
  ReplayManager::instance()->SetBattleResult(battle->star(), battle->overallDamageRatio());
  const SentTogether upload;  // what the battle costs, and what it brings
  // The points come first: the mission below reads them, and the upload after it has to carry the
  // outcome of both.
  updatePoints(*battle, isWorldBattle);
  const auto missions = QelTut::QelTutorialManager::Instance();
  missions->SetTutPvpMission();
  missions->SetPvpMission(::player().GetAcheivePoint());
  BindAllSendData();

  // Called without a test, so a recorded kind that gets this far has to supply an upload request.
  const std::shared_ptr<NewBattleCmdCallsEvent> evt = kind.requests.upload();
  evt->SetCmdCallsData(isWorldBattle, battle->star(), battle->score(), battle->goldPlundered(),
                       battle->foodPlundered());
  askInBackground(evt);  // the player hears when the battle does not count
}

// The result must be in the recording before EndBattle closes it.
void SnsGameManager::EndBattle(int star, int overallDamageRatio) {
  if (BattleKind::now().isRecorded) {
    ReplayManager::instance()->SetBattleResult(star, overallDamageRatio);
  }
  EndBattle();
}

// Lowers sReceived at once and raises it again when the answer about the player has been read. In
// between come the last upload, the end for the opponent and the close of the recording.
void SnsGameManager::EndBattle() {
  *SetRoleVatEvent::sReceived = false;
  const BattleKind& kind = BattleKind::now();
  if (!kind.isRecorded) {  // nothing else tells what it has cost and brought
    // A battle that was viewed and left has changed nothing worth an upload.
    if (isBattleRealyStart) BindAllSendData();
  } else {
    if (*SnsGlobal::isInResetMode) return;
    // Uploaded before the request below asks for the player's data, so that the server has the
    // outcome first.
    if (isBattleRealyStart) SaveBattleDataImmediate();
    // With this id the opponent's end and the question for the result are left out, but the
    // recording is still closed.
    if (PlayerManager::instance()->Opponent->GUID != "-1") {
      isSearchNext = false;
      if (kind.isChallenge) {
        Pvp::ChallengeManager::Instance()->EndBattle();
      } else {
        SnsGlobal::instance()->SetOpponentBattleEndStatus();
      }
      askInBackground(this, requestWith<GetBattleRoleVarEvent>(), [this](const auto& left) {
        // Who is on his way home has no result to wait for.
        if (toMode != MODE_Battle && toMode != Mode_Challenge) return ResultUI::SetAsyncRes(false);
        // The data are read before the flag goes up, so whoever waits for the flag finds them in
        // place.
        left->getData();
        *SetRoleVatEvent::sReceived = true;
      });
    }
    ReplayManager::instance()->EndRecord();
  }
  if (!kind.isLocal) SendMissionDataOnly();  // also when its player closes the game now
  isBattleRealyEnd = true;
}

void SnsGameManager::SendBattleDatas() {
  // Chooses the war's variant of the three requests below; the order of sending is the same for
  // both.
  const bool union_ = battleType == BattleType::NewUnionBattle;
  const std::shared_ptr<EndBattleEvent> result = either<EWarEndBattleEvent, EndBattleEvent>(union_);
  // A false from setData keeps the request out of the queue; the record at the end follows the
  // same rule.
  if (result->setData(isWorldBattle)) ZVSnsProxy::Instance()->addToSendQueue(result);
  // Stars and plunder come from the battle scene. Without one the shield request is skipped, and
  // the rest is still sent.
  if (const BattleSceneManager* battle = QELCamera::ActiveScene<BattleSceneManager>()) {
    const std::shared_ptr<SetBeAttackedShieldEvent> shield =
        either<EWarSetBeAttackedShieldEvent, SetBeAttackedShieldEvent>(union_);
    shield->SetData(battle->star(), battle->score(), battle->goldPlundered(),
                    battle->foodPlundered());
    ZVSnsProxy::Instance()->addToSendQueue(shield);
  }
  BindAllSendData();
  // The false asks for the map that is not the player's own.
  SaveMapDataImmediate(false);
  SnsGlobal::instance()->SetOpponentRoleVar();
  const std::shared_ptr<SaveBattleLogEvent> record =
      either<EWarSaveBattleLogEvent, SaveBattleLogEvent>(union_);
  if (record->setData()) ZVSnsProxy::Instance()->addToSendQueue(record);
}
