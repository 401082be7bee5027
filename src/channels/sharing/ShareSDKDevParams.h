// Sharing to social networks through an SDK of the system: its settings, and the calls to it.
#pragma once

#include "engine/store/DataAsset.h"

// The networks and results as the SDK numbers them; names take part in text keys.
enum class ShareSDKNetwork : int {
  None = 0,
  SinaWeibo = 1,
  TencentWeibo = 2,
  QZone = 6,
  WeChatSession = 22,
  WeChatTimeline = 23
};
enum class ShareSDKState : int { Begin = 0, Success = 1, Fail = 2, Cancel = 3 };

class ShareSDKDevParams : public DataAsset {
 public:
  struct ShareSDKId {
    std::string AppKey;
    DESCRIBED(ShareSDKId)
  };
  struct DevCommon {
    int Id = 0, IOSId = 0, SortId = 0;
    bool Enable = false;
    DESCRIBED(DevCommon)
  };
  struct SinaWeibo : DevCommon {
    std::string app_key, app_secret, redirect_uri;
    DESCRIBED(SinaWeibo)
  };
  struct TencentWeibo : DevCommon {
    std::string app_key, app_secret, redirect_uri;
    DESCRIBED(TencentWeibo)
  };
  struct QZone : DevCommon {
    std::string app_id, app_key;
    DESCRIBED(QZone)
  };
  struct Wechat : DevCommon {
    std::string app_id;
    DESCRIBED(Wechat)
  };
  struct WechatMoments : DevCommon {
    std::string app_id;
    DESCRIBED(WechatMoments)
  };

  ShareSDKId m_ShareSDKId;
  SinaWeibo m_SinaWeibo;
  TencentWeibo m_TencentWeibo;
  QZone m_QZone;
  Wechat m_Wechat;
  WechatMoments m_WechatMoments;

  static void Init();  // opens the SDK
  static void Close();
  static void Share(ShareSDKNetwork plat, const std::string& text, const std::string& image);
  static void ShareResultHandler(ShareSDKState state, ShareSDKNetwork type,
                                 const std::shared_ptr<ValueMap>& shareInfo,
                                 const std::shared_ptr<ValueMap>& error, bool end);
  static void PrepareShareSDKUtils();
  DESCRIBED(ShareSDKDevParams)
};
