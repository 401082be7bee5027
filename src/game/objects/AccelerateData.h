// A boost of one building, or of all of a kind, that runs for some time.
#pragma once

namespace Conf {

struct AccelerateData {
  int toGuid = 0;                  // unique id of the building
  int startTime = 0, endTime = 0;  // server time
  int type = 0;
  int factor = 1;
  Event<bool> sDataChanged;

  void Notify() { sDataChanged(true); }
  DESCRIBED(AccelerateData)
};

}  // namespace Conf
