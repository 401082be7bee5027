/*
 * Describes two assets, one listing platform classes and one listing settings per platform, and
 * loads each from the resources under its own RES_NAME. The settings are searched by site id and
 * channel id, and Running() does this with the ids of the current server configuration.
 */
#include "channels/PlatformFactory.h"

#include "engine/store/Resources.h"

namespace QuvSP {

DESCRIBE(PlatformFactory, DataAsset) { FIELDS(platformClses); }

Ref<PlatformFactory> PlatformFactory::Instance() {
  return Resources::load<PlatformFactory>(RES_NAME);
}

Ref<IPlatform> PlatformFactory::GetPlatform(PlatformConfig::SITE_ID /*siteId*/,
                                            const std::string& /*channelId*/) {
  NOT_BUILT();
}

void PlatformFactory::SetUp() { NOT_BUILT(); }

void PlatformFactory::InitPlatform(const Action& /*dlg*/) { NOT_BUILT(); }

DESCRIBE(PlatformFactory::PlatformCls) { FIELDS(clsName, siteId, channelId, released); }

DESCRIBE(ZVPlatformAssets, DataAsset) { FIELDS(platforms); }

Ref<ZVPlatformAssets> ZVPlatformAssets::Instance() {
  return Resources::load<ZVPlatformAssets>(RES_NAME);
}

// Returns the first matching row, so the order of the asset decides between duplicates. With site
// 501 and an empty channel, the first row of site 501 wins whatever its channel; with a channel
// given, both ids must match. No match gives null.
std::shared_ptr<ZVPlatformAssets::PlatformSetting> ZVPlatformAssets::GetConf(
    PlatformConfig::SITE_ID siteId, const std::string& channelId) {
  for (const std::shared_ptr<PlatformSetting>& row : platforms) {
    // An empty channelId makes this true even for a null row, so the next line has to test the row
    // again.
    const bool anyChannel = channelId.empty() || (row && row->channel_id == channelId);
    if (row && row->site_id == siteId && anyChannel) return row;
  }
  return nullptr;
}

std::shared_ptr<ZVPlatformAssets::PlatformSetting> ZVPlatformAssets::Running() {
  const Ref<ZVPlatformAssets> settings = Instance();
  // Null means either that the asset did not load or that no row matches, so callers must check
  // the result.
  return settings ? settings->GetConf(ServerConfig::SiteID(), ServerConfig::ChannelId()) : nullptr;
}

DESCRIBE(ZVPlatformAssets::PlatformSetting) {
  FIELDS(platform, site_id, channel_id, showFirstGameNotice, showUserPolicy, showPrivacyPolicy);
}

}  // namespace QuvSP
