// The player has reached a new level: the icon grows, shines and fades over the whole screen.
#pragma once

#include "engine/anim/Curve.h"
#include "engine/object/Component.h"

class Image;
class Label;
class Node;

class LevelupAnimation : public Component {
 public:
  Ref<Node> m_IconRoot;
  Ref<Image> m_LevelIconBig, m_Background;
  Ref<Label> m_LevelText, m_LevelPrefix;
  Curve m_ZoomCurve = Curve::flat(), m_ShineCurve = Curve::flat(), m_FadeCurve = Curve::flat();
  // Seconds; growing begins at once.
  float m_ZoomDuration = 0;
  float m_ShineDuration = 0, m_ShineOffset = 0;
  float m_FadeDuration = 0, m_FadeOffset = 0;

  void Play(int level);
  void onFrame() override;

 private:
  void Fade(float alpha);

  bool mInit = false;
  float mTime = 0, mTotalTime = 0;
  DESCRIBED(LevelupAnimation)
};
