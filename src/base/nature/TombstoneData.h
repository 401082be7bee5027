// Where attackers died on a base. Their client writes it down during the battle, and the owner gets
// it with the next login.
#pragma once

namespace QuvData {

struct RecordDeadData {
  int releaseTime = 0;  // steps since the battle began
  int armyUid = 0;
  int position = 0;  // cell for units
  int tsType = 0;    // which tombstone
  DESCRIBED(RecordDeadData)
};

struct TombstoneData {
  int tsType = 0;
  std::vector<std::shared_ptr<RecordDeadData>> dead_army;  // in the order of their deaths

  int MaxNum();
  void AddDeadArmyData(const std::shared_ptr<RecordDeadData>& record);  // drops what is too much
  void Clear() { dead_army.clear(); }

 private:
  int mMaxNum = -1;  // not read yet
  DESCRIBED(TombstoneData)
};

}  // namespace QuvData
