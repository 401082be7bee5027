// The login steps that leave the request to the manager of what they fetch.
#pragma once

#include "boot/login/LoginTask.h"

// Needs the player's GUID and stores the items in the player's data before it ends.
class TaskGetItems : public LoginTask {
 public:
  using LoginTask::LoginTask;
  void StartTask(const OnTaskFinish& callback) override;
  DESCRIBED(TaskGetItems)
};

// Ends whatever code the manager reports.
class TaskGetAccelerateItems : public LoginTask {
 public:
  using LoginTask::LoginTask;
  void StartTask(const OnTaskFinish& callback) override;
  DESCRIBED(TaskGetAccelerateItems)
};

// Ends when the manager calls back, storing nothing itself.
class TaskGetBleesingData : public LoginTask {
 public:
  using LoginTask::LoginTask;
  void StartTask(const OnTaskFinish& callback) override;
  DESCRIBED(TaskGetBleesingData)
};

// Waits for the training data without reading it.
class TaskGetTrainingQueueEvent : public LoginTask {
 public:
  using LoginTask::LoginTask;
  void StartTask(const OnTaskFinish& callback) override;
  DESCRIBED(TaskGetTrainingQueueEvent)
};
