/*
 * Builds the node trees of buildings in code when no template file exists for them. The of()
 * methods look in their caches and call derive() for what is not there yet; derive() takes the
 * size of the lot from the tables and the classes from BuildingKind, then adds the plate, the
 * arrows, the model and what the class needs besides. Parts are joined by their node names and by
 * the lists of ObjectAnim, which later shows and hides them. The material comes last, as it is
 * given to the sprites that exist by then. The caches own the trees, and callers get plain
 * references to them.
 */
#include "game/buildings/BuildingTemplates.h"

#include "base/buildings/WonderBuilding.h"
#include "base/nature/QelTombstone.h"
#include "base/training/AlchemyFactory.h"
#include "base/walls_and_items/Wall.h"
#include "battle/defences/Defence.h"
#include "battle/defences/DefenceTemplates.h"
#include "config/buildings/BuildingConf.h"
#include "config/buildings/BuildingConfManager.h"
#include "config/buildings/DecorationNaturalConfManager.h"
#include "config/buildings/WonderConfManager.h"
#include "engine/anim/ClipPlayer.h"
#include "engine/anim/Particles.h"
#include "engine/anim/SpriteAnimator.h"
#include "engine/camera/Collider.h"
#include "engine/camera/Layers.h"
#include "engine/draw/Sprite2D.h"
#include "engine/object/Node.h"
#include "engine/store/Resources.h"
#include "game/animation/MineAnim.h"
#include "game/animation/ProductAnim.h"
#include "game/animation/WallAnim.h"
#include "game/buildings/BuildingKinds.h"
#include "game/buildings/QELBuilding.h"
#include "game/effects_and_sound/ZVMeshHelper.h"

namespace {

// A square cell is seen from its corner, so a lot of 3 cells is about 4.24 units wide on the
// screen.
constexpr float diagonal = 1.41421356f;  // of a cell, which is how wide the camera sees it
constexpr float pictureLevels = 15;      // levels that look different

// A sprite whose picture is as wide as the building's lot.
Sprite2D& sprite(Node& above, const std::string& name, const std::string& picture, float width) {
  auto* made = Node::create(name, &above)->add<Sprite2D>();
  made->picture = picture;
  if (const Atlas::Frame* frame = made->frame()) {
    // Both axes get the same factor, so the picture keeps its shape and its height follows from
    // its width. Without a frame the sprite keeps the scale it was created with.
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
  // A sprite has one animator at most, so a second call replaces its clips instead of adding
  // another.
  auto* animator = sprite.get<SpriteAnimator>();
  if (!animator) animator = sprite.add<SpriteAnimator>();
  animator->clips = Asset::own(std::move(clips));
  animator->defaultClip = "Levels";
  // The frames here are choices as often as a film; callers that want them to run by themselves
  // switch this on afterwards.
  animator->playsOnActivation = false;
  return *animator;
}

// Lies below the building while it is moved, and tells by its colour whether it fits there.
void addPlate(Node& building, Vec2 lot) {
  Node* plate = Node::create("MovePlane", &building);
  constexpr float rim = 0.6f;  // it shows around the picture of the lot
  // A lot of 3 by 3 cells gets a plate of 3.6 by 3.6, so 0.3 shows on each side.
  plate->localScale({lot.x + rim, 1, lot.y + rim});
  plate->add<MeshHolder>();
  plate->add<UnitPlane>();
  auto* shown = plate->add<Renderer>();
  shown->sharedMaterial(Material::create(QELBuilding::MovePlaneShaderName));
  shown->behind = 100;
  plate->active(false);
}

// Point away from the lot: the building can be dragged.
void addArrows(Node& building, Vec2 lot) {
  Node* arrows = Node::create("MoveArrows", &building);
  // Ordered so that each arrow is turned 90 degrees further than the one before; the angle below
  // is computed from the index, so the two must stay in step.
  const float steps[][2] = {{0, 1}, {1, 0}, {0, -1}, {-1, 0}};
  for (int i = 0; i < 4; ++i) {
    Sprite2D& arrow = sprite(*arrows, "Arrow", "IconUp", 0.9f);
    arrow.behind = 50;
    constexpr float gap = 0.7f;
    // The arrow stands gap beyond the edge: on a lot of 3 by 3 the first is at z = 1.5 + 0.7 = 2.2
    // and the second at x = 2.2.
    arrow.node().localPosition(
        {steps[i][0] * (lot.x / 2 + gap), 0, steps[i][1] * (lot.y / 2 + gap)});
    arrow.node().localAngles({90, 90.0f * static_cast<float>(i), 0});
  }
  arrows->active(false);
}

// Null when there is no such effect. An effect is an extra, so callers go on without it.
Node* addEffect(Node& above, const std::string& name) {
  const Node* drawn = Resources::load<Node>("effects/" + name);
  return drawn ? Node::instantiate(drawn, &above) : nullptr;
}

// Rises while a boost runs, from buildings that can have one.
void addBoost(QELBuilding& building) {
  // Asks the description of the class for a field of this name, so a new class gets the boost by
  // describing accParticle, with no change here.
  const Field* part = building.type().field("accParticle");
  Node* boost = part ? addEffect(building.node(), "Boost") : nullptr;
  if (!boost) return;
  boost->active(false);
  // The field belongs to a derived class, so set() needs the address of the whole object;
  // dynamic_cast to void* gives that, whatever base the reference has.
  part->set(dynamic_cast<void*>(&building), instanceOf(boost->firstBelow<Particles>(true)));
}

// Signs for each level of a rune, the same for all directions of the wall.
void addRune(WallAnim& anim, float width) {
  std::vector<std::string> signs;
  constexpr int levels = 10;
  for (int level = 1; level <= levels; ++level) {
    // Puts the same sign in the list ccDirs times for each level, so that the index is (level - 1)
    // * ccDirs + direction, as in the list of wall pictures, and the direction makes no
    // difference.
    signs.insert(signs.end(), WallAnim::ccDirs, fmt::format("RuneSign_{}", level));
  }
  const auto sign = [&](const char* name, float size) {
    Sprite2D& shown = sprite(anim.node(), name, signs.front(), width * size);
    shown.behind = -0.1f;
    shown.node().active(false);
    return &addFrames(shown, "RuneSign", signs);
  };
  anim.animRune = sign("Rune", 1);
  anim.animAttacked = sign("RuneLit", 1.5f);
  auto* player = anim.animRune->add<ClipPlayer>();
  player->clip = Resources::load<Clip>("AttackRangeAppear");
  player->playsOnActivation = false;
}

// The sign of the spell that is in the making shines on the roof.
void addCrystal(AlchemyFactory& factory, float width) {
  // Looks for the node that addModel() creates, so it has to run after it.
  Node* root = Node::create("Crystal", factory.node().find("BuildingRoot"));
  root->localPosition({0, width * 0.27f, 0});
  root->active(false);
  factory.mCrystalRoot = root;
  factory.mCrystalSp = &sprite(*root, "Spell", "MagicLighting", width * 0.25f);
  factory.mCrystalSp->behind = -0.2f;
  factory.mCfxms = addEffect(*root, "Brewing");
}

// Pictures that follow each other for as long as the animator plays.
SpriteAnimator& addLoop(Node& root, const std::string& name, const std::string& picture,
                        float width) {
  std::vector<std::string> frames;
  // The pictures are numbered from 1: BuildingSmoke_1 to BuildingSmoke_4, for example. The first
  // also sets the scale for the others.
  for (int i = 1; i <= 4; ++i) frames.push_back(fmt::format("{}_{}", picture, i));
  Sprite2D& shown = sprite(root, name, frames.front(), width);
  shown.behind = -0.05f;
  return addFrames(shown, picture, frames);
}

// The higher a wall, the hotter its fire.
Array<Color> fireByLevel() {
  constexpr Color low{1, 0.71f, 0.27f, 1}, high{0.55f, 0.8f, 1, 1};
  Array<Color> colors(static_cast<int>(pictureLevels));
  for (int i = 0; i < colors.size(); ++i) {
    // Divides by one less than the number of colours, so the ends are met exactly: index 0 is low,
    // index 14 is high, and index 7 lies halfway at about 0.78, 0.76, 0.64.
    colors[i] = Color::lerp(low, high, static_cast<float>(i) / (pictureLevels - 1));
  }
  return colors;
}

// One for each level, of walls one for each direction too.
std::vector<std::string> levelsOf(const std::string& name, const ObjectAnim& anim) {
  // A wall has six pictures for each level, level by level, so DirR of level 2 has the index 1 * 6
  // + 1 = 7 and the list has 90 entries. Other buildings have 15, with level - 1 as the index. The
  // order of the directions is part of this index and must not be changed alone.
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

// The press reaches from the front corner of the lot to the top of the picture.
void addPressed(Node& model, float cells) {
  const float half = cells * diagonal / 2;
  auto* box = model.add<BoxCollider>();
  // For 3 cells the box is about 3.4 wide and 7.2 high, and its centre lies about 1.7 below the
  // root. QELBuilding::onStart() computes the box on the ground from these numbers.
  box->size = {cells * diagonal * 0.8f, 2 * half * 2 / 1.414f * 1.2f, 0.1f};
  box->center = {0, -half * 0.8f, 0};
}

// Makes BuildingRoot with the animation component and a sprite for each look: the model, the site,
// the ruin and what the class of the animation asks for. Sprites that belong to a state are hidden
// here and entered in the matching list of the animation. The small negative values of behind keep
// smoke, fillings and signs apart in depth from the model that they cover.
void addModel(Node& building, const BuildingKind& kind, const std::string& name, float cells) {
  const float width = cells * diagonal;
  Node* root = Node::create("BuildingRoot", &building);
  auto* anim = static_cast<ObjectAnim*>(root->add(kind.look()));
  // Just the pictures of BID_ objects are numbered by level. Traps, decorations and natural things
  // have one picture, named as they are, which also serves as their building site.
  const bool hasLevels = name.starts_with("BID_");
  auto* storage = dynamic_cast<StorageAnim*>(anim);
  // A storage is drawn in two layers, the bare body and its filling, so that the two can change
  // independently: the body with the level, the filling with the amount. The vault has the same
  // animation class but a single picture.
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
  // These choose their pictures themselves.
  if (kind.first == BID_DefensePost || name.starts_with("TID_PowerSpring")) {
    model.node().name = "BuildingBase";
    // A defence post was entered above because of its BID_ name, and must be taken off again or
    // its level would choose the picture. For the power springs the list is already empty.
    anim->NeedLevelList.clear();
  }
  if (auto* wall = dynamic_cast<WallAnim*>(anim)) {
    // The animator exists because addFrames() ran for this sprite above; a wall therefore needs
    // its BID_ name.
    wall->WallObject = model.get<SpriteAnimator>();
    addRune(*wall, width);
  } else if (hasLevels) {
    Sprite2D& scaffold = sprite(*root, "Scaffold", "BuildingScaffold", width);
    scaffold.behind = -0.1f;
    scaffold.node().active(false);
    anim->InUpdateAnimList = {&scaffold};
  }
  if (fills) {
    storage->StorageNumObject = &sprite(*root, "Fill", name + "Fill_2", width);
    storage->StorageNumObject->behind = -0.05f;
    addFrames(*storage->StorageNumObject, name + "Fill",
              {name + "Fill_0", name + "Fill_1", name + "Fill_2"});
    anim->IdleEffectList = {storage->StorageNumObject};
  }
  if (auto* works = dynamic_cast<ProductAnim*>(anim)) {
    SpriteAnimator& smoke = addLoop(*root, "Smoke", "BuildingSmoke", width);
    // The animator plays on activation but its node is hidden, so showing the node is all it takes
    // to start the smoke. The tool and the flame lack this and have to be started through their
    // animators.
    smoke.playsOnActivation = true;
    smoke.node().active(false);
    works->ProductEffect = smoke.get<Sprite2D>();
  }
  if (auto* mine = dynamic_cast<MineAnim*>(anim)) {
    mine->WorkObject = &addLoop(*root, "Tool", "WorkTool", width);
    anim->IdleEffectList.push_back(mine->WorkObject->get<Sprite2D>());
  }
  if (auto* well = dynamic_cast<BlackIronAnim*>(anim)) {
    well->AutoAnim = &addLoop(*root, "Flame", "WellFlame", width);
    // Replaces the list, where the mine above adds to it: whatever an earlier step entered for
    // such a building is dropped here.
    well->IdleEffectList = {well->AutoAnim->get<Sprite2D>()};
  }
  anim->DestoryAnimList = {&sprite(*root, "Ruin", "brokenbuild", width)};
  anim->DestoryAnimList[0]->node().add<RandomSprite>();
  // A fresh template shows the finished building, so the site and the ruin wait until their state
  // comes.
  for (Node* part : {&anim->InbuildingAnimList[0]->node(), &anim->DestoryAnimList[0]->node()}) {
    part->active(false);
  }
  addPressed(*root, cells);
}

// Gives one material to all sprites of the building, so that a change to it shows on the whole
// building at once. Sprites that are added later would miss it.
void addMaterial(Node& building) {
  const Ref<Material> material = Material::create(QELBuilding::StaticShaderName);
  for (Sprite2D* part : building.allBelow<Sprite2D>(true)) part->sharedMaterial(material);
}

// In cells; none for what no table knows.
std::optional<Vec2> lotOf(QELObjectID id) {
  const auto size = [](const auto& row) {
    return Vec2{static_cast<float>(row.buildingWidth), static_cast<float>(row.buildingHeight)};
  };
  auto* others = Conf::DecorationNaturalConfManager::Instance();
  // The tables are asked in turn and the first that knows the id decides. The tombstone is in none
  // of them and takes one cell.
  if (const auto row = Conf::BuildingConfManager::Instance()->GetData(id)) return size(*row);
  if (const auto row = others->GetNaturalData(id)) return size(*row);
  if (const auto row = others->GetDecorationData(id)) return size(*row);
  if (id == NID_Tombstone) return Vec2{1, 1};
  return {};
}

// Makes the template of one object, or null when its lot is unknown. The order matters: addModel()
// creates BuildingRoot, which the crystal and the tombstone look up, and addMaterial() closes the
// list.
std::unique_ptr<Node> derive(int objectID) {
  const auto lot = lotOf(QELObjectID(objectID));
  if (!lot) return nullptr;
  const BuildingKind& kind = BuildingKind::of(objectID);
  const std::string name = enumText(QELObjectID(objectID));
  std::unique_ptr<Node> made = Node::createTemplate(name);
  auto* building = static_cast<QELBuilding*>(made->add(kind.building()));
  building->objectID = QELObjectID(objectID);
  addPlate(*made, *lot);
  // What cannot be moved needs no arrows, but it still gets the plate.
  const bool stays = name.starts_with("NID_") || objectID == BID_VipShip;
  if (!stays) addArrows(*made, *lot);
  addBoost(*building);
  // The picture is made for a square, so a lot of 2 by 3 cells is drawn as wide as one of 3 by 3.
  const float cells = std::max(lot->x, lot->y);
  addModel(*made, kind, name, cells);
  if (auto* tower = dynamic_cast<Defence*>(building)) addDefenceParts(*tower, cells);
  if (auto* wall = dynamic_cast<Wall*>(building)) {
    if (Node* fire = addEffect(*made, "Balefire")) wall->cfxBalefire = fire->get<Particles>();
    wall->balefireColors = fireByLevel();
  }
  if (auto* factory = dynamic_cast<AlchemyFactory*>(building)) {
    addCrystal(*factory, cells * diagonal);
  }
  if (auto* tombstone = dynamic_cast<QuvUI::QelTombstone*>(building)) {
    tombstone->sprIcon = made->find<Sprite2D>("BuildingRoot/Model");
  }
  for (const int withRange : {BID_DefensePost, BID_RallyPoint, BID_EmpireCastle}) {
    if (objectID == withRange) addRangeRing(*made);
  }
  addMaterial(*made);
  return made;
}

// A wonder is built in steps, each with a picture of its own: the first is the building site, and
// the others become the frames of the model. With four steps the model has three frames, the
// second step being frame 0. Fewer than two steps leave nothing for the model, and the result is
// null. All wonders carry the id BID_Wonder and are told apart by pfbName.
std::unique_ptr<Node> derive(const Conf::WonderConf& wonder) {
  std::vector<std::string> steps;
  for (const auto& step : wonder.upgrade_cfgs) steps.push_back(step->sprite);
  if (steps.size() < 2) return nullptr;
  std::unique_ptr<Node> made = Node::createTemplate(wonder.pfbName);
  made->add<QuvLua::WonderBuilding>()->objectID = BID_Wonder;
  const Vec2 lot{float(wonder.buildingWidth), float(wonder.buildingHeight)};
  addPlate(*made, lot);
  addArrows(*made, lot);
  const float cells = std::max(lot.x, lot.y);
  Node* root = Node::create("BuildingRoot", made.get());
  auto* anim = root->add<ObjectAnim>();
  anim->InbuildingAnimList = {&sprite(*root, "Site", steps[0], cells * diagonal)};
  Sprite2D& model = sprite(*root, "Model", steps[1], cells * diagonal);
  addFrames(model, wonder.pfbName, {steps.begin() + 1, steps.end()});
  // The same sprite is shown at rest and changes with the level.
  anim->IdleAnimList = anim->NeedLevelList = {&model};
  addPressed(*root, cells);
  addMaterial(*made);
  return made;
}

}  // namespace

// A template file goes first at each call, before the cache. The cache also remembers a null for
// ids that are no buildings, so the tables are searched once for each id.
Ref<QELObject> BuildingTemplates::of(int objectID) {
  static Static<std::map<int, std::unique_ptr<Node>>> derived;
  const std::string name = "Buildings/" + enumText(QELObjectID(objectID));
  if (const Node* drawn = Resources::load<Node>(name)) return drawn->get<QELObject>();
  auto known = derived->find(objectID);
  if (known == derived->end()) known = derived->emplace(objectID, derive(objectID)).first;
  return known->second ? known->second->get<QELObject>() : nullptr;
}

// Cached by name, since wonders share one id. Unlike above, a null is not remembered as an answer:
// such a wonder is derived again at the next call. The returned node stays the property of the
// cache.
Node* BuildingTemplates::of(const Conf::WonderConf& wonder) {
  static Static<std::map<std::string, std::unique_ptr<Node>>> derived;
  std::unique_ptr<Node>& known = (*derived)[wonder.pfbName];
  if (!known) known = derive(wonder);
  return known.get();
}
