#include "battle/effects/EffectManager.h"

#include "core/ZVGdb.h"
#include "engine/anim/Particles.h"
#include "engine/object/ObjectPool.h"
#include "engine/time/Clock.h"
#include "engine/time/Routine.h"
#include "game/QuvMusicManager.h"

DESCRIBE(EffectManager, Component) {
  PARTS(UpdateComplete, cfxFastBuild, DestoryFire, BuildBroke, PutDown, SelectGold, SelectFood,
        LootGold, LootFood, LootHonor, LootIron, BombStartEffect, BombHitEffect, EffectScale,
        EffectYOffset, archerPrefab, archerTowerPrefab, ballistaPrefab, cannonPrefab,
        imperialPrefab, fallBombPrefab, fireMagicPrefab, lightMagicPrefab, antiAitPrefab,
        healPrefab, jakiroPrefab, athenaShootPrefab, hellTowerHitPrefab, GuardianEaglePrefab,
        cleopatraShootPrefab, SlimeTowerPrefab, dragonPrefab, TrojanExplosion, HitBuilding, Dead,
        lightHit, attackHero03, hellTowerHit, fallHitPrefab, lightingMagicPrefab, healMagicPregab,
        rebornPrefab, stonebowlerPrefab, petTowerAttackPrefab, petTowerHitPrefab, rockFallShoot,
        petTower2AttackPrefab, petTower2HitPrefab, attackEffects, petTowerEffects, petEffects,
        IconGroundThorn, GroundThorn2x2, GroundThorn3x3);
}

static Static<Ref<EffectManager>> instance_;

Ref<EffectManager> EffectManager::instance() {
  if (!*instance_) ZVTools::ZVGdb::L("EffectManager is singleton, please add the script to a gameobjec.");
  return *instance_;
}

// Without a template only the sound is there.
void EffectManager::OnBuilding(const Ref<Node>& original, Vec3 position, int width,
                               const std::string& sound) {
  if (original) {
    const float scale = EffectScale * static_cast<float>(width) * 0.25f;
    ObjectPool::take(original, position)->localScale(Vec3::one() * scale);
  }
  if (!sound.empty()) QuvMusicManager::instance()->PlaySE(sound);
}

void EffectManager::EffectCompleteUpgrade(Vec3 position, int scale) {
  OnBuilding(UpdateComplete, position, scale, "09-buildingFinish");
}

void EffectManager::EffectFastBuild(Vec3 position, int scale) {
  OnBuilding(cfxFastBuild, position, scale, "");
}

void EffectManager::EffectDestory(Vec3 position, int scale) {
  OnBuilding(BuildBroke, position, scale, "23-BuildDestory");
}

void EffectManager::EffectPutDown(Vec3 position, int scale) {
  OnBuilding(PutDown, position - Vec3(0, EffectYOffset, 0), scale, "");
}

void EffectManager::EffectSelectGold(Vec3 position, int buildID) {
  Sparkle(SelectGold, position, "19-GainGold", buildID, goldSparkle_);
}

void EffectManager::EffectSelectFood(Vec3 position, int buildID) {
  Sparkle(SelectFood, position, "20-GainFood", buildID, foodSparkle_);
}

void EffectManager::Sparkle(const Ref<Node>& original, Vec3 position, const std::string& sound,
                            int buildID, BuildingSparkle& last) {
  constexpr double shown = 2;  // seconds
  if (!original || (last.buildID == buildID && Clock::now() < last.end)) return;
  last = {buildID, Clock::now() + shown};
  ObjectPool::take(original, position - Vec3(0, EffectYOffset, 0))
      ->localScale(Vec3::one() * EffectScale);
  QuvMusicManager::instance()->PlaySE(sound);
}

void EffectManager::EffectTrojanExplosion(Vec3 /*position*/) { NOT_BUILT(); }

void EffectManager::EffectHitBuilding(Vec3 /*position*/) { NOT_BUILT(); }

void EffectManager::EffectDead(Vec3 /*position*/) { NOT_BUILT(); }

void EffectManager::EffectBombStart(Vec3 /*position*/) { NOT_BUILT(); }

void EffectManager::EffectBombHit(Vec3 /*position*/) { NOT_BUILT(); }

void EffectManager::EffectTowerHit(Node* /*pfb*/, Vec3 /*pos*/) { NOT_BUILT(); }

void EffectManager::EffectHeal(Vec3 /*position*/, float /*scale*/) { NOT_BUILT(); }

Ref<Particles> EffectManager::EffectLootGold(Vec3 position) { return Loot(LootGold, position); }

Ref<Particles> EffectManager::EffectLootFood(Vec3 position) { return Loot(LootFood, position); }

Ref<Particles> EffectManager::EffectLootHonor(Vec3 position) { return Loot(LootHonor, position); }

Ref<Particles> EffectManager::EffectLootIron(Vec3 position) { return Loot(LootIron, position); }

Ref<Particles> EffectManager::Loot(const Ref<Node>& original, Vec3 position) {
  return original ? ObjectPool::take(original, position)->get<Particles>() : nullptr;
}

void EffectManager::UnSpawnLootObject(Node* go) { ObjectPool::giveBack(go); }

void EffectManager::ShowBriefly(const Ref<Particles>& effect) {
  if (effect) run(TakeBack(effect));
}

Routine EffectManager::TakeBack(Ref<Particles> effect) {
  co_await seconds(2);
  if (effect) UnSpawnLootObject(&effect->node());
}

Ref<Node> EffectManager::HitEffect(Vec3 /*position*/, QELObjectID /*objectID*/) { NOT_BUILT(); }

void EffectManager::HeroHitEffect(Vec3 /*position*/, QELObjectID /*objectID*/) { NOT_BUILT(); }

Ref<Node> EffectManager::LightingMagicEffect(Vec3 /*position*/) { NOT_BUILT(); }

Ref<Node> EffectManager::HealMagicEffect(Vec3 /*position*/) { NOT_BUILT(); }

Ref<Node> EffectManager::MagicEffect(Vec3 /*position*/, QELObjectID /*id*/) { NOT_BUILT(); }

Ref<Node> EffectManager::MagicEffect(Vec3 /*position*/, QELObjectID /*id*/,
                                     const std::vector<Ref<Material>>& /*mats*/) {
  NOT_BUILT();
}

void EffectManager::FallHitEffect(Vec3 /*position*/) { NOT_BUILT(); }

void EffectManager::RebornEffect(Vec3 /*position*/) { NOT_BUILT(); }

Ref<Node> EffectManager::HawkSkillEffect(Vec3 /*pos*/) { NOT_BUILT(); }

Ref<AEffect> EffectManager::NewAttackEffect(QELObject* /*tgt*/, Node* /*atkRoot*/,
                                            AEffect::AtkType /*type*/) {
  NOT_BUILT();
}

Ref<AEffect> EffectManager::GetDefenseProductiveEffect(const std::string& /*name*/) { NOT_BUILT(); }

Ref<AEffect> EffectManager::NewDefenseProductiveEffect(const std::string& /*name*/,
                                                       Node* /*atkRoot*/) {
  NOT_BUILT();
}

Ref<Node> EffectManager::PlayResSpawnEffect(const std::string& /*rname*/, Node* /*tRoot*/,
                                            Vec3 /*pos*/, bool& /*bAutoRelease*/) {
  NOT_BUILT();
}

Ref<Node> EffectManager::NewArrow(Vec3 /*position*/, QELObjectID /*objectID*/) { NOT_BUILT(); }

Ref<Node> EffectManager::NewArrow(Vec3 /*position*/, QELObjectID /*objectID*/, QELObject* /*tgt*/) {
  NOT_BUILT();
}

void EffectManager::Clear() { NOT_BUILT(); }

void EffectManager::onWake() { *instance_ = this; }

void EffectManager::onStart() { NOT_BUILT(); }

void EffectManager::SetEffectRoot() { NOT_BUILT(); }

void EffectManager::LoadMaterialTextures(const std::vector<Ref<Material>>& /*mats*/) {
  NOT_BUILT();
}

void EffectManager::ClearMaterialTextures() { NOT_BUILT(); }

void EffectManager::ClearEffectGameObjects() { NOT_BUILT(); }

bool EffectManager::AutoUnspawnAnimation(Node* /*go*/) { NOT_BUILT(); }

DESCRIBE(EffectManager::LegacyPetEffects) { FIELDS(pfbHawkSkill); }
