// Fades a card in or out, or moves it to a place. Both switch themselves off at the end and tell
// whoever started them.
#pragma once

#include "engine/object/Component.h"

class Widget;

class CardFadeEffect : public Component {
 public:
  using Callback = Delegate<void(CardFadeEffect* effect)>;

  void Play(float to, float delta, const Callback& callback = nullptr);  // to 0 or 1, per second
  void onLateFrame() override;

 private:
  float mFadeTo = 0, mDelta = 0;
  std::vector<Ref<Widget>> mWidgets;
  float mCurrentValue = 0;
  Callback mCallback;
  DESCRIBED(CardFadeEffect)
};

class CardFlyEffect : public Component {
 public:
  using Callback = Delegate<void(CardFlyEffect* effect)>;

  void Play(Vec3 to, float delta, const Callback& callback = nullptr);  // a local place, per second
  void onLateFrame() override;

 private:
  Vec3 mTargetPosition;
  float mDelta = 0;
  Callback mCallback;
  DESCRIBED(CardFlyEffect)
};
