// The login steps that send one request and end with its reply. They see all replies, and keep
// listening until the chain is cleared.
#pragma once

#include "boot/login/LoginTask.h"

class ZVSnsEvent;

class LoginTaskReply : public LoginTask {
 public:
  using LoginTask::LoginTask;

  void StartTask(const OnTaskFinish& callback) override;
  void Destroy() override;
  bool snsReceived(const std::shared_ptr<ZVSnsEvent>& evt);

 protected:
  virtual void send() = 0;
  // Takes the reply in; false when the request is another one's.
  virtual bool read(const std::shared_ptr<ZVSnsEvent>& evt) = 0;
  DESCRIBED(LoginTaskReply)
};
