#include "channels/ShareSDKDevParams.h"

DESCRIBE(ShareSDKDevParams, DataAsset) {}

DESCRIBE(ShareSDKDevParams::DevCommon) {}

DESCRIBE(ShareSDKDevParams::QZone, ShareSDKDevParams::DevCommon) {}

DESCRIBE(ShareSDKDevParams::ShareSDKId) {}

DESCRIBE(ShareSDKDevParams::SinaWeibo, ShareSDKDevParams::DevCommon) {}

DESCRIBE(ShareSDKDevParams::TencentWeibo, ShareSDKDevParams::DevCommon) {}

DESCRIBE(ShareSDKDevParams::Wechat, ShareSDKDevParams::DevCommon) {}

DESCRIBE(ShareSDKDevParams::WechatMoments, ShareSDKDevParams::DevCommon) {}
