/*
 * Opens and closes the bubble by scaling it along a curve, and makes it bounce while it stands
 * open. Show and Hide only set the state; onFrame carries it on and switches its own component off
 * once the bubble is open or closed. A new text for an open bubble waits until the closing is
 * over. The bounce scales the same node, so it acts only in the Opened state.
 */
#include "tutorial/RecAchPopBubbleUI.h"

#include "alliance/window/EmpireAndRankUI.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "engine/widgets/Label.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/QuvGameManager.h"
#include "scripting/QelCsProxy.h"
#include "tutorial/TutRoot.h"

DESCRIBE(RecAchPopBubbleUI, Component) { PARTS(m_Text, m_Curve, m_Duration); }

void RecAchPopBubbleUI::Show(const std::string& text) {
  if (TutRoot::sTutorialMode()) return;
  // Read before Show changes the state.
  const bool wasClosed = mState == State::Closed;
  Show();
  if (wasClosed) {
    m_Text->text(text);
  } else {
    // Stored after Show, because Hide, which it may call, drops the waiting text. During closing a
    // newer text simply replaces the older one.
    mCachedText = text;
  }
}

// Works as a switch: a bubble that is open or opening gets closed, and one that is closing is left
// alone.
void RecAchPopBubbleUI::Show() {
  if (mState == State::Closing) return;
  if (mState != State::Closed) return Hide(false);
  node().active(true);
  Begin(State::Opening);
}

void RecAchPopBubbleUI::Hide(bool immediately) {
  mCachedText.reset();
  if (immediately) {
    node().localScale({0.01f, 0.01f, 1});
    return Close();
  }
  if (mState != State::Opening && mState != State::Opened) return;
  // Closing starts at the size reached so far. With a duration of 0.4 and 0.1 gone, 0.3 is left;
  // closing from 0.3 reads the curve at 1 - 0.75 = 0.25, just where opening stood. Begin sets the
  // time to 0, so it is assigned afterwards.
  const float left = mState == State::Opening ? std::max(m_Duration - mTime, 0.0f) : 0;
  Begin(State::Closing);
  mTime = left;
}

Ref<RecAchPopBubbleUIBounce> RecAchPopBubbleUI::BounceObject() {
  if (!mBounce) mBounce = get<RecAchPopBubbleUIBounce>();
  return mBounce;
}

void RecAchPopBubbleUI::Begin(State state) {
  mState = state;
  mTime = 0;
  enabled(true);
}

void RecAchPopBubbleUI::Close() {
  mState = State::Closed;
  enabled(false);
  node().active(false);
}

void RecAchPopBubbleUI::onFrame() {
  if (mState != State::Closing && mState != State::Opening) return;
  mTime += Clock::frameTime();
  // Without a duration the change is complete in the first frame.
  const float share = m_Duration > 0 ? std::min(mTime / m_Duration, 1.0f) : 1;
  const bool opens = mState == State::Opening;
  const float size = std::max(m_Curve.at(opens ? share : 1 - share), 0.01f);
  node().localScale({size, size, 1});
  if (share < 1) return;
  if (opens) {
    node().localScale(Vec3::one());
    mState = State::Opened;
    enabled(false);
  } else if (mCachedText) {
    m_Text->text(*std::exchange(mCachedText, std::nullopt));
    Begin(State::Opening);
  } else {
    Close();
  }
}

DESCRIBE_ENUM(RecAchPopBubbleUI::State) { MEMBERS(Closed, Closing, Opening, Opened); }

DESCRIBE(RecAchPopBubbleUIBounce, Component) {
  PARTS(m_AnimationScaleX, m_AnimationScaleY, m_Duration);
  HANDLERS(OnRecAchClaimed);
}

void RecAchPopBubbleUIBounce::OnRecAchClaimed() {
  constexpr int last = 22;
  if (!QuvLua::QelCsProxy::Instance()->InReview() && mPlayerManager &&
      mPlayerManager->curRecAchieveIndex == last) {
    if (TutRoot* const tutorial = TutRoot::sInstance()) tutorial->StartNewbieEnd();
    if (const Ref<EmpireAndRankUI> hub = QuvGameManager::instance()->empireAndRankUI) {
      hub->OnCloseClick();
    }
  }
  SetInterval();
}

// Index 0 gives 20 seconds, 1 to 5 give 45, 6 to 15 give 90, and higher ones 180. From 22 on the
// bouncing stops altogether.
void RecAchPopBubbleUIBounce::SetInterval() {
  const int index = mPlayerManager ? mPlayerManager->curRecAchieveIndex : 0;
  if (index > 21) enabled(false);
  mInterval = index > 15 ? 180.0f : index > 5 ? 90.0f : index > 0 ? 45.0f : 20.0f;
}

void RecAchPopBubbleUIBounce::onStart() {
  mMaster = get<RecAchPopBubbleUI>();
  mPlayerManager = PlayerManager::instance();
  SetInterval();
  mAnimationTime = mCountdownTime = 0;
}

void RecAchPopBubbleUIBounce::onFrame() {
  if (!mMaster || mMaster->CurrentState() != RecAchPopBubbleUI::State::Opened) return;
  // The first bounce comes as soon as the bubble is open. The curves' values at 1 remain as the
  // size during the pause, and closing the bubble halfway only suspends the bounce.
  if (mAnimationTime < m_Duration) {
    mAnimationTime += Clock::frameTime();
    const float share = std::min(mAnimationTime / m_Duration, 1.0f);
    node().localScale({m_AnimationScaleX.at(share), m_AnimationScaleY.at(share), 1});
    return;
  }
  // The pause counts from the end of a bounce, so with 0.5 seconds of bounce and an interval of
  // 45, one starts about every 45.5 seconds.
  mCountdownTime += Clock::frameTime();
  if (mCountdownTime > mInterval) mAnimationTime = mCountdownTime = 0;
}
