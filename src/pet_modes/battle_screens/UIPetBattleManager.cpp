/*
 * Runs the HUD of a pet battle, filling army cards from the scene's military list and skill cards
 * from the pets in the battle data. Open does both and then registers the screen as army listener
 * of the active dungeon or PvP scene. A tap on an army card selects a pet in the battle data or
 * creates an avatar, and the scene's dispatch and destroy calls come back by id to update the
 * card. Close only hides the screen, while ClearCards destroys it and brings the usual battle
 * cards back.
 */
#include "pet_modes/battle_screens/UIPetBattleManager.h"

#include "alliance/guild/GuildInfoData.h"
#include "battle_session/hud/BattleUI.h"
#include "battle_session/replay/BattleData.h"
#include "config/units/AvatarConf.h"
#include "config/units/AvatarConfManager.h"
#include "engine/anim/ClipPlayer.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/Slider.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/effects_and_sound/QuvMusicManager.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/QuvGameManager.h"
#include "heroes/data/SkinDungeonArmyHelper.h"
#include "inventory/items/ItemConfig.h"
#include "pet_modes/battle/PetPvpScenemanager.h"
#include "pet_modes/battle/PetReplayManager.h"
#include "pet_modes/battle_screens/BesideHud.h"
#include "pet_modes/battle_screens/UIPetSceneCinematics.h"
#include "pet_modes/battle_screens/UIPetSkillCard.h"
#include "pet_modes/battle_screens/UIPetTutControl.h"
#include "pets/collection/PetManager.h"
#include "pets/fighting/PetData.h"
#include "pets/fighting/UIQelPet.h"
#include "ui/windows/QuvUIUtility.h"

namespace QelPet {

DESCRIBE(UIPetBattleManager, Component, IPetCardLister, SoldierCard_Camp::ISoldierCardSelect,
         PetDungeonScenemanager::IArmyDispatch) {
  PARTS(UIRaidProgress, txtRaidBossHp, txtBossRate, txtLeftTime, mAnimShake, cPetCardRoot, cBossSe,
        selCardBox, pfbSoldier, mAnim);
  HANDLERS(OnAccClick);
}

static BattleData& battle() { return *PlayerManager::instance()->battleData; }

// The cards of ordinary battles make room for those of this screen.
static void showUsualCards(bool shown) {
  const Node& hud = QuvGameManager::instance()->battleUI->node();
  for (const char* const name : {"AnchorBC", "AnchorBCClip"}) {
    if (Node* const group = hud.find(name)) group->active(shown);
  }
}

Ref<UIPetBattleManager> UIPetBattleManager::Instance() { return *live<UIPetBattleManager>; }

Ref<UIPetBattleManager> UIPetBattleManager::Open() {
  // A replay has no such HUD, so callers must expect null.
  if (PetReplayManager::Instance()->InReplaying()) return nullptr;
  // This has to be read before the screen opens, because afterwards there is a live one in any
  // case. Only a new screen hides the selection box here.
  const bool isNew = !*live<UIPetBattleManager>;
  const auto screen = openBesideHud<UIPetBattleManager>("UIPetBattleManager");
  if (isNew) screen->selCardBox->active(false);
  screen->node().active(true);
  screen->InitArmyCards();
  screen->InitPetSkillCards();
  screen->SetArmyDispatchEvent();
  Clock::scale(1);
  return screen;
}

void UIPetBattleManager::Close() {
  // Open and Close both return to normal speed, so the double speed set by OnAccClick does not
  // outlast the battle.
  Clock::scale(1);
  if (*live<UIPetBattleManager>) (*live<UIPetBattleManager>)->node().active(false);
}

// InitArmyCards hid the usual cards, and they come back here, not in Close. Without a live screen
// nothing happens.
void UIPetBattleManager::ClearCards() {
  const Ref<UIPetBattleManager> screen = *live<UIPetBattleManager>;
  if (!screen) return;
  screen->DropArmyCards();
  showUsualCards(true);
  screen->node().destroy();
}

void UIPetBattleManager::DropArmyCards() {
  for (const auto& [id, card] : soldierDict) {
    // The cards go at once, because InitArmyCards puts new ones under the same parent right
    // afterwards.
    if (card) card->node().destroyNow();
  }
  soldierDict.clear();
}

void UIPetBattleManager::InitArmyCards() {
  DropArmyCards();
  SetBackAndArmyList(true);
  // The template stays hidden in the row; FillSoldierCards switches each copy on.
  pfbSoldier->node().active(false);
  FillSoldierCards(pfbSoldier->node().parent(), pfbSoldier, this, soldierDict);
  showUsualCards(false);
}

void UIPetBattleManager::InitPetSkillCards() {
  Node* const row = node().find(cPetCardRoot);
  // The skill cards are part of the screen's layout and are collected once; later calls reuse the
  // list.
  if (mCards.empty() && row) {
    for (UIPetSkillCard* const card : row->allBelow<UIPetSkillCard>(true))
      mCards.emplace_back(card);
  }
  // SetPetSkillCard touches only cards that have a matching pet, so a card whose pet is gone would
  // otherwise keep its old data.
  for (const auto& card : mCards) card->ClearData();
  for (const auto& pet : battle().BattlePets()) SetPetSkillCard(pet);
}

// One scene at most gets the listener, with the dungeon tried first. In a scene of another kind
// nothing is registered.
void UIPetBattleManager::SetArmyDispatchEvent() {
  if (const auto dungeon = QELCamera::ActiveScene<PetDungeonScenemanager>()) {
    dungeon->AddArmyListenr(this);
  } else if (const auto pvp = QELCamera::ActiveScene<PetPvpScenemanager>()) {
    pvp->AddArmyListenr(this);
  }
}

// Looks for the ready-made card whose emMode equals the pet's eMode. No card is created, so a pet
// without a matching one is left out.
void UIPetBattleManager::SetPetSkillCard(const std::shared_ptr<PetData>& pet) {
  if (!pet->friend_ || !pet->InRunning()) return;
  const auto card =
      std::ranges::find_if(mCards, [&](const auto& one) { return one->emMode == pet->eMode; });
  if (card == mCards.end()) return;
  (*card)->SetData(pet);
  (*card)->SetCardLister(this);
  (*card)->SetSkillControlUI();
}

// Follows the raid boss's hit points and touches the widgets only when they have changed. Outside
// raids mRaidBoss is null and the method ends at once.
void UIPetBattleManager::onFrame() {
  const Ref<UIQelPet> boss = mRaidBoss ? mRaidBoss->UiPet() : nullptr;
  if (!boss || boss->curHP() == mLastHp) return;
  mLastHp = boss->curHP();
  // The lower bound of 1 prevents a division by zero while the total is 0. With 2500 of 10000 left
  // this gives 0.25; the bar and label then show what CalculateBossHpStepVal makes of it, so a
  // result of 0.4 reads 40.00%.
  const float left = float(mLastHp) / float(std::max(boss->totalHP(), 1));
  const float shown = PetManager::Instance()->CalculateBossHpStepVal(left);
  txtRaidBossHp->value(shown);
  txtBossRate->text(fmt::format("{:.2f}%", shown * 100));
  // A shake that is still playing is not started again when hits follow quickly.
  if (mAnimShake && !mAnimShake->playing()) mAnimShake->play();
}

// A skill card casts by itself.
void UIPetBattleManager::OnPetCardClick(UIPetCard* /*card*/) {}

void UIPetBattleManager::OnSoldierCardSelected(SoldierCard_Camp* card, Vec3 position) {
  const int id = card->GetItemId();
  // This comes before UnSelect, so a tap on a card that is not allowed leaves the current
  // selection as it is.
  if (mRequiredAid != -1 && id != mRequiredAid) return;
  // The old pet is dropped first; when a troop, spell or hero is taken, no pet stays selected.
  UnSelect();
  if (isPet(id)) {
    const auto pet = battle().SetSelectedBattlePet(id);
    if (pet && pet->eMode == PetItem_EmbattleMode::Main) {
      UIPetSceneCinematics::SendCinematicsEvent(int(CinematicsEventSk::ClickMainPet));
    }
  } else {
    QuvGameManager::instance()->CreateAvatar(card);
  }
  selCardBox->active(true);
  selCardBox->position(position);
  // The position taken from the card can bring a depth of its own, so the local z is put back to 0
  // to keep the box in the plane of its parent.
  const Vec3 place = selCardBox->localPosition();
  selCardBox->localPosition({place.x, place.y, 0});
}

// Ids without a card are ignored. The count is updated for pets and for other units alike.
void UIPetBattleManager::OnArmyDispatch(int id, int count) {
  const Ref<SoldierCard_Camp> card = soldierDict.get(id);
  if (!card) return;
  const auto pet = isPet(id) ? battle().GetSelectedBattlePet(id) : nullptr;
  if (pet && pet->CanControl()) card->armyGrayScale = 0;  // it can be sent on
  card->UpdateCount(count);
}

// Only the cards of pets turn grey here; those of other units are not touched.
void UIPetBattleManager::OnArmyDestroy(int id, int /*count*/) {
  const Ref<SoldierCard_Camp> card = soldierDict.get(id);
  if (card && isPet(id)) card->ForceSetGray();
}

void UIPetBattleManager::UnSelect() {
  battle().SelPet = nullptr;
  selCardBox->active(false);
}

void UIPetBattleManager::InitUIRaid(const std::shared_ptr<PetData>& boss) {
  const bool raid = PetManager::Instance()->IsRaid();
  QuvUIUtility::SetUiGameObject(&node(), "BR/Faster", true);  // time runs faster for bosses only
  // Cleared before the raid test, so that a boss from an earlier battle cannot go on driving
  // onFrame.
  mRaidBoss = nullptr;
  UIRaidProgress->active(raid);
  if (!raid) return;
  mAnimShake = UIRaidProgress->get<ClipPlayer>();
  QuvGameManager::instance()->battleUI->SetStarUis(false);
  mRaidBoss = boss;
  // Real hit points differ from -1, so the next onFrame fills the bar and label even if the boss
  // is unhurt.
  mLastHp = -1;
}

void UIPetBattleManager::UpdateBattleElapseTime(int seconds) {
  // The label is written only when the second changes, however often this is called.
  if (seconds == mLastTime) return;
  mLastTime = seconds;
  txtLeftTime->text(QELUtility::ConvertToString(seconds));
}

void UIPetBattleManager::PlayBossHint() {
  if (mAnim) mAnim->play();
  QuvMusicManager::instance()->PlaySE(cBossSe);
}

void UIPetBattleManager::SetBackAndArmyList(bool show) {
  // What is switched lies three levels above the card template, so moving pfbSoldier in the layout
  // changes what gets hidden.
  pfbSoldier->node().parent()->parent()->parent()->active(show);
}

// Goes by the mode of the pet's item, not by eMode, and takes only running pets. Null if the slot
// has none.
std::shared_ptr<PetData> UIPetBattleManager::GetPetData(PetItem_EmbattleMode slot) const {
  for (const auto& pet : battle().BattlePets()) {
    if (pet->InRunning() && pet->item && pet->item->EmMode() == slot) return pet;
  }
  return nullptr;
}

// Unlike GetPetData, this also finds pets that are not running.
std::shared_ptr<PetData> UIPetBattleManager::GetPetDataById(const std::string& petId) const {
  for (const auto& pet : battle().BattlePets()) {
    if (pet->item && pet->item->pet_id == petId) return pet;
  }
  return nullptr;
}

Ref<UIPetSkillCard> UIPetBattleManager::GetCard(const PetData* pet) const {
  for (const auto& card : mCards) {
    const auto shown = card->CurData();
    if (shown && shown->objectID == pet->objectID) return card;
  }
  return nullptr;
}

// Army cards are keyed by unit id, which for a pet is its objectID. Null if the slot is empty or
// the pet has no card.
Ref<SoldierCard_Camp> UIPetBattleManager::GetPetCardByEmbattle(PetItem_EmbattleMode slot) const {
  const auto pet = GetPetData(slot);
  return pet ? soldierDict.get(pet->objectID) : nullptr;
}

void UIPetBattleManager::ShowTut() { UIPetTutControl::ShowTut(&node()); }

void UIPetBattleManager::CompleteTut() { UIPetTutControl::SetComplete(&node()); }

void UIPetBattleManager::OnAccClick(Node* button) {
  const auto dungeon = QELCamera::ActiveScene<PetDungeonScenemanager>();
  // The speed can be changed only in the boss phase of a dungeon; in PvP battles the button does
  // nothing.
  if (!dungeon || dungeon->DPhase() != DungeonPhase::Boss) return;
  Clock::scale(Clock::scale() > 1 ? 1 : 2);
  // The value follows the new speed: 1.0 at double speed and 0.5 at normal speed.
  QuvUIUtility::SetSpriteGray(button, Clock::scale() * 0.5f, false);
}

namespace {

// What a card shows besides its id. A level of 0 stands for units that have none to show.
struct CardLook {
  int count = 0, level = 0;
  std::string icon;
};

// Derives count, level and icon from the kind of unit. The castle is tested first and counts as 1,
// whatever the list says; heroes and spells take their enum name without its prefix as icon, so
// HID_Abc would give Abc.
CardLook lookOf(HighLimitSceneManger& scene, int id, int count) {
  const PlayerData& player = ::player();
  const std::string name = enumText(QELObjectID(id));
  if (id == BID_SmallCastle) {
    return {1, 0, QuvUIUtility::cBannerPrefix + std::to_string(player.GuildInfo->BannerId)};
  }
  if (isHero(id)) return {count, 0, text::replace(name, "HID_", "")};
  if (isSpell(id)) {
    return {count, player.GetSoldierLevel(id), text::replace(name, "TMID_", "")};
  }
  if (isPet(id)) {
    const auto pet = PlayerManager::instance()->battleData->GetSelectedBattlePet(id);
    const auto row = pet && pet->item ? pet->item->ItCf() : nullptr;
    // The higher of the two levels counts, so 3 and 5 show 5. A pet without a configuration row
    // shows level 0 and its enum name as icon.
    return {count, row ? std::max(pet->item->level, pet->item->pet_level) : 0,
            row ? row->sprite : name};
  }
  const auto row = Conf::AvatarConfManager::Instance()->GetConf(QELObjectID(id));
  const auto* lent = QuvData::SkinDungeonArmyHelper::Instance();
  // While a skin army is in use, a unit found in it shows the level given there; otherwise the
  // scene supplies the level.
  const auto lentArmy = lent->IsSkinArmy() ? lent->FindSkinArmy(id) : nullptr;
  return {count, lentArmy ? lentArmy->level : scene.GetBattleAvatarLevel(QELObjectID(id)),
          row ? row->name : ""};
}

// The alliance castle stands between troops and heroes.
int orderOf(int id) { return id == BID_SmallCastle ? HID_Begin - 1 : id; }

}  // namespace

// Makes a card for each unit of the active scene and returns the first in display order, or null
// without a scene or units. An id already in the dictionary gets the new card while the old node
// stays, so callers must drop old cards beforehand, as InitArmyCards does.
Ref<SoldierCard_Camp> UIPetBattleManager::FillSoldierCards(
    Node* root, SoldierCard_Camp* pfb, SoldierCard_Camp_ISoldierCardSelect* selector,
    Dictionary<int, Ref<SoldierCard_Camp>>& cards) {
  const auto scene = QELCamera::ActiveScene<HighLimitSceneManger>();
  if (!scene) return nullptr;
  std::vector<std::pair<int, int>> units;
  for (const auto& [id, count] : scene->military()) units.emplace_back(id, count);
  // Sorts by id except for the castle, which counts as one less than the first hero. If heroes
  // began at 1000, it would sort as 999; a troop with that same key would keep its order relative
  // to it.
  std::ranges::stable_sort(units, {}, [](const auto& unit) { return orderOf(unit.first); });
  Ref<SoldierCard_Camp> first;
  for (const auto& [id, count] : units) {
    SoldierCard_Camp* card = Node::instantiate(pfb, root);
    const CardLook look = lookOf(*scene, id, count);
    card->node().active(true);
    card->SetLayer("QelUI");
    card->Init(selector, id, look.count, look.level, look.icon);
    cards[id] = card;
    if (!first) first = card;
  }
  return first;
}

}  // namespace QelPet
