/*
 * Plays one clip backwards to close the clouds and forwards to open them. FadeIn and FadeOut set
 * speed and time, and onFrame watches the clip until it reaches its end, where End calls the
 * waiting delegates. Input goes off when closing begins and comes back when opening begins. The
 * sign of the speed tells which of the two fades is under way.
 */
#include "ui/dialogs/CloudFadeUI.h"

#include "engine/anim/Clip.h"
#include "engine/anim/ClipPlayer.h"
#include "engine/anim/ClipState.h"
#include "engine/object/Node.h"
#include "engine/time/Routine.h"
#include "engine/widgets/Panel.h"
#include "engine/widgets/UiCamera.h"
#include "game/scenes/QELCamera.h"

DESCRIBE(CloudFadeUI, Component) {}

static constexpr const char* clipName = "CloudFade";
Ref<CloudFadeUI> CloudFadeUI::instance() { return *live<CloudFadeUI>; }

void CloudFadeUI::onWake() {
  *live<CloudFadeUI> = this;
  mPanel = node().getOrAdd<Panel>();
  mPanel->enabled(false);
  for (UiCamera* camera : node().top()->allBelow<UiCamera>(true)) mUICameras.push_back(camera);
  mAnim = node().getOrAdd<ClipPlayer>();
  // Without the clip no fade would ever end, so an empty one of a second takes its name and the
  // callbacks still come.
  if (!mAnim->state(clipName)) {  // changes of the mode wait for its end
    Log::error("{} has no clip {}: it covers nothing", node().path(), clipName);
    auto empty = std::make_unique<Clip>();
    empty->name = clipName;
    empty->duration = 1;
    mAnim->clips.push_back(Asset::own(std::move(empty)));
  }
  mAnimState = mAnim->state(clipName);
}

void CloudFadeUI::EnableInput(bool on) {
  for (const Ref<UiCamera>& camera : mUICameras) {
    // The cameras were gathered once on waking, and some may be gone by now.
    if (camera) camera->enabled(on);
  }
  if (QELCamera* const camera = QELCamera::instance()) camera->enableInput(on);
}

void CloudFadeUI::FadeIn() {
  mPanel->enabled(true);
  mAnimState->speed = -ANIM_SPEED;
  // The clip runs from closed to open, so closing starts at its end and goes down to 0.
  mAnimState->time = mAnimState->length();
  mAnim->play(clipName);
  EnableInput(false);
}

void CloudFadeUI::FadeInWithArgs(const Delegate<void(const Value& args)>& evt, const Value& args) {
  FadeIn();
  evtOnFadeInEnd = evt;
  evtArgs = args;
}

void CloudFadeUI::FadeOut() {
  if (!mPanel->enabled()) return;
  mAnimState->speed = ANIM_SPEED;
  mAnimState->time = 0;
  mAnim->play(clipName);
  // The wait outlasts the fade: a clip of 3 seconds at speed 1.5 is over after 2.
  run(InputBack(mAnimState->length()));
}

// Also when no frame shows the start of the clip.
Routine CloudFadeUI::InputBack(float delay) {
  co_await seconds(delay);
  // A new fade in may have begun during the wait, and it needs the input off.
  if (!IsFadeIn()) EnableInput(true);
}

bool CloudFadeUI::IsFadeIn() const { return mAnimState->speed < 0; }

bool CloudFadeUI::IsPlaying() const { return mAnim->playing(); }

void CloudFadeUI::onFrame() {
  if (!mAnim->playing()) return;
  const float time = std::clamp(mAnimState->time, 0.0f, mAnimState->length());
  if (IsFadeIn()) {
    // The panel stays on here, so the clouds keep covering the screen until FadeOut.
    if (time <= 0) End();
  } else if (time <= 0) {
    EnableInput(true);
  } else if (time >= mAnimState->length()) {
    EnableInput(true);
    mPanel->enabled(false);
    End();
  }
}

void CloudFadeUI::End() {
  // Stopped first, so that onFrame doesn't end the same fade again. Both delegates are taken out
  // before either is called, as they may start the next fade and set new ones.
  mAnim->stop();
  const auto ended = std::exchange(evtOnFadeInEnd, nullptr);
  const Value args = std::exchange(evtArgs, Value());
  std::exchange(animEndDelegate, nullptr)();
  ended(args);
}
