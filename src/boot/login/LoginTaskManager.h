// Runs a chain of login steps strictly one after the other. Each starts in a later frame than the
// one before it ended, and none while the runner is paused.
#pragma once

#include "boot/login/LoginTask.h"
#include "engine/object/Component.h"

class Routine;

class LoginTaskManager : public Component {
 public:
  using OnAllTasksFinish = Action;
  using OnTaskFinish = LoginTask::OnTaskFinish;

  static Ref<LoginTaskManager> Instance();

  // A new chain: Init, AddTask for each step, RunTasks.
  void Init(const OnAllTasksFinish& onAllFinish, const OnTaskFinish& onOneFinish);
  void AddTask(const std::shared_ptr<LoginTask>& task);
  void RunTasks();
  void Pause();
  void Resume();
  void Clear();

  const std::shared_ptr<LoginTask>& currentTask() const { return curTask; }
  float percent() const;  // 0 to 1, by the weights of the steps

  void onFrame() override;

 private:
  void OnOneTaskFinish(const std::shared_ptr<LoginTask>& task);
  Routine LaterCompleted();

  OnAllTasksFinish onAllTasksFinish;
  OnTaskFinish onTaskFinish;
  std::vector<std::shared_ptr<LoginTask>> listTask;
  int curIndex = 0;  // of the step that runs or ran last
  std::shared_ptr<LoginTask> curTask, nextTask;
  bool isPaused = false;
  DESCRIBED(LoginTaskManager)
};
