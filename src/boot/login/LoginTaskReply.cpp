/*
 * Listens for replies, sends the request and ends the step once read accepts a reply; a throw
 * while reading fails it.
 */
#include "boot/login/LoginTaskReply.h"

#include "net/requests/ZVSnsProxy.h"

DESCRIBE(LoginTaskReply, LoginTask) {}

void LoginTaskReply::StartTask(const OnTaskFinish& callback) {
  LoginTask::StartTask(callback);
  // Listening comes before send, so that a reply arriving at once is not missed.
  ZVSnsProxy::Instance()->addListener({this, &LoginTaskReply::snsReceived}, true);
  send();
}

void LoginTaskReply::Destroy() {
  if (ZVSnsProxy::IsCreated()) ZVSnsProxy::Instance()->removeListener(Owner(this));
}

// Others want to see the reply, too.
bool LoginTaskReply::snsReceived(const std::shared_ptr<ZVSnsEvent>& evt) {
  bool isRead = false;
  const bool readable = guarded("reading a reply of the login", [&] { isRead = read(evt); });
  if (!readable) {
    Fail();
  } else if (isRead) {
    TaskFinished();
  }
  return true;
}
