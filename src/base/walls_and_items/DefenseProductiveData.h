// What a pet tower was filled with: for a while it shoots harder and farther.
#pragma once

namespace Conf {
struct DefenseProductiveConf;
}

namespace QuvData {

struct DefenseProductiveData {
  int build_id = 0;  // unique id of the tower
  int fill_type = 0;
  int free_end_time = 0;  // server time until which it works

  void SetBuildType(int objectID) { mBuildType = objectID; }
  std::shared_ptr<Conf::DefenseProductiveConf> Cnf();
  int AttackVal();
  int RangeVal();

 private:
  int mBuildType = 0;  // object id of the tower
  std::shared_ptr<Conf::DefenseProductiveConf> mCfg;
  DESCRIBED(DefenseProductiveData)
};

}  // namespace QuvData
