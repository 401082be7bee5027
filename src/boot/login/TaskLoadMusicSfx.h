// The login steps that prepare things of this program: sounds, simulators, unit pictures.
#pragma once

#include "boot/login/LoginTask.h"

class QuvMusicManager;

class TaskLoadMusicSfx : public LoginTask {
 public:
  // Both the resource name of the template and the name of the node made from it.
  static constexpr const char* ResName = "_MusicManager";
  // The weight in the progress: as much as twenty steps of the default weight 1.
  static constexpr float MaxStep = 20;

  TaskLoadMusicSfx() : LoginTask(MaxStep) {}
  void StartTask(const OnTaskFinish& callback) override;
  void Update() override;

 private:
  // Stays null when there is neither a manager in the scene nor a template.
  Ref<QuvMusicManager> sMusicMgr;
  DESCRIBED(TaskLoadMusicSfx)
};

// Does all its work in a single Update, adding only released simulators.
class TaskLoadSimulators : public LoginTask {
 public:
  using LoginTask::LoginTask;
  void Update() override;
  DESCRIBED(TaskLoadSimulators)
};

// Ends when LoadPrefabManager calls back.
class TaskLoadAvatarAsset : public LoginTask {
 public:
  using LoginTask::LoginTask;
  void StartTask(const OnTaskFinish& callback) override;
  DESCRIBED(TaskLoadAvatarAsset)
};

class TaskLoadInReviewAssets : public LoginTask {
 public:
  using LoginTask::LoginTask;
  void StartTask(const OnTaskFinish& callback) override;
  DESCRIBED(TaskLoadInReviewAssets)
};

// Pauses the chain and never ends by itself.
class TaskResetLogin : public LoginTask {
 public:
  using LoginTask::LoginTask;
  void StartTask(const OnTaskFinish& callback) override;
  DESCRIBED(TaskResetLogin)
};
