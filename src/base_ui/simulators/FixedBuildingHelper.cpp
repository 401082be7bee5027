/*
 * Describes a component by three listed parts: mTxts, winRect and mScrollBar.
 */
#include "base_ui/simulators/FixedBuildingHelper.h"

namespace ZVTools {

DESCRIBE(FixedBuildingHelper, Component) { PARTS(mTxts, winRect, mScrollBar); }

void FixedBuildingHelper::onFrame() { NOT_BUILT(); }

void FixedBuildingHelper::Fix() { NOT_BUILT(); }

}  // namespace ZVTools
