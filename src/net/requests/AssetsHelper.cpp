/*
 * Loads the server configuration at the first question and keeps it, with the app's own gateway,
 * if it has one, in place of the loaded one. After a failed load nothing is kept, so the next call
 * tries and logs again.
 */
#include "net/requests/AssetsHelper.h"

#include "boot/start/ServerConfig.h"
#include "engine/device/App.h"
#include "engine/store/Resources.h"

DESCRIBE(AssetsHelper) {}

ServerConfig* AssetsHelper::SvConfig() {
  if (mServerConfig) return mServerConfig;
  mServerConfig = Resources::load<ServerConfig>(ServerConfig::RES_NAME);
  if (!mServerConfig) {
    Log::error("the program comes without \"{}\": it does not know its servers",
               ServerConfig::RES_NAME);
  } else if (!App::info().gateway.empty()) {
    mServerConfig->gateway = App::info().gateway;
  }
  return mServerConfig;
}
