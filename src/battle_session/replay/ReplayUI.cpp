/*
 * Drives the screen over a replay by callbacks: InitUI hands ReplayManager three delegates, which
 * then reset the screen, refresh the countdown and close the run. Stars and percentage are pushed
 * in from outside, and the last star count is kept, because it decides at the end whether a hint
 * appears. Playback speed is the global Clock scale, so finishing, leaving and destroying the
 * screen put it back to 1. Playing again and leaving both wait for the clouds before anything is
 * rebuilt. Pet battles come in through methods of their own but share the same labels and buttons.
 */
#include "battle_session/replay/ReplayUI.h"

#include "battle_session/replay/ReplayManager.h"
#include "battle_session/scenes/ReplaySceneManager.h"
#include "boot/start/ServerConfig.h"
#include "engine/draw/Texture.h"
#include "engine/object/Node.h"
#include "engine/object/Scene.h"
#include "engine/store/Resources.h"
#include "engine/time/Clock.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/QELUtility.h"
#include "game/layouts/QELDataManager.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/QuvGameManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/session/SnsGameManager.h"
#include "pet_modes/battle/PetReplayManager.h"
#include "pet_modes/battle/PetReplayScenemanager.h"
#include "ui/dialogs/CloudFadeUI.h"

DESCRIBE(ReplayUI::BattleHintRef) { FIELDS(uiRoot, texIcon, txtTitle, txtHint); }

// One index walks both lists, so there must be at least as many icons as hints. The title's depth
// is read here because SetHint places the picture relative to it.
void ReplayUI_BattleHintRef::Init(const std::vector<std::string>& icons,
                                  const std::vector<std::string>& hints) {
  mIcons = icons;
  mHints = hints;
  mCurIdx = 0;
  if (txtTitle) mTxtDepth = txtTitle->node().localPosition().z;
  HideHint();
}

void ReplayUI_BattleHintRef::SetHint(int star) {
  if (star < 1 || mHints.empty() || !uiRoot) return;
  uiRoot->active(true);
  texIcon->texture = Resources::load<Texture>(mIcons[mCurIdx]);
  Vec3 place = texIcon->node().localPosition();
  place.z = mTxtDepth + 1;  // in front of the title
  texIcon->node().localPosition(place);
  txtHint->node().localScale({24, 24, 1});
  txtHint->text(Conf::LangMappingKeys::GetString(mHints[mCurIdx]));
  // Moves on only when a hint was really shown, and wraps at the number of hints: with four of
  // them the places are 0, 1, 2, 3 and then 0 again.
  mCurIdx = (mCurIdx + 1) % static_cast<int>(mHints.size());
}

void ReplayUI_BattleHintRef::HideHint() {
  if (!uiRoot) return;
  uiRoot->active(false);
  // The reference goes before the unload, since a texture that the icon still holds would count as
  // used.
  texIcon->texture = nullptr;
  Asset::unloadUnused();
}

DESCRIBE(ReplayUI, Component) {
  PARTS(attackName, btnAgain, btnSpeed, lblSpeed, lblEndTime, SpeedScale, m_OverallDamageStars,
        m_OverallDamagePercent, hintRef);
  HANDLERS(OnClickScaleSpeed, OnClickPlayAgain, OnClickReplayReturn);
}

namespace {

ReplayManager* replay() { return ReplayManager::instance().get(); }

std::string nicknameOfOpponent() {
  const auto& opponent = PlayerManager::instance()->Opponent;
  return opponent ? opponent->GetNickName() : "";
}

bool showsPets() { return QELCamera::ActiveScene<QelPet::PetReplayScenemanager>() != nullptr; }

// Sites 100 to 102 put a space before the sign: 57 becomes "57 %" there and "57%" elsewhere.
std::string percentText(int percent) {
  const int site = ServerConfig::IntSiteID();
  const bool spaced = site >= 100 && site <= 102;
  return std::to_string(percent) + (spaced ? " %" : "%");
}

void afterClouds(const Action& next) {
  const auto clouds = CloudFadeUI::instance();
  // Set before the fade starts, so that its end finds the step to go on with.
  clouds->animEndDelegate = next;
  clouds->FadeIn();
}

}  // namespace

void ReplayUI::onWake() { hintRef.Init(TexNames, HintStrKeys); }

void ReplayUI::OpenUI() {
  node().active(true);
  InitUI();
}

// Runs on opening and before each further run of a base. The delegates are assigned, not added, so
// a second call does not double the reports.
void ReplayUI::InitUI() {
  replay()->replayComplete = {this, &ReplayUI::ReplayComplete};
  replay()->replayStart = {this, &ReplayUI::ReplayStart};
  replay()->replayUpdate = {this, &ReplayUI::ReplayUpdate};
  hintRef.HideHint();
  ShowSpeed();
  ReplayStart();
}

void ReplayUI::ReplayStart() {
  ShowButtons(false);
  attackName->text(nicknameOfOpponent());
  lblEndTime->text("");
  // StartPetReplay hides this parent, so a base replay has to show it again.
  m_OverallDamagePercent->node().parent()->active(true);
  UpdateOverallDamagePercent(0);
  mReplayStars = 0;
  for (const Ref<Image>& star : m_OverallDamageStars) star->grey = 1;
}

// Speed while it runs, once more when it is over.
void ReplayUI::ShowButtons(bool over) {
  btnAgain->active(over);
  btnSpeed->active(!over);
}

void ReplayUI::ShowSpeed() { lblSpeed->text(fmt::format("{}X", Scale.at(SpeedScale))); }

// The countdown stays blank until a unit is down and the time left is within BattleTime. If that
// were 180, a value of 200 would show nothing and 180 would show the time. When the conversion
// yields an empty text, a zero with the unit for seconds takes its place.
void ReplayUI::ReplayUpdate(int endTime, int releasedArmy) {
  const bool fights =
      releasedArmy >= 1 && static_cast<float>(endTime) <= SnsGameManager::instance()->BattleTime;
  const std::string left = QELUtility::ConvertToString(endTime);
  lblEndTime->text(!fights ? "" : left.empty() ? "0" + Conf::LangMappingKeys::HM_SECOND() : left);
}

// The hint depends on the stars of the run just finished, so this has to come before ReplayStart
// sets them back to 0.
void ReplayUI::ReplayComplete() {
  SpeedScale = 0;
  Clock::scale(1);
  ShowSpeed();
  ShowButtons(true);
  hintRef.SetHint(mReplayStars);
}

// Stars are only lit here; ReplayStart greys them again. A count above the number of images is
// kept for the hint but cut for the display.
void ReplayUI::UpdateOverallDamageStars(int count) {
  mReplayStars = count;
  for (int i = 0; i < std::min(count, m_OverallDamageStars.size()); ++i) {
    m_OverallDamageStars[i]->grey = 0;
  }
}

void ReplayUI::UpdateOverallDamagePercent(int percent) {
  m_OverallDamagePercent->text(percentText(percent));
}

// The places run 0, 1, 2 and back to 0, so three taps lead from 1X over 2X and 4X to 1X again.
void ReplayUI::OnClickScaleSpeed() {
  SpeedScale = (SpeedScale + 1) % static_cast<int>(Scale.size());
  Clock::scale(static_cast<float>(Scale[SpeedScale]));
  ShowSpeed();
}

void ReplayUI::OnClickPlayAgain() {
  // Hidden at once, so that it can't be pressed again during the fade.
  btnAgain->active(false);
  afterClouds(showsPets() ? Action{this, &ReplayUI::OnPetReplayCloudEnd}
                          : Action{this, &ReplayUI::CloudFadeInEnd});
}

// The base is built anew, as it was before the attack.
void ReplayUI::CloudFadeInEnd() {
  const auto field = QELCamera::ActiveScene<ReplaySceneManager>();
  field->Exit();
  field->Enter();
  // Comes before StartReplay, so that a report made while it starts finds the delegates in place
  // and the screen already emptied.
  InitUI();
  replay()->StartReplay();
  QELDataManager::instance()->LoadFromString(PlayerManager::instance()->Opponent->BuildData);
  field->HideHeros();
}

void ReplayUI::OnPetReplayCloudEnd() {
  hintRef.HideHint();
  ShowButtons(false);
  QelPet::PetReplayManager::Instance()->ReplayAgain();
}

void ReplayUI::OnClickReplayReturn() {
  Clock::scale(1);
  afterClouds({this, &ReplayUI::GoHome});
}

void ReplayUI::GoHome() {
  hintRef.HideHint();
  QuvGameManager& game = *QuvGameManager::instance();
  // Asked before the change of scene, because the answer depends on which scene is active.
  if (showsPets()) {
    QelPet::PetReplayManager::Instance()->EndReplay();
    game.PetReplayToBuild();
  } else {
    game.ReplayToBuild();
  }
  CloudFadeUI::instance()->FadeOut();
}

void ReplayUI::StartPetReplay() {
  attackName->text(QelPet::PetReplayManager::Instance()->BattleVsNames());
  m_OverallDamagePercent->node().parent()->active(false);  // pets destroy nothing
  mReplayStars = SpeedScale = 0;
  Clock::scale(1);
  ShowButtons(false);
  ShowSpeed();
}

void ReplayUI::UpdatePetReplay(int endTime, int releasedArmy) {
  // The exchange stores the new time and yields the old one, so the label is written only when the
  // second changes, however often this is called.
  if (std::exchange(mLastEndTime, endTime) != endTime) ReplayUpdate(endTime, releasedArmy);
}

void ReplayUI::EndPetReplay() { ReplayComplete(); }

void ReplayUI::onDestroy() {
  Clock::scale(1);
  hintRef.HideHint();
  // The delegates point to this object and must not outlive it. The manager itself may already be
  // gone from the scene by now, hence the check.
  const Ref<ReplayManager> manager = Scene::first<ReplayManager>();
  if (!manager) return;
  manager->replayStart = manager->replayComplete = nullptr;
  manager->replayUpdate = nullptr;
}
