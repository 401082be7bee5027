#include "devtools/consoles/ZVRemoteConsole.h"

#include "core/logs/ZVGdb.h"
#include "devtools/consoles/ZVMobileConsole.h"
#include "engine/object/Node.h"
#include "engine/store/Json.h"
#include "engine/store/Settings.h"
#include "engine/time/Clock.h"
#include "engine/web/Browser.h"
#include "engine/web/WebRequest.h"
#include "net/commands/Scmd10000.h"
#include "net/link/SocketMessageCenter.h"
#include "net/link/ZVChatProxy.h"
#include "scripting/SkrelManager.h"

using protocol::s2c::Scmd32001;

namespace ZVTools {

DESCRIBE(ZVRemoteConsole, Component) {
  CONSTANTS(cUrlKey, cExpireKey);
  HANDLERS(OnRemoteScmdReceived);
}

Ref<ZVRemoteConsole> ZVRemoteConsole::Instance() { return *live<ZVRemoteConsole>; }

void ZVRemoteConsole::Init() {
  if (Clock::unixSeconds() >= Settings::integer(cExpireKey)) return;
  const std::string url = Settings::text(cUrlKey);
  if (!Browser::isSafeAddress(url)) return;
  ZVGdb::IsDebug(true);
  InitInst(url);
}

void ZVRemoteConsole::InitSocket() {
  ZVChatProxy::Instance()->addRecvType(typeOf<Scmd32001>());
  if (SocketMessageCenter* link = SocketMessageCenter::instance()) {
    link->RegisterScmd(32001, {Owner::always(), &ZVRemoteConsole::OnRemoteScmdReceived});
  }
}

void ZVRemoteConsole::OnRemoteScmdReceived(const std::shared_ptr<ZVMessage>& message) {
  const auto command = std::dynamic_pointer_cast<Scmd32001>(message);
  if (!command) return;
  if (command->a_flag < 1) {
    DisableLogging();
  } else {
    EnableLogging(command->c_logUrl, command->b_expire);
  }
}

void ZVRemoteConsole::EnableLogging(const std::string& url, int expire) {
  if (!Browser::isSafeAddress(url)) {
    ::Log::warning("the remote log stays as it is: {:?} is no https address", url);
    return;
  }
  ZVGdb::IsDebug(true);
  Settings::set(cUrlKey, url);
  Settings::set(cExpireKey, expire);
  InitInst(url);
}

void ZVRemoteConsole::DisableLogging() {
  ZVGdb::IsDebug(false);
  Settings::set(cExpireKey, 0);
  if (Instance()) Instance()->destroy();
}

void ZVRemoteConsole::InitInst(const std::string& url) {
  if (!Instance()) {
    auto* const console = SkrelFramework::SkrelManager::Instance()->node().add<ZVRemoteConsole>();
    *live<ZVRemoteConsole> = console;
    ZVGdb::Lines() += {console, [console](const auto& type, const auto& /*title*/,
                                          const auto& text) { console->Log(type, text); }};
  }
  Instance()->SetEndPoint(url);
  ZVMobileConsole::Init();
}

void ZVRemoteConsole::Log(const std::string& tag, const std::string& s) {
  constexpr std::size_t most = 16 << 20;  // bytes; an address that never answers gets no more
  if (mEndpoint.empty() || mWaitingSize > most) return;
  mWaiting.push_back(json::write(ValueMap{{"message", s}, {"level", tag}}));
  mWaitingSize += mWaiting.back().size();
  SendNext();
}

void ZVRemoteConsole::SendNext() {
  constexpr int atOnce = 30;
  for (; mSending < atOnce && !mWaiting.empty(); ++mSending) {
    mWaitingSize -= mWaiting.front().size();
    const auto line = WebRequest::put(mEndpoint, std::move(mWaiting.front()));
    mWaiting.pop_front();
    line->header("Content-Type", "application/json");
    line->onDone = {this, &ZVRemoteConsole::OnAnswered};
    line->send();
  }
}

void ZVRemoteConsole::OnAnswered() {
  --mSending;
  SendNext();
}

}  // namespace ZVTools
