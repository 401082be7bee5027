// What the TCP link has to say. The error text is how it reports problems to the game, also from
// other threads.
#pragma once

#include "core/patterns/Singleton.h"

namespace ZVChat {

class ZVLog : public Gof::Singleton<ZVLog> {
 public:
  const std::string& LogStr() const { return log_; }
  const std::string& appendLog(const std::string& text) { return log_ += text; }
  void setLog(const std::string& text) { log_ = text; }
  void clearLog() { log_.clear(); }

  std::string ErrStr() const;
  std::string appendErr(const std::string& text);
  void setErr(const std::string& text);
  void clearErr();

 private:
  std::string log_, errors_;
  mutable std::mutex lock_;  // of the errors
  DESCRIBED(ZVLog)
};

}  // namespace ZVChat
