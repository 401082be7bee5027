/*
 * Runs the opening and closing of a screen as a small state machine. Open and Close set the
 * scales, reset mTweenParam and enable the component; onFrame then moves the scale and at the end
 * marks the screen opened or hides it. The lists of opened screens, one for each layer, are shared
 * by all screens.
 */
#include "ui/windows/QuvUIBase.h"

#include "engine/camera/Layers.h"
#include "engine/draw/Display.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "engine/widgets/UiCamera.h"
#include "ui/windows/OpenScreen.h"

DESCRIBE(QuvUIBase, Component) {}

void QuvUIBase::Open(bool closePre) {
  auto& open = sOpendUIs()[node().layer];
  if (closePre) {
    // The list is emptied before the loop, so a hook that opens a screen cannot disturb the
    // iteration.
    for (const Ref<QuvUIBase>& other : std::exchange(open, {})) {
      if (!other || other == this) continue;
      // Closing does not take a screen off its list, so its state is checked, or its closing would
      // begin again.
      if (other->mState != State::Closing && other->mState != State::Closed) other->Close(false);
    }
  }
  open.push_back(this);
  if (IsQuestion()) UiCamera::asks(node());
  node().active(true);
  mFinalScale = Vec3::one();
  mBeginScale = Vec3::one() * cScale;
  mTweenParam = 0;
  node().localScale(mBeginScale);
  enabled(true);
  mState = State::Opening;
  OnOpen();
}

// Also one of another class: every window has the middle of the screen. While the server answers
// it, or the player is asked something, that lies above.
bool QuvUIBase::IsAnyOpen() {
  const Node* const screens = screenLayer();
  if (!screens) return true;  // the login
  const Node* const middle = UiCamera::at(Display::size() * 0.5f);
  return middle && (middle->layer == screens->layer || middle->layer == Layers::Dialog);
}

void QuvUIBase::CloseAll() {
  for (auto& layer : sOpendUIs()) {
    for (const Ref<QuvUIBase>& screen : std::exchange(layer, {})) {
      if (screen && screen->mState != State::Closed) screen->Close(true);
    }
  }
}

void QuvUIBase::Close(bool immediately) {
  // Hide writes this scale back, so the node rests at normal size.
  mBeginScale = Vec3::one();
  if (immediately) return Hide();
  mFinalScale = Vec3::one() * cScale;
  mTweenParam = 0;
  enabled(true);
  mState = State::Closing;
  OnClose();
}

void QuvUIBase::Hide() {
  enabled(false);
  mState = State::Closed;
  node().active(false);
  node().localScale(mBeginScale);
  OnCloseComplete();
}

void QuvUIBase::onFrame() {
  if (mState != State::Closing && mState != State::Opening) return;
  // With cStep 10 the animation takes a tenth of a second: after 0.05 s the parameter is 0.5 and
  // an opening screen has scale 1.05.
  mTweenParam = std::clamp(mTweenParam + Clock::smoothFrameTime() * cStep, 0.0f, 1.0f);
  node().localScale(mBeginScale + (mFinalScale - mBeginScale) * mTweenParam);
  if (mTweenParam < 1) return;
  if (mState == State::Closing) return Hide();
  enabled(false);
  mState = State::Opened;
  OnOpenComplete();
}

std::array<std::vector<Ref<QuvUIBase>>, 32>& QuvUIBase::sOpendUIs() {
  static Static<std::array<std::vector<Ref<QuvUIBase>>, 32>> open;
  return *open;
}

DESCRIBE_ENUM(QuvUIBase::State) { MEMBERS(Unknown, Opening, Closing, Opened, Closed); }
