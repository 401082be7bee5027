// Sends the lines of the debug log to an address that the game server names. It exists while the
// server wants that; the wish is remembered until it expires.
#pragma once

#include <deque>

#include "engine/object/Component.h"

struct ZVMessage;

namespace ZVTools {

class ZVRemoteConsole : public Component {
 public:
  static Ref<ZVRemoteConsole> Instance();
  static void Init();        // resumes a wish that has not expired
  static void InitSocket();  // listens for the server's command
  static void OnRemoteScmdReceived(const std::shared_ptr<ZVMessage>& message);
  static void EnableLogging(const std::string& url, int expire);
  static void DisableLogging();
  static void InitInst(const std::string& url);

  void SetEndPoint(const std::string& url) { mEndpoint = url; }
  void Log(const std::string& tag, const std::string& s);

 private:
  static constexpr const char* cUrlKey = "RemoteLogUrl";
  static constexpr const char* cExpireKey = "RemoteLogExpire";

  void SendNext();
  void OnAnswered();

  std::string mEndpoint;
  std::deque<std::string> mWaiting;  // lines, written as they will be sent
  std::size_t mWaitingSize = 0;      // bytes
  int mSending = 0;                  // lines on their way
  DESCRIBED(ZVRemoteConsole)
};

}  // namespace ZVTools
