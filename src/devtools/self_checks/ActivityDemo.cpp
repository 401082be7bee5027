/*
 * Starts the script manager, then the Lua proxy, then a routine that sends a login event and a
 * second later switches the game mode. Buttons can trigger the same two steps through the
 * handlers. The reply arrives in OnSnsLuaEventReceived, which logs a masked line.
 */
#include "devtools/self_checks/ActivityDemo.h"

#include "core/json/JsonDataReflector.h"
#include "core/json/RuntimeJSON.h"
#include "core/logs/ZVGdb.h"
#include "engine/time/Routine.h"
#include "net/requests/AskBackend.h"
#include "scripting/QelCsProxy.h"
#include "scripting/SkrelManager.h"
#include "scripting/SnsLuaEvent.h"

namespace QuvLua {

DESCRIBE(ActivityDemo, Component) {
  PARTS(uid);
  HANDLERS(OnInvokeLoginClick, OnOpenActivityClick, OnShowNoticClick);
}

void ActivityDemo::onStart() {
  SkrelFramework::SkrelManager::Instance()->Running();
  QelCsProxy::Instance()->InitLuaProxy();
  run(LogInAndOpen());
}

// The activity does not wait for the login's reply.
Routine ActivityDemo::LogInAndOpen() {
  // The login goes out about one second after the start and the mode changes about two seconds
  // after it.
  co_await seconds(1);
  OnInvokeLoginClick();
  co_await seconds(1);
  OnOpenActivityClick();
}

void ActivityDemo::OnInvokeLoginClick() {
  const auto request = std::make_shared<SnsLuaEvent>();
  // The event carries its request as JSON text, and its reply is decoded from LuaRecvData of the
  // event that comes back.
  request->SetLuaData(
      VqJson::RuntimeJSON::jsonEncode(JsonMap{{"api_name", "invoke.login"}, {"uid", uid}}), nullptr,
      nullptr);
  askInBackgroundFor(request, {this, &ActivityDemo::OnSnsLuaEventReceived});
}

void ActivityDemo::OnOpenActivityClick() { QelCsProxy::Instance()->ChangedGameMode(1); }

void ActivityDemo::OnShowNoticClick() { QelCsProxy::Instance()->OpenPrivacy(); }

void ActivityDemo::OnSnsLuaEventReceived(const std::shared_ptr<ZVSnsEvent>& evt) {
  const auto login =
      VqJson::JsonDataReflector::Instance()->getCustomObjectFromJsonData<ServerLoginData>(
          evt->LuaRecvData());
  // Code 0 counts as accepted; any other reply ends here without a log line.
  if (login->code != 0) return;
  Log::error("OnSnsLuaEventReceived u=***,t=***");  // whoever knows them can log in
}

DESCRIBE(ActivityDemo::ServerLoginData) { FIELDS(code, u, t); }

}  // namespace QuvLua
