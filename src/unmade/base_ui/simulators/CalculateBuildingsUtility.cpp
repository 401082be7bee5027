/*
 * Registers the fields of both tools and of the count record with the engine. The one function
 * turns such a record into a line of text, with its id as the enum's text.
 */
#include "unmade/base_ui/simulators/CalculateBuildingsUtility.h"

namespace ZVTools {

DESCRIBE(CalculateBuildingsUtility, Component) {
  PARTS(uiRect, mShowList, tgtId, mScrollBar, mBldCfgs, mOverlapIdx);
  FIELDS(mOverlapBuildings);
}

DESCRIBE(CalculateBuildingsUtility::BuildCountConf) { FIELDS(bid, level, number); }

std::string CalculateBuildingsUtility::BuildCountConf::ToString() const {
  return fmt::format("bid={}, level = {}, number = {}", enumText(bid), level, number);
}

DESCRIBE(OverlapBuildingUtility, Component) {
  PARTS(uiRect, mOverlapIdx);
  FIELDS(mOverlapBuildings);
}

}  // namespace ZVTools
