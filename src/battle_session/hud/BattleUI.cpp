// What the screen shows while a battle runs.
#include "battle_session/hud/BattleUI.h"

#include "battle_session/BattleKinds.h"
#include "battle_session/hud/BattleStarAnimation.h"
#include "battle_session/hud/BattleUIMachine.h"
#include "battle_session/replay/BattleData.h"
#include "battle_session/requests/SearchOpponentEvent.h"
#include "battle_session/scenes/BattleSceneManager.h"
#include "battle_session/scenes/HighLimitSceneManger.h"
#include "boot/start/ServerConfig.h"
#include "config/modes/ChallengeConfManager.h"
#include "config/modes/StageConf.h"
#include "config/pets/PetDungeonConf.h"
#include "core/json/PayByServerInterfaceAttribute.h"
#include "core/logs/ZVGdb.h"
#include "engine/anim/ClipPlayer.h"
#include "engine/anim/Particles.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/UiCamera.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/layouts/LevelSaveData.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/QuvGameManager.h"
#include "game/scenes/SceneManager.h"
#include "l10n/Labelled.h"
#include "l10n/LangMappingKeys.h"
#include "net/session/SnsGameManager.h"
#include "pet_modes/battle_screens/UIPetBattleManager.h"
#include "pets/collection/PetManager.h"
#include "tutorial/TutRoot.h"
#include "ui/hud/CommomUI.h"
#include "ui/windows/QuvUIUtility.h"

DESCRIBE(BattleUI, Component, SoldierCard_Camp_ISoldierCardSelect, Gof::IQelObserver,
         SoldierCard_Camp_ISoldierCardChange) {
  PARTS(m_EnemyLevel, m_EnemyName, m_OverallDamagePercent, m_OverallDamageStars, m_TroopsGrid,
        m_Selection, m_SelectionOffset, m_SoldierCardTemplate, m_UpdateInterval,
        m_BattleStarAnimation, m_EnemyGold, m_EnemyFood, m_PointVictory, m_PointDefeat,
        m_FindNextCostText, m_FindNextCostIcon, m_FindNextButton, m_BattleRemainTimeText,
        m_BattleRemainPrefix, m_WWarPointVictory, m_WWarPointDefeat, m_WExploitPointVictory,
        m_WExploitPonitDefeat, m_NormalAndSingleBattleElements, m_NormalBattleElements,
        m_WorldBattleElements, m_EmpireChallengeElements, m_EmpireChallengeResourceBars,
        m_EmpireChallengeEnemyResourceIcon, m_EmpireChallengeEnemyResourceValue, uiChest,
        btnBattleCancel, usedFSM);
  HANDLERS(OnBattleStart, OnBattleTimeout, OnSearchOpponentComplete, OnFindNextClick,
           OnBattleEndClick);
}

DESCRIBE(BattleUI::ArmyCardData) { FIELDS(id, num); }

DESCRIBE(BattleUI::UIChestState) { FIELDS(uiRoot, psGlow, chestIcons); }

using Conf::LangMappingKeys;

namespace {

// The index is the number of stars, so 0 stands for a defeat and 3 for the full victory. A list
// that is too short gives 0.
int at(const std::vector<int>& points, int stars) {
  return stars < static_cast<int>(points.size()) ? points[stars] : 0;
}

// Parts may be missing from a layout, so this and `write` pass over an empty one.
void show(const Ref<Node>& part, bool on) {
  if (part) part->active(on);
}

void write(const Ref<Label>& label, int number) {
  if (label) label->text(std::to_string(number));
}

int times(int amount, float rate) { return num::toInt(static_cast<float>(amount) * rate); }

std::string nicknameOfOpponent() { return PlayerManager::instance()->Opponent->GetNickName(); }

}  // namespace

// The kind of battle chooses the screen through its pointer to a method, so no list of types is
// needed here. What a local battle lacks is the server's clock and search, hence no listeners for
// it.
void BattleUI::onEnable() {
  const BattleKind& kind = BattleKind::now();
  InitFSM();
  // Stands before the kind's own screen, because InitPetDungeon hides the button again for a raid.
  show(btnBattleCancel, true);
  (this->*kind.screen)();
  if (!kind.isLocal) {
    // Emptied first, since this runs each time the component is enabled and the handlers would
    // otherwise be called several times. This drops any other listener, too.
    SnsGameManager::instance()->realBattleStart.clear();
    SnsGameManager::instance()->realBattleStart += Action{this, &BattleUI::OnBattleStart};
    SnsGameManager::instance()->realBattleTimeEnd.clear();
    SnsGameManager::instance()->realBattleTimeEnd += Action{this, &BattleUI::OnBattleTimeout};
    const Action searched{this, &BattleUI::OnSearchOpponentComplete};
    // Here the others are kept, so only a second entry of its own is prevented.
    if (!SnsGameManager::instance()->searchOpponentComplete.contains(searched)) {
      SnsGameManager::instance()->searchOpponentComplete += searched;
    }
  }
  // The state is held either by the machine or by mStatus, never set in both, and onLateFrame
  // makes the same choice. Ready comes last, when the screen is complete.
  if (usedFSM) {
    mMachine->SetState(static_cast<int>(ResultSk::Ready));
  } else {
    mStatus = ResultSk::Ready;
  }
}

void BattleUI::InitAttack() {
  // The flag was set when the search began, by BattleChooseUI::FindOpponent for one.
  SnsGameManager::instance()->isWorldBattle ? InitWorldBattle() : InitNormalBattle();
}

void BattleUI::InitStage() {
  SnsGameManager::instance()->IsEmpireChallenge() ? InitEmpireChallenge() : InitSinglePlay();
}

void BattleUI::InitPetDungeon() {
  const auto& dungeon = SnsGameManager::instance()->nPetDungeonCfg;
  InitPetBattle(dungeon ? LangMappingKeys::GetStringEx(dungeon->name) : "");
  if (QelPet::PetManager::Instance()->IsRaid()) show(btnBattleCancel, false);
}

void BattleUI::InitPetPvp() { InitPetBattle(LangMappingKeys::GetStringEx(nicknameOfOpponent())); }

// Shows one group of the elements that only some kinds of battles have.
void BattleUI::ShowElements(bool loot, bool points, bool worldPoints, bool challenge) {
  show(m_NormalAndSingleBattleElements, loot);
  show(m_NormalBattleElements, points);
  show(m_WorldBattleElements, worldPoints);
  show(m_EmpireChallengeElements, challenge);
  // The bars are hidden for the challenge as well, so InitEmpireChallenge has to switch its own on
  // after this call.
  for (const EmpireChallengeResourceBar& bar : m_EmpireChallengeResourceBars)
    show(bar.m_Bar->node().parent(), false);  // the challenge shows the one that it needs
}

void BattleUI::ShowSearch(int cost, Resource resource) {
  write(m_FindNextCostText, cost);
  m_FindNextCostIcon->picture(QuvUIUtility::ConvertResourceType2Constant(resource));
}

// The time starts empty, so that no rest of the last battle is seen before UpdateRemainTime writes
// it.
void BattleUI::ShowCountdown(bool shown) {
  show(&m_BattleRemainTimeText->node(), shown);
  show(&m_BattleRemainPrefix->node(), shown);
  m_BattleRemainPrefix->text(labelled(LangMappingKeys::IBT_BATTLESTARTSIN()));
  m_BattleRemainTimeText->text("");
}

void BattleUI::ShowLoot(float goldRate, float foodRate) {
  const auto battle = QELCamera::ActiveScene<BattleSceneManager>();
  if (!battle) return;
  UpdateEnemyGold(times(battle->canRobGoldCount(), goldRate));
  UpdateEnemyFood(times(battle->canRobFoodCount(), foodRate));
}

void BattleUI::InitNormalBattle() {
  InitCommon(nicknameOfOpponent());
  const PlayerManager& manager = *PlayerManager::instance();
  ShowElements(true, true, false, false);
  ShowLoot(manager.RobGoldRate(), manager.RobFoodRate());
  // The range of what is at stake: the points for three stars and those for none.
  write(m_PointVictory, at(manager.battleData->AttackPoints, 3));
  write(m_PointDefeat, at(manager.battleData->AttackPoints, 0));
  ShowSearch(QELUtility::GetMatchCost(manager.Player->GetTownCenterLevel()), RESOURCE_Gold);
  ShowCountdown(true);
}

void BattleUI::InitWorldBattle() {
  // Takes over name, loot, cost and countdown, and then swaps the group of points; ShowElements
  // must therefore come second.
  InitNormalBattle();
  const BattleData& record = *PlayerManager::instance()->battleData;
  ShowElements(true, false, true, false);
  write(m_WExploitPointVictory, at(record.AttackPoints, 3));
  write(m_WExploitPonitDefeat, at(record.AttackPoints, 0));
  // Two kinds of points are at stake here, each with its own list in the record.
  write(m_WWarPointVictory, at(record.WarPoints, 3));
  write(m_WWarPointDefeat, at(record.WarPoints, 0));
}

void BattleUI::InitSinglePlay() {
  InitCommon(nicknameOfOpponent());
  ShowElements(true, false, false, false);
  // A stage gives all that can be robbed, so no rate lowers the numbers.
  ShowLoot(1, 1);
  ShowCountdown(false);
}

void BattleUI::InitEmpireChallenge() {
  InitCommon(nicknameOfOpponent());
  ShowElements(false, false, false, true);
  ShowCountdown(false);
  QuvGameManager::instance()->commomUI->node().active(false);
  // The screen outlives a battle, so what the last challenge left behind is cleared before a new
  // reward is looked for.
  mEmpireChallengeRobbedValue = 0;
  mEmpireChallengeReward = nullptr;
  mCurrentEmpireChallengeResourceBar = nullptr;
  const auto& stage = SnsGameManager::instance()->challenge;
  // The row wins over the older `challenge` when both are set, and of the latter only the first
  // reward counts. With neither, there is no reward and no bar is shown.
  if (const auto& row = SnsGameManager::instance()->nChallengeCfg) {
    mEmpireChallengeReward = std::make_shared<LevelSaveData_Reward>();
    mEmpireChallengeReward->m_Res = row->reward_type;
    mEmpireChallengeReward->m_Value = row->reward_num;
  } else if (stage && !stage->m_Rewards.empty()) {
    mEmpireChallengeReward = std::make_shared<LevelSaveData_Reward>(stage->m_Rewards[0]);
  }
  for (EmpireChallengeResourceBar& bar : m_EmpireChallengeResourceBars) {
    const bool current = mEmpireChallengeReward && bar.m_Resource == mEmpireChallengeReward->m_Res;
    bar.m_Bar->node().parent()->active(current);
    if (!current) continue;
    // Points into m_EmpireChallengeResourceBars, so that list must keep its elements in place
    // while the battle runs.
    mCurrentEmpireChallengeResourceBar = &bar;
    bar.m_Bar->fill(0);
    bar.m_Value->text("0");
  }
  if (!mEmpireChallengeReward) return;
  m_EmpireChallengeEnemyResourceIcon->picture(
      QuvUIUtility::ConvertResourceType2Constant(mEmpireChallengeReward->m_Res));
  m_EmpireChallengeEnemyResourceIcon->naturalSize();
  write(m_EmpireChallengeEnemyResourceValue, mEmpireChallengeReward->m_Value);
}

void BattleUI::InitEmpireWar() {
  InitCommon(nicknameOfOpponent());
  ShowElements(false, false, false, false);
  // Made only to ask its price. ConfrimFind hands the same class to the gem prompt, so the button
  // and the prompt agree.
  ShowSearch(EmpireWarChangeOpponent().payDiamondCount(), RESOURCE_Diamond);
  ShowCountdown(true);
}

// Its cards are those of the screen of pets.
void BattleUI::InitPetBattle(const std::string& enemyName) {
  // Must come first, since it switches on the level and the stars that the next lines hide.
  ShowOpponent(enemyName);
  m_EnemyLevel->node().parent()->active(false);  // it is that of the last city
  ShowElements(false, false, false, false);
  SetStarUis(false);  // nothing counts what is destroyed
  ShowCountdown(false);
  mEmpireChallengeRobbedValue = 0;
  QuvGameManager::instance()->commomUI->node().active(false);
  QelPet::UIPetBattleManager::Open();
}

void BattleUI::ShowOpponent(const std::string& enemyName) {
  const int exp = PlayerManager::instance()->Opponent->GetExp();
  write(m_EnemyLevel, QELUtility::PlayerExp2Level(exp));
  m_EnemyLevel->node().parent()->active(true);
  m_EnemyName->text(enemyName);
  // Depends on the kind of battle, so it is set anew for every opponent.
  show(m_FindNextButton, BattleKind::now().next != BattleKind::Next::None);
  SetStarUis(true);
  UpdateOverallDamagePercent(0);
  // Each star stays grey until StarAnimationEnd gives it its colour.
  for (const Ref<Image>& star : m_OverallDamageStars) star->grey = 1;
  m_Selection->active(false);
  // Forgets the stars of the last battle, which Play would otherwise refuse to show again.
  m_BattleStarAnimation->Init();
  uiChest.RefreshUI();
}

void BattleUI::InitCommon(const std::string& enemyName) {
  const PlayerData& player = ::player();
  // What the player owns before the first unit is kept here, as the fight may change it.
  mSinglePlayStartGold = player.GetGold();
  mSinglePlayStartFood = player.GetFood();
  ShowOpponent(enemyName);
  m_TroopsGrid->node().active(true);
  FillSoldierCards();
}

void BattleUI::onLateFrame() {
  UpdateRemainTime();
  usedFSM ? mMachine->OnUpdate() : UpdateStatus();
}

void BattleUI::UpdateRemainTime() {
  const auto now = static_cast<float>(Clock::now());
  // A local battle has no server's time to show. Elsewhere the text is written once per interval
  // and not in every frame.
  if (BattleKind::now().isLocal || now - mLastUpdateTime < m_UpdateInterval) return;
  mLastUpdateTime = now;
  // Before the fight, in the view mode, the time left for waiting is shown, and afterwards that of
  // the battle.
  const float left = SnsGameManager::instance()->BattleViewMode
                         ? SnsGameManager::instance()->GetWaitCountDownTime()
                         : SnsGameManager::instance()->GetBattleCountDownTime();
  UpdateBattleRemainTime(QELUtility::ConvertToString(num::toInt(left)));
}

void BattleUI::UpdateBattleRemainTime(const std::string& text) {
  m_BattleRemainTimeText->text(text);
}

void BattleUI::UpdateBattleRemainPrefix(const std::string& text) {
  m_BattleRemainPrefix->text(text);
}

void BattleUI::UpdateOverallDamageStars(int count) {
  // Asks for all stars so far: a count of 2 asks for 0 and 1, and Play refuses those it has
  // already had. More stars than the screen has places for are cut off.
  for (int i = 0; i < std::min(count, m_OverallDamageStars.size()); ++i) PlayStarAnimation(i);
}

void BattleUI::PlayStarAnimation(int star) {
  ZVTools::ZVGdb::L("Play Star " + std::to_string(star));
  // Counted only when Play accepts the star, so that each one added is taken off again by
  // StarAnimationEnd.
  if (m_BattleStarAnimation->Play(star) && mStateData) ++mStateData->playingStarAnimationCount;
}

void BattleUI::StarAnimationEnd(int star) {
  m_OverallDamageStars[star]->grey = 0;
  if (mStateData) --mStateData->playingStarAnimationCount;
}

void BattleUI::UpdateOverallDamagePercent(int percent) {
  const int site = ServerConfig::IntSiteID();
  // Three sites write "50 %" where the others write "50%".
  const bool spaced = site >= 100 && site <= 102;
  m_OverallDamagePercent->text(std::to_string(percent) + (spaced ? " %" : "%"));
}

void BattleUI::UpdateEnemyGold(int n) { write(m_EnemyGold, n); }

void BattleUI::UpdateEnemyFood(int n) { write(m_EnemyFood, n); }

// Only the resource of the reward counts here. With a reward of 500, robbing 100 and then 150
// leaves 250 with the enemy, writes 250 at the bar and fills it to 0.5.
void BattleUI::UpdateEmpireChallengeResource(Resource res, int robbed) {
  if (robbed < 1 || !mEmpireChallengeReward || res != mEmpireChallengeReward->m_Res) return;
  mEmpireChallengeRobbedValue += robbed;
  const int all = mEmpireChallengeReward->m_Value;
  write(m_EmpireChallengeEnemyResourceValue, all - mEmpireChallengeRobbedValue);
  if (!mCurrentEmpireChallengeResourceBar) return;
  EmpireChallengeResourceBar& bar = *mCurrentEmpireChallengeResourceBar;
  write(bar.m_Value, mEmpireChallengeRobbedValue);
  bar.m_Bar->fill(static_cast<float>(mEmpireChallengeRobbedValue) / static_cast<float>(all));
  if (bar.m_Animation) bar.m_Animation->play("EmpireChallengeResourceIcon");
}

void BattleUI::UpdateNextCost() {
  const int town = player().GetTownCenterLevel();
  write(m_FindNextCostText, QELUtility::GetMatchCost(town));
}

void BattleUI::SetStarUis(bool show) { m_OverallDamagePercent->node().parent()->active(show); }

void BattleUI::OnSearchOpponentComplete() { uiChest.RefreshUI(); }

void BattleUI::HideFindNextButton() { show(m_FindNextButton, false); }

void BattleUI::UIChestState::RefreshUI() {
  // The states begin at 1, the icons at 0, and a state beyond the last icon shows the last: with
  // three icons, state 5 gives the one at index 2. Without a chest only the root is hidden and the
  // icons stay as they are.
  const auto& chest = PlayerManager::instance()->battleData->ExtraChest;
  const bool shown = chest && chest->chest_state >= 1;
  show(uiRoot, shown);
  if (psGlow) shown ? psGlow->play() : psGlow->stop();
  const int last = static_cast<int>(chestIcons.size()) - 1;
  for (int i = 0; shown && i <= last; ++i) {
    show(chestIcons[i], i == std::min(chest->chest_state - 1, last));
  }
}

void BattleUI::OnFindNextClick() {
  constexpr int manySearches = 299;
  // The tutorial has a fixed opponent, so the button does nothing there.
  if (TutRoot::sTutorialMode()) return;
  if (QELCamera::instance()->IsBattleUnseen())  // nobody pays for another one before that
    return UiCamera::unheard()("clouds still hide this opponent");
  const auto& searches = player().SerOpponentV2;
  // The same question as in BattleChooseUI, asked at exactly 299 searches. Otherwise it goes on as
  // if the player had said yes.
  if (!searches || searches->count != manySearches) return ConfrimFind(true);
  askPlayer({this, &BattleUI::ConfrimFind},
            text::format(LangMappingKeys::GetString("WM_SearchToMore"), {searches->count + 1}));
}

void BattleUI::ConfrimFind(bool yes) {
  if (!yes) return;
  const auto battle = QELCamera::ActiveScene<HighLimitSceneManger>();
  // Once a unit was put down, this opponent can no longer be exchanged, even when none is alive;
  // the battle begins instead.
  if (battle && (battle->CreateArmyCount() > 0 || battle->aliveArmyCount() > 0)) {
    return OnBattleStart();
  }
  const auto change = std::make_shared<EmpireWarChangeOpponent>();
  // Only here do gems have to be confirmed. In the other case the same object searches at once,
  // without the prompt.
  if (BattleKind::now().next == BattleKind::Next::FromAlliance) {
    QuvGameManager::instance()->gemPrompUI->ConfirmUseDiamond(change);
  } else {
    change->Confirm();
  }
}

DESCRIBE(BattleUI::EmpireWarChangeOpponent, GemPromptBox_IConfirmUseDiamond) {
  CLASS_MARK(CustomAttributes::PayByServerInterfaceAttribute{});
}

// Leaves isWorldBattle as it is, so the next opponent is looked for in the same kind of battle.
void BattleUI::EmpireWarChangeOpponent::Confirm() { QELCamera::ActiveScene()->FindOpponent(); }
