#include "game/buildings/BuildingTemplates.h"

#include "battle/defences/Defence.h"
#include "battle/defences/DefenceTemplates.h"
#include "config/buildings/BuildingConf.h"
#include "config/buildings/BuildingConfManager.h"
#include "config/buildings/DecorationNaturalConfManager.h"
#include "engine/anim/SpriteAnimator.h"
#include "engine/camera/Collider.h"
#include "engine/camera/Layers.h"
#include "engine/draw/Sprite2D.h"
#include "engine/object/Node.h"
#include "engine/store/Resources.h"
#include "game/animation/MineAnim.h"
#include "game/animation/ProductAnim.h"
#include "game/animation/WallAnim.h"
#include "game/buildings/QELBuilding.h"
#include "game/effects_and_sound/ZVMeshHelper.h"

namespace {

constexpr float diagonal = 1.41421356f;  // of a cell, which is how wide the camera sees it
constexpr float pictureLevels = 15;      // levels that look different

struct Kind {
  int first, last;       // object ids
  const char* building;  // the class, and that of its animation
  const char* look;
};

// What the list leaves out is a plain building.
constexpr Kind kinds[] = {
    {BID_TownCenter, BID_TownCenter, "TownCenter", "ObjectAnim"},
    {BID_Hut, BID_Hut, "Hut", "ObjectAnim"},
    {BID_GoldMine, BID_GoldMine, "GoldMine", "MineAnim"},
    {BID_Farm, BID_Farm, "Farm", "MineAnim"},
    {BID_GoldStorage, BID_GoldStorage, "GoldStorage", "StorageAnim"},
    {BID_Barn, BID_Barn, "Barn", "StorageAnim"},
    {BID_IronStorage, BID_IronStorage, "IronStorage", "StorageAnim"},
    {BID_GemBox, BID_GemBox, "QELBuilding", "StorageAnim"},
    {BID_ArcherTower, BID_ArcherTower, "ArcherTower", "TowerAnim"},
    {BID_FireBombard, BID_FireBombard, "CannonTower", "TowerAnim"},
    {BID_IceBombard, BID_RocketDefence, "Defence", "TowerAnim"},
    {BID_VulcanStatue, BID_VulcanStatue, "VulcanStatue", "BallistaAnim"},
    {BID_JupiterStatue, BID_JupiterStatue, "JupiterStatue", "JupiterAnim"},
    {BID_BallistaTower, BID_BallistaTower, "BallistaTower", "BallistaAnim"},
    {BID_AntiAirTower, BID_AntiAirTower, "AntiAirTower", "TowerAnim"},
    {BID_HellTower, BID_HellTower, "HellTower", "TowerAnim"},
    {BID_GuardianEagle, BID_GuardianEagle, "GuardianEagle", "BallistaAnim"},
    {BID_SlimeTower, BID_SlimeTower, "SlimeTower", "TowerAnim"},
    {BID_PetTower, BID_PetTower, "QelPet.QelPetTower", "TowerAnim"},
    {BID_PetTower2, BID_PetTower2, "QelPet.QelPetTower2", "TowerAnim"},
    {BID_PetRally, BID_PetRally, "QelPet.QelPetRally", "ObjectAnim"},
    {BID_Barracks, BID_Barracks, "Barracks", "ProductAnim"},
    {BID_MilitaryCamp, BID_MilitaryCamp, "MilitaryCamp", "ObjectAnim"},
    {BID_Laboratory, BID_Laboratory, "Laboratory", "ProductAnim"},
    {BID_Shrine, BID_Shrine, "Shrine", "ObjectAnim"},
    {BID_Wall, BID_Wall, "Wall", "WallAnim"},
    {BID_EmpireCastle, BID_EmpireCastle, "EmpireCastle", "ObjectAnim"},
    {BID_Smithy, BID_Smithy, "Smithy", "MineAnim"},
    {BID_Vault, BID_Vault, "Vault", "StorageAnim"},
    {BID_Arch, BID_Arch, "Arch", "ObjectAnim"},
    {BID_AlchemyFactory, BID_AlchemyFactory, "AlchemyFactory", "ProductAnim"},
    {BID_VipShip, BID_VipShip, "QELVipShip", "ObjectAnim"},
    {BID_DarkOilFactory, BID_DarkOilFactory, "DarkOilFactory", "ProductAnim"},
    {BID_ArchSculpture, BID_ArchSculpture, "MimicWar.QelArchSculpture", "ObjectAnim"},
    {BID_Dungeon_Castle, BID_Dungeon_Castle, "ZVTools.DungeonCastle", "ObjectAnim"},
    {BID_Dungeon_HeroRally, BID_Dungeon_HeroRally, "ZVTools.DungeonHeroRally", "ObjectAnim"},
    {BID_DungeonObstacle, BID_DungeonObstacle, "QuvLua.DungeonObstacle", "ObjectAnim"},
    {BID_DefensePost, BID_DefensePost, "DefensePost", "ObjectAnim"},
    {BID_RallyPoint, BID_RallyPoint, "RallyPoint", "ObjectAnim"},
    {TID_Trapper, TID_Trapper, "Trapper", "TowerAnim"},
    {TID_Bomb, TID_GFireworkBomb, "Bomb", "TowerAnim"},
    {TID_PowerSpring, TID_PowerSpring, "PowerSpring", "SpringAnim"},
    {TID_Trapper_Time, TID_Trapper_Time, "TrapperTime", "TowerAnim"},
    {TID_Bomb_Time, TID_GFireworkBomb_Time, "BombTime", "TowerAnim"},
    {TID_PowerSpring_Time, TID_PowerSpring_Time, "PowerSpringTime", "SpringAnim"},
    {NID_NaturalBegin + 1, NID_NaturalEnd - 1, "QELNatural", "ObjectAnim"},
    {DID_DecorationBegin + 1, DID_DecorationEnd - 1, "QELDecoration", "ObjectAnim"}};

Kind kindOf(int objectID) {
  for (const Kind& kind : kinds) {
    if (objectID >= kind.first && objectID <= kind.last) return kind;
  }
  return {objectID, objectID, "QELBuilding", "ObjectAnim"};
}

// A sprite whose picture is as wide as the building's lot.
Sprite2D& sprite(Node& above, const std::string& name, const std::string& picture, float width) {
  auto* made = Node::create(name, &above)->add<Sprite2D>();
  made->picture = picture;
  if (const Atlas::Frame* frame = made->frame()) {
    const float scale = width * Sprite2D::unitsPerWorldUnit / frame->size().x;
    made->scale = {scale, scale, 1};
  }
  return *made;
}

// Pictures among which the building chooses, or one after the other.
SpriteAnimator& addFrames(Sprite2D& sprite, const std::string& name,
                          std::vector<std::string> pictures) {
  auto clips = std::make_unique<SpriteClips>();
  clips->name = name;
  SpriteClip levels;
  levels.name = "Levels";
  levels.frames = std::move(pictures);
  clips->clips.push_back(std::move(levels));
  auto* animator = sprite.get<SpriteAnimator>();
  if (!animator) animator = sprite.add<SpriteAnimator>();
  animator->clips = Asset::own(std::move(clips));
  animator->defaultClip = "Levels";
  animator->playsOnActivation = false;
  return *animator;
}

// Lies below the building while it is moved, and tells by its colour whether it fits there.
void addPlate(Node& building, Vec2 lot) {
  Node* plate = Node::create("MovePlane", &building);
  constexpr float rim = 0.6f;  // it shows around the picture of the lot
  plate->localScale({lot.x + rim, 1, lot.y + rim});
  plate->add<MeshHolder>();
  plate->add<UnitPlane>();
  auto* shown = plate->add<Renderer>();
  shown->sharedMaterial(Material::create(QELBuilding::MovePlaneShaderName));
  shown->behind = 100;
  plate->active(false);
}

// One for each level, of walls one for each direction too.
std::vector<std::string> levelsOf(const std::string& name, const ObjectAnim& anim) {
  const bool wall = dynamic_cast<const WallAnim*>(&anim);
  std::vector<std::string> pictures;
  for (int level = 1; level <= pictureLevels; ++level) {
    if (!wall) pictures.push_back(fmt::format("{}_{}", name, level));
    for (const char* way : {"", "DirR", "DirRE", "DirL", "DirLE", "DirRL"}) {
      if (wall) pictures.push_back(fmt::format("{}{}_{}", name, way, level));
    }
  }
  return pictures;
}

void addModel(Node& building, const Kind& kind, const std::string& name, float cells) {
  const float width = cells * diagonal;
  Node* root = Node::create("BuildingRoot", &building);
  auto* anim = static_cast<ObjectAnim*>(root->add(*Type::find(kind.look)));
  const bool hasLevels = name.starts_with("BID_");
  auto* storage = dynamic_cast<StorageAnim*>(anim);
  const bool fills = storage && kind.first != BID_Vault && kind.first != BID_Smithy;
  const std::string body = fills ? name + "Bare" : name;
  Sprite2D& model = sprite(*root, "Model", hasLevels ? body + "_1" : body, width);
  anim->IdleAnimList = {&model};
  if (hasLevels) {
    anim->NeedLevelList = {&model};
    addFrames(model, name, levelsOf(body, *anim));
    anim->InbuildingAnimList = {&sprite(*root, "Site", "BuildingSite", width)};
  } else {
    anim->InbuildingAnimList = {&sprite(*root, "Site", body, width)};
  }
  if (auto* wall = dynamic_cast<WallAnim*>(anim)) wall->WallObject = model.get<SpriteAnimator>();
  if (fills) {
    storage->StorageNumObject = &sprite(*root, "Fill", name + "Fill_2", width);
    storage->StorageNumObject->behind = -0.05f;
    addFrames(*storage->StorageNumObject, name + "Fill",
              {name + "Fill_0", name + "Fill_1", name + "Fill_2"});
  }
  if (auto* works = dynamic_cast<ProductAnim*>(anim)) {
    works->ProductEffect = &sprite(*root, "Smoke", "BuildingSmoke_1", width);
    works->ProductEffect->behind = -0.05f;
    works->ProductEffect->node().active(false);
    addFrames(*works->ProductEffect, "BuildingSmoke",
              {"BuildingSmoke_1", "BuildingSmoke_2", "BuildingSmoke_3", "BuildingSmoke_4"})
        .playsOnActivation = true;
  }
  anim->DestoryAnimList = {&sprite(*root, "Ruin", "BuildingRuin", width)};
  for (Node* part : {&anim->InbuildingAnimList[0]->node(), &anim->DestoryAnimList[0]->node()}) {
    part->active(false);
  }
  // The press reaches from the front corner of the lot to the top of the picture.
  const float half = cells * diagonal / 2;
  auto* box = root->add<BoxCollider>();
  box->size = {cells * diagonal * 0.8f, 2 * half * 2 / 1.414f * 1.2f, 0.1f};
  box->center = {0, -half * 0.8f, 0};
}

// In cells; none for what no table knows.
std::optional<Vec2> lotOf(QELObjectID id) {
  const auto size = [](const auto& row) {
    return Vec2{static_cast<float>(row.buildingWidth), static_cast<float>(row.buildingHeight)};
  };
  auto* others = Conf::DecorationNaturalConfManager::Instance();
  if (const auto row = Conf::BuildingConfManager::Instance()->GetData(id)) return size(*row);
  if (const auto row = others->GetNaturalData(id)) return size(*row);
  if (const auto row = others->GetDecorationData(id)) return size(*row);
  return {};
}

std::unique_ptr<Node> derive(int objectID) {
  const auto lot = lotOf(QELObjectID(objectID));
  if (!lot) return nullptr;
  const Kind kind = kindOf(objectID);
  const std::string name = enumText(QELObjectID(objectID));
  std::unique_ptr<Node> made = Node::createTemplate(name);
  auto* building = static_cast<QELBuilding*>(made->add(*Type::find(kind.building)));
  building->objectID = QELObjectID(objectID);
  addPlate(*made, *lot);
  const float cells = std::max(lot->x, lot->y);
  addModel(*made, kind, name, cells);
  if (auto* tower = dynamic_cast<Defence*>(building)) addDefenceParts(*tower, cells);
  if (objectID == BID_DefensePost || objectID == BID_RallyPoint) addRangeRing(*made);
  const Ref<Material> material = Material::create(QELBuilding::StaticShaderName);
  for (Sprite2D* part : made->allBelow<Sprite2D>(true)) part->sharedMaterial(material);
  return made;
}

}  // namespace

Ref<QELObject> BuildingTemplates::of(int objectID) {
  static Static<std::map<int, std::unique_ptr<Node>>> derived;
  const std::string name = "Buildings/" + enumText(QELObjectID(objectID));
  if (const Node* drawn = Resources::load<Node>(name)) return drawn->get<QELObject>();
  auto known = derived->find(objectID);
  if (known == derived->end()) known = derived->emplace(objectID, derive(objectID)).first;
  return known->second ? known->second->get<QELObject>() : nullptr;
}
