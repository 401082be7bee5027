// The speech bubble of the HUD with the present recommended achievement. It bounces now and then,
// less often the further the player is.
#pragma once

#include "engine/anim/Curve.h"
#include "engine/object/Component.h"

class Label;
class PlayerManager;
class RecAchPopBubbleUIBounce;

class RecAchPopBubbleUI : public Component {
 public:
  enum class State : int { Closed = 0, Closing = 1, Opening = 2, Opened = 3 };

  Ref<Label> m_Text;
  Curve m_Curve;         // its size over the share of the time
  float m_Duration = 0;  // seconds

  // An open one closes and opens again with the new text.
  void Show(const std::string& text);
  void Show();
  void Hide(bool immediately = false);
  State CurrentState() const { return mState; }
  Ref<RecAchPopBubbleUIBounce> BounceObject();

  void onFrame() override;

 private:
  void Begin(State state);
  void Close();

  State mState = State::Closed;
  float mTime = 0;
  std::optional<std::string> mCachedText;  // waits to be shown
  Ref<RecAchPopBubbleUIBounce> mBounce;
  DESCRIBED(RecAchPopBubbleUI)
};

class RecAchPopBubbleUIBounce : public Component {
 public:
  Curve m_AnimationScaleX, m_AnimationScaleY;
  float m_Duration = 0;  // of one bounce, in seconds

  void OnRecAchClaimed();
  void SetInterval();

  void onStart() override;
  void onFrame() override;

 private:
  Ref<RecAchPopBubbleUI> mMaster;
  Ref<PlayerManager> mPlayerManager;
  float mInterval = 0;  // seconds between two bounces
  float mAnimationTime = 0, mCountdownTime = 0;
  DESCRIBED(RecAchPopBubbleUIBounce)
};
