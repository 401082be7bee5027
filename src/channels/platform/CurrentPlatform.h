// The adapter of the running channel as one of a certain class; none when it is another one.
#pragma once

#include "boot/start/ServerConfig.h"
#include "channels/platform/IPlatform.h"
#include "net/requests/AssetsHelper.h"

namespace QuvSP {

template <class T>
T* currentPlatform() {
  return dynamic_cast<T*>(IPlatform::Current().get());
}

// Whether the channel is served through the channel-aggregation SDK.
inline bool usesAggregation() {
  const auto site = ServerConfig::SiteID();
  if (site == PlatformConfig::SITE_ID::Yijie_Keku_01 || site == PlatformConfig::SITE_ID::YI_JIE) {
    return true;
  }
  const ServerConfig* config = AssetsHelper::Instance()->SvConfig();
  return config && config->IsYijieSdk > 0;
}

// On the site whose portal brings channels of its own: the one that its SDK tells. None elsewhere.
std::optional<std::string> portalChannelId();

void reportNewRole();  // the player has a name now

}  // namespace QuvSP
