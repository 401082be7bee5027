/*
 * Fills a row of soldier cards for a battle, one card for each unit entry of the active scene.
 * FillSoldierCards collects the units, sorts them by orderOf, asks lookOf for the number, level
 * and icon of each, and stores the new cards in the caller's dictionary by id. Where the level
 * comes from depends on the range the id falls in: the player, the battle data, a lent army or the
 * scene. The opened page itself sits in a file-local slot that Instance() reads.
 */
#include "pet_modes/UIPetBattleManager.h"

#include "alliance/GuildInfoData.h"
#include "battle_session/replay/BattleData.h"
#include "config/units/AvatarConf.h"
#include "config/units/AvatarConfManager.h"
#include "engine/object/Node.h"
#include "game/PlayerData.h"
#include "game/PlayerManager.h"
#include "game/QELCamera.h"
#include "heroes/data/SkinDungeonArmyHelper.h"
#include "pets/PetData.h"
#include "pets/PetManager.h"
#include "ui/QuvUIUtility.h"

namespace QelPet {

// File-local, so other files can reach the opened page only through a method such as Instance().
static Static<Ref<UIPetBattleManager>> opened_;

Ref<UIPetBattleManager> UIPetBattleManager::Instance() { return *opened_; }

Ref<UIPetBattleManager> UIPetBattleManager::Open() { NOT_BUILT(); }

void UIPetBattleManager::Close() { NOT_BUILT(); }

void UIPetBattleManager::ClearCards() { NOT_BUILT(); }

void UIPetBattleManager::onDestroy() { NOT_BUILT(); }

void UIPetBattleManager::onFrame() { NOT_BUILT(); }

void UIPetBattleManager::OnPetCardClick(UIPetCard* /*card*/) { NOT_BUILT(); }

void UIPetBattleManager::OnSoldierCardSelected(SoldierCard_Camp* /*card*/, Vec3 /*position*/) {
  NOT_BUILT();
}

void UIPetBattleManager::OnArmyDispatch(int /*id*/, int /*count*/) { NOT_BUILT(); }

void UIPetBattleManager::OnArmyDestroy(int /*id*/, int /*count*/) { NOT_BUILT(); }

void UIPetBattleManager::InitArmyCards() { NOT_BUILT(); }

void UIPetBattleManager::InitPetSkillCards() { NOT_BUILT(); }

void UIPetBattleManager::SetArmyDispatchEvent() { NOT_BUILT(); }

void UIPetBattleManager::SetPetSkillCard(const std::shared_ptr<PetData>& /*pet*/) { NOT_BUILT(); }

void UIPetBattleManager::UnSelect() { NOT_BUILT(); }

void UIPetBattleManager::InitUIRaid(const std::shared_ptr<PetData>& /*boss*/) { NOT_BUILT(); }

void UIPetBattleManager::UpdateBattleElapseTime(int /*seconds*/) { NOT_BUILT(); }

void UIPetBattleManager::PlayBossHint() { NOT_BUILT(); }

void UIPetBattleManager::SetBackAndArmyList(bool /*show*/) { NOT_BUILT(); }

std::shared_ptr<PetData> UIPetBattleManager::GetPetData(PetItem_EmbattleMode /*slot*/) const {
  NOT_BUILT();
}

std::shared_ptr<PetData> UIPetBattleManager::GetPetDataById(const std::string& /*petId*/) const {
  NOT_BUILT();
}

Ref<UIPetSkillCard> UIPetBattleManager::GetCard(const PetData* /*pet*/) const { NOT_BUILT(); }

Ref<SoldierCard_Camp> UIPetBattleManager::GetPetCardByEmbattle(
    PetItem_EmbattleMode /*slot*/) const {
  NOT_BUILT();
}

void UIPetBattleManager::ShowTut() { NOT_BUILT(); }

void UIPetBattleManager::CompleteTut() { NOT_BUILT(); }

void UIPetBattleManager::OnAccClick(Node* /*button*/) { NOT_BUILT(); }

namespace {

// What a card shows besides its id. A level of 0 is also what units without a level get, such as
// heroes and the castle.
struct CardLook {
  int count = 0, level = 0;
  std::string icon;
};

// The tests run from top to bottom and the first match returns, so a new id range has to go above
// the general case at the end.
CardLook lookOf(HighLimitSceneManger& scene, int id, int count) {
  const PlayerData& player = *PlayerManager::instance()->Player;
  const std::string name = enumText(QELObjectID(id));
  // The castle shows as 1 whatever count was passed in. Its icon is the banner prefix plus the
  // guild's banner id, so banner 7 gives the prefix followed by "7". GuildInfo must be set for a
  // player who fields it.
  if (id == BID_SmallCastle) {
    return {1, 0, QuvUIUtility::cBannerPrefix + std::to_string(player.GuildInfo->BannerId)};
  }
  // HID_Begin and HID_End are markers and not heroes themselves, so both ends are excluded. The
  // icon is the enum name without "HID_".
  if (id > HID_Begin && id < HID_End) return {count, 0, text::replace(name, "HID_", "")};
  // Troops follow the same pattern, but their level is the player's own level for that soldier.
  if (id > TMID_Begin && id < TMID_End) {
    return {count, player.GetSoldierLevel(id), text::replace(name, "TMID_", "")};
  }
  // Matches 4001 to 4999; 4000 and 5000 go on to the general case. A pet that isn't found, or has
  // no item, gets level 0, and the icon is the full enum name.
  if (id > 4000 && id < 5000) {
    const auto pet = PlayerManager::instance()->battleData->GetSelectedBattlePet(id);
    return {count, pet && pet->item ? pet->item->pet_level : 0, name};
  }
  const auto row = Conf::AvatarConfManager::Instance()->GetConf(QELObjectID(id));
  const auto* lent = QuvData::SkinDungeonArmyHelper::Instance();
  // The lent army is looked up only while a skin army is in use. If it has this id, its level
  // wins; otherwise the scene supplies the level.
  const auto lentArmy = lent->IsSkinArmy() ? lent->FindSkinArmy(id) : nullptr;
  // An id without a configuration row still gets a card, with an empty icon name.
  return {count, lentArmy ? lentArmy->level : scene.GetBattleAvatarLevel(QELObjectID(id)),
          row ? row->name : ""};
}

// The alliance castle stands between troops and heroes.
int orderOf(int id) { return id == BID_SmallCastle ? HID_Begin - 1 : id; }

}  // namespace

// Returns the first card in sorted order, or null if there is no scene or no unit. The dictionary
// isn't cleared: entries for the same ids are overwritten and those for other ids stay.
Ref<SoldierCard_Camp> UIPetBattleManager::FillSoldierCards(
    Node* root, SoldierCard_Camp* pfb, SoldierCard_Camp_ISoldierCardSelect* selector,
    Dictionary<int, Ref<SoldierCard_Camp>>& cards) {
  auto* scene = QELCamera::ActiveScene<HighLimitSceneManger>();
  // Leaves before anything is created, so root and cards are untouched when no such scene is
  // active.
  if (!scene) return nullptr;
  std::vector<std::pair<int, int>> units;
  // Copied into a vector because sorting needs random access, and so that the scene's own
  // collection keeps its order.
  for (const auto& [id, count] : scene->military()) units.emplace_back(id, count);
  // Ascending by id, except for the castle, which counts as HID_Begin - 1. If HID_Begin were 100,
  // the castle would sort as 99: after a troop with id 50 and before a hero with id 101. Equal
  // keys keep the scene's order.
  std::ranges::stable_sort(units, {}, [](const auto& unit) { return orderOf(unit.first); });
  Ref<SoldierCard_Camp> first;
  for (const auto& [id, count] : units) {
    SoldierCard_Camp* card = Node::instantiate(pfb, root);
    const CardLook look = lookOf(*scene, id, count);
    card->node().active(true);
    card->SetLayer("QelUI");
    // Passes look.count and not count, because lookOf may replace the number, as it does for the
    // castle.
    card->Init(selector, id, look.count, look.level, look.icon);
    cards[id] = card;
    if (!first) first = card;
  }
  return first;
}

}  // namespace QelPet
