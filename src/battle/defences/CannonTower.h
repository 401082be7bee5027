// Towers that add little to the base: the cannon marks the ring that it cannot reach, and each kind
// counts for achievements when an upgrade is complete.
#pragma once

#include "battle/defences/Defence.h"

class Node;
struct ObjectData;

class CannonTower : public Defence {
 public:
  void onWake() override;
  void InitWithPredefinedData() override;
  using Defence::Init;
  void Init(const std::shared_ptr<ObjectData>& data) override;
  void Reset() override;
  void Build(const MapPos& leftTop) override;
  void CompleteUpgrade() override;
  void Select() override;
  void UnSelect() override;

 private:
  void ShowForbidden(bool show);

  Ref<Node> forbidRanageBG;
  DESCRIBED(CannonTower)
};

class ArcherTower : public Defence {
 public:
  void CompleteUpgrade() override;
  DESCRIBED(ArcherTower)
};

class AntiAirTower : public Defence {
 public:
  void CompleteUpgrade() override;
  DESCRIBED(AntiAirTower)
};
