#include "api/SetAndDeleteBuildDatas.h"

DESCRIBE(DeleteBuildingEvent, ZVSnsEvent) {}

DESCRIBE(GetAllBuildDataEvent, ZVSnsEvent) {}

DESCRIBE(SetAndDeleteBuildDatas, ZVSnsEvent) {}

DESCRIBE(SetAndDeleteBuildDatas_StableBuildsConf) {}

DESCRIBE(SetBuildDataEvent, ZVSnsEvent) {}
