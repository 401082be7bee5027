/*
 * Runs the chance of a hero skill and looks after its particles. RunTriggerCheck draws a number
 * and may pass on to ConfirmTrigger, which hands the cast to the hero. SkillStart puts a particle
 * in a list, which it leaves by its own OVER event or together with the rest through SkillOver.
 * Init must come first, as it stores the hero that the casting methods use.
 */
#include "battle/magic/QELSkill.h"

#include "battle/magic/SkillEffectManager.h"
#include "battle/magic/TriggerBase.h"
#include "battle/units/Hero.h"
#include "engine/object/Node.h"
#include "game/effects_and_sound/BaseParticleControl.h"
#include "game/objects/QELMessage.h"
#include "game/objects/QELRandom.h"
#include "game/objects/RandomManager.h"
#include "heroes/data/HeroData.h"
#include "net/session/QELFileLog.h"
#include "ui/events/SkillEvent.h"

DESCRIBE(QELSkill, Component) { PARTS(mTriggerTime); }

void QELSkill::Init(Hero* hero) {
  mHero = hero;
  mTrigger = get<TriggerBase>();
  if (mTrigger) mTrigger->Init(this);
  // Needs the hero already stored, because derived skills choose their row by SkillLevel, which
  // reads it.
  InitWithPredefinedData();
  mAvailable = true;
}

void QELSkill::onStep() {
  if (mHero && mHero->State() == STATE_Destroy) SkillOver();
}

// The battle's pool makes the particles: before the battle there are none.
void QELSkill::SkillStart() {
  // Ends the particles of the previous cast, so that they don't pile up.
  SkillOver();
  const auto effects = SkillEffectManager::Instance();
  const auto particle = effects ? effects->CreateSkillEffect(mHero->objectID, &node()) : nullptr;
  if (!particle) return;
  particle->AddEventListener(SkillEvent::OVER, Listener());
  listParticles.push_back(particle);
}

Delegate<void(const std::shared_ptr<NewBaseEvent>& evt)> QELSkill::Listener() {
  // Built once and kept, so that removal gets the same delegate that was added.
  if (!mListener) {
    mListener = {Owner(this), [this](const std::shared_ptr<NewBaseEvent>& evt) {
                   DelParticle(std::dynamic_pointer_cast<SkillEvent>(evt));
                 }};
  }
  return mListener;
}

void QELSkill::SkillOver() {
  // The list is emptied before the particles end, so an OVER event in between finds nothing to
  // erase and can't disturb the loop.
  for (const auto& particle : std::exchange(listParticles, {})) {
    if (!particle) continue;
    particle->RemoveEventListener(SkillEvent::OVER, Listener());
    particle->EndParticle();
  }
}

void QELSkill::DelParticle(const std::shared_ptr<SkillEvent>& evt) {
  const auto found = evt ? std::ranges::find(listParticles, evt->PCtrl) : listParticles.end();
  if (found == listParticles.end()) return;
  if (*found) (*found)->RemoveEventListener(SkillEvent::OVER, Listener());
  listParticles.erase(found);
}

void QELSkill::ConfirmTrigger() {
  if (mAvailable) mHero->useSkill(true);
}

void QELSkill::Reset() {
  if (mTrigger) mTrigger->Reset();
}

int QELSkill::SkillLevel() const {
  return mHero && mHero->heroData() ? mHero->heroData()->SkillLevel() : 0;
}

void QELSkill::RunTriggerCheck(int probability) {
  const int drawn = RandomManager::instance()->Get(mHero->uID).Rand();
  if (const auto log = QELFileLog::instance()) log->Log("rand value is " + std::to_string(drawn));
  // With a probability of 30, a draw of 30 still casts and 31 doesn't.
  if (drawn <= probability) ConfirmTrigger();
}
