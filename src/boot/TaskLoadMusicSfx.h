/*
 * Declares the asset loading tasks and the reset task, which all share LoginTask as their base and
 * can stand in one chain.
 */
#pragma once

#include "boot/LoginTask.h"

struct TaskLoadAvatarAsset : LoginTask {
  DESCRIBED(TaskLoadAvatarAsset)
};

struct TaskLoadInReviewAssets : LoginTask {
  DESCRIBED(TaskLoadInReviewAssets)
};

struct TaskLoadMusicSfx : LoginTask {
  DESCRIBED(TaskLoadMusicSfx)
};

struct TaskLoadSimulators : LoginTask {
  DESCRIBED(TaskLoadSimulators)
};

struct TaskResetLogin : LoginTask {
  DESCRIBED(TaskResetLogin)
};
