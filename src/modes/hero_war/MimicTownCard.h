// The town of one side on the board of a mimic war battle.
#pragma once

#include "engine/object/Component.h"

class Image;
class Slider;

namespace MimicWar {

struct MimicCmd;

class MimicTownCard : public Component {
 public:
  int avatar = 0;
  Ref<Image> iconBox, iconAvatar;
  Ref<Slider> hpBar;

  void SetSide(bool isLeft) { mIsLeft = isLeft; }
  void Init();  // whole
  void SetPathAndHp(Vec3 path, int hp, int avt, float uiScale);
  void SetCommand(const MimicCmd& cmd);

 private:
  int mCurHp = 0, mTotalHp = 0;
  float mUiScale = 1;
  bool mIsLeft = false;
  DESCRIBED(MimicTownCard)
};

}  // namespace MimicWar
