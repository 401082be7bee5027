/*
 * Picks the frame of a wall piece from its direction and level, and lays a rune over it in the
 * same direction. New rune data and a new direction both lead to SetRuneDirect, which loads the
 * rune if needed and sets its frame. Selection and hits light the rune up, and one named routine
 * puts it out again.
 */
#include "game/animation/WallAnim.h"

#include "base/walls_and_items/WallRuneData.h"
#include "base_ui/simulators/SimulatorManager.h"
#include "base_ui/simulators/WallRuneSimulator.h"
#include "config/core/GameplayConfManager.h"
#include "engine/anim/ClipPlayer.h"
#include "engine/anim/SpriteAnimator.h"
#include "engine/draw/Sprite2D.h"
#include "engine/object/Node.h"
#include "engine/store/Bundle.h"
#include "engine/time/Routine.h"
#include "scripting/AssetbundleManager.h"

DESCRIBE(WallAnim, ObjectAnim) { PARTS(animRune, animAttacked, WallObject); }

namespace {

constexpr const char* litUp = "LitUp";  // the routine that ends it

Routine hideAfter(float time, Ref<WallAnim> wall) {
  co_await seconds(time);
  if (ClipPlayer* player = wall->animAttacked->get<ClipPlayer>()) player->stop();
  wall->HideSelectedState();
}

}  // namespace

int WallAnim::CurrrentAnimLevel() const {
  // A sheet of 60 frames holds 10 levels, so level 12 uses the tenth and level 0 the first.
  return std::min(WallObject->frameCount() / ccDirs, std::max(Level, 1));
}

void WallAnim::SetDirect(int dir) {
  currentDir = dir;
  // Undoes the hiding by SetDestory and SetInUpdate.
  WallObject->node().active(true);
  // Each level takes a run of six frames: direction 2 at level 3 is 2 + 6 * 2 = 14. A direction
  // above 5 would land in the next level's frames.
  WallObject->frame(dir + ccDirs * (CurrrentAnimLevel() - 1));
  SetRuneDirect();
}

void WallAnim::SetLevel(int level) {
  Level = level;
  // Unlike in the base class, level 0 is only stored and does not switch to the building sprites.
  if (level == 0) return;
  for (const Ref<Sprite2D>& sprite : NeedLevelList) {
    if (const auto animator = GetAnimatorBySprite(sprite)) {
      animator->frame(currentDir + ccDirs * (CurrrentAnimLevel() - 1));
    }
  }
}

void WallAnim::SetDestory() {
  if (WallObject) WallObject->node().active(false);
  if (animRune) animRune->node().active(false);
  if (animAttacked) animAttacked->node().active(false);
  ObjectAnim::SetDestory();
}

void WallAnim::SetInUpdate() {
  if (WallObject) WallObject->node().active(false);
  ObjectAnim::SetInUpdate();
}

void WallAnim::SetWallRuneData(const std::shared_ptr<QuvData::WallRuneData>& rdt) {
  mRuneData = rdt;
  SetRuneDirect();
}

void WallAnim::SetRuneDirect() {
  if (!mRuneData) return;
  // Comes first because loading may replace both animators used below.
  LoadWallRuneRes();
  if (!animRune) return;
  // Rune levels 0 and 1 share the first six frames; direction 4 at level 3 gives 4 + 6 * 2 = 16.
  const int frame = currentDir + ccDirs * std::max(mRuneData->rune_level - 1, 0);
  animRune->frame(frame);
  if (animAttacked) animAttacked->frame(frame);
}

void WallAnim::LoadWallRuneRes() {
  // Loads once at most; with the setting below 1 the model keeps its own rune parts.
  if (mGoWallRune || Conf::GameplayConfManager::Instance()->GetConfField("UseAbWallRune") < 1)
    return;
  // The model's own parts go before the bundle is opened. If loading fails, both references stay
  // null and the next SetRuneDirect tries again.
  for (Ref<SpriteAnimator>* own : {&animRune, &animAttacked}) {
    if (*own) (*own)->node().destroy();
    *own = nullptr;
  }
  const Ref<Bundle> bundle =
      ZVTools::AssetbundleManager::Instance()->LoadAssetBundleImmediate("qelbuilds");
  const Node* original = bundle ? bundle->load<Node>("pfbWallRune") : nullptr;
  if (!original) return;
  mGoWallRune = Node::instantiate(original, &node());
  // Sets the copy exactly on the wall, whatever offset, turn or scale the original had.
  mGoWallRune->localPosition({});
  mGoWallRune->localRotation({});
  mGoWallRune->localScale(Vec3::one());
  animRune = mGoWallRune->find<SpriteAnimator>("AnimWallRune");
  animAttacked = mGoWallRune->find<SpriteAnimator>("AnimAttacked");
}

void WallAnim::ShowWallRune() {
  if (mRuneData && animRune) animRune->node().active(true);
}

void WallAnim::HideWallRune() {
  if (mRuneData && animRune) animRune->node().active(false);
}

void WallAnim::PlayAppearAnim() { PlayWallRuneAnim(false); }

void WallAnim::PlayDisappearAnim() { PlayWallRuneAnim(true); }

void WallAnim::PlayWallRuneAnim(bool bReverse) {
  if (!mRuneData || !animRune) return;
  ShowWallRune();
  ClipPlayer* player = animRune->get<ClipPlayer>();
  if (!player || !player->clip) return;
  player->enabled(true);
  const auto state = player->state(player->clip->name);
  // Disappearing is the same clip run backwards, so it must begin at its end: a clip of 2 seconds
  // goes from 2 down to 0.
  state->time = bReverse ? state->length() : 0;
  state->speed = bReverse ? -1.0f : 1.0f;
  player->play();
}

void WallAnim::ShowSelectedState() {
  if (!mRuneData || !animAttacked) return;
  constexpr float shownFor = 3;
  animAttacked->node().active(true);
  // Ends the earlier countdown, or a second selection 2 seconds after the first would go dark
  // after 1 second instead of 3.
  stopRoutines(litUp);
  run(hideAfter(shownFor, this).named(litUp));
}

void WallAnim::HideSelectedState() {
  if (animRune && animAttacked) animAttacked->node().active(false);
}

void WallAnim::SetAttackedState() {
  if (!mRuneData || !animAttacked) return;
  animAttacked->node().active(true);
  if (ClipPlayer* player = animAttacked->get<ClipPlayer>()) {
    player->enabled(true);
    // A hit during the clip starts it over.
    player->rewind();
    player->play();
  }
  const auto simulator =
      ZVTools::SimulatorManager::Instance()->GetSimulator<ZVTools::WallRuneSimulator>();
  // Shares its name with the routine of ShowSelectedState, so the later of a selection and a hit
  // decides when the light goes out.
  stopRoutines(litUp);
  run(hideAfter(simulator ? simulator->AnimConf()->WallRuneAttackedTime : 1, this).named(litUp));
}
