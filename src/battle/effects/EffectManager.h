// Makes everything that is shown briefly, from the dust of a new building to the projectiles of a
// battle, out of pools that are filled when the scene wakes. Nothing here changes a battle, except
// that the template of a shot decides how it flies and so when it hits.
#pragma once

#include "battle/effects/AEffect.h"
#include "engine/object/Component.h"
#include "game/objects/QELObjectID.h"

class Material;
class Node;
class Particles;
class QELObject;

class EffectManager : public Component {
 public:
  struct LegacyPetEffects {
    Ref<Node> pfbHawkSkill;
    DESCRIBED(LegacyPetEffects)
  };

  static constexpr const char* MagicEffectUrl = "Magic/";
  static constexpr const char* MagicTextures = "Textures/";
  static constexpr const char* cSceneRoot = "SceneRoot";
  static constexpr const char* cMagicCfxRoot = "MagicCfx";
  static constexpr const char* CCfxAttackRange = "Cfx/CfxAttackRange";

  static Ref<EffectManager> instance();

  // Templates.
  Ref<Node> UpdateComplete, cfxFastBuild, DestoryFire, BuildBroke, PutDown;
  Ref<Node> SelectGold, SelectFood;
  Ref<Node> LootGold, LootFood, LootHonor, LootIron;
  Ref<Node> BombStartEffect, BombHitEffect;
  float EffectScale = 2;    // of effects on buildings
  float EffectYOffset = 1;  // how far below the place some of them appear
  Ref<Node> archerPrefab, archerTowerPrefab, ballistaPrefab, cannonPrefab, imperialPrefab;
  Ref<Node> fallBombPrefab, fireMagicPrefab, lightMagicPrefab, antiAitPrefab, healPrefab;
  Ref<Node> jakiroPrefab, athenaShootPrefab, hellTowerHitPrefab, GuardianEaglePrefab;
  Ref<Node> cleopatraShootPrefab, SlimeTowerPrefab, dragonPrefab;
  Ref<Node> TrojanExplosion, HitBuilding, Dead;
  Ref<Node> lightHit, attackHero03, hellTowerHit, fallHitPrefab;
  Ref<Node> lightingMagicPrefab, healMagicPregab, rebornPrefab, stonebowlerPrefab;
  Ref<Node> petTowerAttackPrefab, petTowerHitPrefab, rockFallShoot;
  Ref<Node> petTower2AttackPrefab, petTower2HitPrefab;
  std::vector<Ref<AEffect>> attackEffects, petTowerEffects;
  LegacyPetEffects petEffects;
  // Shown by buildings that carry the item, two and three cells wide.
  Ref<Node> IconGroundThorn, GroundThorn2x2, GroundThorn3x3;

  // On buildings. The scale is the width in cells.
  void EffectCompleteUpgrade(Vec3 position, int scale);
  void EffectFastBuild(Vec3 position, int scale);
  void EffectDestory(Vec3 position, int scale);
  void EffectPutDown(Vec3 position, int scale);
  void EffectSelectGold(Vec3 position, int buildID);  // one at a time for a building
  void EffectSelectFood(Vec3 position, int buildID);

  // In battles. Without a template nothing is shown and the result is none.
  void EffectTrojanExplosion(Vec3 position);
  void EffectHitBuilding(Vec3 position);
  void EffectDead(Vec3 position);
  void EffectBombStart(Vec3 position);
  void EffectBombHit(Vec3 position);
  void EffectTowerHit(Node* pfb, Vec3 pos);  // without a template, the bomb's hit
  void EffectHeal(Vec3 position, float scale);
  Ref<Particles> EffectLootGold(Vec3 position);
  Ref<Particles> EffectLootFood(Vec3 position);
  Ref<Particles> EffectLootHonor(Vec3 position);
  Ref<Particles> EffectLootIron(Vec3 position);
  void UnSpawnLootObject(Node* go);
  void ShowBriefly(const Ref<Particles>& effect);            // takes it back a little later
  Ref<Node> HitEffect(Vec3 position, QELObjectID objectID);  // by the kind of the shooter
  void HeroHitEffect(Vec3 position, QELObjectID objectID);
  Ref<Node> LightingMagicEffect(Vec3 position);
  Ref<Node> HealMagicEffect(Vec3 position);
  Ref<Node> MagicEffect(Vec3 position, QELObjectID id);
  Ref<Node> MagicEffect(Vec3 position, QELObjectID id, const std::vector<Ref<Material>>& mats);
  void FallHitEffect(Vec3 position);
  void RebornEffect(Vec3 position);
  Ref<Node> HawkSkillEffect(Vec3 pos);
  Ref<AEffect> NewAttackEffect(QELObject* tgt, Node* atkRoot, AEffect::AtkType type);
  Ref<AEffect> GetDefenseProductiveEffect(const std::string& name);  // the template
  Ref<AEffect> NewDefenseProductiveEffect(const std::string& name, Node* atkRoot);
  // An effect by its resource path. It goes back to the pool by itself when bAutoRelease is set.
  Ref<Node> PlayResSpawnEffect(const std::string& rname, Node* tRoot, Vec3 pos, bool& bAutoRelease);

  // The projectile of a shooter, with its sound; none for kinds that do not shoot.
  Ref<Node> NewArrow(Vec3 position, QELObjectID objectID);
  Ref<Node> NewArrow(Vec3 position, QELObjectID objectID, QELObject* tgt);

  void Clear();  // after a battle

  void onWake() override;
  void onStart() override;

 private:
  struct BuildingSparkle {
    int buildID = 0;
    double end = 0;
  };

  void Sparkle(const Ref<Node>& original, Vec3 position, const std::string& sound, int buildID,
               BuildingSparkle& last);
  void Prepare();
  static Ref<Node> Show(const Ref<Node>& original, Vec3 position);
  static Ref<AEffect> Attach(const Ref<AEffect>& original, Node* root);
  Ref<Node> ShotOf(QELObjectID shooter) const;
  Routine GiveBackAfter(Ref<Node> effect, float time);
  static Ref<Particles> Loot(const Ref<Node>& original, Vec3 position);
  Routine TakeBack(Ref<Particles> effect);
  void OnBuilding(const Ref<Node>& original, Vec3 position, int width, const std::string& sound);
  void SetEffectRoot();
  void LoadMaterialTextures(const std::vector<Ref<Material>>& mats);
  void ClearMaterialTextures();
  void ClearEffectGameObjects();
  bool AutoUnspawnAnimation(Node* go);

  BuildingSparkle goldSparkle_, foodSparkle_;
  Dictionary<QELObjectID, Ref<Node>> dicMagicEffectObj;  // templates of spells loaded so far
  std::vector<Ref<Material>> mMats;                      // whose textures were loaded here
  Ref<Node> mGoMagicRoot;
  Dictionary<std::string, Ref<Node>> mResDict;
  DESCRIBED(EffectManager)
};
