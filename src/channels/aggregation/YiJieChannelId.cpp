/*
 * Selects twelve of the ids and joins them into one text, with "|" only between neighbours.
 */
#include "channels/aggregation/YiJieChannelId.h"

DESCRIBE(YiJieChannelId) {}

std::vector<std::string> YiJieChannelId::OnlineChannels() {
  return {Vivo,  OPPO,        UC,       TenXunYouXiBi, HuaWei, XiaoMi,
          MeiZu, BaiduYiDong, Qihoo360, Lenovo,        JinLi,  Pc};
}

std::string YiJieChannelId::OnlineChannelString() { return text::join(OnlineChannels(), "|"); }
