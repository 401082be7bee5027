// Every building, trap, decoration and obstacle of a base. It ties a saved record to a place on
// the map, is selected, moved, built and upgraded there, and is attacked in battles. The kinds of
// buildings derive from it; costs, builders and refunds are the scene manager's business.
//
// Its source is split by theme: the building itself, _Place, _Upgrade, _Operate, _Points.
#pragma once

#include "config/buildings/ProType.h"
#include "core/patterns/QelObserverProxy.h"
#include "game/map/MapPos.h"
#include "game/objects/QELObject.h"

class BriefInfo;
class BuildOrNot;
class BuildSceneManager;
class ClipPlayer;
class Material;
class Node;
class ObjectAnim;
class Particles;
class Routine;
class Sprite2D;
class StateAnimator;
class TargetArrow;
class UpgradeBar;
enum BuildingOperate_OperateType : int;
struct AttackMsg;
struct BuildingData;
struct ObjectData;
struct TargetPoint;
struct ZVSharedMatRef;
namespace Conf {
struct AccelerateData;
struct BuildingConf;
struct BuildingUpgradeConf;
}  // namespace Conf
namespace QuvData {
struct BattleBuffData;
struct EquipDefenseItem;
}  // namespace QuvData
namespace ZVTools {
class GoLaterHideHelper;
}

enum class QELBuilding_OperateState : int {
  None = 0,
  Static = 1,
  Selected = 2,
  SelectedAfterMoved = 3,
  Moved = 4  // being placed or dragged
};

class QELBuilding : public QELObject, public Gof::IQelObserverEx {
 public:
  using OperateState = QELBuilding_OperateState;
  // Values of the animator's parameter cArgAnim.
  enum class AnimSk : int { Idle = 0, Scale = 1, Selected = 2, Froze = 3, Exit = 5, Show = 10 };
  enum class ItemDamageSk : int { Attack = 0, Blast = 1 };

  static constexpr float yStaticOffset = 0.01f, yMoveOffset = 0.02f;  // heights
  static constexpr const char* StaticShaderName = "QEL/BuildingStatic";
  static constexpr const char* SelectShaderName = "QEL/BuildingSelect";
  static constexpr const char* MoveShaderName = "QEL/BuildingMove";
  static constexpr const char* MovePlaneShaderName = "QEL/MovePlane";
  static constexpr int INNER_WEIGHT = 0, OUTER_WEIGHT = 100;  // of attack points
  static constexpr const char* cArgAnim = "anim";

  Ref<Node> buildingRoot;  // the model
  Ref<Node> movePlane;     // the coloured plate below a building that is moved
  Ref<Node> moveArrows;
  Ref<Node> buildingBG;                            // the ground plate
  Ref<Node> attackRanageBG;                        // of defences
  int mWidth = 0, mHeight = 0;                     // in cells for buildings
  int mColliderWidth = 0, mColliderHeight = 0;     // in cells for units
  int mColliderCenterX = 0, mColliderCenterY = 0;  // from the middle, in cells for units

  // The equipped defence item has changed.
  void OnDataChanged(const Value& sub) override;
  virtual MapRect PatrolRect() const;  // where patrols do not go
  virtual int sellPrice() const;
  void onWake() override;
  void onStart() override;
  void onFrame() override;
  void Clear() override;
  virtual void Reset();  // when its scene is entered again
  using QELObject::Init;
  void Init(const std::shared_ptr<ObjectData>& data) override;  // takes a BuildingData
  void InitWithPredefinedData() override;
  void InitRect(const MapPos& leftTop);
  Vec3 GetAttackPosition(QELObject* attacker, const MapPos& start) override;
  // The cell for units from which a villager or a worker comes and goes.
  virtual MapPos GetBuildPosition(int objectID);

  void StateIdle() override;
  virtual void StateUpgrade();
  void StateAttacked(AttackMsg* message) override;
  void StateDestory(int senderID) override;
  void StateReplayDestroy(QELMessage* message) override;

  // A new building: its place is sought around a cell, then it is confirmed or dropped.
  virtual void Build(const MapPos& leftTop);
  virtual void ConfirmBuild();
  virtual void ConfirmBuildPost();
  virtual void CancelBuild();
  virtual void Upgrade();  // starts the time
  virtual void CompleteUpgrade();
  virtual void CancelUpgrade();
  virtual void Select();
  virtual void UnSelect();
  virtual void Move(const MapPos& delta);
  virtual void CancelMove();
  virtual void CompleteMove();
  virtual void Aimed();
  virtual void Sell();

  // A speed-up bought for some time.
  virtual void SetAccState(bool on);
  virtual std::shared_ptr<Conf::AccelerateData> AccData() const;
  virtual void SetAccelerateData(const std::shared_ptr<Conf::AccelerateData>& data);

  // What the HUD offers for this building, gathered anew for each call; may be none.
  using OperateList = std::shared_ptr<std::vector<BuildingOperate_OperateType>>;
  virtual OperateList OperateCodes();
  virtual std::string Intro() const;
  virtual void ReplacedBuildPosition();  // the record holds another place
  virtual std::shared_ptr<Conf::BuildingConf> BuildConf() const;
  virtual std::shared_ptr<Conf::BuildingUpgradeConf> BuildUpgradeConf() const;
  virtual std::string BuildName() const;  // with the level
  virtual void CheckTargetStealth();      // drops a target that it cannot see
  virtual bool IsObstacle() const;
  virtual bool NotWalkable() const;
  virtual int ObstacleCost() const;

  void AddBattleBuff(const std::shared_ptr<QuvData::BattleBuffData>& buff) override;
  void FixedUpdateBattleBuffs() override;

  const std::shared_ptr<::BuildingData>& BuildingData() const { return mBuildingData; }
  const MapRect& BuildingRect() const { return mBuildingRect; }
  const MapRect& ColliderRect() const { return mColliderRect; }  // in cells for units
  const MapRect& OldBuildingRect() const { return mOldBuildingRect; }
  const MapRect& OldColliderRect() const { return mOldColliderRect; }
  MapRect BuildingAreaRect() const;  // one cell more on every side
  MapPos OldBuildingCenter() const;
  const std::vector<Vec3>& corners() const { return mCorners; }
  Ref<ObjectAnim> anim() const { return mAnim; }
  bool Dirty() const { return mSaveToServer && mDirty; }
  void Dirty(bool dirty) { mDirty = dirty; }
  bool IsHide() const { return mIsHide; }
  void IsHide(bool hide) { mIsHide = hide; }
  bool canMove() const { return mCanMove; }
  void canMove(bool can) { mCanMove = can; }
  void SetLevelUp();  // shows the present level
  void FindParticles();

  // Placing and looks.
  OperateState operateState() const { return mOperateState; }
  void operateState(OperateState state);
  void LeaveMap();  // both grids are free again where it stood
  bool volSelected() const { return mVolSelected; }
  void volSelected(bool selected);
  void canPutDown(bool can) { mCanPutDown = can; }
  void CheckBuildingOccupancyArea();
  Ref<BuildOrNot> BuildOrNotUI() const { return mBuildOrNot; }
  void LoadMeshMats();
  void SetFrozeAnim();
  void StopFrozeAnim();
  void PlayBuildAnim(AnimSk anim);
  void PlayBuildAnim(const std::string& state);
  void SetRendererMaterials(Material* material);

  // Upgrades and speed-ups.
  int upgradeLeftTime() const;   // seconds
  int levelByNow() const;        // also when it was finished while its owner fights
  void UpgradeEndsAt(int time);  // an item or the alliance's help has shortened it
  void ShowAccEffect();
  void PlayFastBuildCfx();
  void PlayUpgradeEffect();
  bool CanAccelerate() const;
  Conf::ProType AccType() const { return mAccType; }
  const std::shared_ptr<Conf::AccelerateData>& BaseAccData() const { return mAccData; }
  int CurAccRatio() const;
  int GetAccRatio(int startTime) const;
  bool IsAccInTime(int startTime) const;
  bool HasAcc() const;
  void UpdateAccStatus();
  bool PlayAccParticle(Particles* particles, bool isPlay);

  // Operation codes: each stands for a button of the HUD.
  void InitCodes();
  void ClearCodes();
  void InitBaseCode();
  void InitUpgradeCode();
  void AddOperateCode(BuildingOperate_OperateType code);
  OperateList ClearOperateCodeEx(BuildingOperate_OperateType code);
  void AddLuaOperateCode(BuildingOperate_OperateType code);
  void RemoveLuaOperateCode(BuildingOperate_OperateType code);
  static int ClearOperateCode(int codes, int bit);
  Ref<BuildSceneManager> BuildMgr() const;  // none outside the home base
  void SetDefenseItems();
  void InitPetDefensePost();

  // The defence item that strikes back.
  const std::shared_ptr<QuvData::EquipDefenseItem>& EquipItemData() const { return mItemData; }
  bool IsDefenseItemEffective() const;
  bool IsDefenseItemNeedRepair() const;
  void AutoLoadItemData();
  void SetDefenseItemData(const std::shared_ptr<QuvData::EquipDefenseItem>& item);
  void SetEquipItemAttacks();
  void SetEquipItemBlasts();
  bool SetEquipItemDamages(ItemDamageSk kind);
  void SellDefenseItem();
  void UpdateDefenseItems();  // marks one whose time is over; each frame in the home base
  void RefreshDefenseItemStatus();

  // Where attackers stand and pets patrol.
  static void FindTargetPoint(std::vector<std::shared_ptr<TargetPoint>>& points,
                              const MapPos& leftTop, int width, int height);
  static int SortTargetPointNumCompare(const TargetPoint& a, const TargetPoint& b);
  void UpdateMovePosList();
  void UpdatePatrolPositions();
  MapPos GetPatrolPosition();
  MapPos GetTempPatrolPosition();
  bool IsTargetNeedPatrol(QELObject* target) const;
  void CreateDefensePetInVirtualScene();
  void DeleteDefensePetInVirtualScene();
  bool CheckOneTargetStealth(QELObject* target) const;

 protected:
  // Its name and the room that it takes; every table of buildings names them alike.
  template <class Row>
  void ReadPlace(const Row& row) {
    mName = row.name;
    mUIYOffset = row.uiYOffset;
    mWidth = row.buildingWidth;
    mHeight = row.buildingHeight;
    mColliderWidth = row.colliderWidth;
    mColliderHeight = row.colliderHeight;
  }
  // What is made in the building waits while it is upgraded: so many seconds more or less.
  virtual void Postpone(int /*seconds*/) {}
  void RefreshUpgradeBar();
  // As an attacker is led, except that the pets which guard this building walk around it.
  Vec3 GetGuardedPosition(QELObject* attacker, const MapPos& start);
  void LoadAccelerateItem();
  void AddBlessings();
  void PlaceAt(const MapRect& rect, float height);
  void Register(bool stands);
  void SaveState();
  void Ruin();
  Routine EndHitEffect();
  void ShowOperateState();
  void DrawInFront(bool on);
  void ShowBriefInfo();
  void TintPlate(bool fits);
  void LeadVisitors();
  void TellPlayerLevel();
  void InitBusyCodes();
  void ShowDefenseItem();
  void HideDefenseItem();
  void FindRings();
  void AddCandidates(const std::vector<std::shared_ptr<TargetPoint>>& ring, int centre, int weight,
                     bool reachable);

  Ref<Node> mGoDefenseItem;  // holds the icon and the effect of the defence item
  std::shared_ptr<QuvData::EquipDefenseItem> mItemData;
  Ref<ZVTools::GoLaterHideHelper> mCfxHelper;
  float cfxDuration = 0.7f;
  Ref<Node> mGoIconRoot, mGoTimeOver;
  std::vector<std::shared_ptr<ZVSharedMatRef>> mCachedMats;  // one for each material of the model
  std::shared_ptr<std::vector<MapPos>> mMovePosList;         // for patrols
  Ref<QELObject> mPatrolPet;                                 // in the layout editor
  Ref<Node> buildingCollider;
  std::vector<Ref<ClipPlayer>> flickerAnims;  // of models without an animator
  std::vector<Ref<Sprite2D>> mCachedSpriteRenderers;
  std::shared_ptr<::BuildingData> mBuildingData;
  OperateState mOperateState = OperateState::None;
  MapRect mBuildingRect, mColliderRect;
  MapRect mOldBuildingRect, mOldColliderRect;  // where it was put down last
  Ref<BriefInfo> mBriefInfo;
  Ref<UpgradeBar> mUpgradeBar;
  Ref<BuildOrNot> mBuildOrNot;
  Ref<TargetArrow> mTargetArrow;
  bool mDirty = false;  // the record is to be uploaded
  bool mIsHide = false;
  Ref<ObjectAnim> mAnim;
  std::vector<std::shared_ptr<TargetPoint>> mInnerTargetPointList, mOuterTargetPointList,
      mPotentialPointList;
  bool mCanMove = true;
  bool mVolSelected = false;  // one of several walls that are moved together
  bool mCanPutDown = false;   // they fit where they are
  bool mSaveToServer = true;
  bool inBuildHitEffect = false;
  std::vector<Vec3> mCorners;  // of the collider, in the world
  Conf::ProType mAccType = Conf::ProType::None;
  std::shared_ptr<Conf::AccelerateData> mAccData;
  OperateList mOps;
  Ref<StateAnimator> mBuildAnim;
  mutable std::shared_ptr<Conf::BuildingConf> mBldConf;
  mutable std::shared_ptr<Conf::BuildingUpgradeConf> mBldUpConf;
  DESCRIBED(QELBuilding)
};
