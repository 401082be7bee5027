#include "pets/buffs/BattleBuffData.h"

#include "battle/units/AttackComponent.h"
#include "config/pets/BattleBuffConf.h"
#include "config/pets/PetBuffConfManager.h"
#include "config/pets/PetConfManager.h"
#include "config/pets/PetSkillRestrictConf.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "engine/time/Routine.h"
#include "game/buildings/QELBuilding.h"
#include "game/objects/MessageRouter.h"
#include "pet_modes/battle/PetReplayManager.h"
#include "pet_modes/battle/RAtkSk.h"
#include "pets/buffs/CharmBuffData.h"
#include "pets/buffs/DisplayBuffData.h"
#include "pets/buffs/RuntimeBufData.h"
#include "pets/effects/EffectUtils.h"
#include "pets/fighting/PetData.h"
#include "pets/fighting/UIQelPet.h"

namespace QuvData {

DESCRIBE(BattleBuffData) {
  FIELDS(recever, buff_id, atkVal, interval, atkTimes, duration, elapseTime);
}

// On a step, not at the end of a frame: a battle must not depend on its frames.
static Routine haltSoon(Ref<QELObject> unit) {
  co_await nextStep();
  if (!unit || !unit->IsAlive()) co_return;
  if (const auto attack = unit->attackComponent()) attack->Stop();
  unit->target(nullptr);
  unit->State(STATE_Idle);
  MessageRouter::instance()->SendSetStateMessage(STATE_Idle, unit->uID, unit->uID, 0);
}

void BattleBuffData::CopyProperties(const BattleBuffData& other) {
  sender = other.sender;
  recever = other.recever;
  atkVal = other.atkVal;
  atkTimes = other.atkTimes;
  duration = other.duration;
  elapseTime = 0;
}

void BattleBuffData::FixedUpdate() {
  elapseTime += Clock::stepTime();
  if (duration <= elapseTime) Exit();
}

void BattleBuffData::Enter() {
  if (IsRecorded()) {
    QelPet::PetReplayManager::Instance()->AddStartBuff(SenderUid(), recever ? recever->uID : 0,
                                                       buff_id);
  }
  elapseTime = 0;
  mFinished = false;
  SetEffect(LoadBuffEffect());
}

void BattleBuffData::Exit() {
  if (IsRecorded()) {
    QelPet::PetReplayManager::Instance()->AddEndBuff(SenderUid(), recever ? recever->uID : 0,
                                                     buff_id);
  }
  elapseTime = 0;
  mFinished = true;
  SetEffect(nullptr);
}

void BattleBuffData::SetEffect(Node* effect) {
  if (mGoEfx) mGoEfx->destroy();
  mGoEfx = effect;
}

Ref<Node> BattleBuffData::LoadBuffEffect() {
  const auto row = BuffConf();
  if (mHideEffect || !row) return {};
  return QelPet::EffectUtils::PlayEffect(recever, row->ename, duration);
}

Ref<Node> BattleBuffData::EffectAtBar() {
  const Ref<Node> effect = BattleBuffData::LoadBuffEffect();
  FixedBuffOffset(effect);
  return effect;
}

std::shared_ptr<Conf::BattleBuffConf> BattleBuffData::BuffConf() const {
  if (!mCfg) mCfg = Conf::PetBuffConfManager::Instance()->GetConf(buff_id);
  return mCfg;
}

bool BattleBuffData::BlockAttack() const { return BuffConf() && mCfg->block_attack > 0; }

bool BattleBuffData::BlockSkill() const { return BuffConf() && mCfg->block_skill > 0; }

bool BattleBuffData::BlockSkillCd() const { return BuffConf() && mCfg->block_skill_cd > 0; }

bool BattleBuffData::IsStealth() const { return BuffConf() && mCfg->stealth > 0; }

bool BattleBuffData::IsRecorded() const {
  return !dynamic_cast<const InterruptBuffData*>(this) &&
         !dynamic_cast<const DisplayBuffData*>(this) && !dynamic_cast<const StealthBuffData*>(this);
}

int BattleBuffData::SenderUid() const {
  const auto pet = sender.lock();
  return pet ? pet->Uid() : 0;
}

Army* BattleBuffData::SenderUnit() const {
  const auto pet = sender.lock();
  return pet ? dynamic_cast<Army*>(pet->Owner().get()) : nullptr;
}

Vec3 BattleBuffData::SenderPlace() const {
  const Army* const unit = SenderUnit();
  return unit ? unit->node().position() : Vec3();
}

bool BattleBuffData::ReceverLives() const { return recever && recever->IsAlive(); }

void BattleBuffData::Hit(QELObject* target, int damage) const {
  if (!target) return;
  MessageRouter::instance()->SendAttackMessage({.damage = damage,
                                                .receiver = target->uID,
                                                .sender = SenderUid(),
                                                .kind = QelPet::RAtkSk::Debuff,
                                                .source = buff_id});
}

bool BattleBuffData::Tick(float& elapsed, float interval) {
  elapsed += Clock::stepTime();
  if (elapsed < interval) return false;
  elapsed -= interval;
  return true;
}

void BattleBuffData::StopAttack() {
  if (!BlockAttack() || !recever || !recever->CanBeAttack()) return;
  const auto* const pet = dynamic_cast<QelPet::UIQelPet*>(recever.get());
  if (pet && pet->State() == STATE_Skill && pet->Data()->IsSecondSkill()) return;
  recever->run(haltSoon(recever));
}

void BattleBuffData::ReseekTarget() {
  if (QelPet::PetReplayManager::Instance()->InReplaying() || !BlockAttack()) return;
  if (!ReceverLives() || !recever->CanSearchTgt()) return;
  const Ref<QELObject> aim = recever->target();
  const auto* const pet = dynamic_cast<QelPet::UIQelPet*>(aim.get());
  if (aim && aim->IsAlive() && !(pet && !pet->Data()->CanAttack())) return;
  recever->target(nullptr);
  recever->State(STATE_Seek);
  MessageRouter::instance()->SendMessage(MSG_RESERVED_Enter, recever->uID, recever->uID, 0);
}

void BattleBuffData::StopSkill() {
  auto* const pet = dynamic_cast<QelPet::UIQelPet*>(recever.get());
  if (!pet || !pet->Data()) return;
  pet->RemoveEffectRef("SkillStart");
  pet->RemoveEffectRef("SkillDamage");
  pet->Data()->StopSkill();
}

void BattleBuffData::FixedBuffOffset(Node* effect) {
  if (!effect || !recever || dynamic_cast<QelPet::UIQelPet*>(recever.get())) return;
  if (dynamic_cast<QELBuilding*>(recever.get()) || dynamic_cast<Army*>(recever.get())) {
    effect->localPosition({0, recever->UIYOffset(), 0});
  }
}

void BattleBuffData::CheckBuffEffect(const std::string& skillId) {
  const auto row = Conf::PetConfManager::Instance()->GetSkillRestrictConf(skillId);
  SetShowBuffEffect(!row || (recever && row->IsShowBuffTgt(recever->objectID)));
}

void BattleBuffData::NewDisplayEffect(QELObject* target, const std::string& skillId,
                                      const std::string& displayId, float seconds) {
  auto* const unit = dynamic_cast<Army*>(target);
  if (!unit || displayId.empty()) return;
  const auto buffs = unit->BufData();
  if (buffs && std::dynamic_pointer_cast<DisplayBuffData>(buffs->GetBattleBuff(displayId))) return;
  const auto shown = std::make_shared<DisplayBuffData>();
  shown->SetDisplayConf(displayId, seconds);
  shown->sender = sender;
  shown->recever = target;
  shown->CheckBuffEffect(skillId);
  unit->AddBattleBuff(shown);
}

}  // namespace QuvData
