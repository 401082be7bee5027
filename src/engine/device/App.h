// The running program: its end, its pauses, and what it says of itself.
#pragma once

#include "engine/reflect/Type.h"

enum class Platform { Android, IOS, Linux, MacOS, Windows, MacOSEditor, WindowsEditor };

// What players and support read as name and value; the field table lists it.
struct AppInfo {
  std::string productName, version;
  Platform platform = Platform::Linux;
  bool editor = false;  // runs inside an editor
  std::string gateway;  // address that the host named; empty: the one in the settings of the game
  DESCRIBED(AppInfo)
};

class App {
 public:
  // The host fills it in before the first scene.
  static AppInfo& info();

  // Ends the program after the present frame. The exit code of the first call counts.
  static void quit(int exitCode = 0);
  static bool ending();
  static int exitCode();
  static void keepAwake(bool on);  // the screen stays lit without touches

  // For the host: tells all components.
  static void pause(bool paused);
  static void focus(bool focused);
  // After the last frame: tells all components, then destroys everything.
  static void end();
};
