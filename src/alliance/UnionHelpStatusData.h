/*
 * Declares the help records that QelJoinUnionManager searches and updates.
 */
#pragma once

namespace QelTut {

struct HelpItemData {
  DESCRIBED(HelpItemData)
};

struct UnionHelpStatusData {
  DESCRIBED(UnionHelpStatusData)
};

}  // namespace QelTut
