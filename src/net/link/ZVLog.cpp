/*
 * Guards the error text with one lock and returns copies, because other threads may append while a
 * caller still reads.
 */
#include "net/link/ZVLog.h"

namespace ZVChat {

DESCRIBE(ZVLog) {}

std::string ZVLog::ErrStr() const {
  const std::scoped_lock lock(lock_);
  return errors_;
}

std::string ZVLog::appendErr(const std::string& text) {
  const std::scoped_lock lock(lock_);
  return errors_ += text;
}

void ZVLog::setErr(const std::string& text) {
  const std::scoped_lock lock(lock_);
  errors_ = text;
}

// Leaves the locking to setErr: one thread must not lock a std::mutex twice.
void ZVLog::clearErr() { setErr(""); }

}  // namespace ZVChat
