/*
 * Answers two questions that depend on the running channel: which portal channel applies, and
 * which adapter hears of a new role.
 */
#include "channels/platform/CurrentPlatform.h"

#include "channels/aggregation/TorviProxy.h"
#include "channels/aggregation/YijieAdapter.h"
#include "channels/platform/ZVSdkAdapter.h"
#include "ui/windows/QuvUIUtility.h"

std::optional<std::string> QuvSP::portalChannelId() {
  const bool isPortal = QuvUIUtility::sUseYijieSdkForTorvi &&
                        ServerConfig::SiteID() == PlatformConfig::SITE_ID::Torvi_Offical;
  return isPortal ? std::optional(TorviProxy::Instance()->GetChannelid()) : std::nullopt;
}

void QuvSP::reportNewRole() {
  // A cast that does not fit the running adapter yields null, so its call is skipped.
  if (auto channel = currentPlatform<YijieAdapter>()) channel->QuvCreateRole();
  if (auto sdk = currentPlatform<ZVSdkAdapter>()) sdk->QuvCreateRole();
}
