/*
 * Shows how an attack ended and, for stages, challenges and the alliance war, sends the outcome
 * on. Each Init overload resets the screen with OpenCommon, loads the counters with InitAnimation
 * and reveals its own group of elements. Attacks on players then appear at once through
 * ShowAttack; the other kinds stay hidden until ResultCome, except the tutorial stage.
 * mResultUpdated gates the counting in onFrame, so stars and numbers start only with a visible
 * result. The way out is OnReturnHomeClick, which may refuse, then the clouds, then
 * CloudFadeInEnd, which closes the screen and returns to the city.
 */
#include "battle_session/hud/ResultUI.h"

#include "alliance/older_war/Attack.h"
#include "alliance/older_war/EWarEvent.h"
#include "api/player/SetRoleVatEvent.h"
#include "base/scene/HomeBase.h"
#include "base_ui/army/SoldierCard_Camp.h"
#include "battle_session/BattleKinds.h"
#include "battle_session/replay/BattleData.h"
#include "battle_session/requests/SearchOpponentEvent.h"
#include "config/core/GameSettingsConfManager.h"
#include "config/core/GameplayConfManager.h"
#include "config/modes/ChallengeConfManager.h"
#include "config/modes/StageConf.h"
#include "engine/anim/Particles.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "engine/time/Routine.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/ScrollPanel.h"
#include "engine/widgets/UiCamera.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/effects_and_sound/QuvMusicManager.h"
#include "game/layouts/LevelSaveData.h"
#include "game/objects/QELObjectID.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/player/QELAchievementData.h"
#include "game/scenes/QuvGameManager.h"
#include "heroes/bag/UIItemRef.h"
#include "heroes/data/HeroSoulManager.h"
#include "heroes/data/UIHeroSoulGifts.h"
#include "inventory/items/Item.h"
#include "inventory/items/ItemDataManager.h"
#include "l10n/Labelled.h"
#include "l10n/LangMappingKeys.h"
#include "modes/alliance_challenges/GetChallengeData.h"
#include "modes/alliance_challenges/SetEmpireChallengeData.h"
#include "modes/campaign/UpdateLevelData.h"
#include "net/requests/AskBackend.h"
#include "net/session/SnsGameManager.h"
#include "net/session/SnsGlobal.h"
#include "scripting/QelCsProxy.h"
#include "tutorial/TutRoot.h"
#include "ui/dialogs/CloudFadeUI.h"
#include "ui/dialogs/ProcessingMask.h"
#include "ui/grids/UICenterGrid.h"
#include "ui/windows/QuvUIUtility.h"

DESCRIBE(ResultUI, QuvUIBase) {
  PARTS(m_LblResultText, m_LblOverallDamageText, m_ArrSprStar, m_LblNormalGotGold,
        m_LblNormalGotFood, m_LblNormalGotAchieve, m_SprNormalIcon, m_SprWorldIcon,
        m_LblSingleGotGold, m_LblSingleGotFood, m_SprECResourceGotIcon, m_LblECResourceGotValue,
        m_LblEWStar, m_GridEWLoot, m_RootMedal, sprLadderIcon, sprLadderLv, m_LblMedalGotGold,
        m_LblMedalGotFood, m_GridTroopsRoot, m_DgpnlTroopsClipPanel, m_ResultRoot, m_ProcessingMask,
        m_NormalResultElements, m_SingleResultElements, m_EmpireChallengeResultElements,
        m_EmpireWarResultElements, m_LootRoot, m_EmpireChallengeLootRoot, m_TsfBtnReturnHome,
        m_GOBtnShare, mCenterGrid, m_WorldResultElements, m_LblWorldGotFood, m_LblWorldGotGold,
        m_LblWorldWarAchieve, m_LblWorldExploitAchieve, hintRef, m_StarAnimation,
        m_AnimationDuration, txtNickname, txtLevel, chestUI);
  HANDLERS(OnReturnHomeClick);
}

DESCRIBE(ResultUI::UIChestAwards) { FIELDS(uiRoot, psGlow, chestIcons, txtGold, txtOil); }

using Conf::LangMappingKeys;

namespace {

Static<bool> needAsyncRes_;  // the way home waits for the player's new resources

// Dereferences battleData unchecked, so a battle must have been recorded in PlayerManager before
// anything here asks for the chest.
const BattleData& record() { return *PlayerManager::instance()->battleData; }

// Reads a table by stars or level and holds the place within its ends: for {10, 20, 30}, place 5
// gives 30 and place -1 gives 10. An empty table gives 0.
template <class T>
int at(const std::vector<T>& values, int place) {
  return values.empty() ? 0 : values[num::clamp(place, 0, static_cast<int>(values.size()) - 1)];
}

// Parts left unset in the layout are skipped, so callers need no check of their own.
void show(const Ref<Node>& part, bool on) {
  if (part) part->active(on);
}

// Gold and food that a league adds to the loot.
std::pair<int, int> medalGains(const std::shared_ptr<SearchOpponentEvent_MedalAward>& award,
                               int stars) {
  if (!award || !award->extra_award) return {};
  // The rate is a percentage chosen by the stars, and the division drops fractions: 500 gold at
  // rate 25 adds 125, but 3 gold at that rate adds 0.
  const int rate = at(award->star_rates, stars);
  return {award->extra_award->gold * rate / 100, award->extra_award->oil * rate / 100};
}

}  // namespace

void ResultUI::onWake() { hintRef.Init(TexNames, HintStrKeys); }

// Brings the screen to a neutral state before an Init fills it. All result groups, the medal part
// and the chest are hidden here, so each Init has to show what it needs afterwards, or parts of
// the previous battle's kind would stay hidden or mix with the new ones.
void ResultUI::OpenCommon(const std::string& text, int stars, const Cards& cards) {
  Open(true);
  for (const auto& group :
       {m_NormalResultElements, m_WorldResultElements, m_SingleResultElements,
        m_EmpireChallengeResultElements, m_EmpireWarResultElements, m_RootMedal}) {
    show(group, false);
  }
  // Star nodes and their full sizes are read only on the first opening. The animation changes
  // those scales, so reading them again after an interrupted run could take a half-grown star for
  // the full size.
  if (mTsfPlayStars.empty()) {
    for (const Ref<Image>& star : m_ArrSprStar) {
      mTsfPlayStars.emplace_back(&star->node());
      mPlayStarFinalScale.push_back(star->node().localScale());
    }
  }
  m_LblResultText->text(text);
  for (const Ref<Node>& star : mTsfPlayStars) star->active(false);
  TakeCards(cards);
  QuvMusicManager& music = *QuvMusicManager::instance();
  music.StopBGM();
  music.PlaySE(stars < 1 ? "22-Lose" : "21-Win");
  show(m_GOBtnShare, Conf::GameSettingsConfManager::Instance()->HasShared());
  const auto& opponent = PlayerManager::instance()->Opponent;
  txtNickname->text(opponent ? opponent->GetNickName() : "");
  txtLevel->text(opponent ? std::to_string(QELUtility::PlayerExp2Level(opponent->GetExp())) : "");
  if (mCenterGrid) mCenterGrid->Reposition();
  // Zero stars always hides the chest; ShowAttack brings it back when the battle earned one.
  chestUI.RefreshUI(0);
  // The handler uses nothing of this screen, so it is registered without tying it to the screen's
  // lifetime.
  QuvData::HeroSoulManager::Instance()->SetHeroSoulDelegate(
      {Owner::always(), [](const auto& reply) { QuvUI::UIHeroSoulGifts::Open(reply); }});
}

// Cards of the previous result are destroyed before the new ones are hung into the grid. The list
// is kept afterwards because CountHeroes looks through it.
void ResultUI::TakeCards(const Cards& cards) {
  for (const auto& card : std::exchange(mTroopCards, cards)) {
    if (card) card->node().destroy();
  }
  for (const auto& card : mTroopCards) {
    if (!card) continue;
    card->node().parent(&m_GridTroopsRoot->node(), false);
    card->node().localPosition({});
    card->SetLayer("Pop");
    card->node().active(true);
  }
  m_GridTroopsRoot->layout();
}

// Prepares the count without starting it; onFrame waits for mResultUpdated. Amounts and labels are
// paired by position, so both lists need the same order and length.
void ResultUI::InitAnimation(int stars, int damage, std::vector<int> gots,
                             std::vector<Ref<Label>> labels) {
  // More stars than the layout has nodes for are cut off, which keeps every later index into the
  // star lists valid.
  mStarCount = std::min(stars, static_cast<int>(mTsfPlayStars.size()));
  // A defeat still gets the time of one star, so that damage and loot can count up. With 0.5
  // seconds for each star, three stars take 1.5 seconds and none takes 0.5.
  mTotalTime = m_AnimationDuration * static_cast<float>(std::max(stars, 1));
  mTime = 0;
  mResourceGots = std::move(gots);
  mResourceGotLabels = std::move(labels);
  mTotalDamage = damage;
  mAnimationFinished = false;
  ShowStar(0);
  enabled(true);
}

// Makes the star at this index the one that grows. Past the last earned star the node becomes
// null, which is how UpdateStars knows that nothing is left to do.
void ResultUI::ShowStar(int index) {
  mPlayStarIndex = index;
  mTsfPlayStar = index < mStarCount ? mTsfPlayStars[index] : nullptr;
  if (!mTsfPlayStar) return;
  mTsfPlayStar->active(true);
  // Transparent from the start, or the star would be seen before UpdateStars first sets its size.
  m_ArrSprStar[index]->alpha(0);
}

void ResultUI::onFrame() {
  QuvUIBase::onFrame();
  // Time does not run while a reply is awaited, so the player misses none of the animation.
  if (!mResultUpdated || mAnimationFinished) return;
  mTime += Clock::frameTime();
  if (mTime <= mTotalTime) {
    UpdateStars();
    UpdateTexts(mTime / mTotalTime);
    return;
  }
  // The last step sets exact end values instead of relying on a frame that hits the total time
  // precisely.
  mAnimationFinished = true;
  for (int i = mPlayStarIndex; i < mStarCount; ++i) {  // a long frame may have skipped some
    mTsfPlayStars[i]->active(true);
    mTsfPlayStars[i]->localScale(mPlayStarFinalScale[i]);
    m_ArrSprStar[i]->alpha(1);
  }
  UpdateTexts(1);
}

void ResultUI::UpdateStars() {
  if (!mTsfPlayStar) return;
  // Progress of the current star alone, from 0 to 1. With 0.5 seconds for each star and 0.8
  // seconds gone, 1.6 stars' worth has passed, so the star at index 1 stands at 0.6.
  const float share =
      num::clamp(mTime / m_AnimationDuration - static_cast<float>(mPlayStarIndex), 0.0f, 1.0f);
  const Vec3 full = mPlayStarFinalScale[mPlayStarIndex];
  // At the end the size is exactly the stored one, whatever value the curve finishes on.
  const float zoom = share < 1 ? m_StarAnimation.at(share) : 1;
  mTsfPlayStar->localScale({full.x * zoom, full.y * zoom, 1});
  m_ArrSprStar[mPlayStarIndex]->alpha(share);
  // Only one star moves on in a frame; onFrame completes those left over when the time is up.
  if (share >= 1) ShowStar(mPlayStarIndex + 1);
}

void ResultUI::UpdateTexts(float part) {
  const auto counted = [part](int all) {
    // The full amount bypasses the float, which cannot hold every integer above 16,777,216, so the
    // final number is exact.
    return part < 1 ? num::toInt(static_cast<float>(all) * part) : all;
  };
  m_LblOverallDamageText->text(
      labelled(LangMappingKeys::IRT_OVERALLDAMAGE(), fmt::format("{}%", counted(mTotalDamage))));
  for (std::size_t i = 0; i < mResourceGots.size(); ++i) {
    mResourceGotLabels[i]->text(std::to_string(counted(mResourceGots[i])));
  }
}

// Besides revealing the result, this releases the animation in onFrame through mResultUpdated.
void ResultUI::ShowResult() {
  show(m_ResultRoot, true);
  show(&m_DgpnlTroopsClipPanel->node(), true);
  mResultUpdated = true;
  show(m_ProcessingMask, false);
}

// The reply decides what is shown; it mostly comes before anybody misses it.
void ResultUI::AwaitReply() {
  show(m_ResultRoot, false);
  mResultUpdated = false;
  run(ShowMaskLater());
}

// Gives the reply one second before the mask appears. If ShowResult has made the result visible by
// then, the mask stays away and a quick reply causes no flicker.
Routine ResultUI::ShowMaskLater() {
  show(m_ProcessingMask, false);
  co_await seconds(1);
  if (!m_ResultRoot->active()) show(m_ProcessingMask, true);
}

// The league's gains are counted up along with the loot, but their labels become visible only if
// ShowAttack finds the award worth showing.
void ResultUI::Init(const std::string& text, int damage, int stars, int gold, int food, int achieve,
                    const Cards& cards,
                    const std::shared_ptr<SearchOpponentEvent_MedalAward>& award) {
  OpenCommon(text, stars, cards);
  const auto [medalGold, medalFood] = medalGains(award, stars);
  InitAnimation(stars, damage, {gold, food, achieve, medalGold, medalFood},
                {m_LblNormalGotGold, m_LblNormalGotFood, m_LblNormalGotAchieve, m_LblMedalGotGold,
                 m_LblMedalGotFood});
  show(m_NormalResultElements, true);
  ShowAttack(stars, achieve, award);
  if (stars < 1) hintRef.SetHint(1);
}

// Takes as many numbers as the campaign's overload and differs from it only by the award at the
// end, so a mixed-up order of numbers is not caught when compiling.
void ResultUI::Init(const std::string& text, int damage, int stars, int gold, int food,
                    int worldPoint, int exploitPoint, const Cards& cards,
                    const std::shared_ptr<SearchOpponentEvent_MedalAward>& award) {
  OpenCommon(text, stars, cards);
  const auto [medalGold, medalFood] = medalGains(award, stars);
  InitAnimation(stars, damage, {gold, food, worldPoint, exploitPoint, medalGold, medalFood},
                {m_LblWorldGotGold, m_LblWorldGotFood, m_LblWorldWarAchieve,
                 m_LblWorldExploitAchieve, m_LblMedalGotGold, m_LblMedalGotFood});
  show(m_WorldResultElements, true);
  ShowAttack(stars, worldPoint, award);
}

// What all attacks on players have in common.
void ResultUI::ShowAttack(int stars, int points,
                          const std::shared_ptr<SearchOpponentEvent_MedalAward>& award) {
  constexpr int attacksWithPoints = 22;
  // Passes on the player's gold and food as they stand at this moment, not the loot of the battle.
  if (Conf::GameSettingsConfManager::Instance()->HasCheckGoldFood()) {
    SnsGlobal::instance()->BattleLoot(player().GetGold(), player().GetFood());
  }
  ShowResult();
  // Without points there is no achievement update to make, so the flag is set right here.
  // OnReturnHomeClick would otherwise hold the player back after a recorded battle.
  if (points != 0) {
    PlayerManager::instance()->UpdateRecAchievements({attacksWithPoints}, false);
  } else {
    *SetRoleVatEvent::sReceived = true;
  }
  const auto [gold, food] = medalGains(award, stars);
  const bool gains = gold > 0 || food > 0;
  // A win with an award shows the league even if it adds nothing, except in a world battle, where
  // at least some gold or food is needed. Each of the two rows is then hidden separately when its
  // gain is 0.
  const bool rewarded = award && award->extra_award && stars >= 1 &&
                        (gains || !SnsGameManager::instance()->isWorldBattle);
  show(m_RootMedal, rewarded);
  if (rewarded) {
    QuvUIUtility::SetLadderIcons(sprLadderIcon, sprLadderLv, award->ladder);
    m_LblMedalGotGold->node().parent()->active(gold > 0);
    m_LblMedalGotFood->node().parent()->active(food > 0);
  }
  if (record().ExtraChest) chestUI.RefreshUI(stars);
}

// The campaign's loot is limited to the free storage at the start of the battle, and those limited
// amounts are both shown and sent.
void ResultUI::Init(const std::string& text, int damage, int stars, int gold, int food,
                    int startGold, int startFood, const Cards& cards) {
  OpenCommon(text, stars, cards);
  const bool tutorial = TutRoot::sTutorialMode();
  if (tutorial) {
    const Vec3 place = m_TsfBtnReturnHome->localPosition();
    // With the share button hidden, the way home moves to the middle; CloudFadeInEnd undoes this.
    m_TsfBtnReturnHome->localPosition({0, place.y, place.z});
    show(m_GOBtnShare, false);
  }
  // Room is counted from the gold before the battle: with a maximum of 1000, a start of 900 and
  // 250 looted, 100 is taken. The inner max keeps the upper bound from going negative when the
  // start already exceeds the maximum.
  const int takenGold = num::clamp(gold, 0, std::max(0, player().GetGoldMax() - startGold));
  const int takenFood = num::clamp(food, 0, std::max(0, player().GetFoodMax() - startFood));
  InitAnimation(stars, damage, {takenGold, takenFood}, {m_LblSingleGotGold, m_LblSingleGotFood});
  show(m_SingleResultElements, true);
  const auto& stage = SnsGameManager::instance()->challenge;
  // This stage ends here: no request is sent, the stored gold and food are not set back, and no
  // heroes are counted.
  if (stage && stage->m_StageId == "Tutorial") {
    player().NeedUpdateGold = player().NeedUpdateFood = true;  // no reply will bring it
    return ShowResult();
  }
  // Hiding has to come before the request goes out, since it would otherwise cover a result that a
  // reply had already revealed.
  AwaitReply();
  // Not marked for the upload, which would undo what the server adds for this result.
  player().InitGold(startGold);
  player().InitFood(startFood);
  SendStageResult(damage, stars, takenGold, takenFood);
  if (stars > 0 && !tutorial) CountHeroes();
}

// The configuration row decides the route. Without one, the stage itself goes with the request; a
// row of the Skin category is handled by the script module, which alone is given the damage; other
// rows go out as a single map result.
void ResultUI::SendStageResult(int damage, int stars, int gold, int food) {
  const auto& row = SnsGameManager::instance()->nChallengeCfg;
  if (!row) {
    askBackendForAnyAnswer(std::make_shared<SinglePlayEvents::UpdateLevelData>(
        gold, food, stars, SnsGameManager::instance()->challenge));
  } else if (row->category == Conf::DungeonSK::Skin) {
    QuvLua::QelCsProxy::Instance()->CallModuleMethod("UiSkin.SkinLuaProxy", "OnBattleResult",
                                                     {damage, stars, gold, food});
  } else {
    askBackendForAnyAnswer(requestWith<SinglePlayEvents::SetSingleMapData>(row, gold, food, stars));
  }
}

// Adds one for each hero card, so two heroes in a battle count twice. It relies on TakeCards
// having stored this battle's cards.
void ResultUI::CountHeroes() {
  constexpr int stages = 20;
  for (const auto& card : mTroopCards) {
    if (card && isHero(card->GetItemId())) {
      home::addToAchievement(Achievement::HeroesInBattle, 1);
    }
  }
  PlayerManager::instance()->UpdateRecAchievements({stages}, false);
}

namespace {

// What the storages have room for.
int withRoom(Resource resource, int amount) {
  constexpr int usualGems = 10;
  // Gems have no storage to compare with. Their limit applies to each result and comes from the
  // settings, where a value below 1 means 10.
  const int gems = Conf::GameplayConfManager::Instance()->GetConfField("MaxRobGem");
  int room = 0;
  if (resource == RESOURCE_Gold) room = player().GetGoldMax() - player().GetGold();
  if (resource == RESOURCE_Food) room = player().GetFoodMax() - player().GetFood();
  if (resource == RESOURCE_Iron) room = player().GetIronMax() - player().GetIron();
  if (resource == RESOURCE_Diamond) room = gems < 1 ? usualGems : gems;
  // With 950 of 1000 gold held, a loot of 200 gives 50; full storage gives 0. A resource not
  // listed above has no room and also gives 0.
  return num::clamp(amount, 0, std::max(0, room));
}

}  // namespace

// A challenge yields a single resource. The label counts up the amount that fits, and the same
// amount is sent.
void ResultUI::Init(const std::string& text, int damage, int stars, Resource resource, int value,
                    const Cards& cards) {
  OpenCommon(text, stars, cards);
  m_SprECResourceGotIcon->picture(QuvUIUtility::ConvertResourceType2Constant(resource));
  m_SprECResourceGotIcon->naturalSize();
  const int taken = withRoom(resource, value);
  InitAnimation(stars, damage, {taken}, {m_LblECResourceGotValue});
  show(m_EmpireChallengeResultElements, true);
  AwaitReply();
  // Spreads the one amount over the separate fields of the request: 50 food becomes 50 for food
  // and 0 for the others.
  const auto only = [&](Resource kind) { return kind == resource ? taken : 0; };
  const int gold = only(RESOURCE_Gold), food = only(RESOURCE_Food), gems = only(RESOURCE_Diamond);
  // A configuration row takes precedence; the stage is used only when there is none.
  if (const auto& row = SnsGameManager::instance()->nChallengeCfg) {
    askBackendForAnyAnswer(requestWith<SinglePlayEvents::SetEmpireChallengeData>(
        gold, food, only(RESOURCE_Iron), gems, stars, row->challenge_id));
  } else if (const auto& stage = SnsGameManager::instance()->challenge) {
    askBackendForAnyAnswer(
        std::make_shared<EmpireChallengeEvents::UpdateResult>(gold, food, gems, stars, stage));
  }
}

void ResultUI::Init(const std::string& text, int damage, int stars, const Cards& cards) {
  OpenCommon(text, stars, cards);
  const auto& war = EWarEvent::Data::sInstance();
  // The war's multiple is applied before showing and reporting, so three stars at a multiple of 2
  // count as 6. Without war data the result is 0.
  const int won = war ? stars * war->mStarMultiple : 0;
  InitAnimation(stars, damage, {won}, {m_LblEWStar});
  show(m_EmpireWarResultElements, true);
  AwaitReply();
  askBackendForAnyAnswer(std::make_shared<EWarEvent::ReportAttackResult>(won));
}

// A failed reply takes the same path as a tap on the button, including its checks.
void ResultUI::ResultCome(bool ok) { ok ? ShowResult() : OnReturnHomeClick(); }

// Loot is placed only after a good reply, in the slot and root that belong to the kind of battle.
void ResultUI::ResultCome(bool ok, const std::shared_ptr<Inv::Item>& loot) {
  ResultCome(ok);
  if (!ok) return;
  const bool empire = SnsGameManager::instance()->IsEmpireChallenge();
  Ref<UIItemRef>& slot = empire ? mEmpireChallengeLootRef : mLootRef;
  // The slot is emptied even if no new loot follows, so it never keeps pointing at a destroyed
  // item.
  if (slot) std::exchange(slot, nullptr)->node().destroy();
  if (loot) slot = NewItem(loot, empire ? m_EmpireChallengeLootRoot : m_LootRoot);
}

void ResultUI::ResultCome(bool ok, const std::vector<std::shared_ptr<Inv::Item>>& loots) {
  ResultCome(ok);
  if (ok) ShowItems(loots, &m_GridEWLoot->node());
}

// May return null when no item view could be made; ShowItems leaves such items out of its list.
Ref<UIItemRef> ResultUI::NewItem(const std::shared_ptr<Inv::Item>& item, Node* root) {
  const auto made = ItemDataManager::Instance()->createTemporaryUIItemRef(item, root, nullptr);
  if (!made) return made;
  made->refresh();
  made->ShowAddStack();  // not what the bag holds of it by now
  return made;
}

// Replaces the whole list: the old views are destroyed first, so an empty list of items simply
// clears it.
void ResultUI::ShowItems(const std::vector<std::shared_ptr<Inv::Item>>& items, Node* root) {
  for (const auto& old : std::exchange(mEmpireWarLootRefList, {})) {
    if (old) old->node().destroy();
  }
  for (const auto& item : items) {
    if (const auto made = NewItem(item, root)) mEmpireWarLootRefList.push_back(made);
  }
  m_GridEWLoot->Reposition();
}

void ResultUI::SetLootItems(const std::vector<std::shared_ptr<Inv::Item>>& items) {
  ClearLootItems();
  ShowItems(items, m_LootRoot);
}

void ResultUI::ClearLootItems() {
  ShowItems({}, m_LootRoot);
  // The single loot item is only hidden here. It is destroyed when the next reply with loot needs
  // its slot.
  if (mLootRef) mLootRef->node().active(false);
}

void ResultUI::SetAsyncRes(bool flag) {
  const auto& chest = record().ExtraChest;
  // Waiting can begin only if the battle has a chest with a state above 0. Ending the wait is
  // always allowed.
  if (flag && (!chest || chest->chest_state <= 0)) return;
  // Setting the same value again does nothing, so the mask is shown and hidden strictly in turn.
  if (std::exchange(*needAsyncRes_, flag) == flag) return;
  if (flag) {
    ProcessingMask::Show();
  } else {
    ProcessingMask::Hide();
  }
}

// Only once the server has told what was in the chest, and confirmed the last of the battle: until
// then the player taps again.
void ResultUI::OnReturnHomeClick() {
  if (UIState() == State::Closing) return;  // the clouds that open show the city already
  if (*needAsyncRes_) return UiCamera::unheard()("the chest is still being counted");
  hintRef.HideHint();
  if (BattleKind::now().isRecorded && !*SetRoleVatEvent::sReceived)
    return UiCamera::unheard()("the battle is still being confirmed");
  const auto clouds = CloudFadeUI::instance();
  // The delegate is set before the fade starts, so the end of the fade finds it in place.
  clouds->animEndDelegate = {this, &ResultUI::CloudFadeInEnd};
  clouds->FadeIn();
}

// Runs when the clouds have closed, so moving the buttons and clearing the loot happen behind
// them.
void ResultUI::CloudFadeInEnd() {
  if (TutRoot::sTutorialMode()) {
    const Vec3 place = m_TsfBtnReturnHome->localPosition();
    const bool shares = Conf::GameSettingsConfManager::Instance()->HasShared();
    // Puts back what the campaign's Init moved for the tutorial: left of the middle if there is a
    // share button beside it, otherwise in the middle.
    m_TsfBtnReturnHome->localPosition({shares ? -100.0f : 0, place.y, place.z});
    show(m_GOBtnShare, shares);
  }
  ClearLootItems();
  Close(false);
  QuvGameManager::instance()->BattleToBuild();
}

// More stars than the chest's table has entries for give its last entry, as in RefreshUI, so both
// report the same amount.
int ResultUI::GetChestGold(int stars) const {
  return record().ExtraChest ? at(record().ExtraChest->chest_golds, stars) : 0;
}

int ResultUI::GetChestOil(int stars) const {
  return record().ExtraChest ? at(record().ExtraChest->chest_oils, stars) : 0;
}

// The chest appears only for a win with a chest state above 0; in all other cases the root is
// hidden and the glow stopped.
void ResultUI::UIChestAwards::RefreshUI(int stars) {
  const auto& chest = record().ExtraChest;
  const bool won = stars > 0 && chest && chest->chest_state > 0;
  show(uiRoot, won);
  if (psGlow) won ? psGlow->play() : psGlow->stop();
  if (!won) return;
  const int last = static_cast<int>(chestIcons.size()) - 1;
  // States count from 1 and icons from 0, so state 1 lights the first icon. A state beyond the
  // icons lights the last: with three icons, state 5 shows the third.
  for (int i = 0; i <= last; ++i) show(chestIcons[i], i == std::min(chest->chest_state - 1, last));
  if (txtGold) txtGold->text(std::to_string(at(chest->chest_golds, stars)));
  if (txtOil) txtOil->text(std::to_string(at(chest->chest_oils, stars)));
}
