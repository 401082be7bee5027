#pragma once

#include "boot/LoginTask.h"

struct TaskGetBlessingConf : LoginTask {
  DESCRIBED(TaskGetBlessingConf)
};

struct TaskLoadAvatarConfs : LoginTask {
  DESCRIBED(TaskLoadAvatarConfs)
};

struct TaskLoadBanConfs : LoginTask {
  DESCRIBED(TaskLoadBanConfs)
};

struct TaskLoadBuildingConfs : LoginTask {
  DESCRIBED(TaskLoadBuildingConfs)
};

struct TaskLoadConfKeys : LoginTask {
  DESCRIBED(TaskLoadConfKeys)
};

struct TaskLoadGameConfs : LoginTask {
  DESCRIBED(TaskLoadGameConfs)
};

struct TaskLoadHeroConfs : LoginTask {
  DESCRIBED(TaskLoadHeroConfs)
};

struct TaskLoadHeroSkillConfs : LoginTask {
  DESCRIBED(TaskLoadHeroSkillConfs)
};

struct TaskLoadLangConfs : LoginTask {
  DESCRIBED(TaskLoadLangConfs)
};

struct TaskLoadServerConfs : LoginTask {
  DESCRIBED(TaskLoadServerConfs)
};

struct TaskLoadTownLimitedConfs : LoginTask {
  DESCRIBED(TaskLoadTownLimitedConfs)
};

struct TaskSaveKeysToFile : LoginTask {
  DESCRIBED(TaskSaveKeysToFile)
};
