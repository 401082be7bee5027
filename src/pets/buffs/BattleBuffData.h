// Something that lies on a unit for a while: it hurts, heals, hides, or keeps the unit from
// attacking. Its table row says what it forbids and which buffs it drives away.
#pragma once

class Army;
class Node;
class QELObject;

namespace Conf {
struct BattleBuffConf;
}  // namespace Conf

namespace QelPet {
struct PetData;
}  // namespace QelPet

namespace QuvData {

struct BattleBuffData {
  std::weak_ptr<QelPet::PetData> sender;  // may be gone before the buff
  Ref<QELObject> recever;
  std::string buff_id;
  int atkVal = 0;
  float interval = 0;
  int atkTimes = 0;
  float duration = 0, elapseTime = 0;  // seconds

  virtual ~BattleBuffData() = default;
  virtual void CopyProperties(const BattleBuffData& other);  // it is put on again
  virtual void FixedUpdate();
  virtual void Enter();
  virtual void Exit();
  virtual Ref<Node> NewEffect() { return {}; }
  virtual void SetEffect(Node* effect);
  virtual Ref<Node> LoadBuffEffect();

  std::shared_ptr<Conf::BattleBuffConf> BuffConf() const;
  bool IsFinished() const { return mFinished; }
  bool BlockAttack() const;
  bool BlockSkill() const;
  bool BlockSkillCd() const;
  bool IsStealth() const;

  // For kinds that disable their unit.
  void StopAttack();
  void ReseekTarget();
  void StopSkill();
  void FixedBuffOffset(Node* effect);
  void SetShowBuffEffect(bool show) { mHideEffect = !show; }
  void CheckBuffEffect(const std::string& skillId);
  void NewDisplayEffect(QELObject* target, const std::string& skillId, const std::string& displayId,
                        float seconds);

 protected:
  int SenderUid() const;
  Army* SenderUnit() const;  // the pet, or the hero whom it follows
  Vec3 SenderPlace() const;
  bool ReceverLives() const;
  void Hit(QELObject* target, int damage) const;  // below 0 it heals
  Ref<Node> EffectAtBar();                        // the effect of the row, at the height of bars
  // Moves a clock of ticks on by a step; true when a tick is due.
  static bool Tick(float& elapsed, float interval);

  bool mFinished = false;
  mutable std::shared_ptr<Conf::BattleBuffConf> mCfg;
  Ref<Node> mGoEfx;
  bool mHideEffect = false;

 private:
  bool IsRecorded() const;
  DESCRIBED(BattleBuffData)
};

}  // namespace QuvData
