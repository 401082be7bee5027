// From the first unit to the result: the screen follows its state machine, or a status of its own.
#include "battle_session/hud/BattleUI.h"

#include "alliance/war_results/EWarResultUI.h"
#include "battle_session/BattleKinds.h"
#include "battle_session/hud/BattleUIMachine.h"
#include "battle_session/hud/ResultUI.h"
#include "battle_session/replay/BattleData.h"
#include "battle_session/requests/SearchOpponentEvent.h"
#include "battle_session/scenes/BattleSceneManager.h"
#include "battle_session/scenes/HighLimitSceneManger.h"
#include "config/core/GameplayConfManager.h"
#include "config/modes/ChallengeConfManager.h"
#include "config/modes/StageConf.h"
#include "engine/anim/Particles.h"
#include "engine/object/Node.h"
#include "engine/widgets/Grid.h"
#include "game/AtHand.h"
#include "game/layouts/LevelSaveData.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/QuvGameManager.h"
#include "l10n/Labelled.h"
#include "l10n/LangMappingKeys.h"
#include "modes/championship/ChampionshipManager.h"
#include "modes/championship/PetChampionManager.h"
#include "modes/championship_screens/UIChampionshipResult.h"
#include "modes/championship_screens/UIPetChampionshipResult.h"
#include "net/session/SnsGameManager.h"
#include "net/session/SnsGlobal.h"
#include "pet_modes/battle_screens/UIHeroPetManager.h"
#include "pet_modes/battle_screens/UIPetPvpResult.h"
#include "pet_modes/battle_screens/UIPetRaidResult.h"
#include "pet_modes/battle_screens/UIPetResult.h"
#include "pet_modes/battle_screens/UIPetSceneCinematics.h"
#include "pets/collection/PetManager.h"
#include "tutorial/TutRoot.h"
#include "ui/dialogs/CloudFadeUI.h"
#include "ui/dialogs/DialogUI.h"
#include "ui/dialogs/ProcessingMask.h"
#include "ui/hud/CommomUI.h"

using Conf::LangMappingKeys;

namespace {

// The result is not checked for null, so callers must run while a HighLimitSceneManger is the
// active scene.
HighLimitSceneManger& scene() { return *QELCamera::ActiveScene<HighLimitSceneManger>(); }

// Applies a rate to an amount: 1000 at a rate of 1.5 gives 1500.
int times(int amount, float rate) { return num::toInt(static_cast<float>(amount) * rate); }

}  // namespace

// Prepares the record for a new battle. The record is needed without the machine, too, as
// UpdateStatus counts the delay in it.
void BattleUI::InitFSM() {
  if (!mMachine) {
    mStateData = std::make_shared<QuvData::BattleUIRuntimeData>();
    mMachine = QuvData::BattleUIMachine::NewInstance(mStateData);
  }
  // The fields are reset in place: the states hold this same record, and a new one would cut them
  // off from the screen.
  mStateData->battleStarted = mStateData->battleEnded = false;
  mStateData->endbattleCountdown = kEndbattleCountdown;
  mStateData->playingStarAnimationCount = 0;
  // Has to be repeated for each battle, since ClearFSM removes all observers.
  mStateData->Observer()->AddObserver(this);
}

// What is left from here on is nobody's business.
void BattleUI::ClearFSM() {
  // Without the machine, the mask of an unfinished wait has to be taken down here, because
  // UpdateStatus will not get to it any more.
  if (std::exchange(mStatus, ResultSk::None) == ResultSk::Synchronization) ProcessingMask::Hide();
  if (!mMachine) return;
  // The observers go before the state changes. Otherwise leaving Battle would reach OnDataChanged
  // and count the armies of a screen that is closing.
  mStateData->Observer()->ClearObservers();
  mMachine->SetState(static_cast<int>(ResultSk::None));
}

// Three changes matter here: leaving Ready, leaving Battle and entering Result. Other notices fall
// through. On an exit notice the current state must still be the one being left, so a state has to
// send it before the machine moves on.
void BattleUI::OnDataChanged() {
  using Change = QuvData::BattleUIRuntimeData::RtDataSk;
  const auto state = mMachine->CurrentState();
  const bool left = mStateData->rtSk == Change::Exit;
  if (left && std::dynamic_pointer_cast<QuvData::BattleUIReady>(state)) {
    ResetCardsDraggablePanel();
  } else if (left && std::dynamic_pointer_cast<QuvData::BattleUIBattle>(state)) {
    StatisticsConsumeArmies();
  } else if (!left && std::dynamic_pointer_cast<QuvData::BattleUIResult>(state)) {
    OnBattleEnd();
  }
}

// Does the machine's work when usedFSM is false, at most one step a call. Changes to the states in
// BattleUIMachine.cpp have to be matched here.
void BattleUI::UpdateStatus() {
  switch (mStatus) {
    case ResultSk::None:
      break;
    case ResultSk::Ready:
      ResetCardsDraggablePanel();
      mStatus = ResultSk::Start;
      break;
    case ResultSk::Start:
      // A recorded battle stays in Start until OnBattleStart moves it on.
      if (!BattleKind::now().isRecorded) mStatus = ResultSk::Battle;
      break;
    case ResultSk::Battle:
      if (mStateData->EndDelayIsOver()) OnlineBattleEnd();
      break;
    case ResultSk::EndBattle:
      mStatus = ResultSk::Synchronization;
      ProcessingMask::Show();
      break;
    case ResultSk::Synchronization:
      if (QuvData::isEndAcknowledged()) mStatus = ResultSk::Result;
      break;
    case ResultSk::Result:
      // The status is cleared before the result opens, so this step runs once. OnBattleEnd also
      // switches the screen off, and ClearFSM then finds no wait left to undo.
      mStatus = ResultSk::None;
      ProcessingMask::Hide();
      OnBattleEnd();
  }
}

// The counterpart of leaving the Battle state. It is reached when the delay is over or when the
// player confirms the end, and in the second case battleEnded is not yet set.
void BattleUI::OnlineBattleEnd() {
  mStateData->battleEnded = true;
  StatisticsConsumeArmies();
  mStatus = BattleKind::now().isRecorded ? ResultSk::EndBattle : ResultSk::Result;
}

void BattleUI::OnBattleStart() {
  UpdateBattleRemainPrefix(labelled(LangMappingKeys::IBT_BATTLEENDSIN()));
  HideFindNextButton();
  const auto state = mMachine ? mMachine->CurrentState() : nullptr;
  // This frees a recorded battle from Start. Others may have moved to Battle by themselves, and
  // then the cast gives null and nothing happens.
  if (std::dynamic_pointer_cast<QuvData::BattleUIStart>(state)) state->ForceToFinish();
  // No state is entered on this path, so the flag that BattleUIBattle would set is set by hand.
  if (!usedFSM && mStateData) {
    mStateData->battleStarted = true;
    mStatus = ResultSk::Battle;
  }
  if (uiChest.psGlow) uiChest.psGlow->stop();
  if (const auto pets = QelPet::UIHeroPetManager::Instance()) pets->InitGodPets();
}

void BattleUI::OnBattleTimeout() { ReadyEndBattle("its time is up"); }

// Just raises the flag; the delay is then counted frame by frame in EndDelayIsOver. Of several
// calls the first one counts, so the log names the reason that came first. Before InitFSM there is
// no record and the call does nothing.
void BattleUI::ReadyEndBattle(std::string_view why) {
  if (!mStateData || std::exchange(mStateData->battleEnded, true)) return;
  Log::info("The battle ends: {}.", why);
}

// A battle that has started, or a local one, ends after a question to the player. One that has not
// started is left without a result: the clouds close, and the way home begins when they have. The
// click needs the record made by InitFSM.
void BattleUI::OnBattleEndClick() {
  if (TutRoot::sTutorialMode() || QelPet::UIPetSceneCinematics::InTutorial()) return;
  if (mStateData->battleStarted || BattleKind::now().isLocal) {
    askPlayer({this, &BattleUI::OnEndBattleConfirm}, LangMappingKeys::IBT_ENDBATTLE_DC_MESSAGE(),
              LangMappingKeys::IBT_ENDBATTLE_DC_TITLE());
    return;
  }
  const auto clouds = CloudFadeUI::instance();
  // The delegate is set before the fade starts, so that its end finds someone to call.
  clouds->animEndDelegate = {this, &BattleUI::CloudFadeInEnd_BattleEnd};
  clouds->FadeIn();
  SnsGameManager::instance()->EndBattle();
}

void BattleUI::CloudFadeInEnd_BattleEnd() { QuvGameManager::instance()->BattleToBuild(); }

void BattleUI::OnEndBattleConfirm(bool yes) {
  // The battle can end by itself while the question is open; a late yes must not end it a second
  // time.
  if (!yes || mStateData->battleEnded) return;
  auto* pets = QelPet::PetManager::Instance();
  // Marked before the battle is ended, since the steps below can lead on to the raid's result.
  if (pets->IsRaid()) pets->SetRaidGiveup(true);
  if (!usedFSM) {
    OnlineBattleEnd();
    return QuvData::giveUpBattle();
  }
  const auto state = mMachine->CurrentState();
  // In states other than Battle a yes changes nothing. That can happen in a local battle, where
  // the question may come before the start.
  if (std::dynamic_pointer_cast<QuvData::BattleUIBattle>(state)) state->ForceToFinish();
}

// Counts the units that were used; their cards go on to the result.
void BattleUI::StatisticsConsumeArmies() {
  // The list is built anew, so cards from an earlier battle do not show up in this result.
  consumeCards_.clear();
  scene().EndBattle();
  for (const auto& [id, card] : mSoldierCards) {
    if (!card) continue;
    // The lookup gives null for a kind that was not used. For a used kind the card changes its
    // meaning: with 12 put down and 3 left, it now shows 12.
    if (const int* used = scene().consume().find(QELObjectID(id))) {
      card->UpdateCount(*used);
      consumeCards_.push_back(card);
    } else {
      card->node().destroyNow();
    }
  }
  // The cards in consumeCards_ must leave this dictionary. OnBattleEnd switches the screen off,
  // and onDisable destroys whatever is still listed here, which would take the cards from the
  // result.
  mSoldierCards.clear();
  m_Selection->active(false);
  m_TroopsGrid->layout();
  ClearMagicCards();
  // Recorded battles report their stars and destruction here, before the wait for the answer
  // begins.
  if (BattleKind::now().isRecorded) {
    SnsGameManager::instance()->EndBattle(scene().star(), scene().overallDamageRatio());
  }
}

// Opens the result through the member function that the current kind of battle names.
void BattleUI::OnBattleEnd() {
  const bool waits =
      Conf::GameplayConfManager::Instance()->GetConfField(ResultUI::cAsyncResAtEnd) > 0;
  // Set before the result opens, so that it is in force from the start.
  if (waits) ResultUI::SetAsyncRes(true);
  (this->*BattleKind::now().result)();
  // Last, because switching the screen off clears its state machine and its subscriptions.
  node().active(false);
}

// One star is enough for a victory; destruction without a star is still a defeat.
std::string BattleUI::ResultText() const {
  return LangMappingKeys::GetString(scene().star() < 1 ? "IRT_DEFEAT" : "IRT_VICTORY");
}

// Needs a BattleSceneManager as the active scene. The gold and food shown are the plundered
// amounts times the player's rates: 2000 gold at a rate of 1.5 is shown as 3000.
void BattleUI::ShowAttackResult() {
  const auto& battle = *QELCamera::ActiveScene<BattleSceneManager>();
  const PlayerManager& manager = *PlayerManager::instance();
  ResultUI& result = *QuvGameManager::instance()->resultUI;
  const int gold = times(battle.goldPlundered(), manager.RobGoldRate());
  const int food = times(battle.foodPlundered(), manager.RobFoodRate());
  const auto& award = manager.battleData->ExtraAwards;
  // A world battle passes its world points as well, ahead of the achievement points.
  if (SnsGameManager::instance()->isWorldBattle) {
    result.Init(ResultText(), battle.overallDamageRatio(), battle.star(), gold, food,
                battle.CalcWorldPoint(), battle.CalcAcheivementPoint(), consumeCards_, award);
  } else {
    result.Init(ResultText(), battle.overallDamageRatio(), battle.star(), gold, food,
                battle.CalcAcheivementPoint(), consumeCards_, award);
  }
}

// The server's reply brings what was won: until then nothing of it is uploaded.
void BattleUI::ShowStageResult() {
  const auto& battle = *QELCamera::ActiveScene<BattleSceneManager>();
  PlayerData& player = ::player();
  const auto& row = SnsGameManager::instance()->nChallengeCfg;
  // The configured row decides when there is one; the stage id is looked at just when it is
  // missing.
  const bool empire =
      row ? row->category == Conf::DungeonSK::Empire
          : SnsGameManager::instance()->challenge &&
                SnsGameManager::instance()->challenge->m_StageId == "EmpireChallenge";
  // These flags must be down before EndBattle is called below.
  player.NeedUpdateGold = player.NeedUpdateFood = player.NeedUpdateGem = false;
  player.NeedUpdateVaultCapacity = false;
  (empire ? player.NeedUpdateAcheivePoint : player.NeedUpdateWAcheivePoint) = false;
  // An empire challenge leaves the war points as they are.
  if (!empire) player.NeedUpdateWarPoints = false;
  SnsGameManager::instance()->EndBattle();
  ResultUI& result = *QuvGameManager::instance()->resultUI;
  const int stars = battle.star(), ratio = battle.overallDamageRatio();
  if (!empire) {
    // The gold and food from the start of the battle go along with the plundered amounts.
    result.Init(ResultText(), ratio, stars, battle.goldPlundered(), battle.foodPlundered(),
                mSinglePlayStartGold, mSinglePlayStartFood, consumeCards_);
    return;
  }
  // The row names the resource, then the stored reward, and gold is used when neither exists.
  const Resource resource = row                      ? row->reward_type
                            : mEmpireChallengeReward ? mEmpireChallengeReward->m_Res
                                                     : RESOURCE_Gold;
  // Gold, food and gems have a plundered amount; for another resource the result shows 0.
  const int taken = resource == RESOURCE_Gold      ? battle.goldPlundered()
                    : resource == RESOURCE_Food    ? battle.foodPlundered()
                    : resource == RESOURCE_Diamond ? battle.gemPlundered()
                                                   : 0;
  result.Init(ResultText(), ratio, stars, resource, taken, consumeCards_);
}

void BattleUI::ShowEmpireWarResult() {
  // Both values are read before EndBattle, so what is reported and what is shown are the same
  // figures.
  const int stars = scene().star(), ratio = scene().overallDamageRatio();
  SnsGameManager::instance()->EndBattle(stars, ratio);
  QuvGameManager::instance()->resultUI->Init(ResultText(), ratio, stars, consumeCards_);
}

void BattleUI::ShowUnionBattleResult() {
  // Opened under the parent of the usual result screen, as its sibling.
  EWar::EWarResultUI::Open(QuvGameManager::instance()->resultUI->node().parent(), consumeCards_,
                           scene().star(), scene().overallDamageRatio());
}

void BattleUI::ShowChampionshipResult() {
  Championship::UIChampionshipResult::Open(scene().star(), consumeCards_,
                                           scene().overallDamageRatio());
}

// The pet results take no cards, so the ones kept for a result are destroyed. The exchange empties
// the member first, which leaves no dying cards in it.
void BattleUI::DropConsumedCards() {
  for (const auto& card : std::exchange(consumeCards_, {})) {
    if (card) card->node().destroy();
  }
  QelPet::UIPetSceneCinematics::Close();
}

void BattleUI::ShowPetResult() {
  DropConsumedCards();
  if (QelPet::PetManager::Instance()->IsRaid()) {
    QelPet::UIPetRaidResult::Open();
  } else {
    QelPet::UIPetResult::Open();
  }
  SetStarUis(true);
}

void BattleUI::ShowPetPvpResult() {
  DropConsumedCards();
  // Pvp has its own result; the other kinds that get here end as a pet championship.
  if (QelPet::PetManager::Instance()->BattleSk() == QelPet::EBattleSk::Pvp) {
    QelPet::UIPetPvpResult::Open();
    return;
  }
  // The cast gives null when there is no season or it is of another type. The season is then not
  // told, but the result still opens.
  if (auto* season = dynamic_cast<Championship::PetChampionManager*>(
          Championship::ChampionshipManager::Current())) {
    season->OnPetChampionResult();
  }
  Championship::UIPetChampionshipResult::Open(nullptr);
}

void BattleUI::onDisable() {
  // Cards are left here when the battle was quit before its armies were counted; otherwise the
  // dictionary is already empty.
  for (const auto& [id, card] : mSoldierCards) {
    if (!card) continue;
    card->node().active(false);
    card->node().destroy();
  }
  mSoldierCards.clear();
  // Done before the return below, so that the mask and the observers are cleared even when the
  // game shuts down.
  ClearFSM();
  const Ref<SnsGameManager> game = SnsGameManager::instance();
  const Ref<QuvGameManager> screens = QuvGameManager::instance();
  if (!game || !screens) return;  // the whole game ends
  // A question that is still open would otherwise answer to a screen that is switched off.
  if (const auto dialog = SnsGlobal::instance()->dialogUI) {
    dialog->Withdraw({this, &BattleUI::OnEndBattleConfirm});
    dialog->Withdraw({this, &BattleUI::ConfrimFind});
  }
  // Has to match how the handlers were added, or a later battle would still call this screen.
  game->realBattleStart -= Action{this, &BattleUI::OnBattleStart};
  game->realBattleTimeEnd -= Action{this, &BattleUI::OnBattleTimeout};
  if (screens->commomUI) screens->commomUI->node().active(true);
}

void BattleUI::onDestroy() {
  // Needs the record and the machine, so it comes before both are let go. After onDisable it finds
  // nothing left to undo and can safely run again.
  ClearFSM();
  mStateData = nullptr;
  mMachine = nullptr;
}
