/*
 * Describes two components and the record of a building count; both components list uiRect,
 * mOverlapIdx and mOverlapBuildings, the first one several parts more.
 */
#include "base_ui/simulators/CalculateBuildingsUtility.h"

namespace ZVTools {

DESCRIBE(CalculateBuildingsUtility, Component) {
  PARTS(uiRect, mShowList, tgtId, mScrollBar, mBldCfgs, mOverlapIdx);
  FIELDS(mOverlapBuildings);
}

DESCRIBE(CalculateBuildingsUtility::BuildCountConf) { FIELDS(bid, level, number); }

std::string CalculateBuildingsUtility::BuildCountConf::ToString() const { NOT_BUILT(); }

DESCRIBE(OverlapBuildingUtility, Component) {
  PARTS(uiRect, mOverlapIdx);
  FIELDS(mOverlapBuildings);
}

}  // namespace ZVTools
