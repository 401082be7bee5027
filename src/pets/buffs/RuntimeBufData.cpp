/*
 * Holds the buffs of one unit and drives them. A new buff first drives away those it opposes, then
 * either refreshes the held buff of the same id or is entered and stored. FixedUpdateBattleBuffs
 * first sweeps out what has finished, then updates the rest and reports interrupts. Calls into a
 * buff may change the list, so methods look at mBuffs again after such calls.
 */
#include "pets/buffs/RuntimeBufData.h"

#include "config/core/Rows.h"
#include "config/pets/BattleBuffConf.h"
#include "config/pets/PetBuffConfManager.h"
#include "game/objects/QELRandom.h"
#include "game/objects/RandomManager.h"
#include "pets/buffs/BattleBuffData.h"
#include "pets/buffs/DisplayBuffData.h"

namespace QelPet {

DESCRIBE(RuntimeBufData) {}

std::shared_ptr<RuntimeBufData> RuntimeBufData::NewInstance() {
  return std::make_shared<RuntimeBufData>();
}

std::shared_ptr<RuntimeBufData> RuntimeBufData::NewInstance(const Action& onInterrupt) {
  const auto buffs = NewInstance();
  buffs->SetInterruptCallback(onInterrupt);
  return buffs;
}

void RuntimeBufData::AddBattleBuff(const Buff& buff, int uid) {
  // The list has to exist before ClearOppoBuffs, which returns without throwing the dice when
  // there is none.
  if (!mBuffs) mBuffs = std::make_shared<std::vector<Buff>>();
  const auto row = buff->BuffConf();
  if (!row) return Log::error("No Buff Conf buff_id = {}", buff->buff_id);
  ClearOppoBuffs(*row, row->probability, uid);
  // A buff of this style only clears others; it is neither entered nor held.
  if (row->style == Conf::BuffStyleSk::Once) return;
  // One buff per id: the held one takes over the new values and is not entered again.
  if (const Buff held = GetBattleBuff(buff->buff_id)) return held->CopyProperties(*buff);
  buff->Enter();
  // Looked at again, since ClearAllBattleBuffs may have dropped the list in the meantime.
  if (!mBuffs) mBuffs = std::make_shared<std::vector<Buff>>();
  mBuffs->push_back(buff);
}

void RuntimeBufData::ClearOppoBuffs(const Buff& buff, int uid) {
  const auto row = buff->BuffConf();
  if (row) ClearOppoBuffs(*row, row->probability, uid);
}

// The dice are thrown at every call, whatever there is to clear: a replay has to throw as often.
void RuntimeBufData::ClearOppoBuffs(const Conf::BattleBuffConf& row, int probability, int uid) {
  // A probability of 30 lets a roll of 29 through and stops a roll of 30.
  if (!mBuffs || RandomManager::instance()->Get(uid).Rand(100) >= probability) return;
  const std::vector<Buff> held = *mBuffs;  // the end of one may end others
  for (auto buff = held.rbegin(); buff != held.rend(); ++buff) {
    if (row.IsOppoBuff((*buff)->buff_id)) ClearBattleBuff((*buff)->buff_id);
  }
}

void RuntimeBufData::ClearOppoBuffs(const std::string& buffId, int probability, int uid) {
  const auto row = Conf::PetBuffConfManager::Instance()->GetConf(buffId);
  if (row) ClearOppoBuffs(*row, probability, uid);
}

RuntimeBufData::Buff RuntimeBufData::GetBattleBuff(const std::string& id) const {
  return mBuffs ? Conf::FirstRow(*mBuffs, &QuvData::BattleBuffData::buff_id, id) : nullptr;
}

RuntimeBufData::Buff RuntimeBufData::ClearBattleBuff(const std::string& id) {
  const Buff buff = GetBattleBuff(id);
  if (!buff) return nullptr;
  buff->Exit();
  // The buff is still in the list during its Exit, and the local pointer keeps it alive for the
  // caller after the erase.
  if (mBuffs) std::erase(*mBuffs, buff);
  return buff;
}

void RuntimeBufData::ClearAllBattleBuffs() {
  if (!mBuffs) return;
  // The list is detached first, so a buff that looks for others during its Exit finds none.
  const auto buffs = std::exchange(mBuffs, nullptr);
  for (const Buff& buff : *buffs) buff->Exit();
}

void RuntimeBufData::ClearFinishedBuffs() {
  if (mBuffs) std::erase_if(*mBuffs, [](const Buff& buff) { return buff->IsFinished(); });
}

void RuntimeBufData::FixedUpdateBattleBuffs() {
  ClearFinishedBuffs();
  // An index survives a list that grows or vanishes during an update, where an iterator would not;
  // the copied pointer keeps the buff alive.
  for (std::size_t i = 0; mBuffs && i < mBuffs->size(); ++i) {
    const Buff buff = (*mBuffs)[i];
    buff->FixedUpdate();
    const auto interrupt = std::dynamic_pointer_cast<QuvData::InterruptBuffData>(buff);
    if (interrupt && IsInterruptSkill(interrupt->SkillId())) mInterruptDlg();
  }
}

static bool any(const std::shared_ptr<std::vector<RuntimeBufData::Buff>>& buffs,
                bool (QuvData::BattleBuffData::*test)() const) {
  return buffs && std::ranges::any_of(*buffs, [&](const auto& buff) { return ((*buff).*test)(); });
}

bool RuntimeBufData::IsStealth() const { return any(mBuffs, &QuvData::BattleBuffData::IsStealth); }

bool RuntimeBufData::HasBlockAttack() const {
  return mBuffs && std::ranges::any_of(*mBuffs, [](const Buff& buff) {
           // A buff that ended during an update stays listed until the next sweep, so it must not
           // count here.
           return !buff->IsFinished() && buff->BlockAttack();
         });
}

bool RuntimeBufData::HasBlockSkill() const {
  return any(mBuffs, &QuvData::BattleBuffData::BlockSkill);
}

bool RuntimeBufData::HasBlockSkillCd() const {
  return any(mBuffs, &QuvData::BattleBuffData::BlockSkillCd);
}

void RuntimeBufData::SetInterruptSkills(const std::string& text) {
  // The first text that yields ids stays in force; later calls change nothing.
  if (mInterruptIds.empty()) mInterruptIds = Conf::wordsOf(text);
}

bool RuntimeBufData::IsInterruptSkill(const std::string& id) const {
  return std::ranges::find(mInterruptIds, id) != mInterruptIds.end();
}

}  // namespace QelPet
