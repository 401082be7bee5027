// Names that requests and replies carry on the wire, and the codes of failed transfers.
#pragma once

namespace Sns {

struct ZVSnsDefs {
  static constexpr const char* NET_API = "api_name";
  static constexpr const char* NET_Results = "results";  // replies of a merged request
  static constexpr const char* NET_U = "u";              // session, after the login
  static constexpr const char* NET_T = "t";
  static constexpr const char* NET_OK = "ok";
  static constexpr const char* NET_CODE = "code";
  static constexpr const char* NET_ERROR = "error";
  static constexpr const char* NET_TIMEOUT = "timeout";
  static constexpr const char* NET_JSON_ERROR = "json error";
  static constexpr const char* NET_ZLIB_ERROR = "zlib error=>";

  static constexpr int NO_ERROR = 0;
  static constexpr int TIMEOUT_ERR = 408;  // after the last retry
  static constexpr int DOWN_ERR = 10000;   // no reply
  static constexpr int JSON_ERR = 10001;   // the reply is no JSON object
  static constexpr int ZLIB_ERR = 10002;   // the reply cannot be unpacked
};

}  // namespace Sns

struct ZVSnsDefs {
  enum class ServerType : int { Game = 0, BattleGet = 1, BattleSet = 2 };

  static constexpr const char* API_NAME = "api_name";
  static constexpr const char* API_HEARTBEAT = "api.postHeartBeat";
};
