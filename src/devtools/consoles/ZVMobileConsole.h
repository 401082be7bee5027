// Collects the lines of the debug log and shows them in the game to developers, who find its button
// below the answers to their commands in the feedback window.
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
  bool shown = false;

  void AddLog(const std::string& type, const std::string& title, const std::string& desc,
              const std::string& stack);
  const std::vector<LogData>& Logs() const { return mLogs; }

  void onFrame() override;

 private:
  void ShowTitles();

  std::vector<LogData> mLogs;      // the oldest first
  std::optional<LogData> mOpened;  // the entry that shows its text and its stack
  Vec2 mScrolled;
  DESCRIBED(ZVMobileConsole)
};

}  // namespace ZVTools
