/*
 * Describes the data of a battle buff to the type system: who receives it, which buff it is, and
 * the numbers for its attacks and its time.
 */
#include "pets/BattleBuffData.h"

namespace QuvData {

DESCRIBE(BattleBuffData) {
  // Names must match the members of the class; a member left out of this list is not part of the
  // description.
  FIELDS(recever, buff_id, atkVal, interval, atkTimes, duration, elapseTime);
}

void BattleBuffData::CopyProperties(const BattleBuffData& /*other*/) { NOT_BUILT(); }

void BattleBuffData::FixedUpdate() { NOT_BUILT(); }

void BattleBuffData::Enter() { NOT_BUILT(); }

void BattleBuffData::Exit() { NOT_BUILT(); }

void BattleBuffData::SetEffect(Node* /*effect*/) { NOT_BUILT(); }

Ref<Node> BattleBuffData::LoadBuffEffect() { NOT_BUILT(); }

std::shared_ptr<Conf::BattleBuffConf> BattleBuffData::BuffConf() const { NOT_BUILT(); }

// Like the three queries after it, const: asking what a buff blocks or hides may not change its
// plain fields.
bool BattleBuffData::BlockAttack() const { NOT_BUILT(); }

bool BattleBuffData::BlockSkill() const { NOT_BUILT(); }

bool BattleBuffData::BlockSkillCd() const { NOT_BUILT(); }

bool BattleBuffData::IsStealth() const { NOT_BUILT(); }

void BattleBuffData::StopAttack() { NOT_BUILT(); }

void BattleBuffData::ReseekTarget() { NOT_BUILT(); }

void BattleBuffData::StopSkill() { NOT_BUILT(); }

void BattleBuffData::FixedBuffOffset(Node* /*effect*/) { NOT_BUILT(); }

void BattleBuffData::CheckBuffEffect(const std::string& /*skillId*/) { NOT_BUILT(); }

void BattleBuffData::NewDisplayEffect(QELObject* /*target*/, const std::string& /*skillId*/,
                                      const std::string& /*displayId*/, float /*seconds*/) {
  NOT_BUILT();
}

}  // namespace QuvData
