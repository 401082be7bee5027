/*
 * Keeps a list of functions that each end one value, and runs them from the last added to the
 * first.
 */
#include "engine/lang/Static.h"

#include <mutex>
#include <vector>

namespace {
std::vector<std::function<void()>>& ends() {
  static std::vector<std::function<void()>> all;
  return all;
}
}  // namespace

void Statics::onReset(std::function<void()> end) {
  static std::mutex mutex;  // the server makes values in many threads
  const std::lock_guard lock(mutex);
  ends().push_back(std::move(end));
}

void Statics::reset() {
  while (!ends().empty()) {
    // Taken off the list before it runs, since it may add new ends.
    const std::function<void()> end = std::move(ends().back());
    ends().pop_back();
    end();
  }
}
