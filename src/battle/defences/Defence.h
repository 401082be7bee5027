// The base of all towers, statues and traps. In a battle it looks for an attacker in its ring,
// fires in the rhythm of its animation and holds the target while it stays in reach. At home it
// shows its range and offers its operations.
#pragma once

#include "game/buildings/QELBuilding.h"

class Node;
struct ObjectData;
struct ReplayChangedTargetMsg;

class Defence : public QELBuilding {
 public:
  Ref<Node> AttackPoint;      // where shots leave; turned towards the target
  Ref<Node> OrgPoint;         // what it turns about
  bool IsAnimRotate = false;  // the animation turns the tower instead

  void onWake() override;
  void InitWithPredefinedData() override;
  using QELBuilding::Init;
  void Init(const std::shared_ptr<ObjectData>& data) override;
  void FindTarget() override;
  void StateSeek() override;
  using QELBuilding::SetReplayTarget;
  void SetReplayTarget(ReplayChangedTargetMsg* message) override;
  void Reset() override;
  void Build(const MapPos& leftTop) override;
  void Select() override;
  void UnSelect() override;
  QELBuilding::OperateList OperateCodes() override;
  void onStep() override;

  virtual void StateAttack();
  virtual void AttackDelegate();          // the shot leaves, as long as there are some
  virtual bool AttackCompleteDelegate();  // a cycle is over; true: start no other one
  virtual float RuntimeAttackRange() const;

  void CalculateAttackCoolDownTime();  // the animation follows the attack interval

 protected:
  // Only its owner sees what lies in wait: at home and in the editor of layouts.
  static bool OwnerLooks();
  bool HasShots() const;  // a tower that counts none always has
  bool Stands() const;    // and is neither built nor raised
  void Shoot();
  void LogShot() const;
  void RotateAttackPoint();
  void BindAttackDelegates();
  void ScaleRange();  // the marker shows how far it reaches
  void ShowRange(bool show);
  static void PlayMarker(const Ref<Node>& marker, const std::string& clip);
  bool Reaches(const QELObject& object) const;

  int oldAttackAngle = 0;            // degrees
  int updateCount = 0;               // steps since it last looked around
  bool mInReplayFindTarget = false;  // a recorded target waits to be attacked
  DESCRIBED(Defence)
};
