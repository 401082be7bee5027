#include "boot/TaskDTLogin.h"

DESCRIBE(TaskCreateSocket, LoginTask) {}

DESCRIBE(TaskDTLogin, LoginTask) {}

DESCRIBE(TaskGetAllBuildData, LoginTask) {}

DESCRIBE(TaskGetAllMissions, LoginTask) {}

DESCRIBE(TaskGetAllNewerMissions, LoginTask) {}

DESCRIBE(TaskGetChallengeData, LoginTask) {}

DESCRIBE(TaskGetProfileData, LoginTask) {}

DESCRIBE(TaskGetRoleVar, LoginTask) {}

DESCRIBE(TaskGetSinglePlayData, LoginTask) {}

DESCRIBE(TaskGetUpwardConfig, LoginTask) {}

DESCRIBE(TaskGetVirtualServers, LoginTask) {}
