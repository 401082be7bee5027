/*
 * Shows the platform and the folders, then starts the resource check, whose notices are appended
 * to the log label. A notice with isDone set leads to InitGameLuaEnv, which starts the script
 * manager and then the Lua proxy. The two buttons ask that proxy to open a screen by name.
 */
#include "devtools/self_checks/Demo.h"

#include "engine/device/App.h"
#include "engine/object/Node.h"
#include "engine/store/Files.h"
#include "engine/widgets/Label.h"
#include "scripting/QelCsProxy.h"
#include "scripting/SkrelGameUpdater.h"
#include "scripting/SkrelManager.h"

using SkrelFramework::SkrelManager;

namespace QuvLua {

DESCRIBE(DebugConfAssets, DataAsset) {}

DESCRIBE(Demo, Component) {
  PARTS(txtInfos, txtLog);
  HANDLERS(OnOpenNativeViewClick, OnOpenPlixViewClick);
}

void Demo::onStart() {
  txtInfos->text(enumText(App::info().platform) + "\n" + Files::application() + "\n" +
                 Files::packaged() + "\n" + Files::data() + "\n");
  // Emptied before the check starts, since OnGameResChanged appends to whatever the label holds.
  txtLog->text("");
  SkrelManager::Instance()->add<SkrelFramework::SkrelGameUpdater>()->StartGameResCheck(
      {this, &Demo::OnGameResChanged}, 1);
}

void Demo::OnGameResChanged(SkrelFramework::MsgLoadRes& notice) {
  txtLog->text(txtLog->text() + notice.message + ",isDone=" + text::boolean(notice.isDone) + "\n");
  // Earlier notices only report progress; the scripts are not started while the check is still
  // running.
  if (notice.isDone) InitGameLuaEnv();
}

void Demo::InitGameLuaEnv() {
  SkrelManager::Instance()->Running();
  QelCsProxy::Instance()->InitLuaProxy();
}

void Demo::OnOpenNativeViewClick() { QelCsProxy::Instance()->OpenUi("Login"); }

void Demo::OnOpenPlixViewClick() { QelCsProxy::Instance()->OpenUi("NewbieDaily"); }

}  // namespace QuvLua
