/*
 * Defines a logging component with senders for client and purchase exceptions, a callback for log
 * entries and the usual component hooks.
 */
#include "core/QELFileLog.h"

DESCRIBE(QELFileLog, Component) {
  PARTS(debug);
  CONSTANTS(FILE_A_PATH, FILE_B_PATH, FILE_C_PATH);
}

QELFileLog* QELFileLog::instance() { NOT_BUILT(); }

void QELFileLog::SendClientException(const std::string& /*logString*/,
                                     const std::string& /*stackTrace*/) {
  NOT_BUILT();
}

void QELFileLog::SendPurchaseException(const std::string& /*logstr*/,
                                       const std::string& /*tracestr*/) {
  NOT_BUILT();
}

void QELFileLog::Log(const std::string& /*text*/) { NOT_BUILT(); }

// A double converts to int and lands here, so Log(2.5) passes 2; pass a string to keep the
// fraction.
void QELFileLog::Log(int /*number*/) { NOT_BUILT(); }

void QELFileLog::onWake() { NOT_BUILT(); }

void QELFileLog::onEnable() { NOT_BUILT(); }

void QELFileLog::onDisable() { NOT_BUILT(); }

void QELFileLog::onFrame() { NOT_BUILT(); }

void QELFileLog::LogCallBack(const LogEntry& /*entry*/) { NOT_BUILT(); }
