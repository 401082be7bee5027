#include "boot/start/ServerConfig.h"
#include "core/json/JsonDataReflector.h"
#include "core/json/RuntimeJSON.h"
#include "engine/device/App.h"
#include "engine/script/ScriptVm.h"
#include "engine/time/Routine.h"
#include "engine/web/Form.h"
#include "engine/web/TcpSocket.h"
#include "engine/web/WebRequest.h"
#include "net/commands/Scmd10000.h"
#include "net/link/RefSocket.h"
#include "net/link/SocketMessageCenter.h"
#include "net/link/ZVChatProxy.h"
#include "net/requests/AskBackend.h"
#include "net/requests/AssetsHelper.h"
#include "net/requests/ZVSnsProxy.h"
#include "net/session/SnsGameManager.h"
#include "net/session/SnsGlobal.h"
#include "scripting/QelCsProxy.h"
#include "scripting/SignedScripts.h"
#include "scripting/SkrelManager.h"
#include "scripting/SnsLuaEvent.h"

using protocol::s2c::Scmd30666;
using SkrelFramework::SkrelManager;

namespace QuvLua {

namespace {

void tell(const std::shared_ptr<ScriptFunction>& func, const std::shared_ptr<ScriptTable>& tbl,
          int code, const std::string& text) {
  ValueList arguments{code, text};
  if (tbl) arguments.insert(arguments.begin(), tbl);
  const ScriptResult result = func ? func->call(arguments) : ScriptResult();
  if (!result.ok()) Log::error("{}", result.error);
}

Routine request(std::shared_ptr<WebRequest> web, std::shared_ptr<ScriptFunction> func,
                std::shared_ptr<ScriptTable> tbl) {
  web->send();
  co_await web->finished();
  tell(func, tbl, web->failed() ? -1 : 0, web->failed() ? web->error() : web->text());
}

std::shared_ptr<RefSocket> gameSocket() {
  const SocketMessageCenter* const link = SocketMessageCenter::instance();
  return link ? link->GameSocket() : nullptr;
}

}  // namespace

void QelCsProxy::SendSnsLuaEvent(const std::string& data,
                                 const std::shared_ptr<ScriptFunction>& func,
                                 const std::shared_ptr<ScriptTable>& tbl) {
  // From battles as well, whose scripts report the result.
  if (SnsGameManager* const session = SnsGameManager::instance()) session->BindAllSendData();
  const auto evt = std::make_shared<SnsLuaEvent>();
  evt->SetLuaData(data, func, tbl);
  askInBackgroundFor(evt, {this, &QelCsProxy::OnSnsLuaEventReceived});
}

void QelCsProxy::OnSnsLuaEventReceived(const std::shared_ptr<ZVSnsEvent>& evt) {
  const auto sent = std::dynamic_pointer_cast<SnsLuaEvent>(evt);
  if (!sent) return;
  sent->NotifyLuaEvent();
  sent->Clear();
}

void QelCsProxy::SendRequest(const std::string& url, const std::shared_ptr<ValueMap>& dt,
                             const std::shared_ptr<ScriptFunction>& func,
                             const std::shared_ptr<ScriptTable>& tbl) {
  Form form;
  if (dt) {
    for (const auto& [name, value] : *dt) form.add(name, value.text());
  }
  SkrelManager::Instance()->run(
      request(dt ? WebRequest::post(url, form) : WebRequest::get(url), func, tbl));
}

Routine QelCsProxy::AynscCreateWwwRequest(std::string data, std::shared_ptr<ScriptFunction> func) {
  const auto web = WebRequest::put(AssetsHelper::Instance()->SvConfig()->absoluteUrl,
                                   ZVSnsProxy::CompressString(data));
  web->send();
  co_await web->finished();
  const bool failed = web->failed();
  tell(func, nullptr, failed ? 1 : 0,
       failed ? web->error() : ZVSnsProxy::DecompressBytes(web->body()));
}

void QelCsProxy::SetSnsReceived() {
  ZVSnsProxy::Instance()->addListener({this, &QelCsProxy::SnsReceived});
  *ZVSnsEvent::sBeforeSentTrigger -= {this, &QelCsProxy::BeforeSnsSent};
  *ZVSnsEvent::sBeforeSentTrigger += {this, &QelCsProxy::BeforeSnsSent};
  *ZVSnsEvent::sOnSentTrigger -= {this, &QelCsProxy::OnSnsSent};
  *ZVSnsEvent::sOnSentTrigger += {this, &QelCsProxy::OnSnsSent};
  // The answers to heartbeats reach no listener.
  ZVSnsProxy::Instance()->SetHeartbeatDelegate(
      {this, [this](const std::shared_ptr<ZVSnsEvent>& answered) { SnsReceived(answered); }});
  ZVSnsProxy::Instance()->Observer().AddObserver(this);
}

void QelCsProxy::ClearSnsReceived() {
  *ZVSnsEvent::sBeforeSentTrigger -= {this, &QelCsProxy::BeforeSnsSent};
  *ZVSnsEvent::sOnSentTrigger -= {this, &QelCsProxy::OnSnsSent};
  if (!ZVSnsProxy::IsCreated()) return;
  ZVSnsProxy::Instance()->SetHeartbeatDelegate(nullptr);
  ZVSnsProxy::Instance()->removeListener(ZVSnsProxy::SnsReceived{this, &QelCsProxy::SnsReceived});
  ZVSnsProxy::Instance()->Observer().RemoveObserver(this);
}

bool QelCsProxy::SnsReceived(const std::shared_ptr<ZVSnsEvent>& obj) {
  const std::shared_ptr<JsonMap>& sent = obj->LuaSendData();
  CallProxyMethod(cLuaFuncSns, {sent ? sent->get("api_name").text() : "", obj->LuaRecvData()});
  return true;
}

void QelCsProxy::BeforeSnsSent(const std::shared_ptr<JsonMap>& sent) {
  CallProxyMethod(cLuaFuncSnsBeforeSent, {sent});
}

void QelCsProxy::OnSnsSent(const std::shared_ptr<JsonMap>& sent) {
  CallProxyMethod(cLuaFuncSnsSent, {sent});
}

void QelCsProxy::SetSnsHeartbeatDelta(float t) {
  ZVSnsProxy::Instance()->setSnsConfig("heartDelta", t);
}

void QelCsProxy::RestoreHeartbeatDelta() {
  SetSnsHeartbeatDelta(AssetsHelper::Instance()->SvConfig()->snsCf.snsHeartDelta);
}

void QelCsProxy::SetTimeouts(float a, float b, float c) {
  const std::vector<float> timeouts{a, b, c};
  AssetsHelper::Instance()->SvConfig()->snsCf.snsTimeouts = timeouts;
  ZVSnsProxy::Instance()->setSnsConfig("timeouts", timeouts);
}

void QelCsProxy::SetLoginData(const std::shared_ptr<JsonMap>& recv) {
  mSnsU = recv->get("u").text();
  mSnsT = 0;
  text::parse(recv->get("t").text(), mSnsT);
}

void QelCsProxy::SetSocketListener() {
  const std::shared_ptr<RefSocket> socket = gameSocket();
  if (!socket) return;
  socket->AddListener(SnsGlobal::instance(), {this, &QelCsProxy::OnSocketConnect},
                      {this, &QelCsProxy::OnSocketMessageReceived},
                      {this, &QelCsProxy::OnSocketExcept});
  ZVChatProxy::Instance()->addRecvType(typeOf<Scmd30666>());
}

void QelCsProxy::ClearSocketListener() {
  if (const std::shared_ptr<RefSocket> socket = gameSocket())
    socket->removeListener(SnsGlobal::instance());
}

bool QelCsProxy::OnSocketConnect(ZVChat::ASocket* /*socket*/) { return true; }
void QelCsProxy::OnSocketExcept(const SocketError& /*error*/, ZVChat::ASocket* /*socket*/) {}

bool QelCsProxy::OnSocketMessageReceived(const std::shared_ptr<ZVMessage>& args,
                                         ZVChat::ASocket* /*theSocket*/) {
  const auto command = std::dynamic_pointer_cast<Scmd30666>(args);
  if (!command) return true;
  if (command->a_api_name == cCmdSystemQuitFunc) {
    QuitGame();
  } else if (command->a_api_name == cCmdExeLuacmd) {
    RunCommand(command->b_json_args);
  } else {
    CallProxyMethod(cLuaFuncSocketReceived, {command->a_api_name, command->b_json_args});
  }
  return true;
}

void QelCsProxy::RunCommand(const std::string& json) {
  const auto command = VqJson::JsonDataReflector::Instance()->getCustomObjectFromJsonData<ClsCmd>(
      VqJson::RuntimeJSON::jsonDecode(json));
  const auto scripts =
      IsLuaOnline() && SkrelManager::IsRunning() ? SkrelManager::Instance()->Env() : nullptr;
  if (!scripts || !command || command->action.empty()) return;
  if (!SkrelFramework::ScriptKeys::isSigned(command->action, command->signature,
                                            "a script that the game server sent")) {
    return;
  }
  const ScriptResult result = scripts->run(command->action, "chunk");
  if (!result.ok()) Log::error("{}", result.error);
}

void QelCsProxy::QuitGame() { App::quit(); }

void QelCsProxy::OnSnsDestroy() { OnGameDestroy(); }

void QelCsProxy::OnGameDestroy() {
  ClearSnsReceived();
  ClearSocketListener();
}

}  // namespace QuvLua
