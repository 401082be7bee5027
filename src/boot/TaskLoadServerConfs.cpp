/*
 * Describes the tasks that load configuration and the one that saves keys to a file. Most derive
 * from TaskLoadConf, which holds StartTask for them all; such a task adds a conf method that says
 * which configuration it is for. TaskLoadServerConfs and TaskSaveKeysToFile stand outside this
 * scheme and have an Update as well.
 */
#include "boot/TaskLoadServerConfs.h"

DESCRIBE(TaskLoadServerConfs, LoginTask) {}

void TaskLoadServerConfs::StartTask(const OnTaskFinish& /*callback*/) { NOT_BUILT(); }

void TaskLoadServerConfs::Update() { NOT_BUILT(); }

// A step apart from Update, so the end of loading can be handled in one place.
void TaskLoadServerConfs::OnLoadAssetsComplete() { NOT_BUILT(); }

DESCRIBE(TaskSaveKeysToFile, LoginTask) {}

void TaskSaveKeysToFile::StartTask(const OnTaskFinish& /*callback*/) { NOT_BUILT(); }

void TaskSaveKeysToFile::Update() { NOT_BUILT(); }

DESCRIBE(TaskLoadConf, LoginTask) {}

// Defined once for ten derived tasks, so a change here affects them all.
void TaskLoadConf::StartTask(const OnTaskFinish& /*callback*/) { NOT_BUILT(); }

DESCRIBE(TaskLoadAvatarConfs, TaskLoadConf) {}

// Returns a pointer to the common base Conf::AConf, which is what lets configurations of different
// types go through one StartTask.
Conf::AConf* TaskLoadAvatarConfs::conf() const { NOT_BUILT(); }

DESCRIBE(TaskLoadBanConfs, TaskLoadConf) {}

Conf::AConf* TaskLoadBanConfs::conf() const { NOT_BUILT(); }

DESCRIBE(TaskLoadBuildingConfs, TaskLoadConf) {}

Conf::AConf* TaskLoadBuildingConfs::conf() const { NOT_BUILT(); }

DESCRIBE(TaskLoadConfKeys, TaskLoadConf) {}

Conf::AConf* TaskLoadConfKeys::conf() const { NOT_BUILT(); }

DESCRIBE(TaskLoadGameConfs, TaskLoadConf) {}

Conf::AConf* TaskLoadGameConfs::conf() const { NOT_BUILT(); }

DESCRIBE(TaskLoadHeroConfs, TaskLoadConf) {}

Conf::AConf* TaskLoadHeroConfs::conf() const { NOT_BUILT(); }

// Derives from TaskLoadConf and not from TaskLoadHeroConfs, so the heroes and their skills are
// loaded by two separate tasks.
DESCRIBE(TaskLoadHeroSkillConfs, TaskLoadConf) {}

Conf::AConf* TaskLoadHeroSkillConfs::conf() const { NOT_BUILT(); }

DESCRIBE(TaskLoadLangConfs, TaskLoadConf) {}

Conf::AConf* TaskLoadLangConfs::conf() const { NOT_BUILT(); }

DESCRIBE(TaskLoadTownLimitedConfs, TaskLoadConf) {}

Conf::AConf* TaskLoadTownLimitedConfs::conf() const { NOT_BUILT(); }

// In spite of its name this is a TaskLoadConf like those above, unlike TaskGetBleesingData, which
// is a plain LoginTask with its own StartTask.
DESCRIBE(TaskGetBlessingConf, TaskLoadConf) {}

Conf::AConf* TaskGetBlessingConf::conf() const { NOT_BUILT(); }
