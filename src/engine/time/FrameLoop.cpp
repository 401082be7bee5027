#include "engine/time/FrameLoop.h"

#include "engine/anim/ValueTween.h"
#include "engine/draw/Display.h"
#include "engine/input/Input.h"
#include "engine/object/Scene.h"
#include "engine/object/World.h"
#include "engine/store/Settings.h"
#include "engine/time/Clock.h"
#include "engine/time/MainThread.h"
#include "engine/time/Routine.h"
#include "engine/web/WebRequest.h"
#include "engine/widgets/UiCamera.h"

namespace {

Static<double> sinceSaved;  // real seconds

// A program that is killed must not forget what its player has chosen.
void keepSettings(double realSeconds) {
  constexpr double pause = 2, pauseAfterFailure = 60;
  *sinceSaved += realSeconds;
  if (*sinceSaved >= pause) *sinceSaved = Settings::save() ? 0 : pause - pauseAfterFailure;
}

}  // namespace

void FrameLoop::frame(double realSeconds) {
  World& world = World::get();
  Clock::beginFrame(realSeconds);
  Input::beginFrame();
  world.startNew();  // before the first event reaches a new widget
  UiCamera::sendEvents();
  WebRequest::poll();
  MainThread::deliver();
  while (Clock::beginStep()) {
    world.step();
    Routines::resume(Routines::Moment::Step);
  }
  Clock::endSteps();
  world.frame();
  Routines::resume(Routines::Moment::Frame);
  ValueTween::advance();
  // Clips, tweens and particles run early in the late steps, widget layouts at their end.
  world.lateFrame();
  Routines::resume(Routines::Moment::EndOfFrame);
  const bool changed = Scene::change();
  world.removeDestroyed();
  if (!changed) Display::draw();  // what is new is seen once it has started
  keepSettings(realSeconds);
}

void FrameLoop::run(double seconds) {
  for (double gone = 0; gone < seconds - 1e-9; gone += 1.0 / 30) frame(1.0 / 30);
}

bool FrameLoop::runUntil(const std::function<bool()>& condition, double longest) {
  for (double gone = 0; gone < longest; gone += 1.0 / 30) {
    if (condition()) return true;
    frame(1.0 / 30);
  }
  return condition();
}
