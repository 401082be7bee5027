#include "alliance/UpdateRankTime.h"

DESCRIBE(UpdateRankTime, Component) {}

DESCRIBE_ENUM(UpdateRankTime::RankType) { MEMBERS(); }
