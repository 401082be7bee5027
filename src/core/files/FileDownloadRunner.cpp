/*
 * Passes the frame call on to registered runners, which it holds as plain pointers and does not
 * own.
 */
#include "core/files/FileDownloadRunner.h"

#include "core/files/FileDownloadManager.h"

namespace ZVTools {

DESCRIBE(FileDownloadRunner, Component) {}

void FileDownloadRunner::AddRunner(IDownloadRunner* runner) {
  if (std::ranges::find(mRunners, runner) == mRunners.end()) mRunners.push_back(runner);
}

void FileDownloadRunner::RemoveRunner(IDownloadRunner* runner) { std::erase(mRunners, runner); }

void FileDownloadRunner::onFrame() {
  // Walks a copy, since OnUpdate may add or remove runners and so invalidate iterators. The second
  // search skips a runner removed earlier in the same frame; one added now is first called in the
  // next frame.
  const std::vector<IDownloadRunner*> present = mRunners;
  for (IDownloadRunner* runner : present) {
    if (std::ranges::find(mRunners, runner) != mRunners.end()) runner->OnUpdate();
  }
}

}  // namespace ZVTools
