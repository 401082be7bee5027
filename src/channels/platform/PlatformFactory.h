// Which adapter belongs to which distribution channel, and which notices a channel shows at the
// start. Both lists are data of the build.
#pragma once

#include "boot/start/ServerConfig.h"
#include "engine/store/DataAsset.h"

class Routine;

namespace QuvSP {

class IPlatform;

class PlatformFactory : public DataAsset {
 public:
  struct PlatformCls {
    std::string clsName;  // "QuvSP.DevelopProxy"
    PlatformConfig::SITE_ID siteId = PlatformConfig::SITE_ID::DEVELOP;
    std::string channelId = "none";
    bool released = false;  // only then it is picked
    DESCRIBED(PlatformCls)
  };

  static constexpr const char* RES_NAME = "PlatformFactory";

  std::vector<PlatformCls> platformClses;  // the first fitting row counts

  static Ref<PlatformFactory> Instance();

  Ref<IPlatform> GetPlatform(PlatformConfig::SITE_ID siteId, const std::string& channelId);
  // Makes the adapter of the running site and channel the current one.
  void SetUp();
  // Also initialises it and starts its login; the callback comes after that.
  void InitPlatform(const Action& dlg);

 private:
  Routine LogIn();

  Action mOnInitDlg;
  DESCRIBED(PlatformFactory)
};

class ZVPlatformAssets : public DataAsset {
 public:
  struct PlatformSetting {
    std::string platform;  // for the reader of the data
    PlatformConfig::SITE_ID site_id = PlatformConfig::SITE_ID::DEVELOP;
    std::string channel_id;
    bool showFirstGameNotice = false;
    bool showUserPolicy = false;
    bool showPrivacyPolicy = false;
    DESCRIBED(PlatformSetting)
  };

  static constexpr const char* RES_NAME = "ZVPlatformAssets";

  std::vector<std::shared_ptr<PlatformSetting>> platforms;

  static Ref<ZVPlatformAssets> Instance();

  // The first row of the site and channel; without a channel the first one of the site.
  std::shared_ptr<PlatformSetting> GetConf(PlatformConfig::SITE_ID siteId,
                                           const std::string& channelId);
  static std::shared_ptr<PlatformSetting> Running();  // of the running site and channel, or none
  DESCRIBED(ZVPlatformAssets)
};

}  // namespace QuvSP
