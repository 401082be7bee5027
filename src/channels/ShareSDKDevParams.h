/*
 * Declares the asset of sharing settings and its nested sections.
 */
#pragma once

#include "engine/store/DataAsset.h"

struct ShareSDKDevParams : DataAsset {
  struct DevCommon {
    /* The network sections derive from this type, so deleting one through a DevCommon pointer
       needs the virtual destructor. */
    virtual ~DevCommon() = default;
    DESCRIBED(DevCommon)
  };
  struct QZone : ShareSDKDevParams::DevCommon {
    DESCRIBED(QZone)
  };
  /* Stands apart from DevCommon, so code that walks the common sections cannot treat it as one. */
  struct ShareSDKId {
    DESCRIBED(ShareSDKId)
  };
  struct SinaWeibo : ShareSDKDevParams::DevCommon {
    DESCRIBED(SinaWeibo)
  };
  struct TencentWeibo : ShareSDKDevParams::DevCommon {
    DESCRIBED(TencentWeibo)
  };
  struct Wechat : ShareSDKDevParams::DevCommon {
    DESCRIBED(Wechat)
  };
  struct WechatMoments : ShareSDKDevParams::DevCommon {
    DESCRIBED(WechatMoments)
  };
  DESCRIBED(ShareSDKDevParams)
};
