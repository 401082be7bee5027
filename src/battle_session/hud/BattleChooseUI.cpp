/*
 * Lets the player pick a battle and hands the choice over to SnsGameManager and QuvGameManager.
 * Init runs at every opening; the choice and the campaign's map share one window, and nodes are
 * switched on and off to pass between them. A search goes from the click through the questions
 * about many searches and about the shield to the active scene, and CloudFadeInEnd starts the
 * battle later. Stages go through ShowStage, which builds a card for each challenge. Stars are
 * counted once and then only added to, while prices and points are written anew at each opening.
 */
#include "battle_session/hud/BattleChooseUI.h"

#include "alliance/older_war/EmpireWarChoiceCardUI.h"
#include "base/buildings/TownCenter.h"
#include "base/scene/BuildSceneManager.h"
#include "battle_session/requests/SearchOpponentEvent.h"
#include "config/core/GameSettingsConfManager.h"
#include "config/modes/DungeonConfManager.h"
#include "config/modes/FormulaConfManager.h"
#include "config/modes/StageConf.h"
#include "core/json/PayByServerInterfaceAttribute.h"
#include "engine/camera/Camera.h"
#include "engine/camera/Collider.h"
#include "engine/object/Node.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/ScrollPanel.h"
#include "engine/widgets/UiRoot.h"
#include "game/AtHand.h"
#include "game/OwnCity.h"
#include "game/QELUtility.h"
#include "game/layouts/LevelSaveData.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/player/Purse.h"
#include "game/rules/Prices.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/QuvGameManager.h"
#include "game/scenes/SceneManager.h"
#include "l10n/LangMappingKeys.h"
#include "modes/campaign/NewDungeonsUI.h"
#include "modes/campaign/RequestAllData.h"
#include "modes/campaign/SinglePlayChallengeCard.h"
#include "modes/campaign/SinglePlayData.h"
#include "net/requests/AskBackend.h"
#include "net/session/SnsGameManager.h"
#include "scripting/QelCsProxy.h"
#include "shop/vip/VipAssets.h"
#include "shop/vip/VipData.h"
#include "shop/window/ReplaceShopBackground.h"
#include "tutorial/TutRoot.h"
#include "ui/dialogs/CloudFadeUI.h"
#include "ui/grids/UICenterGrid.h"
#include "ui/texts_and_pictures/UITextureHelper.h"
#include "ui/windows/QuvUIUtility.h"

DESCRIBE(BattleChooseUI, QuvUIBase) {
  PARTS(m_LblAchievePoint, m_LblSearchCost, m_LblTotalStar1, m_LblTotalStar2, m_LblEnergy1,
        m_LblEnergy2, m_LblDungeonEnergy, m_TsfSingleMapCard, m_TsfMapSprite, m_GridChallengeCard,
        m_ChallengeCardTemplate, m_LblStageName, m_LblStageDesc, m_LblWorldSearchCost,
        m_LBLWorldAchievePoint, m_SinglePlayerRoot, m_MultiPlayerRoot, m_WorldWarRoot, m_EmpireRoot,
        m_MultiPanel, m_WorldPanel, m_SinglePanel, m_GoChoiceElements, m_GoSingleElements,
        m_GoSingleStageElements, m_GoPanelChoiceMode, m_GoPanelSingleMap, m_GoClipPanelChallenges,
        m_ReplaceShopBackground, btnHeroDungeon, pvpMultiBg);
  HANDLERS(OnClickNormalFind, OnClickWorldWar, OnClickSingle, OnStageClick,
           OnClickSingleBattleClose, OnReturnClick, OnCloseClick, OnPvpBattleClick,
           OnClickEmpireWar, OpenDungeonsUI);
}

using Conf::LangMappingKeys;

namespace {

using BattleType = SnsGameManager::BattleType;

// Can be empty, so whoever reads through it has to test it first or be called only when the
// campaign's data is there.
const std::shared_ptr<SinglePlayData>& campaign() { return PlayerManager::instance()->singleData; }

// Without an own city or its town center the level counts as 1, so that Init still gets a search
// cost and can compare with the level that unlocks the world war.
int homeLevel() {
  const Ref<BuildSceneManager> home = ownCity();
  const Ref<TownCenter> center = home ? home->townCenter() : nullptr;
  return center ? center->level() : 1;
}

// The map covers the screen, whatever its shape, and can be dragged where it is larger.
void fitMap(const Node& map, ScrollPanel& window, Vec2 screen) {
  Node& holder = *map.parent();
  const Vec2 size = map.get<Image>()->size();
  const Vec3 scale = holder.localScale();
  // The larger quotient wins, so that neither side leaves a gap. A map of 2000 x 1000 at scale 1
  // on a screen of 1280 x 720 gives 0.64 and 0.72; with 0.72 it measures 1440 x 720. The holder's
  // present scale is part of both quotients, so a later call for another screen corrects the
  // earlier factor instead of piling a second one on it.
  const float factor = std::max(screen.x / (size.x * scale.x), screen.y / (size.y * scale.y));
  holder.localScale({scale.x * factor, scale.y * factor, scale.z});
  window.clipSize = {screen.x - 10, screen.y - 10};
  // A narrow screen sees the left end first: there the road begins.
  const float hidden = std::max(0.0f, size.x * scale.x * factor - screen.x);
  // Half of what does not fit is added: 80 for a map of 1440 on a screen of 1280. Where the width
  // fits exactly, nothing is added.
  window.move({window.clipCenter.x + hidden / 2, window.clipCenter.y, 0});
}

// The type is set before the change of scene is asked for, so that whatever starts with the battle
// finds it. A battle on a chosen map needs `challenge` set before this call as well.
void enterBattle(BattleType type) {
  SnsGameManager::instance()->battleType = type;
  QuvGameManager::instance()->BuildToBattle();
}

}  // namespace

// Whatever may have changed since the last opening is set again here. InitOnce has to come before
// FitScreen, which uses the mDraggablePanel that only InitOnce fills.
void BattleChooseUI::Init() {
  if (!std::exchange(mInited, true)) InitOnce();
  FitScreen();
  ShowChoice();
  m_EmpireRoot->active(false);
  const int level = homeLevel();
  const bool world = level >= player().UnlockWorldWarLevel();
  m_WorldWarRoot->active(world);
  // The world war adds a third card, so all of them shrink and move together: three cells of 300
  // take 900, two of 500 take 1000.
  const float scale = world ? 0.8f : 1;
  for (const auto& panel : {m_MultiPanel, m_WorldPanel, m_SinglePanel}) {
    panel->localScale({scale, scale, 1});
  }
  // The collider sits on the root, which is not among the panels scaled above, so the area that
  // takes the click gets its smaller size by hand.
  Ref(m_SinglePlayerRoot->get<BoxCollider>())->size = world ? Vec3{285, 408, 0} : Vec3{355, 502, 0};
  UICenterGrid& choices = *m_GoPanelChoiceMode->get<UICenterGrid>();
  choices.cellWidth = world ? 300 : 500;
  // Comes after the new width, or the cards would keep the old spacing.
  choices.Reposition();
  Open(true);
  const std::string cost = std::to_string(QELUtility::GetMatchCost(level));
  // Both kinds of search cost the same, and the price depends on the level of the player's own
  // town center.
  m_LblSearchCost->text(cost);
  m_LblWorldSearchCost->text(cost);
  m_LblAchievePoint->text(std::to_string(player().GetAcheivePoint()));
  m_LBLWorldAchievePoint->text(std::to_string(player().GetWAcheivePoint()));
  btnHeroDungeon->active(Conf::GameSettingsConfManager::Instance()->HasArtifact());
  if (campaign()) UpdateEnergyString(campaign()->mCurrentEnergy);
}

// The stars must be counted before UpdateSinglePlayStar(0), which adds nothing here and only
// writes the labels. The subscription to `resized` belongs here and not in Init, where every
// opening would add it again.
void BattleChooseUI::InitOnce() {
  CountStars();
  UpdateSinglePlayStar(0);
  m_ReplaceShopBackground->Replace();
  m_ReplaceShopBackground->resized += {this, &BattleChooseUI::FitScreen};
  mDraggablePanel = m_GoPanelSingleMap->get<ScrollPanel>();
}

void BattleChooseUI::FitScreen() {
  const Ref<UiRoot> root = QuvUIUtility::TopUIRoot(&node());
  // Nothing is done for a size that is fitted already, so this may be called at any time, and a
  // map that the player has dragged is not moved again without need.
  if (!root || root->size() == mScreen) return;
  mScreen = root->size();
  m_GoPanelChoiceMode->get<ClipPanel>()->clipSize.x = mScreen.x - 30;
  fitMap(*m_TsfMapSprite, *mDraggablePanel, mScreen);
}

// Stars come from two sources. A stage of LevelSaveData brings both the possible and the won ones
// of its challenges; the stages of DungeonConfManager bring only the possible ones, and those won
// there are read from campaign(). Two stages of five challenges each add 30 to the total. The sums
// start at 0, so counting again doubles nothing.
void BattleChooseUI::CountStars() {
  constexpr int starsOfEach = 3;
  mTotalStar = mSinglePlayStar = 0;
  for (const auto& stage : LevelSaveData::Instance()->m_Stages) {
    if (!stage->m_Id.starts_with("Stage")) continue;
    for (const auto& challenge : stage->mChallenges) {
      mTotalStar += starsOfEach;
      mSinglePlayStar += challenge->mStar;
    }
  }
  for (const auto& stage :
       Conf::DungeonConfManager::Instance()->GetStages(static_cast<int>(Conf::DungeonSK::Single))) {
    mTotalStar += starsOfEach * static_cast<int>(stage->challenges.size());
  }
  // The total is complete by now; without the campaign's data only the won stars of the second
  // source are left out.
  if (!campaign()) return;
  for (const auto& won : campaign()->challenge_data) mSinglePlayStar += won->star;
}

// Serves the opening as well as the way back from the map, so it also closes a stage that was left
// open there.
void BattleChooseUI::ShowChoice() {
  m_GoChoiceElements->active(true);
  m_GoPanelChoiceMode->active(true);
  m_GoSingleElements->active(false);
  m_GoPanelSingleMap->active(false);
  OnClickSingleBattleClose();
}

// Takes the change as a pointer to a method, so that loading and unloading go over the same
// pictures. A part that is missing or has no helper is passed over.
void BattleChooseUI::ForPictures(void (UITextureHelper::*change)()) {
  for (const auto& part : {m_TsfMapSprite, m_TsfSingleMapCard}) {
    UITextureHelper* const picture = part ? part->get<UITextureHelper>() : nullptr;
    if (picture) (picture->*change)();
  }
  if (pvpMultiBg) (pvpMultiBg.get()->*change)();
}

void BattleChooseUI::OnOpen() { ForPictures(&UITextureHelper::Load); }

// The scene behind the screen is not seen.
void BattleChooseUI::OnOpenComplete() { mDisabledCameras = QuvUIUtility::SetSceneCameras(); }

void BattleChooseUI::OnClose() {
  // The list is emptied as it is handed over, so a second call gives no camera back twice.
  QuvUIUtility::ResetSceneCameras(std::exchange(mDisabledCameras, {}), true);
}

// OnClose is called again for cameras that were switched off after it ran; otherwise the list is
// empty. The pictures are unloaded only now because they are still seen while the window closes.
void BattleChooseUI::OnCloseComplete() {
  OnClose();
  ForPictures(&UITextureHelper::Unload);
}

void BattleChooseUI::OnClickNormalFind() {
  constexpr int manySearches = 299;
  const auto& searches = player().SerOpponentV2;
  // Only a count of exactly 299 brings the question, whose text then names 300. With 298 or 300,
  // or without any count, the search goes straight on to the shield.
  if (!searches || searches->count != manySearches) return CheckShield(false);
  const Delegate<void(bool)> answer{this, [this](bool yes) {
                                      if (yes) CheckShield(false);
                                    }};
  askPlayer(answer,
            text::format(LangMappingKeys::GetString("WM_SearchToMore"), {searches->count + 1}));
}

void BattleChooseUI::OnClickWorldWar() { CheckShield(true); }

// The shield ends at a moment of the server's time: until 1600, it makes the player confirm at
// 1599 but no longer at 1600. The tutorial never asks. The kind of battle is captured by the
// answer, since the player may reply much later.
void BattleChooseUI::CheckShield(bool isWorldBattle) {
  const bool shielded = !TutRoot::sTutorialMode() && serverNow() < player().GetShieldTime();
  if (!shielded) return FindOpponent(isWorldBattle);
  const Delegate<void(bool)> answer{this, [this, isWorldBattle](bool yes) {
                                      if (yes) FindOpponent(isWorldBattle);
                                    }};
  askPlayer(answer, LangMappingKeys::GetString("WM_LOSTSHIELD"),
            LangMappingKeys::GetString("WM_SHIELDACTIVE"));
}

void BattleChooseUI::FindOpponent(bool isWorldBattle) {
  // Set for both kinds, false included, or the choice of an earlier search would still hold. It
  // must stand before the search begins, and BattleUI::InitAttack picks its screen by it.
  SnsGameManager::instance()->isWorldBattle = isWorldBattle;
  QELCamera::ActiveScene()->FindOpponent();
}

void BattleChooseUI::CloudFadeInEnd() {
  const bool tutorial = TutRoot::sTutorialMode();
  if (tutorial) {
    const auto first = LevelSaveData::Instance()->GetLegacyData("Tutorial_TutMap");
    // Where the map is not found, the challenge chosen before stays.
    if (first) SnsGameManager::instance()->challenge = first;
  }
  // A world battle is a NormalBattle, too; only isWorldBattle tells them apart.
  enterBattle(tutorial ? BattleType::LocalBattle : BattleType::NormalBattle);
  m_GoSingleStageElements->active(false);
  Close(false);
}

void BattleChooseUI::OnClickSingle() {
  m_GoChoiceElements->active(false);
  m_GoPanelChoiceMode->active(false);
  m_GoSingleElements->active(true);
  m_GoPanelSingleMap->active(true);
  // The map is fitted before it is brought inside, since the fitting changes its scale and the
  // window's size.
  FitScreen();
  if (mDraggablePanel) mDraggablePanel->bringInside(false);
  if (campaign()) UpdateEnergyString(campaign()->mCurrentEnergy);
  // The scripts hear of the click last, when the map's elements are already switched on.
  QuvLua::QelCsProxy::Instance()->CallProxyMethod("OnLegacyUiCmd", {this, "OnClickSingle"});
}

// Needs campaign(), which the callers in this class test first. Full energy shows no countdown,
// and an interval below 1 must not get as far as the division.
void BattleChooseUI::UpdateEnergyString(int count) {
  const SinglePlayData& data = *campaign();
  if (count >= data.mMaxEnergy || data.mServerRecoverInterval < 1) {
    return UpdateEnergyString(count, "-");
  }
  const int elapsed = serverNow() - data.mLastRecoverTime;
  const int interval = data.mServerRecoverInterval;
  // Time to the end of the running interval. With an interval of 600 and 1450 seconds elapsed, two
  // have passed, and 600 * 3 - 1450 leaves 350, shown as 5 minutes and 50 seconds. At exactly 1200
  // a whole interval of 600 is left, so 0 is never shown.
  const int left = interval * (elapsed / interval + 1) - elapsed;
  // Hours appear only when there is at least one: 3700 seconds become 1 hour, 1 minute and 40
  // seconds.
  const std::string hours =
      left >= 3600 ? std::to_string(left / 3600) + LangMappingKeys::HM_HOUR() : "";
  UpdateEnergyString(count,
                     fmt::format("{}{}{}{}{}", hours, left / 60 % 60, LangMappingKeys::HM_MINUTE(),
                                 left % 60, LangMappingKeys::HM_SECOND()));
}

void BattleChooseUI::UpdateEnergyString(int count, const std::string& countdown) {
  const std::string shown = fmt::format("{}/{} ({})", count, campaign()->mMaxEnergy, countdown);
  m_LblEnergy1->text(shown);
  m_LblEnergy2->text(shown);
  const auto& vip = player().vip;
  // Without VIP data the number of dungeons keeps its last text; the energy is written already.
  if (!vip) return;
  m_LblDungeonEnergy->text(std::to_string(vip->GetNumber(VipAssets_PrivilegeType::Dungeons)));
}

void BattleChooseUI::UpdateSinglePlayStar(int addStar) {
  mSinglePlayStar += addStar;
  const std::string shown = fmt::format("{}/{}", mSinglePlayStar, mTotalStar);
  m_LblTotalStar1->text(shown);
  m_LblTotalStar2->text(shown);
  mLastStage.clear();  // its cards show stars, too
}

// One body for two unrelated types of challenge, those of LevelSaveData and those of Conf: it
// needs only that a card's Init takes them.
template <class Challenge>
void BattleChooseUI::ShowStage(const std::string& id,
                               const std::vector<std::shared_ptr<Challenge>>& challenges) {
  m_GoSingleStageElements->active(true);
  m_GoClipPanelChallenges->active(true);
  // The same stage again only needs its elements switched on, as its cards still exist.
  // UpdateSinglePlayStar clears the remembered id to force new ones.
  if (std::exchange(mLastStage, id) == id) return;
  for (const auto& card : std::exchange(mChallengeCards, {})) {
    if (card) card->node().destroy();
  }
  std::shared_ptr<Challenge> previous;
  for (const auto& challenge : challenges) {
    // The reference holds only until the next emplace_back, so the card is finished within this
    // round.
    const auto& card = mChallengeCards.emplace_back(
        Node::instantiate(m_ChallengeCardTemplate.get(), &m_GridChallengeCard->node()));
    card->node().active(true);
    // The number counts from 1, as the card is in the list already. The first card gets an empty
    // `previous`, each later one the challenge before it.
    card->Init(challenge, static_cast<int>(mChallengeCards.size()), previous);
    previous = challenge;
  }
  m_GridChallengeCard->layout();
  const std::string name = LangMappingKeys::GetString("SSN_" + id);
  const std::string story = LangMappingKeys::GetString("SSD_" + id);
  // A text that is missing for this id is replaced, so that a label never keeps the name or story
  // of the stage shown before.
  m_LblStageName->text(name.empty() ? "+_+" : name);
  m_LblStageDesc->text(story.empty() ? "..." : story);
}

void BattleChooseUI::OnStageClick(Node* sender) {
  const auto stage = LevelSaveData::Instance()->FindStage(sender->name);
  if (!stage) {
    // A node whose name belongs to no stage closes the open one and disappears from the map.
    OnClickSingleBattleClose();
    return sender->active(false);
  }
  // A copy, because the filter below must not take challenges away from the stage itself.
  auto listed = stage->mChallenges;
  std::erase_if(listed, [](const auto& one) {
    return one->m_Difficulty == LevelSaveData_Difficulty::EmpireChallenge ||
           one->m_Difficulty == LevelSaveData_Difficulty::Hero;
  });
  ShowStage(stage->m_Id, listed);
}

void BattleChooseUI::OnNewStageClick(const std::shared_ptr<Conf::StageConf>& stage) {
  auto listed = stage->challenges;
  // Not the same filter as in OnStageClick: Hero stays in this list. The second test relies on the
  // order of the enum, as it drops whatever stands after Hero.
  std::erase_if(listed, [](const auto& one) {
    return one->difficulty == LevelSaveData_Difficulty::EmpireChallenge ||
           one->difficulty > LevelSaveData_Difficulty::Hero;
  });
  ShowStage(stage->stage_id, listed);
}

// The cards are only hidden, so that the same stage opens again without building them.
void BattleChooseUI::OnClickSingleBattleClose() {
  m_GoSingleStageElements->active(false);
  m_GoClipPanelChallenges->active(false);
}

void BattleChooseUI::OnReturnClick() { ShowChoice(); }

void BattleChooseUI::OnCloseClick() {
  OnClickSingleBattleClose();
  Close(false);
}

void BattleChooseUI::OpenDungeonsUI() {
  // An earlier choice must not outlast the opening, since BattleUI prefers nChallengeCfg to
  // `challenge`.
  SnsGameManager::instance()->nChallengeCfg = nullptr;
  const auto dungeons = QuvUI::NewDungeonsUI::Open(node().parent(), this);
  if (dungeons) dungeons->SetStageView();
}

void BattleChooseUI::OnPvpBattleClick() {
  const auto found = LevelSaveData::Instance()->GetLegacyData("Stage1_PvpBattle");
  // Without the map the screen stays open and nothing is changed.
  if (!found) return;
  m_GoSingleStageElements->active(false);
  Close(false);
  SnsGameManager::instance()->challenge = found;
  enterBattle(BattleType::LocalBattle);
}

void BattleChooseUI::OnClickEmpireWar(Node* sender) {
  if (auto* const war = sender->get<EmpireWarChoiceCardUI>()) war->OnClickEmpireWar(this);
}

// Goes to the battle without setting a type or a challenge, so both must be chosen before the
// answer comes in.
void BattleChooseUI::RequestEnergyDataReturn() {
  if (campaign()->mCurrentEnergy < 1) {
    // The clouds go first, so that they do not cover the offer to buy energy.
    CloudFadeUI::instance()->FadeOut();
    return PopupBuyEnergyDialog();
  }
  m_GoSingleStageElements->active(false);
  Close(false);
  QuvGameManager::instance()->BuildToBattle();
}

void BattleChooseUI::PopupBuyEnergyDialog() {
  QuvGameManager::instance()->gemPrompUI->ConfirmUseDiamond(
      std::make_shared<CConfirmUseDiamond_BuyEnergy>(), LangMappingKeys::IBT_PURCHASEENERGYTIP(),
      false);
}

DESCRIBE(BattleChooseUI::CConfirmUseDiamond_BuyEnergy, GemPromptBox_IConfirmUseDiamond) {
  CLASS_MARK(CustomAttributes::PayByServerInterfaceAttribute{});
}

// Worked out at each call, so the price offered and the one tested in Confirm come from the same
// rule.
int BattleChooseUI::CConfirmUseDiamond_BuyEnergy::payDiamondCount() const {
  return rules::withFactor(LevelSaveData::Instance()->m_EnergyCost,
                           Conf::FormulaConfManager::Instance()->GemFactor());
}

void BattleChooseUI::CConfirmUseDiamond_BuyEnergy::Confirm() {
  const Ref<BuildSceneManager> home = ownCity();
  // Too few gems end it here, and no request is sent. The player's own city has to be there, as it
  // answers the question.
  if (!home->HasEnoughResource({RESOURCE_Diamond, payDiamondCount()})) return;
  askBackendForAnyAnswer(std::make_shared<SinglePlayEvents::PurchaseEnergyData>());
}
