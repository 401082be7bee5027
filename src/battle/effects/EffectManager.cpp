/*
 * Hands out effects as pooled copies of template nodes. Waking registers the component as the live
 * instance, empties the pool and stocks it, so requests have to come after that. The usual path is
 * Show, which returns none for a missing template; spells and effects named by a path are loaded
 * on first use and their templates kept in dictionaries. Spell copies hang under one root node.
 * Clear forgets the spell templates, unloads the textures of their materials and destroys whatever
 * is under that root.
 */
#include "battle/effects/EffectManager.h"

#include "core/logs/ZVGdb.h"
#include "engine/anim/ClipPlayer.h"
#include "engine/anim/Particles.h"
#include "engine/draw/Material.h"
#include "engine/draw/Texture.h"
#include "engine/object/ObjectPool.h"
#include "engine/object/Scene.h"
#include "engine/store/Resources.h"
#include "engine/time/Clock.h"
#include "engine/time/Routine.h"
#include "game/effects_and_sound/QuvMusicManager.h"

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

Ref<EffectManager> EffectManager::instance() {
  // A missing instance is only logged; the caller then gets an empty reference.
  if (!*live<EffectManager>)
    ZVTools::ZVGdb::L("EffectManager is singleton, please add the script to a gameobjec.");
  return *live<EffectManager>;
}

// Without a template only the sound is there.
void EffectManager::OnBuilding(const Ref<Node>& original, Vec3 position, int width,
                               const std::string& sound) {
  if (original) {
    // A building four cells wide gets exactly EffectScale: with the default of 2, a width of 4
    // gives 2 * 4 * 0.25 = 2, and a width of 2 gives 1.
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
  // A repeat for the same building within two seconds is dropped, sound included. Only the latest
  // building is remembered, so quick calls for 5, 6 and 5 show all three. Gold and food have
  // separate memories and do not block each other.
  if (!original || (last.buildID == buildID && Clock::now() < last.end)) return;
  last = {buildID, Clock::now() + shown};
  ObjectPool::take(original, position - Vec3(0, EffectYOffset, 0))
      ->localScale(Vec3::one() * EffectScale);
  QuvMusicManager::instance()->PlaySE(sound);
}

// Without a template nothing is shown.
Ref<Node> EffectManager::Show(const Ref<Node>& original, Vec3 position) {
  if (!original) return nullptr;
  Node* shown = ObjectPool::take(original, position, original->localRotation());
  // The copy takes its rotation from the template but not its scale: a size set on the template's
  // own node has no effect here.
  shown->localScale(Vec3::one());
  return shown;
}

void EffectManager::EffectTrojanExplosion(Vec3 position) { Show(TrojanExplosion, position); }

void EffectManager::EffectHitBuilding(Vec3 position) { Show(HitBuilding, position + Vec3::up()); }

void EffectManager::EffectDead(Vec3 position) { Show(Dead, position); }

void EffectManager::EffectBombStart(Vec3 position) { Show(BombStartEffect, position); }

void EffectManager::EffectBombHit(Vec3 position) { Show(BombHitEffect, position); }

void EffectManager::EffectTowerHit(Node* pfb, Vec3 pos) {
  Show(pfb ? Ref<Node>(pfb) : BombHitEffect, pos);
}

void EffectManager::EffectHeal(Vec3 position, float scale) {
  const Ref<Node> shown = Show(healPrefab, position);
  if (!shown) return;
  // The size goes into the particles below the node, since the scale of the node itself was just
  // set to one by Show.
  for (Particles* particles : shown->allBelow<Particles>(true)) particles->startSize = scale;
}

Ref<Particles> EffectManager::EffectLootGold(Vec3 position) { return Loot(LootGold, position); }

Ref<Particles> EffectManager::EffectLootFood(Vec3 position) { return Loot(LootFood, position); }

Ref<Particles> EffectManager::EffectLootHonor(Vec3 position) { return Loot(LootHonor, position); }

Ref<Particles> EffectManager::EffectLootIron(Vec3 position) { return Loot(LootIron, position); }

Ref<Particles> EffectManager::Loot(const Ref<Node>& original, Vec3 position) {
  // Taken without Show, so the scale is not forced to one. Nothing in this call takes the copy
  // back: ShowBriefly does so after two seconds, UnSpawnLootObject at once.
  return original ? ObjectPool::take(original, position)->get<Particles>() : nullptr;
}

void EffectManager::UnSpawnLootObject(Node* go) { ObjectPool::giveBack(go); }

void EffectManager::ShowBriefly(const Ref<Particles>& effect) {
  if (effect) run(TakeBack(effect));
}

Routine EffectManager::TakeBack(Ref<Particles> effect) {
  co_await seconds(2);
  // Tested again because the effect may have been destroyed during the wait.
  if (effect) UnSpawnLootObject(&effect->node());
}

Ref<Node> EffectManager::HitEffect(Vec3 position, QELObjectID objectID) {
  // BeamShootEffect passes one of two fixed kinds, ProjectileShootEffect the kind of its shooter.
  // A kind without a case here gets no hit effect.
  switch (objectID) {
    case BID_JupiterStatue:
    case BID_GuardianEagle:
      return Show(lightHit, position);
    case BID_HellTower:
      return Show(hellTowerHit, position);
    case BID_PetTower:
      return Show(petTowerHitPrefab, position);
    case BID_PetTower2:
      return Show(petTower2HitPrefab, position);
    default:
      return nullptr;
  }
}

void EffectManager::HeroHitEffect(Vec3 position, QELObjectID objectID) {
  if (objectID != HID_Anthony) return;
  const Ref<Node> shown = Show(attackHero03, position + Vec3::up());
  if (!shown) return;
  if (auto* particles = shown->get<Particles>()) particles->playSpeed = 3;
  // Under this root the effect is destroyed by Clear together with the spells.
  shown->parent(mGoMagicRoot);
}

Ref<Node> EffectManager::LightingMagicEffect(Vec3 position) {
  return Show(lightingMagicPrefab, position);
}

Ref<Node> EffectManager::HealMagicEffect(Vec3 position) { return Show(healMagicPregab, position); }

Ref<Node> EffectManager::MagicEffect(Vec3 position, QELObjectID id) {
  return MagicEffect(position, id, {});
}

Ref<Node> EffectManager::MagicEffect(Vec3 position, QELObjectID id,
                                     const std::vector<Ref<Material>>& mats) {
  // Clear leaves the root switched off; this finds or makes it and switches it on, so that the new
  // effect can be seen.
  SetEffectRoot();
  if (!dicMagicEffectObj.contains(id)) {
    // The materials get their textures before the template is loaded, and only on the first use of
    // an id: later calls ignore mats until Clear empties the dictionary. A load that gives none is
    // stored as well and is not tried again before then.
    LoadMaterialTextures(mats);
    dicMagicEffectObj[id] = Resources::load<Node>(MagicEffectUrl + enumText(id));
  }
  const Ref<Node> shown = Show(dicMagicEffectObj.get(id), position);
  if (shown) shown->parent(mGoMagicRoot);
  return shown;
}

void EffectManager::FallHitEffect(Vec3 position) { Show(fallHitPrefab, position); }

void EffectManager::RebornEffect(Vec3 position) { Show(rebornPrefab, position); }

Ref<Node> EffectManager::HawkSkillEffect(Vec3 pos) { return Show(petEffects.pfbHawkSkill, pos); }

Ref<AEffect> EffectManager::Attach(const Ref<AEffect>& original, Node* root) {
  if (!original) return nullptr;
  Node* shown = ObjectPool::take(&original->node(), {});
  // The parent is set first because the local values that follow are relative to it; clearing them
  // puts the effect exactly on the root.
  shown->parent(root, false);
  shown->localPosition({});
  shown->localRotation({});
  shown->localScale(Vec3::one());
  return shown->get<AEffect>();
}

Ref<AEffect> EffectManager::NewAttackEffect(QELObject* /*tgt*/, Node* atkRoot,
                                            AEffect::AtkType type) {
  // The first template of the wanted type is used, and empty entries in the list are passed over.
  const auto found = std::ranges::find_if(
      attackEffects, [&](const Ref<AEffect>& one) { return one && one->type == type; });
  return found == attackEffects.end() ? nullptr : Attach(*found, atkRoot);
}

Ref<AEffect> EffectManager::GetDefenseProductiveEffect(const std::string& name) {
  const auto found = std::ranges::find_if(
      petTowerEffects, [&](const Ref<AEffect>& one) { return one && one->node().name == name; });
  return found == petTowerEffects.end() ? nullptr : *found;
}

Ref<AEffect> EffectManager::NewDefenseProductiveEffect(const std::string& name, Node* atkRoot) {
  return Attach(GetDefenseProductiveEffect(name), atkRoot);
}

Ref<Node> EffectManager::PlayResSpawnEffect(const std::string& rname, Node* tRoot, Vec3 pos,
                                            bool& bAutoRelease) {
  // Set before anything can fail, so the early return leaves the caller with a definite answer.
  bAutoRelease = false;
  if (!mResDict.contains(rname)) {
    const Ref<Node> loaded = Resources::load<Node>(rname);
    if (!loaded) return nullptr;
    // Two copies are made ahead on the first use. Only a template that was found is remembered, so
    // a failed path is tried again on the next call; Clear does not empty this dictionary.
    ObjectPool::prepare(loaded, 2);
    mResDict[rname] = loaded;
  }
  const Ref<Node> shown = Show(mResDict.get(rname), pos);
  shown->parent(tRoot);
  shown->localScale(Vec3::one());
  // False means that no return was scheduled here and the caller has to give the node back.
  bAutoRelease = AutoUnspawnAnimation(shown);
  return shown;
}

// What a shooter fires; the order of the pictures decides nothing else.
Ref<Node> EffectManager::ShotOf(QELObjectID shooter) const {
  // Kinds that fire the same shot share a case. A kind that is not listed has no template, and
  // NewArrow then returns none.
  switch (shooter) {
    case BID_ArcherTower:
    case BID_AntiAirTower:
      return archerTowerPrefab;
    case BID_FireBombard:
      return cannonPrefab;
    case BID_VulcanStatue:
      return fireMagicPrefab;
    case BID_JupiterStatue:
      return lightMagicPrefab;
    case BID_BallistaTower:
      return ballistaPrefab;
    case BID_HellTower:
      return hellTowerHitPrefab;
    case BID_GuardianEagle:
      return GuardianEaglePrefab;
    case BID_SlimeTower:
      return SlimeTowerPrefab;
    case BID_PetTower:
      return petTowerAttackPrefab;
    case BID_PetTower2:
      return petTower2AttackPrefab;
    case AID_Archer:
      return archerPrefab;
    case AID_Griffin:
      return fallBombPrefab;
    case AID_Imperian:
      return imperialPrefab;
    case AID_Jakiro:
      return jakiroPrefab;
    case AID_Dragon:
      return dragonPrefab;
    case HID_Athena:
      return athenaShootPrefab;
    case HID_Cleopatra:
    case HID_Hercules:
      return cleopatraShootPrefab;
    default:
      return nullptr;
  }
}

Ref<Node> EffectManager::NewArrow(Vec3 position, QELObjectID objectID) {
  // Asked for before the template is looked up, so the request for the sound does not depend on
  // there being a shot to show.
  QuvMusicManager::instance()->PlayShootFireSE(objectID);
  return Show(ShotOf(objectID), position);
}

Ref<Node> EffectManager::NewArrow(Vec3 position, QELObjectID objectID, QELObject* /*tgt*/) {
  return NewArrow(position, objectID);
}

void EffectManager::Clear() {
  // The templates are forgotten along with the textures, so the next MagicEffect call for an id
  // goes through loading again and refills both.
  dicMagicEffectObj.clear();
  ClearMaterialTextures();
  ClearEffectGameObjects();
}

void EffectManager::onWake() {
  if (*live<EffectManager>) {
    // A second component leaves before it touches the pool, so the first one stays registered and
    // keeps its stock.
    ZVTools::ZVGdb::L("EffectManager is singleton, please add the script only once!");
    return;
  }
  *live<EffectManager> = this;
  // Has to come before Prepare, or the fresh stock would be thrown away.
  ObjectPool::clear();
  Prepare();
}

// So many as a usual battle needs at once.
void EffectManager::Prepare() {
  using Originals = std::vector<Ref<Node>>;
  // Each entry pairs a number of copies with the templates that get it: archerPrefab has six
  // ready, dragonPrefab three, healPrefab one.
  const std::pair<int, Originals> stocks[] = {
      {6,
       {archerPrefab, GuardianEaglePrefab, SlimeTowerPrefab, HitBuilding, Dead,
        lightingMagicPrefab}},
      {3, {cleopatraShootPrefab, dragonPrefab, healMagicPregab, fallHitPrefab, rebornPrefab}},
      {2,
       {SelectGold,
        SelectFood,
        LootGold,
        LootFood,
        LootHonor,
        LootIron,
        archerTowerPrefab,
        ballistaPrefab,
        imperialPrefab,
        cannonPrefab,
        fallBombPrefab,
        fireMagicPrefab,
        lightMagicPrefab,
        antiAitPrefab,
        hellTowerHitPrefab,
        stonebowlerPrefab,
        rockFallShoot,
        petTowerHitPrefab,
        petTowerAttackPrefab,
        petTower2AttackPrefab,
        petTower2HitPrefab}},
      {1,
       {BuildBroke, UpdateComplete, cfxFastBuild, DestoryFire, PutDown, BombStartEffect,
        BombHitEffect, healPrefab, TrojanExplosion, lightHit, attackHero03, hellTowerHit,
        jakiroPrefab, athenaShootPrefab}}};
  for (const auto& [count, originals] : stocks) {
    for (const Ref<Node>& original : originals) ObjectPool::prepare(original, count);
  }
  for (const auto* effects : {&attackEffects, &petTowerEffects}) {
    for (const Ref<AEffect>& effect : *effects) {
      // These templates carry their own number, 2 unless it was set otherwise.
      if (effect) ObjectPool::prepare(&effect->node(), effect->cachedNumber);
    }
  }
}

void EffectManager::onStart() { SetEffectRoot(); }

void EffectManager::SetEffectRoot() {
  Node* scene = Scene::find(cSceneRoot);
  // An existing root is looked for first, so that repeated calls from onStart and MagicEffect
  // share one node under the scene root.
  mGoMagicRoot = scene ? scene->find(cMagicCfxRoot) : nullptr;
  if (!mGoMagicRoot) mGoMagicRoot = Node::create(cMagicCfxRoot, scene);
  mGoMagicRoot->active(true);
}

void EffectManager::LoadMaterialTextures(const std::vector<Ref<Material>>& mats) {
  for (const Ref<Material>& material : mats) {
    // Keeps each material in the list once, however many spells use it.
    if (std::ranges::find(mMats, material) != mMats.end()) continue;
    if (!material->texture) {
      // A material named Fire would be looked up as Magic/Textures/Fire.
      material->texture =
          Resources::load<Texture>(std::string(MagicEffectUrl) + MagicTextures + material->name);
    }
    mMats.push_back(material);
  }
}

void EffectManager::ClearMaterialTextures() {
  for (const Ref<Material>& material : mMats) {
    if (material && material->texture) {
      // The material lets go of the texture before it is unloaded, so it is not left pointing at
      // it.
      std::exchange(material->texture, nullptr)->unload();
    }
  }
  // Without this, LoadMaterialTextures would take these materials for known ones, skip them and
  // leave them with no texture.
  mMats.clear();
  Asset::unloadUnused();
}

void EffectManager::ClearEffectGameObjects() {
  if (!mGoMagicRoot) return;
  // Stays off until SetEffectRoot switches it on again. The effects below are destroyed, not given
  // back to the pool.
  mGoMagicRoot->active(false);
  for (Node* effect : mGoMagicRoot->children()) effect->destroy();
}

bool EffectManager::AutoUnspawnAnimation(Node* go) {
  const auto* player = go->get<ClipPlayer>();
  // Waits for the length of the clip, so a clip of 2.5 seconds is returned after 2.5; a player
  // without a clip gets one second.
  if (player) run(GiveBackAfter(go, player->clip ? player->clip->length() : 1));
  return player;
}

Routine EffectManager::GiveBackAfter(Ref<Node> effect, float time) {
  co_await seconds(time);
  ObjectPool::giveBack(effect);
}

DESCRIBE(EffectManager::LegacyPetEffects) { FIELDS(pfbHawkSkill); }
