/*
 * Describes eleven login tasks that work by request and reply. Each one supplies its own send and
 * read, while StartTask and snsReceived are defined once in LoginTaskReply. A new task of this
 * kind therefore needs a description naming that base and the same two methods.
 */
#include "boot/TaskDTLogin.h"

DESCRIBE(TaskGetVirtualServers, LoginTaskReply) {}

void TaskGetVirtualServers::send() { NOT_BUILT(); }

// The event has the base type, as in snsReceived, so the fields of a particular reply need a
// downcast first.
bool TaskGetVirtualServers::read(const std::shared_ptr<ZVSnsEvent>& /*evt*/) { NOT_BUILT(); }

DESCRIBE(TaskDTLogin, LoginTaskReply) {}

void TaskDTLogin::send() { NOT_BUILT(); }

bool TaskDTLogin::read(const std::shared_ptr<ZVSnsEvent>& /*evt*/) { NOT_BUILT(); }

DESCRIBE(TaskGetAllBuildData, LoginTaskReply) {}

void TaskGetAllBuildData::send() { NOT_BUILT(); }

bool TaskGetAllBuildData::read(const std::shared_ptr<ZVSnsEvent>& /*evt*/) { NOT_BUILT(); }

// Opening the socket has the same send and read pair as the data requests, so the chain can treat
// it like any other task.
DESCRIBE(TaskCreateSocket, LoginTaskReply) {}

void TaskCreateSocket::send() { NOT_BUILT(); }

bool TaskCreateSocket::read(const std::shared_ptr<ZVSnsEvent>& /*evt*/) { NOT_BUILT(); }

DESCRIBE(TaskGetAllMissions, LoginTaskReply) {}

void TaskGetAllMissions::send() { NOT_BUILT(); }

bool TaskGetAllMissions::read(const std::shared_ptr<ZVSnsEvent>& /*evt*/) { NOT_BUILT(); }

// Neither this task nor TaskGetAllMissions derives from the other, so adding one to the chain does
// not bring in the other.
DESCRIBE(TaskGetAllNewerMissions, LoginTaskReply) {}

void TaskGetAllNewerMissions::send() { NOT_BUILT(); }

bool TaskGetAllNewerMissions::read(const std::shared_ptr<ZVSnsEvent>& /*evt*/) { NOT_BUILT(); }

DESCRIBE(TaskGetChallengeData, LoginTaskReply) {}

void TaskGetChallengeData::send() { NOT_BUILT(); }

bool TaskGetChallengeData::read(const std::shared_ptr<ZVSnsEvent>& /*evt*/) { NOT_BUILT(); }

DESCRIBE(TaskGetProfileData, LoginTaskReply) {}

void TaskGetProfileData::send() { NOT_BUILT(); }

bool TaskGetProfileData::read(const std::shared_ptr<ZVSnsEvent>& /*evt*/) { NOT_BUILT(); }

// The last tasks differ from those above in name and in what their send and read do, not in
// signature.
DESCRIBE(TaskGetRoleVar, LoginTaskReply) {}

void TaskGetRoleVar::send() { NOT_BUILT(); }

bool TaskGetRoleVar::read(const std::shared_ptr<ZVSnsEvent>& /*evt*/) { NOT_BUILT(); }

DESCRIBE(TaskGetSinglePlayData, LoginTaskReply) {}

void TaskGetSinglePlayData::send() { NOT_BUILT(); }

bool TaskGetSinglePlayData::read(const std::shared_ptr<ZVSnsEvent>& /*evt*/) { NOT_BUILT(); }

DESCRIBE(TaskGetUpwardConfig, LoginTaskReply) {}

void TaskGetUpwardConfig::send() { NOT_BUILT(); }

bool TaskGetUpwardConfig::read(const std::shared_ptr<ZVSnsEvent>& /*evt*/) { NOT_BUILT(); }
