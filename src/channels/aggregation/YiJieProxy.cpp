/*
 * Decides whether a store's players need an account made for them: six ids always do, and the base
 * class answers for the rest.
 */
#include "channels/aggregation/YiJieProxy.h"

#include "channels/aggregation/YiJieChannelId.h"

DESCRIBE(YiJieProxy, YijieSdkBase) {}

bool YiJieProxy::IsNeedYijieMail(const std::string& chId, const std::string& myId,
                                 const std::string& userId) {
  // Built at the first call and kept.
  static const std::set<std::string> withoutAccounts{
      YiJieChannelId::TianYiDa, YiJieChannelId::YouXiQun, YiJieChannelId::FengWan,
      YiJieChannelId::XueLiYu,  YiJieChannelId::UUC_SONY, YiJieChannelId::UUC_HTC};
  return withoutAccounts.contains(myId) || YijieSdkBase::IsNeedYijieMail(chId, myId, userId);
}
