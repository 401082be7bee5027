// Holds the running server configuration, which the gateway and login replies change.
#pragma once

#include "core/patterns/Singleton.h"

struct ServerConfig;

class AssetsHelper : public Gof::Singleton<AssetsHelper> {
 public:
  ServerConfig* SvConfig();  // none, and a log line, when the program comes without one

 private:
  Ref<ServerConfig> mServerConfig;
  DESCRIBED(AssetsHelper)
};
