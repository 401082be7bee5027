/*
 * Describes the base of the login tasks that have a send and a read, and holds the StartTask,
 * Destroy and snsReceived they inherit.
 */
#include "boot/LoginTaskReply.h"

DESCRIBE(LoginTaskReply, LoginTask) {}

void LoginTaskReply::StartTask(const OnTaskFinish& /*callback*/) { NOT_BUILT(); }

void LoginTaskReply::Destroy() { NOT_BUILT(); }

// The event comes as its base type, so members of a particular event need a downcast first.
bool LoginTaskReply::snsReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) { NOT_BUILT(); }
