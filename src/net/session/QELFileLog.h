// Reports each exception of the game to the backend, once for each stack; and, with `debug`, traces
// a battle so that two runs of it can be compared.
#pragma once

#include "engine/object/Component.h"

struct LogEntry;

class QELFileLog : public Component {
 public:
  static Ref<QELFileLog> instance();

  bool debug = false;

  // Only once the player has an account.
  void SendClientException(const std::string& logString, const std::string& stackTrace);
  void SendPurchaseException(const std::string& logstr, const std::string& tracestr);

  void Log(const std::string& text);
  void Log(int number);

  void onWake() override;
  void onEnable() override;
  void onDisable() override;
  void onFrame() override;

 private:
  static constexpr const char* FILE_A_PATH = "A.txt";
  static constexpr const char* FILE_B_PATH = "B.txt";
  static constexpr const char* FILE_C_PATH = "C.txt";

  void LogCallBack(const LogEntry& entry);
  void SaveFirstRun();
  void CompareRuns();  // the differences go into the third file

  std::vector<std::string> mExceptionLog;  // stacks that have been reported
  std::string mLogStr;
  int lineCount = 1;
  std::vector<int> mAList, mBList;
  DESCRIBED(QELFileLog)
};
