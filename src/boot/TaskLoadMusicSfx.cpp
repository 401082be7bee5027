#include "boot/TaskLoadMusicSfx.h"

DESCRIBE(TaskLoadAvatarAsset, LoginTask) {}

DESCRIBE(TaskLoadInReviewAssets, LoginTask) {}

DESCRIBE(TaskLoadMusicSfx, LoginTask) {}

DESCRIBE(TaskLoadSimulators, LoginTask) {}

DESCRIBE(TaskResetLogin, LoginTask) {}
