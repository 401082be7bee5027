// Effects that stay on a unit or tower for a while and are played by its animator. The effect
// manager keeps their templates and makes some ahead.
#pragma once

#include "engine/object/Component.h"

class Routine;
class StateAnimator;

class AEffect : public Component {
 public:
  enum class AtkType : int {
    None = 0,
    Slime = 1,
    Bomb = 2,
    SlimeDebuff = 3,
    PetTowerProductive = 4
  };

  int cachedNumber = 2;  // made ahead
  AtkType type = AtkType::None;

  virtual void Play() = 0;
  // Plays a state. Unless it loops, it is stopped after the delay and the callback is told.
  virtual void Play(const std::string& aName, bool isLoop, float delay, const Action& dlg);
  virtual void Stop();
  virtual void Exit();  // back to the pool

 private:
  Routine StopAfter(float delay);

  Ref<StateAnimator> mAnim;
  Action mDlg;
  DESCRIBED(AEffect)
};
