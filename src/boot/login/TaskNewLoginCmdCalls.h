// The login step that fetches the player's state in one batch and hands each part to its owner.
#pragma once

#include "boot/login/LoginTask.h"

class NewLoginCmdCallsEvent;
class ZVSnsEvent;

class TaskNewLoginCmdCalls : public LoginTask {
 public:
  using LoginTask::LoginTask;
  void StartTask(const OnTaskFinish& callback) override;

 private:
  void OnReceived(const std::shared_ptr<ZVSnsEvent>& evt);
  void Apply(NewLoginCmdCallsEvent& evt);
  DESCRIBED(TaskNewLoginCmdCalls)
};
