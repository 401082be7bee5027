// The few lines near the top of the screen that tell what happened and fade after a while, also
// while the game stands still. Newer ones push out the oldest; "alone" ones are not repeated while
// they can be read. A tip may be the key of a text: what the server says and what stands in code is
// translated here.
#pragma once

#include "engine/object/Component.h"

class Image;
class Label;
class Tween;
class TweenColor;

class PopupTips : public Component {
 public:
  int m_MaxTipCount = 0;
  float m_TipShowDuration = 0;  // seconds before they fade
  Color m_DefaultColor;
  Ref<Image> plate;  // keeps them readable over whatever is there

  void PushTip(const std::string& tip);
  void PushTip(const std::string& tip, float dur);
  void PushTip(const std::string& tip, Color color);
  void PushTip(const std::string& tip, Color color, float dur);
  void PushTipDefault(const std::string& tip);  // red
  void PushTipDefault(const std::string& tip, float dur);
  void PushTipAlone(const std::string& tip);
  void PushTipAlone(const std::string& tip, float dur);
  void PushTipAlone(const std::string& tip, Color color);
  void PushTipAlone(const std::string& tip, Color color, float dur);
  void PushTipDefaultAlone(const std::string& tip);
  void PushTipDefaultAlone(const std::string& tip, float dur);
  void OnFinished(Tween* tween);

  void onWake() override;
  void onLateFrame() override;

 private:
  void InternalPushTip(const std::string& tip, bool alone, float duration);

  Ref<Label> mLabel;
  std::vector<std::string> mTips;  // oldest first
  Ref<TweenColor> mTweenColor;     // the fade
  DESCRIBED(PopupTips)
};
