/*
 * Gives skill rows their common steps: finding targets, interrupting, striking, hurting and
 * filling in buffs. A row's OnSkillDamage typically builds a target list and calls Strike, which
 * records it and passes the record to the row's own OnSkillDamageTargets, so the effect follows
 * what was recorded. The two range tables are made from their strings on first use and then kept
 * in the row.
 */
#include "pets/skills/PetSkillConf.h"

#include "battle/units/Hero.h"
#include "engine/object/Node.h"
#include "game/AtHand.h"
#include "game/objects/MessageRouter.h"
#include "game/objects/QELRandom.h"
#include "game/objects/RandomManager.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"
#include "l10n/LangMappingKeys.h"
#include "pet_modes/battle/PetReplayManager.h"
#include "pet_modes/battle/RAtkSk.h"
#include "pet_modes/battle/ReplayData.h"
#include "pets/buffs/BattleBuffData.h"
#include "pets/collection/PetManager.h"
#include "pets/fighting/PetData.h"
#include "pets/fighting/UIQelPet.h"
#include "pets/skills/PetSkillTargetData.h"
#include "pets/skills/RangeDataManager.h"

namespace Conf {

DESCRIBE(PetSkillConf, ISerialConf) {
  FIELDS(name, is_boss, skill_id, cls_type, boss_interrupt_cd, desc, oppo_tgt_rates,
         crit_tgt_durations, interval, recoveryCd, delay, duration, ui_atk_val, first_duration,
         attackValue, skill_atk, aoe_skill_atk, skill_interval, skill_times, interrupt_skills);
}

const std::shared_ptr<RangeDataConf>& PetSkillConf::OppoTgtRates() {
  // Once the table is made, a later change of oppo_tgt_rates no longer has an effect.
  if (!mOppoTgtRates) mOppoTgtRates = RangeDataManager::Instance()->New(oppo_tgt_rates);
  return mOppoTgtRates;
}

const std::shared_ptr<RangeDataConf>& PetSkillConf::CritTgtDurations() {
  if (!mCritTgtDurations) mCritTgtDurations = RangeDataManager::Instance()->New(crit_tgt_durations);
  return mCritTgtDurations;
}

// Accepts a null table and then gives null; the two lookups below use this row's own tables
// without such a test.
std::shared_ptr<RangeIdConf> PetSkillConf::GetIdConf(const RangeDataConf* table, QELObjectID id) {
  return table ? table->GetConf(id) : nullptr;
}

std::shared_ptr<RangeIdConf> PetSkillConf::GetOppoRateConf(QELObjectID id) {
  return OppoTgtRates()->GetConf(id);
}

std::shared_ptr<RangeIdConf> PetSkillConf::GetCritDurationConf(QELObjectID id) {
  return CritTgtDurations()->GetConf(id);
}

PetSkillConf::Targets PetSkillConf::GetListBySkillTarget(QelPet::PetData* pet, QELObject* object,
                                                         bool roll) {
  // A null object becomes an empty list, because GetListBySkillTargets reads the uID of each entry
  // and cannot take a null.
  return object ? GetListBySkillTargets(pet, {object}, roll) : Targets();
}

PetSkillConf::Targets PetSkillConf::GetListBySkillTargets(
    QelPet::PetData* pet, const std::vector<Ref<QELObject>>& objects, bool roll) {
  Targets targets;
  for (const Ref<QELObject>& object : objects) {
    const auto& target = targets.emplace_back(std::make_shared<QelPet::PetSkillTargetData>());
    target->uid = object->uID;
    target->SetTarget(object);
    // Rolled once per object in list order with the generator of the pet's uid, so the order of
    // the objects decides who gets which roll. Without roll no number is drawn and skRnd keeps its
    // initial value.
    if (roll) target->skRnd = RandomManager::instance()->Get(pet->Uid()).Rand(100);
  }
  return targets;
}

static std::vector<Ref<QELObject>> around(QELObject* owner, const QELObject* centre, float range) {
  // Only the owner is tested; a caller has to make sure that centre is not null whenever there is
  // an owner.
  if (!owner) return {};
  auto objects =
      QELCamera::ActiveScene()->GetAreaAttackTargetList(owner, centre->node().position(), range);
  // The null test has to come first, as CanBeAttack is called on the object. Callers can rely on a
  // list without nulls.
  std::erase_if(objects, [](const Ref<QELObject>& one) { return !one || !one->CanBeAttack(); });
  return objects;
}

std::vector<Ref<QELObject>> PetSkillConf::AttackTargets(QelPet::PetData* pet, float range) {
  const Ref<QELObject> owner = pet->Owner();
  return around(owner, owner, range);
}

std::vector<Ref<QELObject>> PetSkillConf::AttackTargetsByTarget(QelPet::PetData* pet, float range) {
  const Ref<QELObject> owner = pet->Owner(), target = pet->Target();
  // The owner stands in as the centre when there is no target, which keeps the rule of around().
  return around(owner, target ? target : owner, range);
}

void PetSkillConf::RemovedOppos(std::vector<Ref<QELObject>>& objects, QelPet::PetData* pet) {
  const auto row = pet ? pet->BattleSkillCnf() : nullptr;
  // Asks the row of the pet's battle skill, which need not be this one; without such a row nothing
  // is removed. Entries must not be null.
  if (row) std::erase_if(objects, [&](const auto& one) { return row->Resists(*one, 0); });
}

bool PetSkillConf::IsInSkillRange(QelPet::PetData* pet) {
  if (!pet) return false;
  const Ref<QelPet::UIQelPet> unit = pet->UiPet();
  const Ref<Hero> hero = pet->BindHero();
  // No distance is measured: the skill counts as in range while the pet's unit or the hero it is
  // bound to is attacking. Either one is enough.
  if ((unit && unit->State() == STATE_Attack) || (hero && hero->State() == STATE_Attack)) {
    return true;
  }
  AnswerTap(*pet, LangMappingKeys::Pet_WM_PetSkillWarning());
  return false;
}

// Who uses skills without being told asks in every step, and nobody waits for the answer.
void PetSkillConf::AnswerTap(const QelPet::PetData& pet, const std::string& reason) {
  if (pet.friend_ && !pet.autoSkill) showTip(reason);
}

bool PetSkillConf::IsValidTarget(QelPet::PetData* pet) {
  // A unit without a target is refused, but a pet that has no unit at all passes.
  return pet && !pet->IsStandby() && !(pet->UiPet() && !pet->UiPet()->target());
}

void PetSkillConf::AddInterruptBuff(QELObject* object, QelPet::PetData* pet) {
  auto* const unit = dynamic_cast<QelPet::UIQelPet*>(object);
  const auto row = pet ? pet->BattleSkillCnf() : nullptr;
  // Only pet units take this buff: for other objects, and for null, the cast gives null and
  // nothing happens, so callers need not test their target. The id comes from the pet's battle
  // skill.
  if (unit && row) unit->AddInterruptBuff(unit, row->skill_id);
}

void PetSkillConf::AddInterruptBuffToRaidBoss(QelPet::PetData* pet) {
  const auto* const pets = QelPet::PetManager::Instance();
  // The IsBoss test keeps a boss from interrupting itself with its own skill. Outside a raid, or
  // with no boss present, nothing is done.
  if (pet && !pet->IsBoss() && pets->IsRaid() && pets->RaidBoss()) {
    AddInterruptBuff(pets->RaidBoss()->UiPet(), pet);
  }
}

std::shared_ptr<QelPet::RCmdSkillDamage> PetSkillConf::RecordOf(QelPet::PetData* pet,
                                                                const Targets& targets) {
  return QelPet::PetReplayManager::Instance()->AddSkillDamageRecord(pet->UiPet(), targets);
}

void PetSkillConf::Strike(QelPet::PetData* pet, const Targets& targets) {
  // The temporary pointer keeps the record alive until the call returns, so OnSkillDamageTargets
  // must not store the raw pointer it gets.
  OnSkillDamageTargets(pet, RecordOf(pet, targets).get());
}

void PetSkillConf::Hurt(QelPet::PetData* pet, QELObject& target, int damage) const {
  // The damage is sent as given; a caller that wants RealDamage applied does so first, as
  // BlazeConf does.
  MessageRouter::instance()->SendPetRealAttackMessage({.damage = damage,
                                                       .receiver = target.uID,
                                                       .sender = pet->Uid(),
                                                       .kind = QelPet::RAtkSk::Skill,
                                                       .source = skill_id});
}

// No part of the record: a replay tells of each death anyhow.
void PetSkillConf::KillPets(QelPet::PetData* pet, const std::vector<Ref<QELObject>>& objects) {
  const Ref<QelPet::UIQelPet> killer = pet->UiPet();
  if (!killer) return;
  for (const Ref<QELObject>& object : objects) {
    // Objects that are not pets are passed over, so a mixed target list can be handed in as it is.
    if (auto* const victim = dynamic_cast<QelPet::UIQelPet*>(object.get())) {
      killer->SetSeckillDamage(victim);
    }
  }
}

bool PetSkillConf::Resists(const QELObject& target, int roll) {
  // Goes by the objectID, as the other lookups in these tables do, and not by the uID of the
  // single object.
  return OppoTgtRates()->IsOppoRate(target.objectID, roll);
}

bool PetSkillConf::InBossMode() { return QELCamera::ActiveScene()->InPetBossMode(); }

bool PetSkillConf::IsHurtBelow(QelPet::PetData* pet, int percent) {
  const Ref<QelPet::UIQelPet> unit = pet ? pet->UiPet() : nullptr;
  // Strictly below, and false without a pet or unit: at 50 percent of 1000 HP, 499 counts as hurt
  // and 500 does not. The division is done in float, since in whole numbers 50 / 100 would be 0.
  return unit && float(percent) / 100 * float(unit->totalHP()) > float(unit->curHP());
}

void PetSkillConf::Prepare(QuvData::BattleBuffData& buff, QelPet::PetData* pet, QELObject* target,
                           const std::string& id, float seconds) {
  // The buff holds its sender weakly and does not keep the pet alive.
  buff.sender = pet->weak_from_this();
  buff.recever = target;
  buff.buff_id = id;
  buff.duration = seconds;
  // A starting value: a row that needs another attack overwrites it afterwards, as GhostStormConf
  // does.
  buff.atkVal = skill_atk;
  buff.atkTimes = skill_times;
  // Comes last, when the buff already has its receiver, id and duration.
  buff.CheckBuffEffect(skill_id);
}

}  // namespace Conf
