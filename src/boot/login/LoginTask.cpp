#include "boot/login/LoginTask.h"

DESCRIBE(LoginTask) {}

void LoginTask::TaskFinished() {
  mCurProcess = mProcessMax;
  if (onTaskFinish) onTaskFinish(shared_from_this());
}
