// Hands a building's contents to the attacker, hit by hit: each hit takes the share of the robbable
// amount that its damage has of all hit points, the last one takes the rest. It moves the resource
// between the players and tells the counters, the HUD, the achievements and the record.
#pragma once

#include "engine/object/Component.h"
#include "game/player/Resource.h"

class BattleSceneManager;
class ObjectAnim;
class Particles;
class StorageAnim;
class TownCenter;
class Vault;
struct PlayerData;

class ResourceRobComponent : public Component {
 public:
  void Init(Resource resource, int totalRobCount, int totalHP, ObjectAnim* anim);
  int Robbed(int curHP, int damage);  // gives what the hit took; curHP is what it left
  void Clear();
  int robCount() const { return mTotalRobCount; }

 private:
  int Take(int curHP, int damage);
  void TakeGold(int taken, int gained);
  void TakeFood(int taken, int gained);
  void ShowRest();
  void ShowLoot();
  // What the defender gets back.
  int returnResourceInWorldBattle(Resource resource, int plunderedNum);
  void returnResourceByVault(Resource resource, int plunderedNum);
  bool GiveBack(Resource resource, int amount);  // only gold and food

  int mTotalRobCount = 0;
  int mCanRobCount = 0;  // of it, what is left
  int mTotalHP = 0;
  Ref<StorageAnim> mAnim;            // none for buildings that do not show how full they are
  Ref<BattleSceneManager> mManager;  // none outside attacks: then nothing is robbed
  Resource mRobResource = RESOURCE_Gold;
  std::shared_ptr<PlayerData> mOpponentData;  // the defender
  int mAccumDamage = 0;                       // too little so far to take anything
  bool mIsEmpireChallenge = false;
  Ref<Particles> mLootEffect;
  Ref<TownCenter> townCenter;
  Ref<Vault> vault;
  DESCRIBED(ResourceRobComponent)
};
