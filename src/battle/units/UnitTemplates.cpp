/*
 * Builds the node tree of a unit from its id and keeps it as a template. UnitTemplates::of looks
 * in a map first and calls derive on a miss; derive asks kindOf for the class, adds the unit, its
 * attack and its skill, and then hangs the model, the extras of heroes, troops and pets, and the
 * shadow below it. The order matters: addCrest and addLevelLooks use the model that addModel has
 * made before. Pictures are found by name, so the unit's name runs through clips and animation
 * states alike.
 */
#include "battle/units/UnitTemplates.h"

#include "battle/effects/ZVAnimationEventHelper.h"
#include "battle/magic/Aurora.h"
#include "battle/magic/Stonebowler.h"
#include "battle/magic/TriggerBase.h"
#include "battle/units/AttackAnim.h"
#include "battle/units/AttackComponent.h"
#include "battle/units/Hero.h"
#include "battle/units/Tauren.h"
#include "config/pets/PetConf.h"
#include "config/pets/PetConfManager.h"
#include "engine/anim/SpriteAnimator.h"
#include "engine/draw/Sprite2D.h"
#include "engine/object/Node.h"
#include "engine/store/Resources.h"
#include "game/animation/AnimControl.h"
#include "game/effects_and_sound/QelArmyMaterialsUtil.h"
#include "pets/fighting/PetLook.h"
#include "pets/fighting/UIQelPet.h"

namespace {

constexpr float pictureScale = 1.7f;  // a man is a little taller than a wall

// The names are looked up at run time by Type::find, so a misspelt one is no compile error:
// classNamed logs it and the unit has no template. Two ids may share a class, as AID_Griffin and
// AID_Jakiro do.
constexpr std::pair<int, const char*> kinds[] = {
    {AID_Farmer, "Farmer"},
    {AID_Worker, "Worker"},
    {AID_Footman, "Footman"},
    {AID_Archer, "Archer"},
    {AID_Thief, "Thief"},
    {AID_Cavalry, "Knight"},
    {AID_BombTrojans, "Trojan"},
    {AID_Griffin, "Griffin"},
    {AID_Imperian, "Imperial"},
    {AID_Flamen, "Angel"},
    {AID_Jakiro, "Griffin"},
    {AID_Titan, "Titan"},
    {AID_Centaur, "Centaur"},
    {AID_Tauren, "Tauren"},
    {AID_Dragon, "Dragon"},
    {AID_DigGhost, "Pvp.DigGhost"},
    {AID_HellKnight, "Pvp.HellKnight"},
    {HID_Centurion, "Centurion"},
    {HID_Athena, "Athena"},
    {HID_Anthony, "Anthony"},
    {HID_Mercenary, "Mercenary"},
    {HID_Cleopatra, "Cleopatra"},
    {HID_Crassus, "Crassus"},
    {HID_Crixus, "Crixus"},
    {HID_Hercules, "Hercules"},
    {HID_Octavian, "Pvp.Octavian"},
    {HID_Perseus, "Pvp.Perseus"},
};

// An id without a row, such as HID_Perseus, gets neither ProbTrigger nor a skill.
constexpr std::pair<int, const char*> skills[] = {
    {HID_Centurion, "Whirlwind"},       {HID_Athena, "Aurora"},
    {HID_Anthony, "SupportCall"},       {HID_Mercenary, "SupportCall"},
    {HID_Cleopatra, "FlashStorm"},      {HID_Crixus, "Whirlwind_01"},
    {HID_Crassus, "QelThunderstrike"},  {HID_Hercules, "Stonebowler"},
    {HID_Octavian, "QuvUI.ZVRockFall"},
};

// None, with a line in the log, when the program has no such class.
const Type* classNamed(const char* name, const Type& base) {
  const Type* const found = Type::find(name);
  if (found && found->is(base)) return found;
  Log::error("There is no {} of the name {:?}: units go without it", base.name, name);
  return nullptr;
}

void addSkill(Node& hero, int id) {
  const auto found = std::ranges::find(skills, id, &std::pair<int, const char*>::first);
  if (found == std::end(skills)) return;
  // Looked up before ProbTrigger is added, so an unknown skill leaves no trigger behind.
  const Type* const kind = classNamed(found->second, typeOf<Component>());
  if (!kind) return;
  hero.add<ProbTrigger>();  // decides for most of them
  Component* const skill = hero.add(*kind);
  if (auto* const aurora = dynamic_cast<Aurora*>(skill)) {
    aurora->ballPrefab = Resources::load<AuroraBall>("effects/AuroraBall");
  } else if (auto* const bowler = dynamic_cast<Stonebowler*>(skill)) {
    bowler->pfbShoot = Resources::load<Node>("effects/ThrownStone");
  }
}

// What the model of a pet is called; empty for other units.
std::string petOf(int id) {
  // Pets have the ids PID_Begin + 1 to PID_Begin + 999; both ends of the range are left out.
  if (id <= PID_Begin || id >= PID_Begin + 1000) return "";
  auto* const pets = Conf::PetConfManager::Instance();
  auto row = pets->GetConf(id, false);
  if (!row) row = pets->GetConf(id, true);
  return row ? row->asset_name : "";
}

const Type* kindOf(int id) {
  if (const std::string pet = petOf(id); !pet.empty()) {
    // A pet without a class of its own, or with one that is no UIQelPet, still gets a template, of
    // the common class.
    const Type* const species = Type::find("QelPet.UIPet" + pet);
    const Type& anyPet = typeOf<QelPet::UIQelPet>();
    return species && species->is(anyPet) ? species : &anyPet;
  }
  const auto found = std::ranges::find(kinds, id, &std::pair<int, const char*>::first);
  const Type& anyUnit = typeOf<QELAvatar>();
  // A hero with a row here whose class is missing gets none; Crassus is only for heroes without a
  // row.
  if (found != std::end(kinds)) return classNamed(found->second, anyUnit);
  // A hero without a skill.
  return isHero(id) ? classNamed("Crassus", anyUnit) : nullptr;
}

// Each action is drawn in five directions, of four pictures; the left ones are mirrored.
Ref<SpriteClips> clipsOf(const std::string& name) {
  // Three actions by five directions make 15 clips of 4 frames, 60 pictures. Action, direction and
  // number are appended to the name: for a name N, the third picture of walking to RU is
  // NWalkRU_2.
  auto clips = std::make_unique<SpriteClips>();
  clips->name = name;
  for (const char* action : {"Idle", "Walk", "Attack1"}) {
    for (const char* direction : {"U", "RU", "R", "RD", "D"}) {
      SpriteClip& clip = clips->clips.emplace_back();
      clip.name = name + action + direction;
      for (int i = 0; i < 4; ++i) clip.frames.push_back(fmt::format("{}_{}", clip.name, i));
      if (action == std::string_view("Attack1")) clip.events = {1};  // the blow
    }
  }
  return Asset::own(std::move(clips));
}

void addModel(Node& root, const std::string& name) {
  Node* model = Node::create("Avatar", &root);
  model->add<Sprite2D>()->scale = Vec3::one() * pictureScale;
  auto* animator = model->add<SpriteAnimator>();
  animator->clips = clipsOf(name);
  animator->defaultClip = name + "IdleRU";

  auto* anim = model->add<AnimControl>();
  anim->attackAnim = model->add<AttackAnim>();
  AnimationStat look;
  // Idle, Walk and the attacks are given without a direction; StandBy and defaultClip name whole
  // clips, so they must match the names from clipsOf exactly.
  look.Idle = name + "Idle";
  look.IdleFrameRate = 4;
  look.Walk = name + "Walk";
  look.Attack1 = look.Attack2 = name + "Attack1";
  look.StandBy = look.Idle + "D";
  anim->animStatus = {look};

  // Shots begin at the height of the hands, in front of the body.
  anim->OrgPoint = Node::create("OrgPoint", &root);
  anim->OrgPoint->localPosition({0, 0.4f, 0});
  anim->AttackPoint = Node::create("AttackPoint", &root);
  anim->AttackPoint->localPosition({0, 0.4f, 0.3f});
}

// Stands behind the helmet. The usual look has none: only fashions bring a picture for it.
void addCrest(Hero& hero, Node& model) {
  const auto& figure = *model.get<SpriteAnimator>();
  const Ref<Material> unseen = Material::create("", Texture::create("NoCrest", 1, 1));
  unseen->name = "Crest";
  auto* const crest = Node::create("Crest", &model)->add<Sprite2D>();
  crest->picture = figure.clips->clips.front().frames.front();  // which gives its size
  crest->scale = model.get<Sprite2D>()->scale;
  crest->node().localPosition({0, 0, 0.01f});
  crest->materials = {unseen};
  hero.heroMatRef.renders = {{crest, {unseen}}};
  hero.heroMatRef.mats = {unseen};
}

// Lies on the ground, also below those who are in the air.
void addShadow(Node& made, QELAvatar& unit) {
  Node* const shadow = Node::create("Shadow", &made);
  // A quarter turn about the x axis lays the upright picture flat.
  shadow->localRotation(Quat::axis(Vec3::right(), 90));
  auto* const sprite = shadow->add<Sprite2D>();
  sprite->picture = "Shadow";
  sprite->scale = Vec3::one() * 0.8f;
  sprite->color = Color::white().withAlpha(0.7f);
  sprite->behind = 0.02f;
  if (auto* const troop = dynamic_cast<Army*>(&unit)) troop->SP_shadow = sprite;
}

// Troops wear another metal at some of their levels.
void addLevelLooks(QELAvatar& unit, Renderer& figure) {
  constexpr const char* metals[] = {"FFFFFF", "FFFFFF", "FFD890", "FFD890",
                                    "C0D8FF", "C0D8FF", "FFB0A0", "FFE060"};
  unit.meshRender = &figure;
  for (int level = 0; level < 8; ++level) {
    const Ref<Material> look = Material::create("");
    // This is an index into metals, so ConvertArmyLevel must return 0 to 7. A material is added
    // for each level, also where two levels share a colour, so that the index in levelMats follows
    // the level.
    const int metal = QelArmyMaterialsUtil::Instance()->ConvertArmyLevel(unit.objectID, level);
    look->color = Color::fromHex(metals[metal]);
    unit.levelMats.push_back(look);
  }
}

std::unique_ptr<Node> derive(QELObjectID id) {
  const Type* const kind = kindOf(id);
  if (!kind) return nullptr;
  // Pets are named after their model, so ids with the same asset_name use the same pictures.
  const std::string pet = petOf(id), name = pet.empty() ? enumText(id) : "PID_" + pet;
  std::unique_ptr<Node> made = Node::createTemplate(name);
  // The cast is unchecked: it relies on kindOf, which returns only classes under QELAvatar or
  // UIQelPet.
  auto* unit = static_cast<QELAvatar*>(made->add(*kind));
  unit->objectID = id;
  if (dynamic_cast<Army*>(unit)) made->add<AttackComponent>();
  addSkill(*made, id);
  Node* const root = Node::create("Root", made.get());
  addModel(*root, name);
  if (auto* const hero = dynamic_cast<Hero*>(unit)) {
    hero->uiArtifactRoot = Node::create("ArtifactRoot", root);
    hero->uiArtifactRoot->localPosition({0.2f, 0.5f, 0});
    Node& model = *root->find("Avatar");  // which faces the camera: wings grow behind it
    hero->UiSkinsRoot = Node::create("SkinsRoot", &model);
    hero->UiSkinsRoot->localPosition({0, 0.6f, 0.02f});
    addCrest(*hero, model);
    if (id == HID_Octavian || id == HID_Perseus)  // their blades gleam
      model.add<QuvUI::ZVAnimationEventHelper>();
  }
  if (isTroop(id)) addLevelLooks(*unit, *root->find("Avatar")->get<Sprite2D>());
  // Tauren shrinks this node when it climbs up; the shadow hangs on the outer node instead and
  // keeps its size.
  if (auto* const beast = dynamic_cast<Tauren*>(unit)) beast->mScaleRoot = root;
  if (id == AID_DigGhost) {
    Node* const earth = Node::instantiate(Resources::load<Node>("effects/Digging"), made.get());
    earth->name = "CfxUnGrd";
    earth->active(false);
  }
  if (!pet.empty()) QelPet::AddPetLook(*made, *root);
  addShadow(*made, *unit);
  return made;
}

}  // namespace

Ref<Node> UnitTemplates::of(QELObjectID id) {
  static Static<std::map<int, std::unique_ptr<Node>>> derived;
  auto known = derived->find(id);
  // A null result is stored too, so an id that is no unit is tried, and its missing class logged,
  // only once here. The map keeps ownership; callers share the one node and must not change it for
  // a single unit.
  if (known == derived->end()) known = derived->emplace(id, derive(id)).first;
  return known->second.get();
}
