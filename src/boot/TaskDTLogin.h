/*
 * Declares the tasks of the login chain that talk to the server. They are separate types under
 * LoginTask, so a callback that gets a shared LoginTask, such as LoginModeEx::OnTaskFinish, can
 * take any of them.
 */
#pragma once

#include "boot/LoginTask.h"

struct TaskCreateSocket : LoginTask {
  DESCRIBED(TaskCreateSocket)
};

struct TaskDTLogin : LoginTask {
  DESCRIBED(TaskDTLogin)
};

struct TaskGetAllBuildData : LoginTask {
  DESCRIBED(TaskGetAllBuildData)
};

struct TaskGetAllMissions : LoginTask {
  DESCRIBED(TaskGetAllMissions)
};

struct TaskGetAllNewerMissions : LoginTask {
  DESCRIBED(TaskGetAllNewerMissions)
};

struct TaskGetChallengeData : LoginTask {
  DESCRIBED(TaskGetChallengeData)
};

struct TaskGetProfileData : LoginTask {
  DESCRIBED(TaskGetProfileData)
};

struct TaskGetRoleVar : LoginTask {
  DESCRIBED(TaskGetRoleVar)
};

struct TaskGetSinglePlayData : LoginTask {
  DESCRIBED(TaskGetSinglePlayData)
};

struct TaskGetUpwardConfig : LoginTask {
  DESCRIBED(TaskGetUpwardConfig)
};

struct TaskGetVirtualServers : LoginTask {
  DESCRIBED(TaskGetVirtualServers)
};
