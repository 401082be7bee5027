#include "battle/effects/EffectManager.h"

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

Ref<EffectManager> EffectManager::instance() { NOT_BUILT(); }

void EffectManager::EffectCompleteUpgrade(Vec3 /*position*/, int /*scale*/) { NOT_BUILT(); }

void EffectManager::EffectFastBuild(Vec3 /*position*/, int /*scale*/) { NOT_BUILT(); }

void EffectManager::EffectDestory(Vec3 /*position*/, int /*scale*/) { NOT_BUILT(); }

void EffectManager::EffectPutDown(Vec3 /*position*/, int /*scale*/) { NOT_BUILT(); }

void EffectManager::EffectSelectGold(Vec3 /*position*/, int /*buildID*/) { NOT_BUILT(); }

void EffectManager::EffectSelectFood(Vec3 /*position*/, int /*buildID*/) { NOT_BUILT(); }

void EffectManager::EffectTrojanExplosion(Vec3 /*position*/) { NOT_BUILT(); }

void EffectManager::EffectHitBuilding(Vec3 /*position*/) { NOT_BUILT(); }

void EffectManager::EffectDead(Vec3 /*position*/) { NOT_BUILT(); }

void EffectManager::EffectBombStart(Vec3 /*position*/) { NOT_BUILT(); }

void EffectManager::EffectBombHit(Vec3 /*position*/) { NOT_BUILT(); }

void EffectManager::EffectTowerHit(Node* /*pfb*/, Vec3 /*pos*/) { NOT_BUILT(); }

void EffectManager::EffectHeal(Vec3 /*position*/, float /*scale*/) { NOT_BUILT(); }

Ref<Particles> EffectManager::EffectLootGold(Vec3 /*position*/) { NOT_BUILT(); }

Ref<Particles> EffectManager::EffectLootFood(Vec3 /*position*/) { NOT_BUILT(); }

Ref<Particles> EffectManager::EffectLootHonor(Vec3 /*position*/) { NOT_BUILT(); }

Ref<Particles> EffectManager::EffectLootIron(Vec3 /*position*/) { NOT_BUILT(); }

void EffectManager::UnSpawnLootObject(Node* /*go*/) { NOT_BUILT(); }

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

void EffectManager::onWake() { NOT_BUILT(); }

void EffectManager::onStart() { NOT_BUILT(); }

void EffectManager::SetEffectRoot() { NOT_BUILT(); }

void EffectManager::LoadMaterialTextures(const std::vector<Ref<Material>>& /*mats*/) {
  NOT_BUILT();
}

void EffectManager::ClearMaterialTextures() { NOT_BUILT(); }

void EffectManager::ClearEffectGameObjects() { NOT_BUILT(); }

bool EffectManager::AutoUnspawnAnimation(Node* /*go*/) { NOT_BUILT(); }

DESCRIBE(EffectManager::LegacyPetEffects) { FIELDS(pfbHawkSkill); }
