// The hero who guards a defence post: near attackers he strikes, farther ones he throws stones at,
// which hurt and weaken the troops where they land.
#pragma once

#include "battle/units/Hero.h"

class DefensePost;
class Node;
struct ObjectData;
class Routine;
class Stonebowler;
namespace Conf {
struct HeroConf;
struct StonebowlerUpgradeConf;
}  // namespace Conf

class Hercules : public Hero {
 public:
  enum class AtkMode : int { Attack = 0, Stoneblower = 1 };

  static constexpr const char* cMoveKey = "IsHerculesMoveInPost";  // a gameplay setting
  // The reach with which he walks to his post: only being there will do.
  static constexpr float sClosestDistance = 0.001f;

  void onDestroy() override;
  using Hero::Init;
  void Init(const std::shared_ptr<ObjectData>& data) override;
  void FindTarget() override;
  void StateSeek() override;
  void StateReplayTarget(QELMessage* message) override;
  void onStep() override;
  void StateMove() override;
  void ArriveAtDestination() override;
  void StateAttack() override;
  void AttackDelegate() override;
  void AttackCompleteDelegate() override;
  void ShootAttackHit(Node* shot) override;

  Ref<Stonebowler> Skill() const { return mStonebowler; }
  Ref<DefensePost> Post() const { return mPost; }
  void SetDefensePost(DefensePost* post);
  bool StandDefensePost() const;
  bool InHome() const;
  void SetAttackMode(int mode);

  // Of the stones. What depends on the target goes by its kind.
  float StonebowlerDuration() const;  // seconds
  int StoneAttackVal() const;
  int GetStoneAttackVal(int objectId) const;
  int GetStoneBlessHpPercent(int objectId) const;
  int GetStoneBlessAtkPercent(int objectId) const;

 private:
  void LoadStoneHitCfx();
  Ref<Army> FindArmyInRange(float range) const;
  bool CanAttackAtOnce(QELObject* army);
  bool TakeTarget(AtkMode mode);
  void RecordAttackMode();
  void ThrowStone();
  void WeakenTroops(const std::vector<Ref<Army>>& hit);
  void ShowStoneHit(Node& shot);
  Routine HideStoneHit();
  std::shared_ptr<Conf::StonebowlerUpgradeConf> StoneRow() const;

  Ref<DefensePost> mPost;
  AtkMode mMode = AtkMode::Attack;
  std::shared_ptr<Conf::HeroConf> mCfg;
  Ref<Stonebowler> mStonebowler;
  Ref<Node> mStoneCfxInst, mStoneCfxPfb;  // the effect of a hit, and its template
  DESCRIBED(Hercules)
};
