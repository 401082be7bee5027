// When the player's state is uploaded, and the end of a session without input.
#include "alliance/older_war/EWarEvent.h"
#include "api/base/SetAndDeleteBuildDatas.h"
#include "api/player/GameOfflineEvent.h"
#include "api/player/UpdateMissionEvent.h"
#include "battle_session/BattleKinds.h"
#include "battle_session/scenes/BattleSceneManager.h"
#include "config/core/GameplayConfManager.h"
#include "engine/input/Input.h"
#include "engine/time/Clock.h"
#include "game/AtHand.h"
#include "game/effects_and_sound/QuvMusicManager.h"
#include "game/player/PlayerData.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/QuvGameManager.h"
#include "game/scenes/SceneManager.h"
#include "heroes/data/UIHeroSoulHintView.h"
#include "net/link/SocketMessageCenter.h"
#include "net/requests/AskBackend.h"
#include "net/requests/CommonSnsEvent.h"
#include "net/requests/ZVSnsProxy.h"
#include "net/session/CmdCallEvent.h"
#include "net/session/SnsGameManager.h"
#include "net/session/SnsGlobal.h"
#include "pets/collection/PetManager.h"
#include "tutorial/TutRoot.h"
#include "ui/dialogs/CloudFadeUI.h"
#include "ui/dialogs/ProcessingMask.h"

namespace {

// A reset is under way, or the player arranges a base.
bool stands() { return *SnsGlobal::isInResetMode || SnsGlobal::instance()->isEditMode; }

// In the older war the server is not told what a battle has cost and brought so far.
bool isUntoldBattle(GameMode mode) {
  const BattleKind& kind = BattleKind::now();
  return mode == MODE_Battle && !kind.isLocal && !kind.isRecorded;
}

// The clouds come: what the way costs is uploaded with the request that they hide.
bool isLeaving() {
  const auto clouds = CloudFadeUI::instance();
  return clouds && clouds->IsFadeIn() && clouds->IsPlaying();
}

// Whoever goes has what his battle has brought until then.
void breakOffBattle(SnsGameManager& session) {
  const BattleKind& kind = BattleKind::now();
  const BattleSceneManager* battle = QELCamera::ActiveScene<BattleSceneManager>();
  const bool isFought = session.isBattleRealyStart && !session.isBattleRealyEnd;
  if (!battle || !isFought || kind.isLocal) return;
  session.EndBattle(battle->star(), battle->overallDamageRatio());
  const auto war = EWarEvent::Data::sInstance();
  if (!war || kind.type != SnsGameManager::BattleType::EmpireWar) return;
  // Not as ReportAttackResult: its reply would open the result, or lead home when the war is over.
  const auto stars = std::make_shared<CommonSnsEvent>("unionbattle.endBattle");
  stars->SetJsonData("star", battle->star() * war->mStarMultiple);
  ZVSnsProxy::Instance()->addToSendQueue(stars);
}

// The device may have slept since the last frame: what the player did before that comes first.
void endIdleSession(SnsGameManager& session) {
  constexpr int idle = SocketMessageCenter::TIME_ACCESS_PROTECT;
  breakOffBattle(session);
  session.QuitSave(false);
  if (stands() || ZVSnsProxy::Instance()->NextMessageTime() > 0)
    SnsGlobal::instance()->MessageNeedReset(idle, idle);
}

}  // namespace

void SnsGameManager::BindAllSendData() {
  if (stands() || TutRoot::sTutorialMode() || ProcessingMask::IsActive()) return;
  const SentTogether upload;
  const auto evt = std::make_shared<CmdCallEvent>();
  if (evt->setData()) ZVSnsProxy::Instance()->addToSendQueue(evt);
  deltaTime = 0;
  const Ref<SceneManager> scene = QELCamera::ActiveScene();
  if (!dynamic_cast<HighLimitSceneManger*>(scene.get())) SendMissionDataOnly();
}

// Heard with all replies: whether gems are being checked shows the mask over the screen, which is
// gone when the request itself hears.
bool SnsGameManager::snsReceived(const Evt& evt) {
  if (const auto upload = std::dynamic_pointer_cast<CmdCallEvent>(evt)) {
    if (upload->getData()) onGemCheckComplete();
    QuvUI::UIHeroSoulHintView::Open(upload->HeroSoulData());
  }
  return true;
}

void SnsGameManager::UseGemCheck() {
  if (stands() || TutRoot::sTutorialMode()) return;
  const auto evt = std::make_shared<CmdCallEvent>();
  if (!evt->setData()) return;
  evt->CheckGems();
  // The next upload makes up for a refused one. Nobody waits for that.
  evt->WhenRefused(onGemCheckComplete);
  askBackendFor(evt, nullptr);
  deltaTime = 0;
}

void SnsGameManager::NeedSaveMapData() { deltaTime = BuildSendInterval; }

void SnsGameManager::SendMissionData(const Action& dlg, const Action& refused) {
  if (!dlg) return BindAllSendData();
  const auto evt = std::make_shared<UpdateMissionEvent>();
  evt->SetMissions();
  evt->WhenRefused(refused);
  askBackend(this, evt, [this, dlg](const auto& agreed) {
    OnMissionReceived(agreed);
    dlg();
  });
}

void SnsGameManager::SendMissionDataOnly() {
  if (!UpdateMissionEvent::HasNewMission()) return;
  const auto evt = std::make_shared<UpdateMissionEvent>();
  evt->SetMissions();
  evt->SetSnsDlg({this, &SnsGameManager::OnMissionReceived});
  ZVSnsProxy::Instance()->addToSendQueue(evt);
}

void SnsGameManager::OnMissionReceived(const std::shared_ptr<ZVSnsEvent>& evt) {
  const auto reply = std::static_pointer_cast<UpdateMissionEvent>(evt)->Data();
  if (reply->code == 0) player().ChangeResByServerData(reply->res);
}

void SnsGameManager::SaveMapDataImmediate(bool isPlayer) {
  if (stands() || TutRoot::sTutorialMode()) return;
  if (BattleKind::now().isCopy && !isPlayer) return;
  const auto evt = std::make_shared<SetAndDeleteBuildDatas>();
  if (evt->setData(isPlayer)) ZVSnsProxy::Instance()->addToSendQueue(evt);
}

void SnsGameManager::SaveCastleImmediate() {
  if (stands() || TutRoot::sTutorialMode()) return;
  const auto evt = std::make_shared<CmdCallEvent>();
  if (evt->setCastleData()) ZVSnsProxy::Instance()->addToSendQueue(evt);
}

void SnsGameManager::QuitSave(bool offline) {
  if (stands()) return;
  if (offline) breakOffBattle(*this);
  if (toMode == MODE_Build && TutRoot::sTutorialMode()) {
    const auto evt = std::make_shared<CmdCallEvent>();
    if (evt->setDataDurTutorial()) ZVSnsProxy::Instance()->addToSendQueue(evt);
  } else if (isInCity(toMode) || isUntoldBattle(toMode)) {
    BindAllSendData();
  }
  if (offline) ZVSnsProxy::Instance()->addToSendQueue(std::make_shared<GameOfflineEvent>());
  if (Conf::GameplayConfManager::Instance()->GetConfField("isMergeMsgWhenQuitGame") < 1) {
    ZVSnsProxy::Instance()->sendAllEventsImmediately();
  } else {
    ZVSnsProxy::Instance()->SendMergeEventsImmediately();
  }
}

void SnsGameManager::onFrame() {
  if (!Input::touches().empty() || Input::anyKey() || Input::anyKeyPressed()) {
    mLastOpTime = Clock::realNow();
  } else if (Clock::realNow() - mLastOpTime >= m_NoOpInterval) {
    endIdleSession(*this);
  }
  if (stands()) return;
  const float seconds = Clock::frameTime();
  switch (QuvGameManager::instance()->currentMode()) {
    case MODE_Build:
      ReadRepliesForHome();
      deltaTime += seconds;
      if (deltaTime > BuildSendInterval && !isLeaving()) {
        BindAllSendData();
        deltaTime = 0;  // also when something covered the city: the next one is for that
      }
      UpdateHomeSounds(seconds);
      break;
    case MODE_Battle:
    case Mode_Challenge:
      if (BattleKind::now().isLocal) break;
      UpdateBattleTime();
      if (isBattleRealyStart && !isBattleRealyEnd) UploadBattle(false);
      break;
    case Mode_PetPvp:
      if (!isBattleRealyEnd) UploadBattle(true);
      break;
    default:
      break;
  }
}

void SnsGameManager::UploadBattle(bool ofPets) {
  deltaTime += Clock::frameTime();
  if (deltaTime <= BattleSendInterval && !NeedUploadBattleData) return;
  if (ofPets) {
    QelPet::PetManager::Instance()->SendBattleCmds();
  } else {
    SaveBattleDataImmediate();
  }
  deltaTime = 0;
  NeedUploadBattleData = false;
}

void SnsGameManager::UpdateHomeSounds(float seconds) {
  QuvMusicManager* music = QuvMusicManager::instance();
  BirdTime += seconds;
  if (BirdTime > BirdInterval) {
    if (music) music->PlayBirdSE();
    BirdTime = 0;
  }
  if (mWaveCnf.has_sea_wave < 1) return;
  SeaTime += seconds;
  if (!IsSeaArea || SeaTime <= SeaInterval) return;
  SeaTime = 0;
  if (music) music->PlaySeaSE();
}
