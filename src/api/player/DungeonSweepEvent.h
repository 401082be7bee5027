// Sweeps: stages and alliance raids that the player has won before are won again without a battle.
#pragma once

#include "net/requests/ZVSnsEvent.h"

struct PrivilegeData;
namespace Inv {
struct Item;
}

class DungeonSweepEvent : public ZVSnsEvent {
 public:
  struct RaidData {
    int code = 0;
    std::shared_ptr<PrivilegeData> privilege;
    std::vector<std::shared_ptr<Inv::Item>> items;  // as the bag has them now
    int energy = 0;
    DESCRIBED(RaidData)
  };
  using ItemList = std::shared_ptr<std::vector<std::shared_ptr<Inv::Item>>>;

  explicit DungeonSweepEvent(const std::string& id) : DungeonID(id) {}

  std::string DungeonID;

  const std::shared_ptr<RaidData>& Data();
  // What the sweep has added to the bag: Data finds it out and must be read before the bag changes.
  const ItemList& LootItems() const { return mLootItems; }
  static ItemList DeserializeLootItems(const std::vector<std::shared_ptr<Inv::Item>>& items);

  void encode() override;

 private:
  static constexpr const char* api_name = "vip.raidSingle";

  std::shared_ptr<RaidData> mData;
  ItemList mLootItems;
  DESCRIBED(DungeonSweepEvent)
};

class DungeonSweepEventV2 : public DungeonSweepEvent {
 public:
  explicit DungeonSweepEventV2(const std::string& challenge_id) : DungeonSweepEvent(challenge_id) {
    SetJsonData("challenge_id", challenge_id);
  }

 private:
  static constexpr const char* api_name = "vip.raidSingleChallenge";
  DESCRIBED(DungeonSweepEventV2)
};

class RaidSweepEvent : public ZVSnsEvent {
 public:
  struct RaidData {
    int code = 0;
    std::shared_ptr<PrivilegeData> privilege;
    std::vector<std::shared_ptr<Inv::Item>> items;  // as the bag has them now
    int usr_cnt = 0;                                // challenges that the player has left
    int donate_cnt = 0;                             // challenges given to the alliance
    int star = 0;
    int raid_star = 0;
    DESCRIBED(RaidData)
  };

  explicit RaidSweepEvent(const std::string& raidID) : DungeonID(raidID) {}

  std::string DungeonID;

  const std::shared_ptr<RaidData>& Data();
  const DungeonSweepEvent::ItemList& LootItems() const { return mLootItems; }  // as above

  void encode() override;

 private:
  static constexpr const char* api_name = "vip.raidUnion";

  std::shared_ptr<RaidData> mData;
  DungeonSweepEvent::ItemList mLootItems;
  DESCRIBED(RaidSweepEvent)
};

class RaidSweepEventV2 : public RaidSweepEvent {
 public:
  explicit RaidSweepEventV2(const std::string& challenge_id) : RaidSweepEvent(challenge_id) {
    SetJsonData("challenge_id", challenge_id);
  }

 private:
  static constexpr const char* api_name = "vip.raidNewUnion";
  DESCRIBED(RaidSweepEventV2)
};
