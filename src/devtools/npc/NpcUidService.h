// Tells which accounts are bases of the computer. It is a small web service beside the backend; its
// addresses are settings (data/NpcUidService.json).
#pragma once

#include "engine/store/DataAsset.h"

class WebRequest;
struct Wait;

enum class ServerPlatform : int { V2DEV = 0, V3DEV = 1, QELCN2 = 2 };

struct NpcUidService : DataAsset {
  std::string V2DEV, V3DEV, QELCN2;  // where each is; an empty one stands beside the gateway

  // Asks for all bases, or with "?town=7" for those with such a town center.
  static std::shared_ptr<WebRequest> ask(ServerPlatform platform, const std::string& query = "");
  // Throws when it is no list of ids.
  static std::vector<std::string> uidsIn(const WebRequest& reply);

  // Has the game open such a base, and tells later whether it did. One visit at a time.
  static void visit(const std::string& uid);
  static bool visiting();
  static Wait visitEnds();
  static bool visited(const std::string& uid);
  DESCRIBED(NpcUidService)
};
