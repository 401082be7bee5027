#include "boot/TaskLoadServerConfs.h"

DESCRIBE(TaskGetBlessingConf, LoginTask) {}

DESCRIBE(TaskLoadAvatarConfs, LoginTask) {}

DESCRIBE(TaskLoadBanConfs, LoginTask) {}

DESCRIBE(TaskLoadBuildingConfs, LoginTask) {}

DESCRIBE(TaskLoadConfKeys, LoginTask) {}

DESCRIBE(TaskLoadGameConfs, LoginTask) {}

DESCRIBE(TaskLoadHeroConfs, LoginTask) {}

DESCRIBE(TaskLoadHeroSkillConfs, LoginTask) {}

DESCRIBE(TaskLoadLangConfs, LoginTask) {}

DESCRIBE(TaskLoadServerConfs, LoginTask) {}

DESCRIBE(TaskLoadTownLimitedConfs, LoginTask) {}

DESCRIBE(TaskSaveKeysToFile, LoginTask) {}
