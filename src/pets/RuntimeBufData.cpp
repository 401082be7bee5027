/*
 * Holds the battle buffs active on a unit and answers questions about them. Buffs are added one at
 * a time, cleared by id, by opposing buff or all at once, and updated on the fixed tick. The block
 * and stealth queries are const, so asking them leaves the buff set alone.
 */
#include "pets/RuntimeBufData.h"

namespace QelPet {

DESCRIBE(RuntimeBufData) {}

std::shared_ptr<RuntimeBufData> RuntimeBufData::NewInstance() { NOT_BUILT(); }

// Second factory, for callers that want an action tied to interruption.
std::shared_ptr<RuntimeBufData> RuntimeBufData::NewInstance(const Action& /*onInterrupt*/) {
  NOT_BUILT();
}

void RuntimeBufData::AddBattleBuff(const Buff& /*buff*/, int /*uid*/) { NOT_BUILT(); }

// The three overloads identify the buff by object, by configuration row or by id; only the last
// two take a probability.
void RuntimeBufData::ClearOppoBuffs(const Buff& /*buff*/, int /*uid*/) { NOT_BUILT(); }

void RuntimeBufData::ClearOppoBuffs(const Conf::BattleBuffConf& /*row*/, int /*probability*/,
                                    int /*uid*/) {
  NOT_BUILT();
}

// probability and uid are adjacent ints, so swapping them compiles; keep the order when calling.
void RuntimeBufData::ClearOppoBuffs(const std::string& /*buffId*/, int /*probability*/,
                                    int /*uid*/) {
  NOT_BUILT();
}

RuntimeBufData::Buff RuntimeBufData::GetBattleBuff(const std::string& /*id*/) const { NOT_BUILT(); }

// Returns a Buff just as GetBattleBuff does but is not const, so use the getter for a plain look.
RuntimeBufData::Buff RuntimeBufData::ClearBattleBuff(const std::string& /*id*/) { NOT_BUILT(); }

void RuntimeBufData::ClearAllBattleBuffs() { NOT_BUILT(); }

// Separate from ClearAllBattleBuffs, which does not limit itself to finished buffs.
void RuntimeBufData::ClearFinishedBuffs() { NOT_BUILT(); }

void RuntimeBufData::FixedUpdateBattleBuffs() { NOT_BUILT(); }

bool RuntimeBufData::IsStealth() const { NOT_BUILT(); }

bool RuntimeBufData::HasBlockAttack() const { NOT_BUILT(); }

bool RuntimeBufData::HasBlockSkill() const { NOT_BUILT(); }

bool RuntimeBufData::HasBlockSkillCd() const { NOT_BUILT(); }

void RuntimeBufData::SetInterruptSkills(const std::string& /*text*/) { NOT_BUILT(); }

// Takes a single id, while SetInterruptSkills takes one text for the whole set.
bool RuntimeBufData::IsInterruptSkill(const std::string& /*id*/) const { NOT_BUILT(); }

}  // namespace QelPet
