/*
 * Fetches lists of uids from a web service and opens single bases in the game. Callers wait for
 * the request that ask has already sent, then pass it to uidsIn. For each uid they call visit, and
 * once the base stands, visited tells whether it is the right one. Both halves work on shared
 * state: visit empties the opponent's BuildData, and visited looks for its return.
 */
#include "devtools/npc/NpcUidService.h"

#include "boot/start/ServerConfig.h"
#include "core/logs/ZVGdb.h"
#include "engine/device/App.h"
#include "engine/store/Resources.h"
#include "engine/time/Routine.h"
#include "engine/web/WebRequest.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/QuvGameManager.h"
#include "net/requests/AssetsHelper.h"
#include "net/requests/ZVSnsProxy.h"
#include "net/session/SnsGameManager.h"
#include "ui/dialogs/CloudFadeUI.h"

DESCRIBE_ENUM(ServerPlatform) { MEMBERS(V2DEV, V3DEV, QELCN2); }

DESCRIBE(NpcUidService, DataAsset) { FIELDS(V2DEV, V3DEV, QELCN2); }

static std::string addressOf(ServerPlatform platform) {
  const auto* const service = Resources::load<NpcUidService>("NpcUidService");
  const std::string& address = platform == ServerPlatform::QELCN2  ? service->QELCN2
                               : platform == ServerPlatform::V3DEV ? service->V3DEV
                                                                   : service->V2DEV;
  // The platform's own address comes first, then the gateway in the app's info, and last the one
  // in the server configuration.
  if (!address.empty()) return address;
  const std::string& named = App::info().gateway;
  return named.empty() ? AssetsHelper::Instance()->SvConfig()->gateway : named;
}

std::shared_ptr<WebRequest> NpcUidService::ask(ServerPlatform platform, const std::string& query) {
  std::string address = addressOf(platform);
  // The path added below begins with a slash, so one at the end of the address would be doubled.
  if (address.ends_with('/')) address.pop_back();
  const auto web = WebRequest::get(address + "/get_npc_uid.php" + query);
  web->send();
  return web;
}

std::vector<std::string> NpcUidService::uidsIn(const WebRequest& reply) {
  const JsonValue decoded = ZVSnsProxy::jsonDecode(reply.text());
  // A reply that decodes to something else, such as an error object, must not pass for an empty
  // list, which would look like a finished run.
  if (!decoded.list()) throw std::runtime_error("the reply is no list of uids");
  std::vector<std::string> uids;
  for (const JsonValue& uid : *decoded.list()) {
    const auto* text = uid.get<std::string>();
    // Entries that are not strings, numbers included, are left out without a message.
    if (text) uids.push_back(*text);
  }
  return uids;
}

void NpcUidService::visit(const std::string& uid) {
  // Has to be emptied before the switch, or visited could take the data of the previous base for
  // that of the new one.
  PlayerManager::instance()->Opponent->BuildData = nullptr;  // comes with the base
  QuvGameManager::instance()->BuildToFriend(uid);
}

// A base stands, or was refused, once the switch to it is over and the clouds are gone.
bool NpcUidService::visiting() {
  return SnsGameManager::instance()->isLock || CloudFadeUI::instance()->IsPlaying();
}

Wait NpcUidService::visitEnds() {
  return until([] { return !visiting(); });
}

bool NpcUidService::visited(const std::string& uid) {
  const PlayerData& owner = *PlayerManager::instance()->Opponent;
  // The uid alone is not enough: the data was emptied by visit and shows that the base has really
  // come.
  if (owner.GUID == uid && owner.BuildData) return true;
  ZVTools::ZVGdb::L("The base " + uid + " was not opened");
  return false;
}
