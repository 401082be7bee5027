// Collects the lines of the debug log for whoever shows them in the game.
#pragma once

#include "engine/object/Component.h"

namespace ZVTools {

struct LogData {
  std::string type;  // "l", "w" or "e"
  std::string title, desc, stack;
  DESCRIBED(LogData)
};

class ZVMobileConsole : public Component {
 public:
  static void Init();  // makes the console, while the debug log is on
  static ZVMobileConsole* sInstance();

  int maxTileLen = 50;  // of a title made from the message

  void AddLog(const std::string& type, const std::string& title, const std::string& desc,
              const std::string& stack);
  const std::vector<LogData>& Logs() const { return mLogs; }

 private:
  std::vector<LogData> mLogs;
  DESCRIBED(ZVMobileConsole)
};

}  // namespace ZVTools
