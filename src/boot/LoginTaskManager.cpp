/*
 * Describes LoginTaskManager as a Component and holds its interface: two callbacks go in through
 * Init, tasks through AddTask, and running, pausing, resuming and clearing are separate calls.
 */
#include "boot/LoginTaskManager.h"

#include "engine/time/Routine.h"

DESCRIBE(LoginTaskManager, Component) {}

LoginTaskManager* LoginTaskManager::Instance() { NOT_BUILT(); }

// The callback for the end of the whole chain comes first, the one for a single task second.
void LoginTaskManager::Init(const OnAllTasksFinish& /*onAllFinish*/,
                            const OnTaskFinish& /*onOneFinish*/) {
  NOT_BUILT();
}

// The pointer comes by const reference, so a task lives past this call only if somebody holds a
// copy of it.
void LoginTaskManager::AddTask(const std::shared_ptr<LoginTask>& /*task*/) { NOT_BUILT(); }

void LoginTaskManager::RunTasks() { NOT_BUILT(); }

void LoginTaskManager::Pause() { NOT_BUILT(); }

void LoginTaskManager::Resume() { NOT_BUILT(); }

void LoginTaskManager::Clear() { NOT_BUILT(); }

// A float, whereas LoginModeEx keeps its percentages as int: a plain conversion drops the
// fraction, so 49.9 becomes 49.
float LoginTaskManager::percent() const { NOT_BUILT(); }

void LoginTaskManager::onFrame() { NOT_BUILT(); }

void LoginTaskManager::OnOneTaskFinish(const std::shared_ptr<LoginTask>& /*task*/) { NOT_BUILT(); }

Routine LoginTaskManager::LaterCompleted() { NOT_BUILT(); }
