#include "boot/TaskNewLoginCmdCalls.h"

DESCRIBE(TaskNewLoginCmdCalls, LoginTask) {}

void TaskNewLoginCmdCalls::StartTask(const OnTaskFinish& /*callback*/) { NOT_BUILT(); }

void TaskNewLoginCmdCalls::OnReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) { NOT_BUILT(); }

void TaskNewLoginCmdCalls::Apply(NewLoginCmdCallsEvent& /*evt*/) { NOT_BUILT(); }
