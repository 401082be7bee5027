// What the window "Upgrade ... to level ...?" of each building promises.
#include "base/buildings/EmpireCastle.h"
#include "base/buildings/TownCenter.h"
#include "base/resources/ResourceCollector.h"
#include "base/resources/ResourceGarage.h"
#include "base/resources/Vault.h"
#include "base/scene/BuildSceneManager.h"
#include "base/scene/MapExtraData.h"
#include "base/scene/ZVGlobalDataManager.h"
#include "base/training/AlchemyFactory.h"
#include "base/training/MilitaryCamp.h"
#include "base/training/TrainingBuilding.h"
#include "base/walls_and_items/DefenseProductiveData.h"
#include "base/walls_and_items/Wall.h"
#include "base/walls_and_items/WallRuneData.h"
#include "base/walls_and_items/WallRuneManager.h"
#include "base_ui/army/SoldierCard_Camp.h"
#include "base_ui/building_info/BuildingInfoAttriBar.h"
#include "base_ui/building_info/BuildingInfoUI.h"
#include "base_ui/building_info/UnlockBuildingCard.h"
#include "base_ui/shared_training/IntegratedTrainingManager.h"
#include "battle/defences/Defence.h"
#include "battle/defences/IConsumer.h"
#include "battle_session/loot/GarageRobComponent.h"
#include "config/buildings/BuildingConfManager.h"
#include "engine/widgets/CheckBox.h"
#include "engine/widgets/Image.h"
#include "game/AtHand.h"
#include "game/buildings/OperateType.h"
#include "game/buildings/ResourceCollectorData.h"
#include "game/objects/MessageRouter.h"
#include "game/player/PlayerData.h"
#include "game/player/Purse.h"
#include "game/scenes/QuvGameManager.h"
#include "heroes/data/HeroData.h"
#include "pets/collection/PetDungeonData.h"
#include "pets/collection/PetManager.h"
#include "pets/towers_and_posts/QelPetTower.h"
#include "pets/towers_and_posts/UISetPetTowerProductive.h"
#include "shop/window/ShopItemCard_Building.h"
#include "shop/window/ShopUI.h"
#include "tests/promises/Promises.h"

namespace {

BuildSceneManager& home() { return *QELCamera::instance()->buildSceneManager(); }

int amountOf(Resource resource) { return Purse::amountOf(player(), resource); }

// As much as stays when more comes in than there is room for.
template <Resource resource>
int stored(QELBuilding& /*storage*/) {
  // Emptied first and then flooded with a billion, so that what remains is the room of the whole
  // home, not of one building. Compared before and after an upgrade, the difference is what the
  // building has added.
  home().ChangeResource(resource, -amountOf(resource));
  home().ChangeResource(resource, 1'000'000'000);
  return amountOf(resource);
}

template <int seconds>
int collected(QELBuilding& building) {
  // With 3600 seconds this gives the yield of an hour. With 100 days the mine has long been full,
  // so it gives the mine's capacity.
  auto& mine = dynamic_cast<ResourceCollector&>(building);
  // The purse is emptied so that it has room and afterwards holds nothing but what this mine gave.
  home().ChangeResource(mine.collectResource(), -amountOf(mine.collectResource()));
  // The time is set back before `Reset` and `Collect`, which then find that many seconds of work
  // waiting.
  dynamic_cast<ResourceCollectorData&>(*mine.BuildingData()).lastClearTime = serverNow() - seconds;
  mine.Reset();
  mine.Collect();
  return amountOf(mine.collectResource());
}

int troopSpace(QELBuilding& building) {
  // A castle tells its space itself. For camps, footmen are trained until no more are accepted,
  // and the space they use is the space there is; after an upgrade the next call fills up the
  // rest.
  if (const auto* castle = dynamic_cast<EmpireCastle*>(&building)) return castle->housingSpace();
  while (home().CompleteTrain(AID_Footman, {}, TrainingBuilding_TrainState::Offline)) continue;
  return MilitaryCamp::SpaceOfAll().used;
}

int spellSpace(QELBuilding& factory) {
  return dynamic_cast<AlchemyFactory&>(factory).housingSpace();
}

int heroHitPoints(QELBuilding& /*arch*/) {
  // A new hero of level 1, not the player's own, so that his level and equipment play no part and
  // a difference between two calls comes from the building.
  const auto hero = std::make_shared<HeroData>();
  hero->objectID = HID_Mercenary;
  hero->level = 1;
  hero->friend_ = true;
  const Ref<QELObject> unit = QELCamera::ActiveScene()->OnCreate(hero);
  const int hitPoints = unit->curHP();
  unit->node().destroyNow();
  return hitPoints;
}

int reloadCost(QELBuilding& tower) { return dynamic_cast<IConsumer&>(tower).NeedCost(); }

int petsOnGuard(QELBuilding& /*tower*/) {
  return QelPet::PetManager::Instance()->MaxDefensePetNum();
}

// In a battle.
struct Fight {
  // Filled by `fight`; a value stays 0 where the building neither shoots nor protects gold.
  int hitPoints = 0;
  int damage = 0;  // of the first hit
  int kept = 0;    // of the gold that robbers take
};

int firstHitOf(Defence& tower) {
  // Towers that use something up are loaded first, as they might otherwise have nothing to shoot
  // with.
  if (auto* shots = dynamic_cast<IConsumer*>(&tower)) shots->Reload();
  MessageRouter::instance()->SendMessage(MSG_ChangeState, tower.uID, tower.uID, 0);
  // Two kinds at the same spot, so that a tower which passes over one of them can still hit the
  // other.
  const std::array soldiers = {Promises::target(AID_Footman, {61, 82}),
                               Promises::target(AID_Griffin, {61, 82})};
  int damage = 0;
  // Looked at after each step, to catch the first hit before a second adds to it. The larger loss
  // counts, not the sum, when one shot hurts both. After 15 seconds without a hit the result is 0.
  FrameLoop::runUntil(
      [&] {
        for (const auto& soldier : soldiers)
          damage = std::max(damage, soldier->totalHP() - soldier->curHP());
        return damage > 0;
      },
      15);
  for (const auto& soldier : soldiers) soldier->node().destroyNow();
  return damage;
}

int keptFromRobbers() {
  PlayerData& opponent = *PlayerManager::instance()->Opponent;
  // Starts at 0, so what is read at the end is what this one robbery has brought into the vault.
  opponent.SetVaultCapacity(0);
  const Ref<QELBuilding> storage = Promises::build(BID_GoldStorage, {30, 30}, 1);
  auto* robbed = storage->node().getOrAdd<GarageRobComponent>();
  // Far more gold than a vault would be expected to hold, so that the vault's limit decides and
  // not the loot.
  robbed->Init(dynamic_cast<ResourceGarage*>(storage.get()), 100'000'000);
  // As if the storage had lost all its hit points at once.
  robbed->Robbed(0, storage->curHP());
  storage->node().destroyNow();
  return opponent.GetVaultCapacity();
}

// Expects the battle mode. The hit points are read before anything is fired, and the building is
// removed at the end so that the next one finds the place free. A vault has to be standing while
// the storage is robbed.
Fight fight(QELObjectID kind, int level) {
  const Ref<QELBuilding> building = Promises::build(kind, {20, 20}, level);
  Fight fight{building->curHP()};
  if (auto* tower = dynamic_cast<Defence*>(building.get())) fight.damage = firstHitOf(*tower);
  if (dynamic_cast<Vault*>(building.get())) fight.kept = keptFromRobbers();
  building->node().destroyNow();
  return fight;
}

// Measured in advance by the test that upgrades the buildings, because its windows need the home
// while these values need a battle.
std::map<std::pair<int, int>, Fight> fights;  // by kind and level

template <int Fight::*part>
int inBattle(QELBuilding& building) {
  // Throws for a kind and level that were not measured, rather than comparing with zeros.
  return fights.at({building.objectID, building.level()}).*part;
}

// Where to look at what a row promises: the first line that fits.
const struct {
  // The order matters: the vault has the same caption as the storages, so its line stands before
  // theirs and what it keeps from robbers is measured instead of the room for gold.
  int building;  // -1: any
  // An empty picture fits any. The caption is a key that is translated before it is compared with
  // the words in the window.
  const char *picture, *caption;
  int (*look)(QELBuilding&);
} places[] = {
    {-1, "", "IBI_HP", inBattle<&Fight::hitPoints>},
    {-1, "", "IBI_DAMAGE", inBattle<&Fight::damage>},
    {-1, "", "IBI_ReloadCost", reloadCost},
    {-1, "", "驻防魔神", petsOnGuard},
    {BID_Vault, "", "IBI_StorageCapacity", inBattle<&Fight::kept>},
    {-1, "IconGold", "IBI_StorageCapacity", stored<RESOURCE_Gold>},
    {-1, "IconFood", "IBI_StorageCapacity", stored<RESOURCE_Food>},
    {-1, "IconIron", "IBI_StorageCapacity", stored<RESOURCE_Iron>},
    {-1, "", "IBI_Capacity", collected<100 * 86400>},
    {-1, "", "IBI_ProducationRate", collected<3600>},
    {-1, "", "IBI_TOTALTROOPSPACE", troopSpace},
    {-1, "", "IBI_MagicSpace", spellSpace},
    {-1, "", "IBI_HeroHpBonus", heroHitPoints},
};

int look(QELBuilding& building, const std::string& picture, const std::string& caption) {
  for (const auto& [kind, icon, key, look] : places) {
    if ((kind == -1 || kind == building.objectID) && (!*icon || icon == picture) &&
        caption == textOf(key)) {
      return look(building);
    }
  }
  // A promise that no line covers gives 0 before and after the upgrade, so any gain it names makes
  // the test fail instead of being passed over.
  return 0;
}

// Also turns a building of level 0 into one of level 1, which is how the tests finish new ones.
void complete(QELBuilding& building) {
  building.State(STATE_Upgrade);
  building.CompleteUpgrade();
}

std::vector<QELObjectID> kindsWithLevels() {
  std::vector<QELObjectID> kinds;
  for (int id = 0; id < NID_NaturalBegin; ++id) {
    auto& table = *Conf::BuildingConfManager::Instance();
    // Without data there is no such building, and with a single level there is nothing to upgrade.
    const auto kind = QELObjectID(id);
    if (table.GetData(kind) && table.GetMaxLevel(kind) > 1) kinds.push_back(kind);
  }
  return kinds;
}

bool canBeUpgraded(QELBuilding& building) {
  const auto buttons = building.OperateCodes();
  // There may be no buttons at all, hence the check of the pointer first.
  return buttons && std::ranges::find(*buttons, OPERATE_Upgrade) != buttons->end();
}

// How many of each kind the shop lets the player have, by name.
std::map<std::string, int> shopOffers() {
  std::map<std::string, int> offers;
  ShopUI& shop = *QuvGameManager::instance()->ShopUI->get<ShopUI>();
  shop.Init();
  for (const auto page : {&ShopUI::OnDefensesClick, &ShopUI::OnResourcesClick, &ShopUI::OnArmyClick,
                          &ShopUI::OnDecorationsClick}) {
    (shop.*page)();
    // Searched anew at each call, since cards appear while frames pass.
    const auto cards = [&] { return shop.node().allBelow<ShopItemCard_Building>(); };
    FrameLoop::runUntil([&] { return !cards().empty(); });
    FrameLoop::run(0.3);  // they come a few at a time
    for (const auto* card : cards()) {
      const std::string built = card->m_BuiltCount->text();  // "Built: 0/2"
      // Of "Built: 0/2" the part after the slash is read, here 2: the number allowed, not the
      // number built. The card's node name is the key by which promises are compared later.
      text::parse(built.substr(built.find('/') + 1), offers[card->node().name]);
    }
    shop.OnReturnClick();
  }
  shop.OnCloseClick();
  return offers;
}

struct Buildings : Promises {
  BuildingInfoUI& page() { return *QuvGameManager::instance()->buildingInfoUI; }

  // By one level, and with it comes what its window has promised.
  void upgrade(QELBuilding& building) {
    struct Row {
      std::string picture;
      Promise promise;
      int before;
    };
    // What is promised is kept by value, because the window is closed before the promises are
    // checked.
    std::vector<Row> rows;
    page().InitUpgradeUI(&building, true, true, nullptr);
    for (const auto* row : page().node().allBelow<BuildingInfoAttriBar>()) {
      const std::string picture = row->icon->picture();
      // The state before is measured while the building still has its old level. `look` may empty
      // and refill the purse, which does no harm as it starts afresh each time.
      for (const Promise& promise : Promise::on(*row))
        rows.push_back({picture, promise, look(building, picture, promise.what)});
    }
    page().OnCloseClickV2();
    complete(building);
    for (const auto& [picture, promise, before] : rows) {
      // The gain is a difference: if a storage leads from 5000 to 8000 in all, the window must
      // have said 3000.
      EXPECT_EQ(look(building, picture, promise.what) - before, promise.gain)
          << enumText(building.objectID) << " level " << building.level() << " promises \""
          << promise.line << '"';
    }
  }
};

TEST_F(Buildings, BringWhatTheirNextLevelPromises) {
  const auto highest = [](QELObjectID kind) {
    return Conf::BuildingConfManager::Instance()->GetMaxLevel(kind);
  };
  // First pass: each level of each kind is tried in battle and noted in `fights`, from which
  // `look` takes hit points, damage and kept gold in the second.
  QELCamera::instance()->SetGameMode(MODE_Battle);
  for (const QELObjectID kind : kindsWithLevels()) {
    for (int level = 1; level <= highest(kind); ++level) fights[{kind, level}] = fight(kind, level);
  }
  QELCamera::instance()->SetGameMode(MODE_Build);
  int steps = 0;
  for (const QELObjectID kind : kindsWithLevels()) {
    // The home has its town center already; the others are built at level 0 and completed, so that
    // they start from level 1 like bought ones.
    if (kind != BID_TownCenter) complete(*build(kind, {20, 20}, 0));
    const Ref<QELObject> object = home().GetBuilding(kind).front();
    auto& building = dynamic_cast<QELBuilding&>(*object);
    // Ends at the highest level or as soon as the building no longer offers the upgrade.
    for (; canBeUpgraded(building) && building.level() < highest(kind); ++steps) upgrade(building);
    // Leaves the place free for the next kind, and takes its share of space out of the later
    // measurements.
    if (kind != BID_TownCenter) home().DestroyObject(&building);
  }
  // Guards against passing with hardly any upgrade done, for instance when the buttons are
  // missing.
  EXPECT_GT(steps, 200);
}

// They make it last longer, and hurt who strikes it.
TEST_F(Buildings, RunesStrengthenWallsAsPromised) {
  auto& runes = *QuvData::WallRuneManager::Instance();
  const int highest = runes.MaxRunLevel();
  const auto rune = std::make_shared<QuvData::WallRuneData>();
  // The same rune object is used throughout and changed in place; the call after it lets the
  // values that depend on the level follow.
  const auto raise = [&](int level) {
    rune->rune_level = level;
    rune->OnRuneLevelChanged();
  };
  std::vector<std::vector<Promise>> promised;  // by the present level
  const Ref<QELBuilding> wall = build(BID_Wall, {20, 20}, 10);
  // Stops below the highest level, from which no further step is promised. `promised[level]` is
  // what the step from `level` to the next one brings.
  for (int level = 0; level < highest; ++level) {
    raise(level);
    // Level 0 stands for a wall without a rune.
    dynamic_cast<Wall&>(*wall).RuneData(level > 0 ? rune : nullptr);
    page().Init(wall, true);
    promised.push_back(Promise::on(page()));
    // The checks below rely on this order: first the hit points, then the damage thrown back.
    ASSERT_EQ(promised.back().size(), 2);
    page().OnCloseClickV2();
  }
  QELCamera::instance()->SetGameMode(MODE_Battle);
  int hitPoints = 0, thrownBack = 0;
  // Includes the highest level, one more than there are promises, since each promise needs a wall
  // before and after it.
  for (int level = 0; level <= highest; ++level) {
    raise(level);
    // A number of its own for each wall, so that it is matched with the rune of this round.
    rune->wall_uid = 1000 + level;
    runes.SetOppoWallRunes({rune});
    const Ref<QELBuilding> attacked = build(BID_Wall, {20, 20}, 10, rune->wall_uid);
    // Stores the new value and returns the one of the round before. At level 1 the former points
    // are those of level 0, and the difference belongs to `promised[0]`.
    const int formerPoints = std::exchange(hitPoints, attacked->curHP());
    const Ref<QELObject> soldier = target(AID_Footman, {61, 82});
    // One point of damage is enough to make the wall strike back; what counts is what the soldier
    // loses.
    MessageRouter::instance()->SendAttackMessage(
        {.damage = 1, .receiver = attacked->uID, .sender = soldier->uID});
    const int hurt = soldier->totalHP() - soldier->curHP();
    const int formerHurt = std::exchange(thrownBack, hurt);
    if (level > 0) {
      EXPECT_EQ(hitPoints - formerPoints, promised[level - 1][0].gain) << level;
      EXPECT_EQ(thrownBack - formerHurt, promised[level - 1][1].gain) << level;
    }
    attacked->node().destroyNow();
    soldier->node().destroyNow();
  }
}

// "Damage:60(+30)"
TEST_F(Buildings, FilledPetTowersShootAsHardAsPromised) {
  // Tower and filling are joined by this number, so each tower built below must carry it.
  constexpr int number = 900;
  const auto filling = std::make_shared<QuvData::DefenseProductiveData>();
  filling->build_id = number;
  // A day ahead, so that the filling does not run out during the test.
  filling->free_end_time = serverNow() + 86400;
  const auto tower = [] { return build(BID_PetTower, {20, 20}, 1, number); };
  QelPet::UISetPetTowerProductive::Open(dynamic_cast<QelPet::QelPetTower*>(tower().get()));
  const auto& window = *Scene::all<QelPet::UISetPetTowerProductive>().at(0);
  std::map<int, Promise> promised;  // by what it is filled with
  // Checking a box makes the bar show the damage for that filling. Boxes count from 0 but fillings
  // from 1, hence `i + 1`.
  for (int i = 0; i < std::ssize(window.cktypes); ++i) {
    window.cktypes[i]->checked(true);
    for (const Promise& promise : Promise::on(*window.damageAttriBar)) promised[i + 1] = promise;
  }
  ASSERT_FALSE(promised.empty());
  QELCamera::instance()->SetGameMode(MODE_Battle);
  // A new tower for each shot, built after the filling was chosen, so that nothing is left over
  // from the former one.
  const auto hit = [&] {
    const Ref<QELBuilding> attacked = tower();
    const int damage = firstHitOf(dynamic_cast<Defence&>(*attacked));
    attacked->node().destroyNow();
    return damage;
  };
  // Must be measured before the filling is handed over, as the promise is what comes on top of it.
  const int usual = hit();
  auto& extra = QuvData::ZVGlobalDataManager::Instance()->ExtraToChange(false);
  extra.SyncDefenseProductives({filling});
  for (const auto& [kind, promise] : promised) {
    // The filling is handed over once and then changed in place, so the loop relies on the list
    // sharing this object.
    filling->fill_type = kind;
    EXPECT_EQ(hit() - usual, promise.gain) << promise.line;
  }
}

TEST_F(Buildings, TownCentersUnlockWhatTheyPromise) {
  QELBuilding& town = *home().townCenter();
  // The second pet tower also waits for the pets' third map.
  QelPet::PetManager::Instance()->ParallelSpaceData()->isLevelUnlocked = 1;
  // `before` is carried from step to step: the offers after one upgrade are those before the next.
  for (auto before = shopOffers(); town.level() < 10;) {
    page().InitUpgradeUI(&town, true, true, nullptr);
    std::map<std::string, std::string> promised;  // by names, as "X2"
    // The first child under the icon has the name of the kind, the same by which `shopOffers`
    // counts.
    for (const auto* card : page().node().allBelow<UnlockBuildingCard>())
      promised[card->m_BuildingIconRoot->child(0)->name] = card->m_Count->text();
    EXPECT_FALSE(promised.empty());
    page().OnCloseClickV2();
    complete(town);
    auto offers = shopOffers();
    for (const auto& [kind, more] : promised) {
      // A kind that the shop does not show yet counts as 0, because the map creates it so.
      const int gain = offers[kind] - before[kind];
      // "New" is kept by any gain, while "X2" asks for exactly 2 more.
      EXPECT_TRUE(more == "New" ? gain > 0 : more == fmt::format("X{}", gain))
          << "Town center level " << town.level() << " promises " << more << " " << kind
          << ", and the shop offers " << gain << " more";
    }
    before = offers;
  }
}

TEST_F(Buildings, BarracksTrainWhomTheyPromise) {
  int troops = 0;
  for (const QELObjectID kind : {BID_Barracks, BID_DarkOilFactory}) {
    const Ref<QELBuilding> barracks = build(kind, {20, 20}, 0);
    complete(*barracks);
    while (barracks->level() < Conf::BuildingConfManager::Instance()->GetMaxLevel(kind)) {
      page().InitUpgradeUI(barracks, true, true, nullptr);
      std::vector<int> promised;
      for (const auto* card : page().node().allBelow<SoldierCard_Camp>())
        promised.push_back(card->GetItemId());
      // Asked twice about the same troops: none may be unlocked before the upgrade, and all must
      // be after it.
      const auto isTrained = [](int troop) {
        return IntegratedTrainingManager::Instance()->IsArmyUnlock(troop);
      };
      EXPECT_TRUE(std::ranges::none_of(promised, isTrained));
      page().OnCloseClickV2();
      complete(*barracks);
      EXPECT_TRUE(std::ranges::all_of(promised, isTrained)) << barracks->level();
      troops += int(promised.size());
    }
  }
  // A level that promises nobody passes both checks, so the total shows that there were troops to
  // check.
  EXPECT_GT(troops, 10);
}

}  // namespace
