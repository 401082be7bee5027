/*
 * Describes a component whose one part is rankType and gives the three names that belong to its
 * RankType enum.
 */
#include "alliance/UpdateRankTime.h"

DESCRIBE(UpdateRankTime, Component) { PARTS(rankType); }

void UpdateRankTime::onStart() { NOT_BUILT(); }

void UpdateRankTime::onFrame() { NOT_BUILT(); }

DESCRIBE_ENUM(UpdateRankTime::RankType) { MEMBERS(EmpireRank, PlayerRank, CaesarRank); }
