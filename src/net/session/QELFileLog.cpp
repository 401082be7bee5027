/*
 * Sends exceptions to the backend and keeps a trace for comparing two runs of a battle. Exceptions
 * arrive from the JSON reflector and from the log; both ways end in SendClientException, which
 * drops repeats and hands the rest to the send queue. For the trace, both Log overloads write to
 * mLogStr, and numbers also go to mBList. Key A closes the first run and moves its numbers to
 * mAList; key B then compares the second run with it.
 */
#include "net/session/QELFileLog.h"

#include "api/player/GameOfflineEvent.h"
#include "battle_session/replay/ReplayManager.h"
#include "core/json/JsonDataReflector.h"
#include "core/logs/ZVGdb.h"
#include "engine/input/Input.h"
#include "engine/store/Files.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/LowLimitSceneManager.h"
#include "game/scenes/QELCamera.h"
#include "net/requests/ZVSnsProxy.h"

DESCRIBE(QELFileLog, Component) {
  PARTS(debug);
  CONSTANTS(FILE_A_PATH, FILE_B_PATH, FILE_C_PATH);
}

namespace {

void report(const std::string& logString, const std::string& stackTrace) {
  const auto event = std::make_shared<ClientLogEvent>();
  event->setData(logString, stackTrace);
  ZVSnsProxy::Instance()->addToSendQueue(event);
}

bool hasAccount() {
  const PlayerManager* manager = PlayerManager::instance();
  return manager && manager->Player && !manager->Player->DT_ID.empty();
}

// Decided by exclusion: whenever ActiveScene gives no LowLimitSceneManager, it counts as a battle.
bool inBattle() { return !QELCamera::ActiveScene<LowLimitSceneManager>(); }

}  // namespace

Ref<QELFileLog> QELFileLog::instance() { return *live<QELFileLog>; }

// The stack alone decides what a repeat is: two messages with one stack are sent once. What comes
// before the account exists is not remembered, so it can still be sent when it happens again
// later.
void QELFileLog::SendClientException(const std::string& logString, const std::string& stackTrace) {
  if (!hasAccount() || std::ranges::find(mExceptionLog, stackTrace) != mExceptionLog.end()) return;
  mExceptionLog.push_back(stackTrace);
  report(logString, stackTrace);
}

void QELFileLog::SendPurchaseException(const std::string& logstr, const std::string& tracestr) {
  report(logstr, tracestr);
}

void QELFileLog::Log(const std::string& text) {
  if (!debug || !inBattle()) return;
  const ReplayManager* replay = ReplayManager::instance();
  mLogStr += fmt::format("{} {}\n", text, replay ? replay->fixedUpdateCount() : 0);
}

void QELFileLog::Log(int number) {
  if (!debug || !inBattle()) return;
  mLogStr += fmt::format("{}. {}\n", lineCount++, number);
  mBList.push_back(number);
}

void QELFileLog::onWake() { *live<QELFileLog> = this; }

void QELFileLog::onEnable() {
  // onDisable has to name the same object and method, or the listener would stay registered.
  VqJson::JsonDataReflector::Instance()->AddExceptionListener(
      {this, &QELFileLog::SendClientException});
  ::Log::entries() += {this, &QELFileLog::LogCallBack};
}

void QELFileLog::onDisable() {
  VqJson::JsonDataReflector::Instance()->RemoveExceptionListener(
      {this, &QELFileLog::SendClientException});
  ::Log::entries() -= {this, &QELFileLog::LogCallBack};
}

void QELFileLog::onFrame() {
  if (!debug) return;
  // Tries out the way of a report from end to end.
  if (Input::keyReleased(Key::E)) {
    throw std::runtime_error(fmt::format("exception !!!! {}", Random::below(0, 100000)));
  }
  if (Input::keyReleased(Key::A)) SaveFirstRun();
  if (Input::keyReleased(Key::B)) CompareRuns();
}

void QELFileLog::SaveFirstRun() {
  Files::write(FILE_A_PATH, std::exchange(mLogStr, ""));
  lineCount = 1;
  mAList.insert(mAList.end(), mBList.begin(), mBList.end());
  // The second run must start at index 0 to line up with mAList.
  mBList.clear();
}

void QELFileLog::CompareRuns() {
  Files::write(FILE_B_PATH, mLogStr);
  lineCount = 1;
  // Compares by position: 5, 7, 9 against 5, 4 gives "1. 0", "2. 3" and "B is out of range".
  std::string differences;
  for (std::size_t i = 0; i < std::max(mAList.size(), mBList.size()); ++i) {
    if (i >= mAList.size()) {
      differences += "A is out of range\n";
    } else if (i >= mBList.size()) {
      differences += "B is out of range\n";
    } else {
      differences += fmt::format("{}. {}\n", lineCount++, mAList[i] - mBList[i]);
    }
  }
  Files::write(FILE_C_PATH, differences);
}

void QELFileLog::LogCallBack(const LogEntry& entry) {
  if (entry.kind != LogKind::Exception) return;
  // Written before the filters of SendClientException, so repeats and exceptions without an
  // account show up here too.
  ZVTools::ZVGdb::E("Exception", entry.message + entry.stack);
  SendClientException(entry.message, entry.stack);
}
