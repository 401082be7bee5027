// The statue that stands hidden until its first attack: a door opens, smoke rises, it comes up.
#pragma once

#include "battle/defences/Defence.h"
#include "engine/anim/Curve.h"

class Clip;
class ClipPlayer;
class Material;
class Node;
class Sprite2D;
class SpriteAnimator;

class JupiterStatue : public Defence {
 public:
  Ref<ClipPlayer> showAnim;
  Ref<Clip> clipMoveShow;  // played when it is up
  Ref<Material> SmokeMaterial;
  Curve clrCurVe;     // opacity of the smoke over time
  float clrTime = 0;  // seconds of smoke so far

  void onWake() override;
  void onStart() override;
  void CompleteUpgrade() override;
  void onStep() override;
  void StateAttack() override;

  bool stealth() const;  // true: it can be seen
  void stealth(bool visible);
  void ClearCover();
  void AnimStep1();  // the door is open
  void AnimStep2();  // the stone is up

 private:
  Ref<Node> buildingDestroy, cfxBall;
  Ref<Sprite2D> smoke;
  Ref<SpriteAnimator> doorAnim, stoneAnim;
  bool showSmoke = false;

  // Plays a part, and goes on when it has ended.
  void Open(const Ref<SpriteAnimator>& part, void (JupiterStatue::*next)());
  DESCRIBED(JupiterStatue)
};
