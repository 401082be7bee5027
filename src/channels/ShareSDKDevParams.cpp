/*
 * Describes the sharing settings, an asset with one section per network, and defines the calls to
 * start, share and close. The result of a share comes in separately through ShareResultHandler,
 * with a state, the network and an end flag.
 */
#include "channels/ShareSDKDevParams.h"

DESCRIBE_ENUM(ShareSDKNetwork) {
  MEMBERS(None, SinaWeibo, TencentWeibo, QZone, WeChatSession, WeChatTimeline);
}

DESCRIBE_ENUM(ShareSDKState) { MEMBERS(Begin, Success, Fail, Cancel); }

// Each network has its own section, and the two WeChat targets have one each, so they are
// configured apart.
DESCRIBE(ShareSDKDevParams, DataAsset) {
  FIELDS(m_ShareSDKId, m_SinaWeibo, m_TencentWeibo, m_QZone, m_Wechat, m_WechatMoments);
}

void ShareSDKDevParams::Init() { NOT_BUILT(); }

void ShareSDKDevParams::Close() { NOT_BUILT(); }

void ShareSDKDevParams::Share(ShareSDKNetwork /*plat*/, const std::string& /*text*/,
                              const std::string& /*image*/) {
  NOT_BUILT();
}

void ShareSDKDevParams::ShareResultHandler(ShareSDKState /*state*/, ShareSDKNetwork /*type*/,
                                           const std::shared_ptr<ValueMap>& /*shareInfo*/,
                                           const std::shared_ptr<ValueMap>& /*error*/,
                                           bool /*end*/) {
  NOT_BUILT();
}

void ShareSDKDevParams::PrepareShareSDKUtils() { NOT_BUILT(); }

// This section does not derive from DevCommon, so it has a key but no Enable flag or ids.
DESCRIBE(ShareSDKDevParams::ShareSDKId) { FIELDS(AppKey); }

// The four fields shared by the network sections. Each section below names this type as its base
// and lists only the keys it adds.
DESCRIBE(ShareSDKDevParams::DevCommon) { FIELDS(Id, IOSId, SortId, Enable); }

DESCRIBE(ShareSDKDevParams::SinaWeibo, ShareSDKDevParams::DevCommon) {
  FIELDS(app_key, app_secret, redirect_uri);
}

DESCRIBE(ShareSDKDevParams::TencentWeibo, ShareSDKDevParams::DevCommon) {
  FIELDS(app_key, app_secret, redirect_uri);
}

// QZone pairs an app_id with an app_key, where the two Weibo sections use a key, a secret and a
// redirect address.
DESCRIBE(ShareSDKDevParams::QZone, ShareSDKDevParams::DevCommon) { FIELDS(app_id, app_key); }

DESCRIBE(ShareSDKDevParams::Wechat, ShareSDKDevParams::DevCommon) { FIELDS(app_id); }

DESCRIBE(ShareSDKDevParams::WechatMoments, ShareSDKDevParams::DevCommon) { FIELDS(app_id); }
