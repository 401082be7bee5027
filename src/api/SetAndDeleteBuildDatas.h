/*
 * Declares the building data events: one to get, one to set, one to delete and one for setting and
 * deleting together. The last also gives the stable building config its short name.
 */
#pragma once

#include "net/ZVSnsEvent.h"

struct SetAndDeleteBuildDatas_StableBuildsConf;

struct DeleteBuildingEvent : ZVSnsEvent {
  DESCRIBED(DeleteBuildingEvent)
};

struct GetAllBuildDataEvent : ZVSnsEvent {
  DESCRIBED(GetAllBuildDataEvent)
};

struct SetAndDeleteBuildDatas : ZVSnsEvent {
  using StableBuildsConf = SetAndDeleteBuildDatas_StableBuildsConf;
  DESCRIBED(SetAndDeleteBuildDatas)
};

struct SetAndDeleteBuildDatas_StableBuildsConf {
  DESCRIBED(SetAndDeleteBuildDatas_StableBuildsConf)
};

struct SetBuildDataEvent : ZVSnsEvent {
  DESCRIBED(SetBuildDataEvent)
};
