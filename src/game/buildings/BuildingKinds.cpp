/*
 * Finds what an object id is made of: the building's component, its animation, its saved record
 * and the scene dictionary that holds it. The templates turn class names into rows of functions
 * that return type descriptions, and of() searches these rows for the id. The derived templates in
 * BuildingTemplates.cpp call a row's building and look functions to add components to a node,
 * while newRecord() calls the record function to make the data that is saved. The rows are
 * constant and shared, so nothing in them belongs to a single building.
 */
#include "game/buildings/BuildingKinds.h"

#include "alliance/guild/GuildCastleData.h"
#include "base/buildings/Arch.h"
#include "base/buildings/DungeonObstacle.h"
#include "base/buildings/EmpireCastle.h"
#include "base/buildings/Hut.h"
#include "base/buildings/QELVipShip.h"
#include "base/buildings/QelArchSculpture.h"
#include "base/buildings/Shrine.h"
#include "base/buildings/Smithy.h"
#include "base/buildings/TownCenter.h"
#include "base/nature/QELDecoration.h"
#include "base/nature/QELNatural.h"
#include "base/nature/QelTombstone.h"
#include "base/resources/GemBox.h"
#include "base/resources/GoldMine.h"
#include "base/resources/ResourceGarage.h"
#include "base/resources/Vault.h"
#include "base/training/AlchemyFactory.h"
#include "base/training/Barracks.h"
#include "base/training/DarkOilFactory.h"
#include "base/training/Laboratory.h"
#include "base/training/MilitaryCamp.h"
#include "base/walls_and_items/Wall.h"
#include "battle/defences/BallistaAnim.h"
#include "battle/defences/CannonTower.h"
#include "battle/defences/DungeonCastle.h"
#include "battle/defences/DungeonCastleData.h"
#include "battle/defences/DungeonHeroRally.h"
#include "battle/defences/GuardianEagle.h"
#include "battle/defences/GuardianEagleData.h"
#include "battle/defences/HellTower.h"
#include "battle/defences/HellTowerData.h"
#include "battle/defences/JupiterStatue.h"
#include "battle/defences/PowerSpring.h"
#include "battle/defences/RotateDefence.h"
#include "battle/defences/SlimeTower.h"
#include "battle/defences/SlimeTowerData.h"
#include "battle/defences/TowerAnim.h"
#include "battle/defences/TrapBase.h"
#include "battle/defences/TrapTime.h"
#include "battle/defences/TrapTimeData.h"
#include "battle/hero_posts/DefensePost.h"
#include "battle/hero_posts/DefensePostData.h"
#include "battle/hero_posts/RallyPoint.h"
#include "battle/hero_posts/RallyPointData.h"
#include "game/animation/JupiterAnim.h"
#include "game/animation/MineAnim.h"
#include "game/animation/ProductAnim.h"
#include "game/animation/SpringAnim.h"
#include "game/animation/StorageAnim.h"
#include "game/animation/WallAnim.h"
#include "game/buildings/BarracksData.h"
#include "game/buildings/HutData.h"
#include "game/buildings/ResourceCollectorData.h"
#include "game/objects/QELObjectID.h"
#include "heroes/crafting/SmithTemple.h"
#include "pets/towers_and_posts/PetRallyData.h"
#include "pets/towers_and_posts/PetTowerData.h"
#include "pets/towers_and_posts/QelPetRally.h"
#include "pets/towers_and_posts/QelPetTower.h"
#include "pets/towers_and_posts/QelPetTower2.h"

namespace {

using Group = SceneManager::ObjectDict SceneManager::*;

// Makes a row for all ids from first to last, both included. What a row leaves out gets the
// default, so kind<Shrine> is shown by a plain ObjectAnim and saved as a plain BuildingData. The
// row stores the functions typeOf<...> without calling them, so a type's description is first
// asked for when someone uses the row. The compiler does not check the classes against each other:
// the users of a row cast Building to QELBuilding, Look to ObjectAnim and Record to BuildingData,
// so each must derive from that base.
template <class Building, class Look = ObjectAnim, class Record = BuildingData>
BuildingKind kinds(int first, int last, Group group) {
  return {first, last, typeOf<Building>, typeOf<Look>, typeOf<Record>, group};
}

// A row for a single id is a range that begins and ends with it, so the search needs no special
// case.
template <class Building, class Look = ObjectAnim, class Record = BuildingData>
BuildingKind kind(int id, Group group) {
  return kinds<Building, Look, Record>(id, id, group);
}

}  // namespace

// Does not fail: an id that fits no row gets the plain building. The result refers to a static
// row, so callers may keep the reference. For a row of several ids, first is the start of the
// range and not the id that was asked for; compare the id itself when one member of a range
// matters.
const BuildingKind& BuildingKind::of(int objectID) {
  // These are pointers to members, not to dictionaries: they say which dictionary of a
  // SceneManager to use, and whoever has a scene applies them to it. Short names are given to the
  // groups that several rows share.
  constexpr Group resources = &SceneManager::mDictResource, defences = &SceneManager::mDictDefense,
                  traps = &SceneManager::mDictTrap, decorations = &SceneManager::mDictDecoration,
                  others = &SceneManager::mDictOther;
  // Built once, at the first call. The rows are tried from top to bottom and the first that fits
  // wins, so a row for one id must stand above a range that includes it. Ranges rely on the order
  // of the numbers in the enum: an id put between BID_IceBombard and BID_RocketDefence becomes a
  // Defence with no change here. The Begin and End marks of decorations and natural things are no
  // objects themselves, hence the + 1 and - 1.
  static const BuildingKind all[] = {
      kind<TownCenter>(BID_TownCenter, others),
      kind<Hut, ObjectAnim, HutData>(BID_Hut, &SceneManager::mDictHut),
      kind<Wall, WallAnim>(BID_Wall, &SceneManager::mDictWall),

      kind<GoldMine, MineAnim, ResourceCollectorData>(BID_GoldMine, resources),
      kind<Farm, MineAnim, ResourceCollectorData>(BID_Farm, resources),
      kind<GoldStorage, StorageAnim>(BID_GoldStorage, resources),
      kind<Barn, StorageAnim>(BID_Barn, resources),
      kind<IronStorage, StorageAnim>(BID_IronStorage, resources),
      kind<GemBox, StorageAnim>(BID_GemBox, resources),

      kind<Barracks, ProductAnim, BarracksData>(BID_Barracks, others),
      kind<DarkOilFactory, BlackIronAnim, BarracksData>(BID_DarkOilFactory, others),
      kind<AlchemyFactory, ProductAnim, AlchemyData>(BID_AlchemyFactory, others),
      kind<MilitaryCamp, ObjectAnim, MilitaryCampData>(BID_MilitaryCamp, others),
      kind<Laboratory, ProductAnim, LaboratoryData>(BID_Laboratory, others),
      kind<Shrine>(BID_Shrine, others),
      kind<EmpireCastle, ObjectAnim, GuildCastleData>(BID_EmpireCastle, others),
      kind<Smithy, MineAnim>(BID_Smithy, others),
      kind<QuvUI::SmithTemple>(BID_SmithTemple, others),
      kind<QELVipShip, ObjectAnim, ShipData>(BID_VipShip, others),
      kind<MimicWar::QelArchSculpture>(BID_ArchSculpture, others),

      kind<ArcherTower, TowerAnim>(BID_ArcherTower, defences),
      kind<CannonTower, TowerAnim>(BID_FireBombard, defences),
      kinds<Defence, TowerAnim>(BID_IceBombard, BID_RocketDefence, defences),
      kind<VulcanStatue, BallistaAnim>(BID_VulcanStatue, defences),
      kind<JupiterStatue, JupiterAnim>(BID_JupiterStatue, defences),
      kind<BallistaTower, BallistaAnim>(BID_BallistaTower, defences),
      kind<AntiAirTower, TowerAnim>(BID_AntiAirTower, defences),
      kind<HellTower, TowerAnim, HellTowerData>(BID_HellTower, defences),
      kind<GuardianEagle, BallistaAnim, GuardianEagleData>(BID_GuardianEagle, defences),
      kind<SlimeTower, TowerAnim, SlimeTowerData>(BID_SlimeTower, defences),
      kind<QelPet::QelPetTower, TowerAnim, QelPet::PetTowerData>(BID_PetTower, defences),
      kind<QelPet::QelPetTower2, TowerAnim, QelPet::PetTowerData>(BID_PetTower2, defences),

      kind<Trapper, TowerAnim>(TID_Trapper, traps),
      kinds<Bomb, TowerAnim>(TID_Bomb, TID_GFireworkBomb, traps),
      kind<PowerSpring, SpringAnim>(TID_PowerSpring, traps),
      kind<TrapperTime, TowerAnim, TrapTimeData>(TID_Trapper_Time, traps),
      kinds<BombTime, TowerAnim, TrapTimeData>(TID_Bomb_Time, TID_GFireworkBomb_Time, traps),
      kind<PowerSpringTime, SpringAnim, TrapTimeData>(TID_PowerSpring_Time, traps),

      kind<DefensePost, ObjectAnim, DefensePostData>(BID_DefensePost,
                                                     &SceneManager::mDictDefensePost),
      kind<RallyPoint, ObjectAnim, RallyPointData>(BID_RallyPoint, &SceneManager::mDictRallyPoint),

      kind<Vault, StorageAnim>(BID_Vault, decorations),
      kind<Arch>(BID_Arch, decorations),
      kind<ZVTools::DungeonCastle, ObjectAnim, ZVTools::DungeonCastleData>(BID_Dungeon_Castle,
                                                                           decorations),
      kind<ZVTools::DungeonHeroRally, ObjectAnim, ZVTools::DungeonHeroRallyData>(
          BID_Dungeon_HeroRally, decorations),
      kind<QelPet::QelPetRally, ObjectAnim, QelPet::PetRallyData>(BID_PetRally, decorations),
      kind<QuvLua::DungeonObstacle>(BID_DungeonObstacle, decorations),
      kinds<QELDecoration>(DID_DecorationBegin + 1, DID_DecorationEnd - 1, decorations),
      kind<QuvUI::QelTombstone>(NID_Tombstone, others),
      kinds<QELNatural>(NID_NaturalBegin + 1, NID_NaturalEnd - 1, &SceneManager::mDictNatural),
  };
  // Kept outside the table, so that the search cannot find it by its id and it serves as the
  // fallback alone.
  static const BuildingKind plain = kind<QELBuilding>(ID_None, others);
  const auto row = std::ranges::find_if(all, [objectID](const BuildingKind& each) {
    return objectID >= each.first && objectID <= each.last;
  });
  return row == std::end(all) ? plain : *row;
}

// Makes an empty record of the class that the row names, such as HutData for a hut, and hands it
// out as its base.
std::shared_ptr<BuildingData> BuildingKind::newRecord() const {
  const std::shared_ptr<void> made = record().make();
  // The new pointer shares ownership with made but points to the BuildingData part, so the whole
  // record is destroyed as the class it was made as. The address goes through cast() first because
  // a void pointer cannot be turned into one to a base class by static_cast alone.
  return {made, static_cast<BuildingData*>(record().cast(made.get(), typeOf<BuildingData>()))};
}
