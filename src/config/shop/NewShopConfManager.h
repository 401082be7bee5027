#pragma once

#include "config/core/BaseConf.h"
#include "net/ZVSnsEvent.h"

namespace Conf {

struct NewShopConfManager_RedPacketSettingConf;

struct NewShopConfManager : Conf::BaseConf<NewShopConfManager> {
  struct InappEvent : ZVSnsEvent {
    DESCRIBED(InappEvent)
  };
  struct RedPacketServerData {
    DESCRIBED(RedPacketServerData)
  };
  using RedPacketSettingConf = NewShopConfManager_RedPacketSettingConf;
  DESCRIBED(NewShopConfManager)
};

struct NewShopConfManager_RedPacketSettingConf {
  DESCRIBED(NewShopConfManager_RedPacketSettingConf)
};

}  // namespace Conf
