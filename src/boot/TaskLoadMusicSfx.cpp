/*
 * Describes five login tasks for loading local assets and resetting the login. Some have a
 * StartTask, some an Update, and TaskLoadMusicSfx has both.
 */
#include "boot/TaskLoadMusicSfx.h"

DESCRIBE(TaskLoadMusicSfx, LoginTask) {}

void TaskLoadMusicSfx::StartTask(const OnTaskFinish& /*callback*/) { NOT_BUILT(); }

void TaskLoadMusicSfx::Update() { NOT_BUILT(); }

DESCRIBE(TaskLoadSimulators, LoginTask) {}

// This task defines Update but no StartTask of its own.
void TaskLoadSimulators::Update() { NOT_BUILT(); }

DESCRIBE(TaskLoadAvatarAsset, LoginTask) {}

void TaskLoadAvatarAsset::StartTask(const OnTaskFinish& /*callback*/) { NOT_BUILT(); }

DESCRIBE(TaskLoadInReviewAssets, LoginTask) {}

void TaskLoadInReviewAssets::StartTask(const OnTaskFinish& /*callback*/) { NOT_BUILT(); }

DESCRIBE(TaskResetLogin, LoginTask) {}

void TaskResetLogin::StartTask(const OnTaskFinish& /*callback*/) { NOT_BUILT(); }
