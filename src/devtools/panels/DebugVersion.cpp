/*
 * Shows the current version and a typed one, and reloads the version check with whichever is
 * chosen. The number travels through the shared server configuration: onStart reads it there, and
 * CheckAgain writes it back before it changes the scene.
 */
#include "devtools/panels/DebugVersion.h"

#include "boot/start/ServerConfig.h"
#include "engine/object/Scene.h"
#include "engine/store/Files.h"
#include "engine/store/Settings.h"
#include "engine/widgets/DebugGui.h"
#include "net/requests/AssetsHelper.h"

DESCRIBE(DebugVersion, Component) { PARTS(curVersion, dbgVersion); }

void DebugVersion::onStart() {
  curVersion = AssetsHelper::Instance()->SvConfig()->platformCf.bundleVersion;
}

void DebugVersion::onFrame() {
  DebugGui::panel(*this, [this] {
    DebugGui::row([this] {
      DebugGui::label("CurVersion:" + curVersion);
      DebugGui::label("DebugVersion:");
      dbgVersion = DebugGui::textField(dbgVersion, 200);
    });
    DebugGui::row([this] {
      if (DebugGui::button("Go", {40, 0})) CheckAgain(curVersion);
      if (DebugGui::button("GoDebug", {100, 0})) CheckAgain(dbgVersion);
    });
    DebugGui::space(20);
    DebugGui::row([] {
      DebugGui::label("DataUrl");
      // The returned text is dropped, so typing here has no effect; the field just shows the path.
      DebugGui::textField(Files::data(), 600);
    });
  });
}

void DebugVersion::CheckAgain(const std::string& version) {
  // Written before the scene is loaded, so that the new number is in place when the check starts.
  AssetsHelper::Instance()->SvConfig()->platformCf.bundleVersion = version;
  Scene::load("VersionCheck");
}

void DebugVersion::DrawToggle(const std::string& title, const std::string& key, int& value) {
  const bool on = DebugGui::toggle(value != 0, title);
  // Drawn anew in each frame, the toggle mostly returns the value it was given; leaving here
  // avoids a write to the settings each time.
  if (on == (value != 0)) return;
  value = on;
  Settings::set(key, value);
}
