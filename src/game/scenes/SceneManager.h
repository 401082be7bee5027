// Owns the scene objects of one game mode: makes them from saved records, gives them unique ids,
// finds them again, and answers who can hit whom. The camera holds one manager for each mode and
// passes presses and drags to the active one.
//
// Every walk follows the order of the dictionaries, which battles repeat on every machine. Its
// source is split by theme: the registry itself, _Pets, _Targets, _Storages.
#pragma once

#include "engine/object/Component.h"
#include "game/map/MapPos.h"

class AlchemyFactory;
class Army;
class AttackComponent;
class DarkOilFactory;
class Defence;
class EmpireCastle;
class Hero;
class MilitaryCamp;
class Node;
class QELAvatar;
class QELBuilding;
class QELObject;
class RallyPoint;
class Shrine;
class TownCenter;
enum ArmyType : int;
enum QELObjectID : int;
enum Resource : int;
struct ObjectData;
struct PlayerData;
struct ResourceGaragePacker;
namespace QelPet {
class UIQelPet;
struct DefensePet;
struct PetItem;
}  // namespace QelPet
namespace ZVTools {
class DungeonCastle;
}

enum class GemEventType : int {  // which operation waits until gems have bought its resources
  None = 0,
  Build = 1,
  Upgrade = 2,
  Train = 3,
  Research = 4,
  FreeUp = 5,
  FindOpponent = 6,
  Repair = 7,
  RepairAll = 8
};

using GemExchangeResDelegate = Delegate<void(Resource resource, int gemNum, int resourceNum)>;

class SceneManager : public Component {
 public:
  using ObjectDict = Dictionary<int, Ref<QELObject>>;  // by unique id
  using Objects = std::vector<Ref<QELObject>>;

  static constexpr int POTENTIAL_TARGET_MAX = 3;
  static constexpr int FARMER_COUNT = 6;
  static constexpr float NOTICE_RANGE = 5;       // in which an attacked unit alerts the others
  static constexpr int AVATAR_UID_MIN = 100000;  // units lie above it, buildings below
  static constexpr int RALLY_POINT_UID_MIN = 50000;

  Ref<Node> vipShip;  // may be none
  Ref<Node> root;     // of everything that is created
  GemExchangeResDelegate gemExchangeResDelegate;

  virtual Ref<Node> Selected() const;
  virtual void Selected(Node* object);
  void onWake() override;
  virtual void OnCreate(const std::vector<std::shared_ptr<ObjectData>>& records);
  virtual void LateOnCreate();
  virtual void RevertBuilding();
  // Points are places on the ground.
  virtual void OnPress(Node* object, Vec3 point) = 0;
  virtual void OnContinuePress(Node* object, Vec3 point);
  virtual void OnRelease();
  virtual bool OnDrag(Node* object, Vec3 point);  // false lets the camera pan
  virtual void AttachStateMachine(QELObject* object) = 0;
  virtual void Enter();
  virtual void Exit();
  virtual void FindOpponent();
  virtual void EventGemExchangeRes(Resource resource, int gemNum, int resourceNum);
  virtual void OnSupportCall(int armyID, int level, int count, Vec3 origin, bool friendly);
  virtual void AddBuildToDict(QELBuilding* building);
  virtual void AttachHomeStateMachine(QELObject* object);
  virtual bool InPetBossMode() const;
  virtual void AddBattlePetCount();

  // Making and removing objects.
  Ref<QELObject> OnCreate(const std::shared_ptr<ObjectData>& record);
  Ref<QELObject> OnCreate(const std::shared_ptr<ObjectData>& record, QELObject* prefab);
  Ref<QELObject> OnCreate(int objectID, const MapPos& cell);  // a new building, to be placed
  Ref<Node> OnCreate(int objectID, int level);                // a copy for show
  void ConfirmCreateBuilding(QELObject* building);
  void DestroyObject(QELObject* object);
  int PromiseBuildUid() { return ++refUID_Building; }  // for a building that comes later
  Ref<QELObject> GetPrefab(int objectID, int level);
  Ref<QELObject> GetPrefab(const ObjectData& record, int level);
  Ref<Node> GetPetPrefab(int objectID, int level);
  void CreateFarmer();
  Ref<QELBuilding> GetFarmerTarget();
  void CreateDefensePets(bool isPlayer);
  Ref<QELObject> OnCreateDefensePet(QELBuilding* building,
                                    const std::shared_ptr<QelPet::PetItem>& pet, bool isPlayer);
  Ref<QELObject> OnCreateDefensePet(QELBuilding* building, const QelPet::DefensePet& post,
                                    bool isPlayer);
  int GetBattlePetUid(bool friendly, int objectID, bool follow);
  void RecordHeroUids();
  void Clear();

  // Finding them.
  ObjectDict& GetDictFromType(int objectID, bool friendly);
  Ref<QELObject> GetObjectFromID(int uid, bool isNpc);
  Objects GetObjectsFromType(int objectID, bool friendly);
  Objects GetBuilding(int objectID);
  int GetBuildingCount(int objectID);
  std::vector<Ref<QELBuilding>> GetBuildingList();
  std::vector<Ref<QELBuilding>> GetBattleBuildingList();
  std::vector<Ref<QELBuilding>> GetUnBattleBuildingList();
  std::vector<Ref<QELAvatar>> GetAvatarList();
  std::vector<Ref<QELAvatar>> GetArmyList();
  std::vector<Ref<QELAvatar>> GetEnemyArmyList();
  Dictionary<QELObjectID, int> GetBuildingOverview();
  Ref<TownCenter> townCenter();
  Ref<EmpireCastle> empireCastle();
  Ref<Shrine> shrine();
  Ref<AlchemyFactory> alchemyFactory();
  Ref<::DarkOilFactory> DarkOilFactory();
  std::vector<Ref<MilitaryCamp>> militaryCampList();
  bool IsRealReplay() const;
  ObjectDict& RealArmyDict();       // of the attacker
  ObjectDict& RealEnemyArmyDict();  // of the base
  ObjectDict& AttackDict() { return RealArmyDict(); }
  ObjectDict& DefenseDict() { return RealEnemyArmyDict(); }
  ObjectDict& npcDict() { return mDictNpc; }
  ObjectDict& Walls() { return mDictWall; }
  bool createBuildingFromUI() const { return mCreateBuildingFromUI; }
  void UpdateButtonDownPos(Vec3 point);

  // Whom to attack. Distances are squared and on the ground.
  static bool IsTargetCanBeAttack(QELObject* object);
  Ref<QELObject> GetTarget(Defence* tower);
  Objects GetTargets(Defence* tower, int count);
  int Compare(const Ref<QELObject>& a, const Ref<QELObject>& b) const;
  Ref<QELObject> GetTarget(EmpireCastle* castle);
  Ref<QELObject> GetTarget(ZVTools::DungeonCastle* castle);
  Ref<QELObject> GetTarget(RallyPoint* rally, Hero* hero);
  Objects GetTargets(RallyPoint* rally, Hero* hero);
  Objects GetPotentialTargetList(Army* army);
  void GetPotentialTargetHelper(const ObjectDict& dict, Objects& list, Army* army);
  void GetCustomFavoriteTypes(AttackComponent* attack, Objects& list, bool isFriend);
  int SortTargetCompare(const Ref<QELObject>& a, const Ref<QELObject>& b) const;
  void TellFlamenReseek(Army* army);
  void TellArmyToAttackEnemy(Vec3 position);
  Objects GetAreaAttackTargetList(QELObject* owner, Vec3 position, float range);
  Objects GetAreaAttackTargetList(Vec3 position, float range);
  Objects GetAreaTargetsV2(QELObject* tower, Vec3 position, float range, ArmyType armyType);
  Objects GetAreaTargetsByDict(const ObjectDict& dict, Vec3 position, float range);
  Objects GetFriendTargets(Army* owner, Vec3 position, float range);
  Objects GetPetsByDict(const ObjectDict& dict, Vec3 position, float range);
  Objects GetAttackPets(Army* owner, Vec3 position, float range);
  Objects GetFriendPets(Army* owner, Vec3 position, float range);
  Objects GetArmysByDict(const ObjectDict& dict, Vec3 position, float range);
  Objects GetFriendArmys(Army* owner, Vec3 position, float range);
  Objects GetTargetPetsInBossMode(QelPet::UIQelPet* pet);

  // Shows the player's resources lying in the storages.
  void AssignResourceToStorages(Resource resource, int count, bool isAssignVault);
  void InitResourceStorages(Resource resource);  // empties them
  void AssignResourceHelper(const ResourceGaragePacker& share, int amount);
  static int SortWithCapacityMax(const ResourceGaragePacker& a, const ResourceGaragePacker& b);

 protected:
  friend struct BuildingKind;  // says which of the dictionaries keeps a building

  void ClearHelper(ObjectDict& dict);  // destroys what is in it
  // The three that come first for mArmy.
  void KeepBest(Objects& list) const;
  Ref<QELObject> NearestToAccompany(const ObjectDict& dict, const Army& healer) const;
  ObjectDict& SideOf(const Army& unit, bool own);
  int NewUid(const ObjectData& record);
  bool Register(QELObject& object, const ObjectData& record);
  template <class T>
  Ref<T> firstOf(Ref<T>& cached, int objectID);                    // among mDictOther
  static Dictionary<QELObjectID, Ref<QELObject>>& mDictPrefabs();  // shared by all managers

  GemEventType mEventType = GemEventType::None;
  Ref<Node> mSelected;
  MapPos mOrginalSelectPos;            // cell below the last press
  bool mCreateBuildingFromUI = false;  // a building of the shop is not yet confirmed
  Ref<Army> mArmy;                     // whose candidates are being sorted
  std::shared_ptr<PlayerData> mPlayerData, mOpponentData;
  // One for each kind of object.
  ObjectDict mDictHut, mDictResource, mDictDefense, mDictWall, mDictOther, mDictArmy, mDictNpc,
      mDictEnemyArmy, mDictNatural, mDictDecoration, mDictTrap, mDictRallyPoint, mDictDefensePost,
      mDictBattleArmy, mDictBattleEnemyArmy, mDictMagic;
  Ref<TownCenter> mTownCenter;
  Ref<EmpireCastle> mEmpireCastle;
  Ref<Shrine> mShrine;
  Ref<AlchemyFactory> mAlchemyFactory;
  Ref<::DarkOilFactory> mDarkOilFactory;
  int refUID_Building = 0;             // the highest so far
  int refUID_Avatar = AVATAR_UID_MIN;  // the last one given
  Vec3 compareDefPos;                  // of the tower whose targets are being sorted
  DESCRIBED(SceneManager)
};
