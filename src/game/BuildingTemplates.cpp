/*
 * Supplies the template object of a building id. BuildingTemplates::of() prefers a node stored
 * among the resources; failing that, derive() puts one together from the building's configuration
 * and the result is kept for later calls. derive() picks the classes with kindOf(), then adds the
 * building component, the plate shown while moving and the model with its site and ruin pictures.
 */
#include "game/BuildingTemplates.h"

#include "config/buildings/BuildingConf.h"
#include "config/buildings/BuildingConfManager.h"
#include "engine/anim/SpriteAnimator.h"
#include "engine/camera/Collider.h"
#include "engine/camera/Layers.h"
#include "engine/draw/Sprite2D.h"
#include "engine/object/Node.h"
#include "engine/store/Resources.h"
#include "game/MineAnim.h"
#include "game/ProductAnim.h"
#include "game/QELBuilding.h"
#include "game/WallAnim.h"
#include "game/ZVMeshHelper.h"

namespace {

// The square root of 2: a lot of 3 cells is about 4.24 wide on the screen.
constexpr float diagonal = 1.41421356f;  // of a cell, which is how wide the camera sees it
constexpr float pictureLevels = 15;      // levels that look different

// Both ends of the id range belong to it. The two names are looked up with Type::find, so they
// must match the names of registered types exactly.
struct Kind {
  int first, last;       // object ids
  const char* building;  // the class, and that of its animation
  const char* look;
};

// What the list leaves out is a plain building.
constexpr Kind kinds[] = {{BID_TownCenter, BID_TownCenter, "TownCenter", "ObjectAnim"},
                          {BID_Hut, BID_Hut, "Hut", "ObjectAnim"},
                          {BID_GoldMine, BID_GoldMine, "GoldMine", "MineAnim"},
                          {BID_Farm, BID_Farm, "Farm", "MineAnim"},
                          {BID_GoldStorage, BID_GoldStorage, "GoldStorage", "StorageAnim"},
                          {BID_Barn, BID_Barn, "Barn", "StorageAnim"},
                          {BID_IronStorage, BID_IronStorage, "IronStorage", "StorageAnim"},
                          {BID_GemBox, BID_GemBox, "QELBuilding", "StorageAnim"},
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
                          {BID_DarkOilFactory, BID_DarkOilFactory, "DarkOilFactory",
                           "BlackIronAnim"},
                          {BID_ArchSculpture, BID_ArchSculpture, "QelArchSculpture", "ObjectAnim"},
                          {NID_NaturalBegin + 1, NID_NaturalEnd - 1, "QELNatural", "ObjectAnim"},
                          {DID_DecorationBegin + 1, DID_DecorationEnd - 1, "QELDecoration",
                           "ObjectAnim"}};

// The first range that holds the id wins, so ranges in the list should not overlap.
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
  // Without a frame there is no size to divide by, and the sprite keeps the scale it had.
  if (const Atlas::Frame* frame = made->frame()) {
    // One factor serves both axes, so the picture keeps its proportions. If a world unit were 100
    // units, a width of 2.83 and a frame 566 wide would give 0.5.
    const float scale = width * Sprite2D::unitsPerWorldUnit / frame->size().x;
    made->scale = {scale, scale, 1};
  }
  return *made;
}

// A picture for each level, which the building chooses.
void addLevels(Sprite2D& sprite, const std::string& name, int picturesOfLevel) {
  auto clips = std::make_unique<SpriteClips>();
  clips->name = name;
  SpriteClip levels;
  levels.name = "Levels";
  for (int level = 1; level <= pictureLevels; ++level) {
    for (int i = 0; i < picturesOfLevel; ++i) {
      // The name leaves out i, so a level repeats one picture. Frames lie level by level: with 4
      // per level, level 3 takes frames 8 to 11, counted from 0.
      levels.frames.push_back(fmt::format("{}_{}", name, level));
    }
  }
  clips->clips.push_back(std::move(levels));
  auto* animator = sprite.get<SpriteAnimator>();
  if (!animator) animator = sprite.add<SpriteAnimator>();
  animator->clips = Asset::own(std::move(clips));
  // Must be the same text as levels.name above, or the clip is not found.
  animator->defaultClip = "Levels";
  // The frames are levels and not movement; playing them would run through the levels one after
  // another.
  animator->playsOnActivation = false;
}

// Lies below the building while it is moved, and tells by its colour whether it fits there.
void addPlate(Node& building, const Conf::BuildingConf& conf) {
  Node* plate = Node::create("MovePlane", &building);
  // A lot of 3 by 2 cells gives a scale of 3, 1, 2: the height of the lot goes along z.
  plate->localScale({static_cast<float>(conf.buildingWidth), 1,
                     static_cast<float>(conf.buildingHeight)});
  plate->add<MeshHolder>();
  plate->add<UnitPlane>();
  auto* shown = plate->add<Renderer>();
  shown->sharedMaterial(Material::create(QELBuilding::MovePlaneShaderName));
  shown->behind = 100;
  plate->active(false);
}

void addModel(Node& building, const Kind& kind, const std::string& name, float cells) {
  Node* root = Node::create("BuildingRoot", &building);
  // The cast is unchecked, so every look in the list has to name a class derived from ObjectAnim.
  auto* anim = static_cast<ObjectAnim*>(root->add(*Type::find(kind.look)));
  // The scale comes from the picture of level 1, and addLevels leaves it alone, so the other
  // levels are drawn at that scale too.
  Sprite2D& model = sprite(*root, "Model", name + "_1", cells * diagonal);
  anim->IdleAnimList = {&model};
  anim->NeedLevelList = {&model};
  auto* wall = dynamic_cast<WallAnim*>(anim);
  addLevels(model, name, wall ? WallAnim::ccDirs : 1);
  // Has to follow addLevels, which is what gives the model its animator.
  if (wall) wall->WallObject = model.get<SpriteAnimator>();
  anim->InbuildingAnimList = {&sprite(*root, "Site", "BuildingSite", cells * diagonal)};
  anim->DestoryAnimList = {&sprite(*root, "Ruin", "BuildingRuin", cells * diagonal)};
  // Site and ruin start switched off, which leaves the model as the one picture in view.
  for (Node* part : {&anim->InbuildingAnimList[0]->node(), &anim->DestoryAnimList[0]->node()}) {
    part->active(false);
  }
  // The press reaches from the front corner of the lot to the top of the picture.
  const float half = cells * diagonal / 2;
  // The box sits on the root, so it stays in place whichever of the three pictures is active.
  auto* box = root->add<BoxCollider>();
  // For 2 cells this comes to about 2.26 wide and 4.8 high, with the centre 1.13 below the root.
  box->size = {cells * diagonal * 0.8f, 2 * half * 2 / 1.414f * 1.2f, 0.1f};
  box->center = {0, -half * 0.8f, 0};
}

std::unique_ptr<Node> derive(int objectID) {
  const auto conf = Conf::BuildingConfManager::Instance()->GetData(QELObjectID(objectID));
  // An id without configuration has no template, and null goes back to the caller.
  if (!conf) return nullptr;
  const Kind kind = kindOf(objectID);
  const std::string name = enumText(QELObjectID(objectID));
  std::unique_ptr<Node> made = Node::createTemplate(name);
  auto* building = static_cast<QELBuilding*>(made->add(*Type::find(kind.building)));
  building->objectID = QELObjectID(objectID);
  // The longer side counts, so a lot of 3 by 2 is drawn as wide as one of 3 by 3.
  const auto cells = static_cast<float>(std::max(conf->buildingWidth, conf->buildingHeight));
  addPlate(*made, *conf);
  addModel(*made, kind, name, cells);
  return made;
}

}  // namespace

Ref<QELObject> BuildingTemplates::of(int objectID) {
  // Owns the derived nodes, so the references handed out below depend on this map staying alive.
  static Static<std::map<int, std::unique_ptr<Node>>> derived;
  const std::string name = "Buildings/" + enumText(QELObjectID(objectID));
  if (const Node* drawn = Resources::load<Node>(name)) return drawn->get<QELObject>();
  auto known = derived->find(objectID);
  // A null from derive() is stored as well, so an id without configuration is not worked out
  // again.
  if (known == derived->end()) known = derived->emplace(objectID, derive(objectID)).first;
  return known->second ? known->second->get<QELObject>() : nullptr;
}
