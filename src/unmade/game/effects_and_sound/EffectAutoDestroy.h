// Effects that end by themselves, and one that begins anew whenever it is shown.
#pragma once

#include "engine/object/Component.h"

class Routine;
class SpriteAnimator;

class EffectAnimDestory : public Component {  // when its sprite has played
 public:
  bool OnlyDeactivate = false;  // back to the pool

  void onWake() override;
  void onEnable() override;

 private:
  Routine CheckIfAlive();
  Ref<SpriteAnimator> anim;
  DESCRIBED(EffectAnimDestory)
};

class EffectAutoDestroy : public Component {
 public:
  float stopTime = 5;         // seconds until its particles end
  float destoryAddTime = 10;  // and until it is destroyed after that

  void onStart() override;
  void onFrame() override;

 private:
  float time = 0;
  bool isStopEmit = false;
  DESCRIBED(EffectAutoDestroy)
};

class EffectAutoReset : public Component {
 public:
  void onEnable() override;
  void onDisable() override;
  DESCRIBED(EffectAutoReset)
};

class CFX_AutoDestruct : public Component {
 public:
  int DestoryTime = 5;  // seconds

  void onEnable() override;

 private:
  Routine CheckIfAlive();
  DESCRIBED(CFX_AutoDestruct)
};
