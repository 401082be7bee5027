/*
 * Keeps the state of the running program and passes the host's events on to the components. quit
 * merely records the wish to end and its exit code, for others to read through ending and
 * exitCode; the teardown itself happens in end.
 */
#include "engine/device/App.h"

#include <SDL.h>

#include "engine/object/Scene.h"
#include "engine/object/World.h"
#include "engine/sound/SoundOutput.h"
#include "engine/store/Settings.h"
#include "engine/web/WebRequest.h"

DESCRIBE_ENUM(Platform) {
  MEMBERS(Android, IOS, Linux, MacOS, Windows, MacOSEditor, WindowsEditor);
}
DESCRIBE(AppInfo) { FIELDS(productName, version, platform, editor, gateway); }

namespace {

struct Running {
  AppInfo info;
  bool ending = false;
  int exitCode = 0;
};
Static<Running> running_;

}  // namespace

AppInfo& App::info() { return running_->info; }
bool App::ending() { return running_->ending; }
int App::exitCode() { return running_->exitCode; }

void App::quit(int exitCode) {
  // Later calls return before the exit code is touched, so the plain quit() within end keeps the
  // code of an earlier one.
  if (std::exchange(running_->ending, true)) return;
  running_->exitCode = exitCode;
}

void App::keepAwake(bool on) {
  if (!SDL_WasInit(SDL_INIT_VIDEO)) return;
  on ? SDL_DisableScreenSaver() : SDL_EnableScreenSaver();
}

void App::pause(bool paused) {
  World::get().tellAll(Component::Application, "telling that the program pauses or goes on",
                       [&](Component& listener) { listener.onPause(paused); });
  SoundOutput::pause(paused);
  keepAwake(!paused);  // a minimized game must not hold a laptop awake until its battery is empty
  // Saved after the listeners have run, so that settings they change in onPause are included.
  if (paused) Settings::save();
}

void App::focus(bool focused) {
  World::get().tellAll(Component::Application, "telling of the window's focus",
                       [&](Component& listener) { listener.onFocus(focused); });
}

void App::end() {
  quit();
  World::get().tellAll(Component::Application, "telling that the program ends",
                       [](Component& listener) { listener.onQuit(); });
  for (Node* top : Scene::tops()) top->destroy();
  World::get().removeDestroyed();
  // Comes after the destruction, so that settings changed by components on their way out are still
  // written.
  Settings::save();
  WebRequest::finishAll();
}
