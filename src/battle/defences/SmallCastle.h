// The card of the attacker's alliance castle: put down, it sends out the troops that the alliance
// gave, one after another, as many as the castle has room for.
#pragma once

#include "game/map/MapPos.h"
#include "game/objects/QELObject.h"

struct ArmyData;
class BattleSceneManager;
class EmpireBadge;
struct ObjectData;

class SmallCastle : public QELObject {
 public:
  static constexpr bool sUseLog = true;              // the list of troops goes to the statistics
  static constexpr float SEND_ARMY_INTERVAL = 0.5f;  // seconds

  void Clear() override;
  using QELObject::Init;
  void Init(const std::shared_ptr<ObjectData>& data) override;
  Vec3 GetAttackPosition(QELObject* /*attacker*/, const MapPos& /*start*/) override { return {}; }

  bool SendArmy();  // once a step; false when nobody is left to be sent

 private:
  int Capacity() const;

  Ref<EmpireBadge> mEmpireBadge;
  Ref<BattleSceneManager> mBattleManager;
  float mSendArmyTimer = 0;  // seconds since the last one
  std::vector<std::shared_ptr<ArmyData>> mMilitaryList;
  MapPos mBirthPos;
  int battleArmySpace = 0;  // of those sent so far
  DESCRIBED(SmallCastle)
};
