/*
 * Carries a spell from waking to removal. onWake collects the attack component and the range
 * animations, Init copies the data of the cast and loads the table row, and derived classes work
 * in onStep until they call SelfDestory. A derived InitWithPredefinedData runs inside Init, after
 * level and position are set and before the attack component is initialised.
 */
#include "battle/magic/QELMagic.h"

#include "battle/effects/EffectManager.h"
#include "battle/units/AttackComponent.h"
#include "battle_session/scenes/BattleSceneManager.h"
#include "config/core/Rows.h"
#include "config/units/MagicBaseConf.h"
#include "config/units/MagicConfManager.h"
#include "engine/anim/ClipPlayer.h"
#include "engine/anim/Particles.h"
#include "engine/object/Node.h"
#include "game/QELUtility.h"
#include "game/objects/ObjectData.h"
#include "game/scenes/QELCamera.h"

DESCRIBE(QELMagic, QELObject) {}

void QELMagic::onWake() {
  QELObject::onWake();
  mAttackComponent = get<AttackComponent>();
  for (ClipPlayer* player : node().allBelow<ClipPlayer>(true)) {
    // Keeps the clips still until Init calls playRangeAnima.
    player->playsOnActivation = false;
    rangeAnims.emplace_back(player);
  }
}

void QELMagic::onDestroy() {
  QELObject::onDestroy();
  ClearParticleEffects();
}

void QELMagic::InitWithPredefinedData() {
  const auto row = Conf::MagicConfManager::Instance()->GetData(objectID);
  // Without a row there are no values to work with, so the set-up stops here.
  if (!row) throw std::runtime_error("no table row for " + enumText(objectID));
  mName = row->name;
  mTrainingTime = row->trainingTime();
  mEffectRange = row->effectRange;
  mEffectInterval = row->effectInterval;
  mEffectTimes = row->effectTimes;
}

void QELMagic::Init(const std::shared_ptr<ObjectData>& data) {
  mObjData = data;
  uID = data->uniqueID;
  mLevel = data->level;
  node().position(QELUtility::OneDimenToWorldPos(data->leftTopPos, OT_Avatar));
  InitWithPredefinedData();
  playRangeAnima();
  mAttackComponent->Init(this, AttackComponent::AttackType::Fight, nullptr);
}

void QELMagic::SetHits(Targets targets, float reach, float radius, float interval) {
  mAttackComponent->targets(targets);
  mAttackComponent->damageType(DAMAGE_Area);
  mAttackComponent->range(reach);
  mAttackComponent->areaRange(radius);
  mAttackComponent->interval(interval);
}

// A negative amount heals, which is how MagicHeal uses it.
void QELMagic::SetDamage(int damage, int most) {
  mAttackComponent->damage(damage);
  mAttackComponent->damageMax(most);
}

void QELMagic::ScaleRange(float radius) {
  if (Node* marker = node().find("AttackRangeRoot")) {
    // A radius of 3 gives a scale of 6 in x and z, while y stays 1. Without a marker nothing
    // happens.
    marker->localScale({2 * radius, 1, 2 * radius});
  }
}

Vec3 QELMagic::GetAttackPosition(QELObject* /*attacker*/, const MapPos& /*start*/) { return {}; }

void QELMagic::playRangeAnima() {
  for (const Ref<ClipPlayer>& player : rangeAnims) player->play();
}

void QELMagic::SelfDestory() {
  // Outside an attack scene no death is reported, but the node still goes.
  if (const auto battle = QELCamera::ActiveScene<BattleSceneManager>()) {
    battle->SoldierDead(objectID, nullptr);
  }
  node().destroy();
}

// What still glows goes back to its pool.
void QELMagic::ClearParticleEffects() {
  // Spells that started no effect have nothing to clear. The reference is dropped at the end, so a
  // second call stops here too.
  if (!mHealEffect) return;
  if (!mHealEffectPS) {
    mHealEffect->destroy();
  } else if (mHealEffectPS->alive()) {
    EffectManager::instance()->UnSpawnLootObject(mHealEffect);
  }
  mHealEffect = nullptr;
}
