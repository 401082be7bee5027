#include "channels/PlatformFactory.h"

namespace QuvSP {

DESCRIBE(PlatformFactory, DataAsset) { FIELDS(platformClses); }

Ref<PlatformFactory> PlatformFactory::Instance() { NOT_BUILT(); }

Ref<IPlatform> PlatformFactory::GetPlatform(PlatformConfig::SITE_ID /*siteId*/,
                                            const std::string& /*channelId*/) {
  NOT_BUILT();
}

void PlatformFactory::SetUp() { NOT_BUILT(); }

void PlatformFactory::InitPlatform(const Action& /*dlg*/) { NOT_BUILT(); }

DESCRIBE(PlatformFactory::PlatformCls) { FIELDS(clsName, siteId, channelId, released); }

DESCRIBE(ZVPlatformAssets, DataAsset) { FIELDS(platforms); }

Ref<ZVPlatformAssets> ZVPlatformAssets::Instance() { NOT_BUILT(); }

std::shared_ptr<ZVPlatformAssets::PlatformSetting> ZVPlatformAssets::GetConf(
    PlatformConfig::SITE_ID /*siteId*/, const std::string& /*channelId*/) {
  NOT_BUILT();
}

DESCRIBE(ZVPlatformAssets::PlatformSetting) {
  FIELDS(platform, site_id, channel_id, showFirstGameNotice, showUserPolicy, showPrivacyPolicy);
}

}  // namespace QuvSP
