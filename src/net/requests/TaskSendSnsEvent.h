// A step of the login that sends one request of class T and ends with its reply.
#pragma once

#include "boot/login/LoginTask.h"
#include "net/requests/AskBackend.h"
#include "net/requests/ZVSnsProxy.h"

template <class T>
class TaskSendSnsEvent : public LoginTask {
 public:
  using RequestDlg = Delegate<void(const std::shared_ptr<T>& evt)>;
  using LoginTask::LoginTask;

  // What fills the request, and what reads its reply.
  void InitDlgs(const RequestDlg& setDlg, const RequestDlg& recvDlg) {
    mSetArgsDlg = setDlg;
    mRecvDlg = recvDlg;
  }

  void StartTask(const OnTaskFinish& callback) override {
    LoginTask::StartTask(callback);
    ZVSnsProxy::Instance()->addListener({this, &TaskSendSnsEvent::snsReceived}, true);
    const auto evt = std::make_shared<T>();
    mSetArgsDlg(evt);
    askForListeners(evt);
  }

 private:
  bool snsReceived(const std::shared_ptr<ZVSnsEvent>& obj) {
    if (const auto evt = std::dynamic_pointer_cast<T>(obj)) {
      ZVSnsProxy::Instance()->removeListener({this, &TaskSendSnsEvent::snsReceived});
      mRecvDlg(evt);
      TaskFinished();
    }
    return true;
  }

  RequestDlg mSetArgsDlg, mRecvDlg;
};
