/*
 * Defines the older adapter on YijieSdkBase, which adds logins through QQ and WeChat and checks
 * for their apps.
 */
#include "channels/YiJieProxy.h"

DESCRIBE(YiJieProxy, YijieSdkBase) {}

YiJieProxy* YiJieProxy::Instance() { NOT_BUILT(); }

void YiJieProxy::ShowBaiduAnnoucement() { NOT_BUILT(); }

bool YiJieProxy::IsTenXunYouXiBi() { NOT_BUILT(); }

bool YiJieProxy::IsWXAppInstalled() { NOT_BUILT(); }

bool YiJieProxy::IsQQAppInstalled() { NOT_BUILT(); }

void YiJieProxy::loginQQ() { NOT_BUILT(); }

void YiJieProxy::loginWX() { NOT_BUILT(); }

// Replaces the base version, which returns false whatever the ids are.
bool YiJieProxy::IsNeedYijieMail(const std::string& /*chId*/, const std::string& /*myId*/,
                                 const std::string& /*userId*/) {
  NOT_BUILT();
}
