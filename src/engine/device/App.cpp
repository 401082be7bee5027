#include "engine/device/App.h"

DESCRIBE_ENUM(Platform) {
  MEMBERS(Android, IOS, Linux, MacOS, Windows, MacOSEditor, WindowsEditor);
}

DESCRIBE(AppInfo) { FIELDS(productName, version, platform, editor); }

AppInfo& App::info() { NOT_BUILT(); }

void App::quit(int /*exitCode*/) { NOT_BUILT(); }

bool App::ending() { NOT_BUILT(); }

int App::exitCode() { NOT_BUILT(); }

void App::keepAwake(bool /*on*/) { NOT_BUILT(); }

void App::pause(bool /*paused*/) { NOT_BUILT(); }

void App::focus(bool /*focused*/) { NOT_BUILT(); }

void App::end() { NOT_BUILT(); }
