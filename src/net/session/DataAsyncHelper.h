// Some actions are too valuable to wait for the next upload. Rules name them, and a matching entry
// of the action log has the player's state uploaded with the next frame.
#pragma once

#include "core/patterns/Singleton.h"
#include "engine/store/DataAsset.h"
#include "game/player/StatisticsLog.h"

namespace Sns {
struct BsInstruction;
}

namespace ZVTools {

struct DataAsyncConf {
  StatisticsLog::USE_RESOURCE_WHERE_LIST cmd =
      StatisticsLog::USE_RESOURCE_WHERE_LIST::AccelerateArmy;
  Resource res{};
  int num = 0;  // the least amount
  DESCRIBED(DataAsyncConf)
};

struct DataAsyncAssets : DataAsset {
  std::vector<DataAsyncConf> cmds;

  void AddConf(StatisticsLog::USE_RESOURCE_WHERE_LIST c, Resource r, int n) {
    cmds.push_back({c, r, n});
  }
  DESCRIBED(DataAsyncAssets)
};

class DataAsyncHelper : public Gof::Singleton<DataAsyncHelper> {
 public:
  void Init();
  void OnInstanceReceived(const std::shared_ptr<Sns::BsInstruction>& record);
  void CheckCmd(StatisticsLog::USE_RESOURCE_WHERE_LIST c, Resource r, int n);

 private:
  Ref<DataAsyncAssets> mAssets;
  DESCRIBED(DataAsyncHelper)
};

}  // namespace ZVTools
