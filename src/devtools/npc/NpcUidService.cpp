#include "devtools/npc/NpcUidService.h"

#include "boot/start/ServerConfig.h"
#include "engine/device/App.h"
#include "engine/store/Resources.h"
#include "engine/web/WebRequest.h"
#include "net/requests/AssetsHelper.h"
#include "net/requests/ZVSnsProxy.h"

DESCRIBE_ENUM(ServerPlatform) { MEMBERS(V2DEV, V3DEV, QELCN2); }

DESCRIBE(NpcUidService, DataAsset) { FIELDS(V2DEV, V3DEV, QELCN2); }

static std::string addressOf(ServerPlatform platform) {
  const auto* const service = Resources::load<NpcUidService>("NpcUidService");
  const std::string& address = platform == ServerPlatform::QELCN2  ? service->QELCN2
                               : platform == ServerPlatform::V3DEV ? service->V3DEV
                                                                   : service->V2DEV;
  if (!address.empty()) return address;
  const std::string& named = App::info().gateway;
  return named.empty() ? AssetsHelper::Instance()->SvConfig()->gateway : named;
}

std::shared_ptr<WebRequest> NpcUidService::ask(ServerPlatform platform, const std::string& query) {
  std::string address = addressOf(platform);
  if (address.ends_with('/')) address.pop_back();
  const auto web = WebRequest::get(address + "/get_npc_uid.php" + query);
  web->send();
  return web;
}

std::vector<std::string> NpcUidService::uidsIn(const WebRequest& reply) {
  const JsonValue decoded = ZVSnsProxy::jsonDecode(reply.text());
  if (!decoded.list()) throw std::runtime_error("the reply is no list of uids");
  std::vector<std::string> uids;
  for (const JsonValue& uid : *decoded.list()) {
    const auto* text = uid.get<std::string>();
    if (!text) throw std::runtime_error("a uid is no text");
    uids.push_back(*text);
  }
  return uids;
}
