// A player as the channel-aggregation SDK knows one.
#pragma once

struct SFOnlineUser {
  std::int64_t id = 0;
  std::string channelId;      // a YiJieChannelId
  std::string channelUserId;  // the account in the store
  std::string userName;
  std::string token;  // a secret: only for the login check
  std::string productCode;
  DESCRIBED(SFOnlineUser)
};
