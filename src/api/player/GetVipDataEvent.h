// The player's VIP record, what it brings each day, and the gem count.
#pragma once

#include "game/objects/QELObjectID.h"
#include "net/requests/ZVSnsEvent.h"

struct HeroData;
struct PrivilegeData;
struct VipData;
namespace Inv {
struct Item;
}

class GetVipDataEvent : public ZVSnsEvent {
 public:
  struct VipHero {
    int level = 0;
    int exp = 0, hp = 0;
    QELObjectID hero_id = HID_Mercenary;
    DESCRIBED(VipHero)
  };
  struct VipReward {
    std::vector<VipHero> heroes;
    DESCRIBED(VipReward)
  };
  struct SvData {
    int code = 0;
    std::shared_ptr<VipData> vip;
    std::shared_ptr<VipReward> reward;  // none without a reward
    DESCRIBED(SvData)
  };

  const std::shared_ptr<SvData>& Data();
  // Heroes that the VIP level grants; none before Data was read, and without a reward.
  std::shared_ptr<std::vector<std::shared_ptr<HeroData>>> Heroes();

 private:
  static constexpr const char* api_name = "vip.getVip";

  std::shared_ptr<SvData> mData;
  DESCRIBED(GetVipDataEvent)
};

class VipHeroRecoveryEvent : public ZVSnsEvent {
 public:
  struct VipHeroRecoveryData {
    int code = -7;
    int hero_id = 0;
    std::shared_ptr<PrivilegeData> privilege;
    std::shared_ptr<Inv::Item> item;  // that healed the hero, as the bag has it now
    DESCRIBED(VipHeroRecoveryData)
  };

  void setData(int heroId);
  void getData();

 private:
  static constexpr const char* api_name = "vip.heroRecovery";
  DESCRIBED(VipHeroRecoveryEvent)
};

class GetDailyIronEvent : public ZVSnsEvent {
 public:
  GetDailyIronEvent() = default;
  explicit GetDailyIronEvent(const Delegate<void(int iron)>& callback) : mCallback(callback) {}

  void setData() {}  // no parameters
  void getData();    // calls back with all iron that the player has now

 private:
  static constexpr const char* api_name = "vip.getIron";

  Delegate<void(int iron)> mCallback;
  DESCRIBED(GetDailyIronEvent)
};

class GetGemEvent : public ZVSnsEvent {
 public:
  int Gem = 0;

  void setData();
  void getData();

 private:
  static constexpr const char* api_name = "api.getRoleVar";
  DESCRIBED(GetGemEvent)
};
