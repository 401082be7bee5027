// Rows of buildings that store, produce, house and train.
#include "base/buildings/Arch.h"
#include "base/buildings/EmpireCastle.h"
#include "base/buildings/QelArchSculpture.h"
#include "base/buildings/Smithy.h"
#include "base/buildings/TownCenter.h"
#include "base/resources/ResourceCollector.h"
#include "base/resources/ResourceGarage.h"
#include "base/resources/Vault.h"
#include "base/scene/BuildSceneManager.h"
#include "base/scene/HomeBase.h"
#include "base/training/AlchemyFactory.h"
#include "base/training/Barracks.h"
#include "base/training/DarkOilFactory.h"
#include "base/training/IntegratedCampManager.h"
#include "base/training/IntegratedTrainingData.h"
#include "base/training/MilitaryCamp.h"
#include "base_ui/army/SoldierCard_Camp.h"
#include "base_ui/building_info/BuildingInfoAttriBar.h"
#include "base_ui/building_info/BuildingInfoUI.h"
#include "base_ui/building_info/UnlockBuildingCard.h"
#include "base_ui/shared_training/IntegratedTrainingManager.h"
#include "battle/units/ArmyData.h"
#include "config/buildings/BarrackConf.h"
#include "config/buildings/CollectorConf.h"
#include "config/buildings/TownCenterConf.h"
#include "config/buildings/TownLimitedConfManager.h"
#include "config/shop/ShopItemBaseConf.h"
#include "config/shop/ShopItemConfManager.h"
#include "config/shop/VipConf.h"
#include "config/shop/VipConfManager.h"
#include "config/units/AvatarConf.h"
#include "config/units/AvatarConfManager.h"
#include "config/units/HeroConfManager.h"
#include "engine/object/Node.h"
#include "engine/time/Routine.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/ScrollPanel.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/QELCamera.h"
#include "l10n/LangMappingKeys.h"
#include "shop/vip/VipData.h"
#include "ui/grids/UICenterGrid.h"

using Conf::LangMappingKeys;
using Armies = std::vector<std::shared_ptr<ArmyData>>;

namespace {

// An id without a configuration gives an empty name, so callers can pass the result on without a
// test of their own.
std::string troopName(int id) {
  const auto conf = Conf::AvatarConfManager::Instance()->GetData(QELObjectID(id));
  return conf ? conf->name : "";
}

// getOrAdd lets a card that already has a forwarder be pointed at another panel without gaining a
// second one.
void dragWith(Component& card, ScrollPanel* panel) {
  card.node().getOrAdd<DragForwarder>()->target = panel;
}

// The copy is switched on before its component is handed out, so the prefab itself may stay
// inactive. The caller still has to fill the card and lay out the grid.
template <class Card>
Ref<Card> newCard(const Ref<Card>& prefab, Node& parent) {
  Node* made = Node::instantiate(&prefab->node(), &parent);
  made->active(true);
  return made->get<Card>();
}

}  // namespace

// In a preview the capacity rows compare this level, the next and the highest; otherwise they set
// what is stored now against the limit. The hero line follows in both modes, but its height
// differs: a preview makes room for the cards of newly allowed buildings.
void BuildingInfoUI::InitTownCenter(TownCenter* building, InfoMode mode) {
  const bool preview = mode == InfoMode::Upgrade;
  const std::string stored = textOf("IBI_StorageCapacity");
  if (preview) {
    ShowUnlockedBuildings(building->level());
    const auto data =
        GetUpgradeData<Conf::TownCenterUpgradeConf>(building->objectID, building->level());
    CreateUpgradeAttriBar(cGoldCapSpriteName, stored, data.current->maxStoredGold,
                          data.next->maxStoredGold, data.max->maxStoredGold);
    CreateUpgradeAttriBar(cFoodCapSpriteName, stored, data.current->maxStoredFood,
                          data.next->maxStoredFood, data.max->maxStoredFood);
  } else {
    CreateAttriBar(cGoldCapSpriteName, stored, building->curStoredGold(),
                   building->maxStoredGold());
    CreateAttriBar(cFoodCapSpriteName, stored, building->curStoredFood(),
                   building->maxStoredFood());
  }
  // A preview asks for the hero limit of the level to come: a town centre of level 4 looks up 5 in
  // a preview and 4 otherwise.
  const int heroLevel = Conf::HeroConfManager::Instance()->GetMaxHeroLevel(
      HID_Begin, building->level() + (preview ? 1 : 0));
  m_UpgradeHeroInfo->text(
      text::format(textOf(preview ? "IBI_UpgradeHeroInfo" : "IBI_MaxHeroInfo"), {heroLevel}));
  // InitUpgradeUI hides this line just before it calls InitByKind, so it has to be switched on
  // again here.
  m_UpgradeHeroInfo->node().parent()->active(true);
  // In a preview ShowUnlockedBuildings has already placed the line at the other height, and a
  // second call would undo that.
  if (!preview) PlaceHeroInfo(heroInfoYAxis[0]);
}

// Moves the parent of the label, which is also the node that gets shown and hidden, and keeps its
// x and z.
void BuildingInfoUI::PlaceHeroInfo(float y) {
  Node* line = m_UpgradeHeroInfo->node().parent();
  const Vec3 place = line->localPosition();
  line->localPosition({place.x, y, place.z});
}

// What the next level of the town centre lets the player build.
void BuildingInfoUI::ShowUnlockedBuildings(int level) {
  for (const auto& kind : Conf::TownLimitedConfManager::Instance()->townLimitedCfgs) {
    const auto& counts = kind->allowCounts;
    // counts[level - 1] belongs to the present level and counts[level] to the next, so both must
    // exist. With level 3 the list needs at least four entries; a kind with a shorter list gets no
    // card.
    if (level < 1 || static_cast<int>(counts.size()) <= level) continue;
    const int before = counts[level - 1]->allowCount;
    // If 2 are allowed now and 5 at the next level, more is 3 and the card reads "X3". If none
    // were allowed before, the card shows the text for a new building instead, however many are
    // added.
    const int more = counts[level]->allowCount - before;
    if (more < 1) continue;
    const auto card = newCard(m_UnlockBuildingCardPrefab, m_TroopCardsGridCenter->node());
    card->Init(kind->objectID,
               before == 0 ? textOf("IBI_NEWUNLOCKBUILDING") : fmt::format("X{}", more));
    // The panel is looked up from the grid, since these cards sit in the centred grid and not in
    // the one that TroopCard fills.
    dragWith(*card, m_TroopCardsGridCenter->node().nearestAbove<ScrollPanel>());
    mUnlockBuildingCards.push_back(card);
  }
  // Laid out once, after the loop, when the number of cards is known.
  m_TroopCardsGridCenter->Reposition();
  PlaceHeroInfo(heroInfoYAxis[1]);
  InitSeperateBackground(textOf("IBI_EXT_UPG_TOWNCENTER"));
  // InitUpgradeUI has switched the description on; here the cards take its place.
  m_Intro->node().active(false);
}

void BuildingInfoUI::InitResourceCollector(ResourceCollector* building, InfoMode mode) {
  const std::string icon = iconFor(building->collectResource());
  const float scale = building->productionScale() * player().HeroProduction();
  // Rates are scaled by the bonuses of the building and the player, then rounded. In the default
  // rounding mode halves go to the even number: with a scale of 1.5, 25 becomes 37.5 and then 38,
  // while 27 becomes 40.5 and then 40. Capacities are shown unscaled.
  const auto rate = [scale](int perHour) {
    return num::toInt(std::nearbyint(static_cast<float>(perHour) * scale));
  };
  if (mode == InfoMode::Normal) {
    CreateAttriBar(icon, textOf("IBI_Capacity"), building->curCapacity(),
                   building->totalCapacity());
    CreateAttriBar(icon, textOf("IBI_ProducationRate"), rate(building->productionRate()),
                   rate(building->productionRateMax()), textOf("IBI_PERHOUR"));
    return;
  }
  const auto data =
      GetUpgradeData<Conf::CollectorUpgradeConf>(building->objectID, building->level());
  CreateUpgradeAttriBar(icon, textOf("IBI_Capacity"), data.current->resourceMax,
                        data.next->resourceMax, data.max->resourceMax);
  // All three levels use the present scale, so the difference between them comes from the level
  // alone.
  CreateUpgradeAttriBar(icon, textOf("IBI_ProducationRate"), rate(data.current->resourcePerHour),
                        rate(data.next->resourcePerHour), rate(data.max->resourcePerHour),
                        textOf("IBI_PERHOUR"));
}

// The normal view sets the present amount against the total; a preview takes its three figures
// from the upgrade table and leaves out what is stored now.
void BuildingInfoUI::InitResourceGarage(ResourceGarage* building, InfoMode mode) {
  const std::string icon = iconFor(building->storageResource());
  const std::string stored = textOf("IBI_StorageCapacity");
  if (mode == InfoMode::Normal) {
    return CreateAttriBar(icon, stored, building->curStorageCapacity(),
                          building->totalStorageCapacity());
  }
  const auto data = GetUpgradeData<Conf::StorageUpgradeConf>(building->objectID, building->level());
  CreateUpgradeAttriBar(icon, stored, data.current->maxStored, data.next->maxStored,
                        data.max->maxStored);
}

void BuildingInfoUI::initVault(Vault* building, InfoMode mode) {
  const Resource resource = building->storageResource();
  // Iron is the one resource here whose icon does not come from iconFor.
  const std::string icon = resource == RESOURCE_Iron ? "" : iconFor(resource);
  const std::string stored = textOf("IBI_StorageCapacity");
  if (mode == InfoMode::Normal) {
    return CreateAttriBar(icon, stored, building->curStorageCapacity(),
                          building->totalStorageCapacity());
  }
  const auto data = GetUpgradeData<Conf::VaultpgradeConf>(building->objectID, building->level());
  CreateUpgradeAttriBar(icon, stored, data.current->maxStored, data.next->maxStored,
                        data.max->maxStored);
}

// The bonus depends on the level of the building, but the war points belong to the player. In a
// preview the same number therefore stands for this level, the next and the highest, and in the
// normal view the bar is simply full.
void BuildingInfoUI::initArch(Arch* building, InfoMode mode) {
  const std::string bonus = textOf("IBI_HeroHpBonus"), points = textOf("RT_WARPOINTS");
  const int owned = player().GetWarPoints();
  if (mode == InfoMode::Normal) {
    CreateAttriBar(
        cHpPlusSpriteName, bonus, building->heroHpBonus(),
        BuildingInfoAttriBar::GetRate(building->heroHpBonus(), building->maxHeroHpBonus()));
    return CreateAttriBar(cWarPointsSpriteName, points, owned, 1.0f);
  }
  const auto data = GetUpgradeData<Conf::ArchUpgradeConf>(building->objectID, building->level());
  CreateUpgradeAttriBar(cHpPlusSpriteName, bonus, data.current->heroHpBonus, data.next->heroHpBonus,
                        data.max->heroHpBonus);
  CreateUpgradeAttriBar(cWarPointsSpriteName, points, owned, owned, owned);
}

// The building is not consulted at all: the daily iron follows from the VIP level of the player.
void BuildingInfoUI::initSmithy(Smithy* /*building*/, InfoMode mode) {
  auto* levels = Conf::VipConfManager::Instance();
  const auto best = levels->MaxVip();
  const int daily = levels->GetIronNum(VipData::PlayerLevel());
  // Without a highest VIP entry the lookup falls back to level 0, so that best is not read when it
  // is null.
  const int highest = levels->GetIronNum(best ? best->level : 0);
  const std::string name = textOf("IBI_DailyReward");
  if (mode == InfoMode::Normal) {
    return CreateAttriBar(cIronCapSpriteName, name, daily,
                          BuildingInfoAttriBar::GetRate(daily, highest));
  }
  // The next level equals the present one because an upgrade of the smithy does not change the
  // amount.
  CreateUpgradeAttriBar(cIronCapSpriteName, name, daily, daily, highest);  // VIP levels raise it
}

// The row shows used space against the limit in the normal view. A preview leaves out what is used
// and compares the limits of three levels.
void BuildingInfoUI::InitAlchemy(AlchemyFactory* building, InfoMode mode) {
  const std::string space = textOf("IBI_MagicSpace");
  if (mode == InfoMode::Normal) {
    return CreateAttriBar(cMagicSpriteName, space, building->curHoursed(),
                          building->housingSpace());
  }
  const auto data = GetUpgradeData<Conf::AlchemyUpgradeConf>(building->objectID, building->level());
  CreateUpgradeAttriBar(cMagicSpriteName, space, data.current->housingSpace,
                        data.next->housingSpace, data.max->housingSpace);
}

// The coins are a balance of the player and have no limit here, so the bar is full and a preview
// repeats the number three times.
void BuildingInfoUI::InitArchSculpture(MimicWar::QelArchSculpture* /*building*/, InfoMode mode) {
  const int coins = player().GetArenaCoin();
  const std::string name = textOf("RT_ArenaCoin");
  if (mode == InfoMode::Normal) return CreateAttriBar(cArenaPointsSpriteName, name, coins, 1.0f);
  CreateUpgradeAttriBar(cArenaPointsSpriteName, name, coins, coins, coins);
}

// The normal view covers all camps together, in the row as well as in the cards, and keeps
// following them while the panel is open. A preview concerns just the housing space of the camp
// that was picked.
void BuildingInfoUI::InitMilitaryCamp(MilitaryCamp* building, InfoMode mode) {
  const std::string space = textOf("IBI_TOTALTROOPSPACE");
  if (mode == InfoMode::Normal) {
    const MilitaryCamp::Space camps = MilitaryCamp::SpaceOfAll();
    CreateAttriBar(cTotalSpaceSpriteName, space, camps.used, camps.all);
    InitSoldierView(MilitaryCamp::TroopsOfAll());
    // The callback outlives this method, so it holds its own copy of the label text. It writes to
    // mAttriBar.back(), so the troop space has to remain the last row: a row added after it would
    // be overwritten at the next change.
    const auto show = [this, space] {
      const MilitaryCamp::Space now = MilitaryCamp::SpaceOfAll();
      mAttriBar.back()->Show(space, now.used, now.all);
      InitSoldierView(MilitaryCamp::TroopsOfAll());
    };
    // The used space is what the routine watches; a change in it triggers the redraw.
    run(FollowTroops([] { return MilitaryCamp::SpaceOfAll().used; }, show).named("troops"));
    return;
  }
  const auto data =
      GetUpgradeData<Conf::MilitaryCampUpgradeConf>(building->objectID, building->level());
  CreateUpgradeAttriBar(cTotalSpaceSpriteName, space, data.current->housingSpace,
                        data.next->housingSpace, data.max->housingSpace);
}

// One that is shown already, or a new one. What others have is not told: each has its own card.
Ref<SoldierCard_Camp> BuildingInfoUI::TroopCard(const Ref<SoldierCard_Camp>& prefab, int id,
                                                int level) {
  for (const Ref<SoldierCard_Camp>& card : mSoldierCards) {
    // A card fits if both kind and level agree. The test for level < 1 does not depend on the
    // card, so a caller that passes 0 passes over every existing card and gets a new one.
    if (level < 1 || card->GetItemId() != id || card->ArmyLevel() != level) continue;
    // FollowTroops hides the cards before a redraw; those asked for again are switched back on
    // here, and the rest stay hidden.
    card->node().active(true);
    return card;
  }
  mSoldierCards.push_back(newCard(prefab, m_TroopCardsGrid->node()));
  // A reused card skips this step, as it was tied to the panel when it was made.
  dragWith(*mSoldierCards.back(), m_TroopCardsRootPanel);
  return mSoldierCards.back();
}

// While the panel is open, others may send some, and the player's own get ready.
Routine BuildingInfoUI::FollowTroops(std::function<int()> space, std::function<void()> show) {
  int shown = space();
  // mBuilding is tested after each wait and before space() runs again, because the castle's
  // callbacks read the building through a raw pointer. Once the panel lets go of its building, the
  // routine ends.
  for (co_await nextFrame(); mBuilding; co_await nextFrame()) {
    if (space() == shown) continue;
    shown = space();
    // Those who are still there come back. A researched kind gets another card.
    for (const Ref<SoldierCard_Camp>& card : mSoldierCards) card->node().active(false);
    show();
  }
}

// Runs at the first showing and again from the callback of FollowTroops, so it must cope with
// cards that exist already; TroopCard sees to that.
void BuildingInfoUI::InitSoldierView(const Armies& armies) {
  const auto players = PlayerManager::instance();
  // The level is not taken from the army but from its owner's research: the player in the build
  // scene, the opponent in any other.
  const PlayerData& owner =
      QELCamera::ActiveScene<BuildSceneManager>() ? *players->Player : *players->Opponent;
  for (const auto& army : armies) {
    const int level = owner.GetSoldierLevel(army->avatar_id);
    TroopCard(m_CampSoldierCardPrefab, army->avatar_id, level)
        ->Init(nullptr, army->avatar_id, army->mNum, level, troopName(army->avatar_id));
  }
  // Comes after the loop, so that new cards and those switched on again are arranged together.
  m_TroopCardsGrid->layout();
  InitSeperateBackground(textOf("IBI_EXT_MILITARYCAMP"));
}

void BuildingInfoUI::InitEmpireCastle(EmpireCastle* building, InfoMode mode) {
  const std::string space = textOf("IBI_TOTALTROOPSPACE");
  if (mode == InfoMode::Upgrade) {
    const auto data =
        GetUpgradeData<Conf::EmpireCastleUpgradeConf>(building->objectID, building->level());
    return CreateUpgradeAttriBar(cTotalSpaceSpriteName, space, data.current->housingSpace,
                                 data.next->housingSpace, data.max->housingSpace);
  }
  // This row must exist before ShowTroops runs, which hands mAttriBar.back() to the cards.
  CreateAttriBar(cTotalSpaceSpriteName, space, building->curHoursed(), building->housingSpace());
  ShowTroops(*building);
  InitSeperateBackground(textOf("IBI_EXT_EMPIRECASTLE"));
  // Captures the castle as a raw pointer; FollowTroops stops calling once mBuilding is empty. Like
  // the camp's callback, it relies on the space row being the last one.
  const auto show = [this, building, space] {
    mAttriBar.back()->Show(space, building->curHoursed(), building->housingSpace());
    ShowTroops(*building);
  };
  run(FollowTroops([building] { return building->curHoursed(); }, show).named("troops"));
}

// The level comes from the army itself and not from the player's research, unlike in
// InitSoldierView.
void BuildingInfoUI::ShowTroops(const EmpireCastle& castle) {
  const bool own = bool(QELCamera::ActiveScene<BuildSceneManager>());  // others keep theirs secret
  for (const auto& army : castle.militaryList()) {
    // Outside the build scene both numbers become 0, and the level of 0 makes TroopCard give each
    // entry a card of its own. The cards then cannot be told apart by count, level or name.
    const int count = own ? army->mNum : 0, level = own ? army->level : 0;
    const auto card = TroopCard(m_CastleSoldierCardPrefab, army->avatar_id, level);
    card->Init(nullptr, army->avatar_id, count, level,
               own ? troopName(army->avatar_id) : "UnknowArmy");
    card->InitSpaceBar(mAttriBar.back(), count);
    card->InitGrid(m_TroopCardsGrid);
  }
  m_TroopCardsGrid->layout();
}

// With more buildings that train it, a troop of the shared queue takes less time.
static std::string fasterTraining(int troop) {
  auto* queue = IntegratedTrainingManager::Instance();
  // The order matters: the queue is not touched unless it is on, and its data must be there before
  // the later lookup.
  if (!IntegratedTrainingManager::IsOn() || !queue->Data() || !queue->IsArmyUnlock(troop))
    return "";
  const auto known = queue->Data()->GetCArmyConf(troop);
  if (!known) return "";
  // Asks for the time with one more building than now: with a barrackCount of 2 it is the time for
  // 3.
  const int time =
      Conf::AvatarConfManager::Instance()->GetTrainingTime(troop, known->barrackCount + 1);
  return LangMappingKeys::New_Barrack_info5() + ": " + QELUtility::ConvertToString(time);
}

// Adds something in a preview alone: the troops that the next level makes available, and a note on
// training time if there is one.
void BuildingInfoUI::InitTrainingBuilding(TrainingBuilding* building, InfoMode mode) {
  if (mode != InfoMode::Upgrade) return;
  // Every training building that is not a DarkOilFactory counts as the normal kind.
  const QELBarrackType kind =
      dynamic_cast<DarkOilFactory*>(building) ? QELBarrackType::BlackIron : QELBarrackType::Normal;
  std::string note;
  for (const auto& offered : Conf::ShopItemConfManager::Instance()->cnf_avatars) {
    const auto troop = Conf::AvatarConfManager::Instance()->GetConf(offered->m_Id);
    // Keeps troops that are on offer, belong to this kind of building and need exactly the next
    // level. A building of level 4 shows those that need 5, not those it can train already.
    if (offered->enable < 1 || !troop || troop->barrackType != kind ||
        troop->barrackLevel != building->level() + 1) {
      continue;
    }
    const auto card = newCard(m_CampSoldierCardPrefab, m_TroopCardsGridCenter->node());
    card->Init(nullptr, offered->m_Id, 0, 0, troop->name);
    dragWith(*card, m_TroopCardsRootPanel);
    mSoldierCards.push_back(card);
    const std::string faster = fasterTraining(offered->m_Id);
    // There is room for one note, so with several new troops the last one that has a text wins.
    if (!faster.empty()) note = faster;
  }
  m_TroopCardsGridCenter->Reposition();
  InitSeperateBackground(textOf("IBI_EXT_UPG_BARRACK"));
  if (!note.empty()) m_Intro->text(note);
  // InitUpgradeUI has put the description of the building here. It gives way to the note, or is
  // hidden if there is none.
  m_Intro->node().active(!note.empty());
  if (!note.empty()) m_TroopCardsGridCenter->node().localPosition({0, 42, 0});  // above it
}
