/*
 * Drives the chain from onFrame: one frame starts the waiting step, later ones update it until it
 * reports to OnOneTaskFinish, which lines up its successor for a following frame. After the last
 * step a short routine tells the owner. Clear drops the steps and both callbacks, so each chain
 * has to begin with Init.
 */
#include "boot/login/LoginTaskManager.h"

#include "engine/time/Routine.h"
#include "ui/windows/UISingletonManager.h"

DESCRIBE(LoginTaskManager, Component) {}

Ref<LoginTaskManager> LoginTaskManager::Instance() {
  return UISingletonManager::Instance()->Singleton<LoginTaskManager>();
}

void LoginTaskManager::Init(const OnAllTasksFinish& onAllFinish, const OnTaskFinish& onOneFinish) {
  Clear();
  onAllTasksFinish = onAllFinish;
  onTaskFinish = onOneFinish;
  curIndex = 0;
  isPaused = false;
}

void LoginTaskManager::AddTask(const std::shared_ptr<LoginTask>& task) { listTask.push_back(task); }

void LoginTaskManager::RunTasks() {
  if (!listTask.empty()) nextTask = listTask.front();
}

void LoginTaskManager::Pause() { isPaused = true; }

void LoginTaskManager::Resume() { isPaused = false; }

void LoginTaskManager::Clear() {
  stopRoutines();
  // listTask is already empty while the old steps are destroyed.
  for (const std::shared_ptr<LoginTask>& task : std::exchange(listTask, {})) task->Destroy();
  curTask = nextTask = nullptr;
  onAllTasksFinish = nullptr;
  onTaskFinish = nullptr;
}

float LoginTaskManager::percent() const {
  float done = 0, all = 0;
  for (const std::shared_ptr<LoginTask>& task : listTask) {
    done += task->curProcess();
    all += task->processMax();
  }
  // Weights 20 and 1 with the first step done give 20 / 21, about 0.95; an empty chain gives 0.
  return done / (all > 0 ? all : 1);
}

void LoginTaskManager::onFrame() {
  if (isPaused) return;
  // A step that throws would hold the login for ever.
  const auto run = [](LoginTask& task, const std::function<void()>& step) {
    if (!guarded("a step of the login", step)) task.Fail();
  };
  // The local pointer keeps the step alive should it clear the chain from its own Update.
  if (const std::shared_ptr<LoginTask> running = curTask) {
    run(*running, [&] { running->Update(); });
  } else if (nextTask) {
    // curTask is set before StartTask, since a step may finish inside it and OnOneTaskFinish
    // ignores all but the current one.
    const std::shared_ptr<LoginTask> started = curTask = std::exchange(nextTask, nullptr);
    run(*started, [&] { started->StartTask({this, &LoginTaskManager::OnOneTaskFinish}); });
  }
}

// Answers come late, too: for a step that has ended, or one of a chain that was cleared meanwhile.
void LoginTaskManager::OnOneTaskFinish(const std::shared_ptr<LoginTask>& task) {
  if (task != curTask) return;
  // A copy, as the callback may call Clear and so reset onTaskFinish while it runs.
  if (const OnTaskFinish told = onTaskFinish) told(task);
  if (task != curTask) return;  // the owner has begun another chain
  curTask = nullptr;
  if (++curIndex < static_cast<int>(listTask.size())) {
    nextTask = listTask[curIndex];
  } else {
    run(LaterCompleted());
  }
}

Routine LoginTaskManager::LaterCompleted() {
  co_await seconds(0.1f);
  if (const OnAllTasksFinish told = onAllTasksFinish) told();
}
