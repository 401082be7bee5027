// Help that the player has asked of the alliance, for each building that is being upgraded.
#pragma once

namespace QelTut {

struct HelpItemData {
  int buildID = 0;             // the building's own id
  int lastRequestTime = 0;     // server time
  int currentRequestTime = 0;  // how often it was asked for today
  DESCRIBED(HelpItemData)
};

struct UnionHelpStatusData {
  std::vector<std::shared_ptr<HelpItemData>> items;
  DESCRIBED(UnionHelpStatusData)
};

}  // namespace QelTut
