// A hero on the board of a mimic war battle.
#pragma once

#include "engine/object/Component.h"

class Image;
class Label;
class Slider;
class TweenAlpha;
class TweenPosition;

namespace MimicWar {

struct MimicCmd;

class MimicAvatarCard : public Component {
 public:
  // The log names them.
  enum class ActionSk : int {
    move = 0,
    attack = 1,
    skill = 2,
    damage = 3,
    critical = 4,
    dodge = 5,
    dead = 6,
    result = 7
  };

  int avatar = 0;  // object id
  Ref<Image> iconBox, iconAvatar;
  Ref<Slider> hpBar;
  Ref<TweenPosition> hintTween;  // a label lies below it
  Ref<TweenAlpha> atkCfx;

  void SetSide(bool isLeft, int cnt);  // cards with a higher count lie above
  void SetPathAndHp(Vec3 path, int hp, int avt, float uiScale);
  void SetCommand(const MimicCmd& cmd);
  void InitEffects();
  // Dropped while the same effect still runs.
  void StartHintEffect(const std::string& hint, Color clr);
  void StartAtkEffect();

 private:
  int mCurHp = 0, mTotalHp = 0;
  float mUiScale = 1;  // of the log's distances
  bool mIsLeft = false;
  Ref<Label> mTxtHint;
  DESCRIBED(MimicAvatarCard)
};

}  // namespace MimicWar
