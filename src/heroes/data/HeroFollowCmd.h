// Brings a hero's follower into the battle, a moment after its master.
#pragma once

struct HeroData;

namespace QuvData {

class HeroFollowCmd {
 public:
  explicit HeroFollowCmd(std::shared_ptr<HeroData> master = nullptr) : mMaster(std::move(master)) {}
  void Exe();

 private:
  std::shared_ptr<HeroData> mMaster;
  DESCRIBED(HeroFollowCmd)
};

}  // namespace QuvData
