// Shows how a star is won: it grows over its place, shines and fades. Stars won meanwhile wait.
#pragma once

#include "engine/anim/Curve.h"
#include "engine/object/Component.h"

class BattleUI;
class Image;
class Node;

class BattleStarAnimation : public Component {
 public:
  Ref<Image> m_Star, m_Shine;
  Curve m_ZoomCurve = Curve::flat(), m_ShineCurve = Curve::flat(), m_FadeCurve = Curve::flat();
  float m_ZoomDuration = 0;  // seconds
  float m_ShineDuration = 0, m_ShineOffset = 0;
  float m_FadeDuration = 0, m_FadeOffset = 0;

  void Init();
  bool Play(int star);  // from 0; false when it is shown or waiting already
  void onFrame() override;

 private:
  void StartStar(int star);

  Ref<BattleUI> mBattleUI;  // above it
  Ref<Node> mTsfStar;
  float mTime = 0;  // of the present star; 0 for none
  float mTotalTime = 0;
  Vec3 mTargetStarScale;
  bool mReported = false;  // its growing is over
  int mMaxStar = -1, mPlayStar = -1;
  DESCRIBED(BattleStarAnimation)
};
