/*
 * Declares the channel ids outside any namespace, so QuvSP adapters use them unqualified.
 */
#pragma once

struct YiJieChannelId {
  DESCRIBED(YiJieChannelId)
};
