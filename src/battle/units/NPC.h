// The villagers of a base: builders who go from their hut to the building site, and farmers who
// stroll between buildings. They never fight; in a battle they run to the town centre and hide.
#pragma once

#include "game/objects/QELAvatar.h"

class Hut;
class QELBuilding;
struct ObjectData;

class NPC : public QELAvatar {
 public:
  using QELAvatar::Init;
  void Init(const std::shared_ptr<ObjectData>& data) override;
  void StateWork();  // works for a while, then goes on
  bool inBattle() const { return mInBattle; }
  void inBattle(bool started) { mInBattle = started; }

 protected:
  static constexpr float SPEEDUP_FACTOR = 2;

  void GoTo(QELBuilding* destination, float speedFactor);
  void GoOn();  // to the next part of the tour

  bool mInBattle = false;
  bool mFirstTimeSeek = true;  // a tour begins
  float mOrginMovementSpeed = 0;
  int mWorkTimeMin = 2, mWorkTimeMax = 4;  // seconds
  DESCRIBED(NPC)
};

class Worker : public NPC {
 public:
  void FindTarget() override;
  void ArriveAtDestination() override;
  Ref<Hut> hut() const { return mHut; }
  void hut(Hut* hut);

 private:
  Ref<Hut> mHut;
  DESCRIBED(Worker)
};

class Farmer : public NPC {
 public:
  void FindTarget() override;
  void ArriveAtDestination() override;

 private:
  static constexpr int TARGET_COUNT_MIN = 1, TARGET_COUNT_MAX = 3;
  static constexpr int STAYIN_TIME_MIN = 1, STAYIN_TIME_MAX = 3;  // seconds

  int mTargetCount = 0;  // buildings still to visit
  DESCRIBED(Farmer)
};
