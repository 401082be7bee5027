#include "engine/time/MainThread.h"

namespace {
// Not a Static: a worker may still post while a test ends.
std::mutex mutex_;
std::vector<std::function<void()>> posted_;
}  // namespace

void MainThread::post(std::function<void()> work) {
  const std::scoped_lock lock(mutex_);
  posted_.push_back(std::move(work));
}

void MainThread::deliver() {
  std::vector<std::function<void()>> due;
  {
    const std::scoped_lock lock(mutex_);
    due.swap(posted_);
  }
  for (const auto& work : due) guarded("taking over finished work", work);
}
