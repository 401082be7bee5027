// The shots of a tower: each attack uses some up, and the home base refills them for a price. They
// are counted in the tower's saved record; Defence keeps a tower without shots from attacking.
#pragma once

#include "game/player/Resource.h"

struct ObjectData;

struct IConsumer {
  virtual ~IConsumer() = default;
  int ActiveTimesLeft() const { return left_ ? *left_ : 0; }
  int ActiveTimes() const { return full_; }  // shots of a full stock
  void Reload() { Keep(full_); }
  int NeedCost() const;  // of filling it up now
  Resource ReloadResType() const { return reloadType_; }
  // Of a full stock at this level, the next and the highest.
  int ReloadCost() const { return cost_; }
  int ReloadCostNext() const { return costNext_; }
  int ReloadCostMax() const { return costMax_; }

 protected:
  template <class Row>
  void ReadShots(const Row& row, int level) {
    const auto& now = *row.upgradeData.level(level);
    full_ = row.activeTimes;
    reloadType_ = now.reloadType;
    cost_ = now.reloadCost;
    costNext_ = row.upgradeData.level(level + 1)->reloadCost;
    costMax_ = row.upgradeData.back()->reloadCost;
  }

  // Counts in that record from now on.
  template <class Record>
  std::shared_ptr<Record> CountIn(const std::shared_ptr<ObjectData>& record) {
    auto own = std::dynamic_pointer_cast<Record>(record);
    if (!own) throw std::invalid_argument("the record is not a " + typeOf<Record>().name);
    left_ = {own, &own->activeTimesLeft};
    return own;
  }

  void UseUp(int shots) { Keep(std::max(0, ActiveTimesLeft() - shots)); }

 private:
  void Keep(int shots);

  std::shared_ptr<int> left_;  // none before the tower is built
  int full_ = 0;
  Resource reloadType_ = RESOURCE_Food;
  int cost_ = 0, costNext_ = 0, costMax_ = 0;
  DESCRIBED(IConsumer)
};
