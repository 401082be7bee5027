// The ids of commands by name: of today's protocol, and of the one before it.
#pragma once

namespace protocol {

// The constants are std::int16_t, so an id can be at most 32767; the highest one here,
// PTL_NEW_CHAT with 30010, still fits.
struct ProtocolDefs {
  static constexpr std::int16_t PTL_LOGIN = 10000;
  static constexpr std::int16_t PTL_REQUEST_SERVER = 10001;
  static constexpr std::int16_t PTL_LOGIN_RECV = 10004;
  static constexpr std::int16_t PTL_HEART_BEAT = 10006;
  static constexpr std::int16_t PTL_KICK_USER = 10010;
  static constexpr std::int16_t PTL_Reconnect = 10011;
  static constexpr std::int16_t PTL_UPDATE_EXP = 10050;
  static constexpr std::int16_t PTL_JOIN = 11000;
  static constexpr std::int16_t PTL_GUILD_MSG = 11100;
  // The ids from 20000 to 20011 follow each other without a gap, so the first free one after this
  // block is 20012.
  static constexpr std::int16_t PTL_CHECK_RES_CMD_LIST = 20000;
  static constexpr std::int16_t PTL_BUILDING_DEAL = 20001;
  static constexpr std::int16_t PTL_SOLDIER_DEAL = 20002;
  static constexpr std::int16_t PTL_RESEARCH_DEAL = 20003;
  static constexpr std::int16_t PTL_BATTLE_LOOT = 20004;
  static constexpr std::int16_t PTL_SHOP_GOT = 20005;
  static constexpr std::int16_t PTL_NOVICE_TASK_GOT = 20006;
  static constexpr std::int16_t PTL_FIND_OPPONENT_COST = 20007;
  static constexpr std::int16_t PTL_DAILY_LOGIN_REWARD = 20008;
  static constexpr std::int16_t PTL_RESOURCE_COLLECT = 20009;
  static constexpr std::int16_t PTL_REWARD_IN_MAIL_GOT = 20010;
  static constexpr std::int16_t PTL_CREATE_EMPIRE_COST = 20011;
  static constexpr std::int16_t PTL_GLOBAL_MSG = 30001;
  static constexpr std::int16_t PTL_NEW_CHAT = 30010;
};

}  // namespace protocol

// This struct stands outside the namespace protocol. PTL_LOGIN exists in both structs, so the
// qualifier decides which one is meant. Five numbers occur in both, some under different names:
// 10006 is PTL_HEART_BEAT above and PTL_KEEP_ALIVE here. Nothing ties the two lists together, so a
// number changed in one has to be changed in the other by hand.
struct PtlDefs {
  static constexpr std::int16_t PTL_LOGIN = 10000;
  static constexpr std::int16_t PTL_LOGIN_SUCCESS = 10004;
  static constexpr std::int16_t PTL_KEEP_ALIVE = 10006;
  static constexpr std::int16_t PTL_JOIN_GUILD = 11000;
  static constexpr std::int16_t PTL_QUIT_GUILD = 11001;
  static constexpr std::int16_t PTL_GUILD_MESSAGE = 11100;
  static constexpr std::int16_t PTL_REQUST_SOILDER = 11110;
  static constexpr std::int16_t PTL_SEND_SOILDER = 11111;
};
