/*
 * Defines a component with a per-frame hook to which download runners can be added and from which
 * they can be removed.
 */
#include "core/FileDownloadRunner.h"

namespace ZVTools {

DESCRIBE(FileDownloadRunner, Component) {}

void FileDownloadRunner::AddRunner(IDownloadRunner* /*runner*/) { NOT_BUILT(); }

void FileDownloadRunner::RemoveRunner(IDownloadRunner* /*runner*/) { NOT_BUILT(); }

void FileDownloadRunner::onFrame() { NOT_BUILT(); }

}  // namespace ZVTools
