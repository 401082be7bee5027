/*
 * Builds the parts of a tower or trap in code and ties them to the fields that the battle code
 * reads. addDefenceParts comes in from outside: it adds the attack component, the two points and
 * the rings to each, then a crew, signs and a flash to those that are animated and no traps. The
 * helpers make child nodes, most of them hidden until needed. Some nodes are found again by name
 * when the building wakes, so their names must match those looked up there.
 */
#include "battle/defences/DefenceTemplates.h"

#include "battle/defences/BallistaAnim.h"
#include "battle/defences/GuardianEagle.h"
#include "battle/defences/HellTower.h"
#include "battle/defences/JupiterStatue.h"
#include "battle/defences/SlimeTower.h"
#include "battle/defences/TrapTime.h"
#include "battle/units/AttackComponent.h"
#include "engine/anim/ClipPlayer.h"
#include "engine/anim/SpriteAnimator.h"
#include "engine/draw/Material.h"
#include "engine/draw/Sprite2D.h"
#include "engine/object/Node.h"
#include "engine/store/Resources.h"
#include "game/animation/AnimControl.h"
#include "game/objects/QELObjectID.h"
#include "ui/above_objects/LookAtCamera.h"

namespace {

constexpr float top = 1.6f;  // of a tower, above the ground

// Asset::own takes over the made clips, and callers hold them through the Ref.
Ref<SpriteClips> clipsOf(const std::string& name, std::vector<SpriteClip> clips) {
  auto made = std::make_unique<SpriteClips>();
  made->name = name;
  made->clips = std::move(clips);
  return Asset::own(std::move(made));
}

// Seen for the first of its eight frames, at whose start the shot leaves.
Sprite2D& flash(Node& model, bool shoots) {
  Node* node = Node::create("Flash", &model);
  node->localPosition({0, top, -0.3f});
  auto* sprite = node->add<Sprite2D>();
  sprite->collection = Atlas::named("effects");
  auto* animator = node->add<SpriteAnimator>();
  SpriteClip clip;
  clip.name = "Shot";
  clip.frames.resize(8);
  // Only one part may let the shot go. With a crew the flash therefore gets neither a picture nor
  // an event.
  if (shoots) {
    clip.frames.front() = "Fireball";
    clip.events = {0};
  }
  animator->clips = clipsOf("TowerFlash", {clip});
  animator->defaultClip = clip.name;
  // The clip waits to be played, and the node stays inactive until an attack;
  // BallistaAnim::SetAttack, for one, activates it.
  animator->playsOnActivation = false;
  sprite->behind = -1;
  node->active(false);
  return *sprite;
}

// An archer who turns with the tower's aim.
AnimControl& crew(Node& model) {
  Node* node = Node::create("Crew", &model);
  node->localPosition({0, top, -0.2f});
  auto* sprite = node->add<Sprite2D>();
  sprite->scale = Vec3::one() * 1.4f;
  sprite->behind = -1;  // he stands on the tower
  std::vector<SpriteClip> clips;
  // Two actions in five directions make ten clips of four frames: AID_ArcherIdleRU runs from
  // AID_ArcherIdleRU_0 to AID_ArcherIdleRU_3.
  for (const char* action : {"Idle", "Attack1"}) {
    for (const char* direction : {"U", "RU", "R", "RD", "D"}) {
      SpriteClip& clip = clips.emplace_back();
      clip.name = std::string("AID_Archer") + action + direction;
      for (int i = 0; i < 4; ++i) clip.frames.push_back(fmt::format("{}_{}", clip.name, i));
    }
  }
  auto* animator = node->add<SpriteAnimator>();
  animator->clips = clipsOf("TowerCrew", std::move(clips));
  animator->defaultClip = "AID_ArcherIdleRU";
  auto* anim = node->add<AnimControl>();
  AnimationStat look;
  // The looks name a clip without its direction, so AID_ArcherIdle stands for all five idle clips
  // made above.
  look.Idle = look.Walk = look.StandBy = "AID_ArcherIdle";
  look.IdleFrameRate = 4;
  look.Attack1 = look.Attack2 = "AID_ArcherAttack1";
  anim->animStatus = {look};
  anim->AttackDelayTime = 0.2f;
  return *anim;
}

// A mage strikes at ground and air, an archer at the ground alone.
void addEagleLooks(AnimControl& crew) {
  std::vector<SpriteClip> clips;
  for (const char* action : {"Idle", "Attack1"}) {
    for (const auto& [mode, who] : {std::pair{"_up", "AID_Imperian"}, {"_down", "AID_Archer"}}) {
      // Nine directions, two actions and two modes make 36 clips, though only five directions are
      // drawn.
      for (const std::string direction :
           {"U", "RU1", "RU2", "RU3", "R", "RD1", "RD2", "RD3", "D"}) {
        SpriteClip& clip = clips.emplace_back();
        clip.name = std::string("Eagle") + action + direction + mode;
        // Cuts off the digit, so that finer directions share a drawing: EagleIdleRU2_up shows
        // AID_ImperianIdleRU_0 to 3. A name without a digit, such as U, stays whole.
        const std::string drawn = direction.substr(0, direction.find_first_of("123"));
        for (int i = 0; i < 4; ++i)
          clip.frames.push_back(fmt::format("{}{}{}_{}", who, action, drawn, i));
      }
    }
  }
  // Works on what crew() has made: its animator and its single look must already exist. The new
  // clips replace the archer's, so the default clip and the look have to change with them.
  auto* animator = crew.get<SpriteAnimator>();
  animator->clips = clipsOf("EagleCrew", std::move(clips));
  animator->defaultClip = "EagleIdleRU2_up";
  AnimationStat& look = crew.animStatus[0];
  look.Idle = look.Walk = look.StandBy = "EagleIdle";
  look.Attack1 = look.Attack2 = "EagleAttack1";
  // Goes with the clip names above, which have nine directions and end in _up or _down.
  crew.IsDirect16 = crew.hasUpDown = true;
}

// Above a trap whose time is over.
Node* clock(Node& trap) {
  Node* node = Node::create("TimeOver", &trap);
  node->localPosition({0, 1, 0});
  auto* sprite = node->add<Sprite2D>();
  node->add<LookAtCamera>();
  sprite->picture = "clock";
  sprite->scale = Vec3::one() * 1.5f;
  sprite->behind = -2;
  return node;
}

// As wide as the building, and seen only while a hidden statue opens.
Sprite2D& cover(Node& statue, const std::string& name, const std::string& picture, float width) {
  Node* node = Node::create(name, &statue);
  node->add<LookAtCamera>();
  auto* sprite = node->add<Sprite2D>();
  sprite->picture = picture;
  sprite->behind = -0.5f;
  const Atlas::Frame* frame = sprite->frame();
  // Scales the picture to the wanted width whatever its size: a frame of width times
  // unitsPerWorldUnit gets a scale of 1, one twice as wide 0.5. Without a frame the scale is left
  // alone.
  if (frame) sprite->scale = Vec3::one() * (width * Sprite2D::unitsPerWorldUnit / frame->size().x);
  return *sprite;
}

void addCovers(JupiterStatue& statue, Node& model, float width) {
  auto* const rise = model.add<ClipPlayer>();
  rise->clips = {Resources::load<Clip>("StatueRises")};
  rise->playsOnActivation = false;
  statue.showAnim = rise;
  // The statue holds the very clip that its player has, so both must change together.
  statue.clipMoveShow = rise->clips.front();
  constexpr int shown = 4;  // frames, half a second
  for (const auto& [name, picture] :
       {std::pair{"doorAnim", "BuildingSite"}, {"stoneAnim", "BuildingRuin"}}) {
    auto* animator = cover(statue.node(), name, picture, width).node().add<SpriteAnimator>();
    SpriteClip clip;
    clip.name = name;
    // The same picture in each frame: the clip serves to hold it for a time, not to move it.
    clip.frames.assign(shown, picture);
    animator->clips = clipsOf(name, {clip});
    animator->defaultClip = name;
    animator->playsOnActivation = false;
  }
  cover(statue.node(), "smoke", "BuildingSmoke_3", width).node().active(false);
  statue.SmokeMaterial = Material::create(QELBuilding::StaticShaderName);
  statue.clrCurVe = Curve::line(0, 1, 1.5f, 0);
}

// Hidden until the building shows it; none when it is not drawn.
Node* addHidden(Node& tower, const std::string& name, const std::string& original) {
  const Node* drawn = Resources::load<Node>(original);
  if (!drawn) return nullptr;
  // A copy, so that the new name and the hiding do not touch the loaded original.
  Node* part = Node::instantiate(drawn, &tower);
  part->name = name;
  part->active(false);
  return part;
}

// Stands on the tower for as long as that is whole.
Node* addOnTop(TowerAnim& anim, const std::string& name, const std::string& original) {
  Node* const part = addHidden(anim.node(), name, original);
  if (!part) return nullptr;
  // The part itself is still inactive when returned; who wants it seen at once must activate it,
  // as addSigns does with the ball.
  for (Sprite2D* sprite : part->allBelow<Sprite2D>(true)) anim.IdleEffectList.push_back(sprite);
  return part;
}

// What tells from afar how a tower shoots, and whether it has shots.
void addSigns(Defence& tower, TowerAnim& anim) {
  Node& root = tower.node();
  if (auto* hell = dynamic_cast<HellTower*>(&tower)) {
    // Each of these parts may be null, when its original could not be loaded.
    hell->mBuildingHeadSingle = addOnTop(anim, "HeadSingle", "effects/HellSingle");
    hell->mBuildingHeadMulti = addOnTop(anim, "HeadMulti", "effects/HellMulti");
    hell->mTopFireEffect = addHidden(root, "TopFire", "effects/HellFire");
  } else if (auto* slime = dynamic_cast<SlimeTower*>(&tower)) {
    slime->mFullEffect = addHidden(root, "Full", "effects/SlimeFull");
    slime->mTopFireEffect = addHidden(root, "TopFire", "effects/SlimeBubbles");
  } else if (dynamic_cast<JupiterStatue*>(&tower)) {
    if (Node* ball = addOnTop(anim, "ElectricityBall", "effects/ElectricityBall"))
      ball->active(true);
  }
}

}  // namespace

// Defence and DungeonCastle look for the ring by this name as they wake.
void addRangeRing(Node& building) { addHidden(building, "AttackRangeRoot", "effects/AttackRange"); }

void addDefenceParts(Defence& tower, float width) {
  Node& root = tower.node();
  root.add<AttackComponent>();
  tower.OrgPoint = Node::create("OrgPoint", &root);
  tower.OrgPoint->localPosition({0, top, 0});
  tower.AttackPoint = Node::create("AttackPoint", &root);
  // Stands a sixth of the width ahead of OrgPoint, 0.5 for a width of 3, and circles it as the
  // tower aims. It starts straight ahead, which fits the angle of 0 that Defence starts from.
  tower.AttackPoint->localPosition({0, top, width / 6});
  addRangeRing(root);
  const int kind = tower.objectID;
  // Only these kinds get the inner ring, which CannonTower finds by this name.
  if (kind == BID_FireBombard || kind == BID_PetTower || kind == BID_PetTower2)
    addHidden(root, "ForbidRangeRoot", "effects/ForbidRange");
  auto* anim = root.firstBelow<TowerAnim>(true);
  if (auto* trap = dynamic_cast<TrapTime*>(&tower)) trap->Icon_TimeOver = clock(root);
  // The covers turn to the camera, so they are made as wide as the diagonal of a square base: a
  // width of 3 gives about 4.24.
  if (auto* statue = dynamic_cast<JupiterStatue*>(&tower))
    addCovers(*statue, anim->node(), width * 1.41421356f);
  // Traps, and whatever has no tower animation, are done here: they get points and ring, but no
  // crew, signs or flash.
  if (!anim || dynamic_cast<const TrapBase*>(&tower)) return;
  Node& model = anim->node();
  auto* turning = dynamic_cast<BallistaAnim*>(anim);
  if (turning) turning->attackAnimControl = &crew(model);  // he lets the shots go
  // An eagle needs a model with a BallistaAnim, since it shares the crew just made and gives it
  // other clips.
  if (auto* eagle = dynamic_cast<GuardianEagle*>(&tower)) {
    eagle->animControl = turning->attackAnimControl;
    addEagleLooks(*eagle->animControl);
    eagle->Flare = addHidden(root, "Flare", "effects/Flare");
  }
  addSigns(tower, *anim);
  // The flash lets the shot go only where no crew does.
  anim->AttackEffect = {&flash(model, !turning)};
}
