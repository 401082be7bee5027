// Everything that walks: troops, heroes, pets, villagers. It follows the path that the path finder
// made, jumps over walls, and can be thrown, stunned, weakened or frozen. Whom it attacks is left
// to the classes below it. In battles it lives on the fixed steps, elsewhere on the frames.
//
// Its source is split by theme: walking itself, _States, _Walls.
#pragma once

#include "game/objects/ArmyType.h"
#include "game/objects/QELObject.h"

class AnimControl;
class Material;
class Node;
class Renderer;
enum class AnimationType : int;
struct MapPos;
struct ObjectData;

// Leaves axes out when it measures the way to a point.
struct QELAvatar_QelConstraints {
  bool Online = false;
  Vec3 freezePosition{0, 1, 0}, freezeRotation, freezeOffset;  // an axis with 1 is left out

  bool NeedFreeze(Vec3 current, Vec3 destination) const;
  Vec3 ScalePosition(Vec3 current, Vec3 destination) const;
  Vec3 ScaleRotation(Vec3 current, Vec3 destination) const;
  DESCRIBED(QELAvatar_QelConstraints)
};

// Where a unit that stands on a wall gets off it in one direction.
struct QELAvatar_TakeoffDef {
  Vec3 offPos;
  int offWeight = 0;  // wall cells on the way
  bool bFound = false;
  DESCRIBED(QELAvatar_TakeoffDef)
};

// From the gameplay settings.
struct QELAvatar_TakeoffConf {
  int canTakeoffTheWall = -1;
  DESCRIBED(QELAvatar_TakeoffConf)
};

class QELAvatar : public QELObject {
 public:
  using QelConstraints = QELAvatar_QelConstraints;
  using TakeoffDef = QELAvatar_TakeoffDef;
  using TakeoffConf = QELAvatar_TakeoffConf;

  static constexpr float JUMP_DIS = 1.5f;          // length of a jump over a wall
  static constexpr float JUMP_DECTECT_DIS = 0.1f;  // how far ahead a wall is seen

  Ref<Renderer> meshRender;              // its material follows the level
  std::vector<Ref<Material>> levelMats;  // by level
  QelConstraints constraints;
  bool mReseekCauseWallDestory = false;  // read and cleared by troops in replays

  void onWake() override;
  void onDestroy() override;
  void InitWithPredefinedData() override;
  using QELObject::Init;
  void Init(const std::shared_ptr<ObjectData>& data) override;
  Vec3 GetAttackPosition(QELObject* attacker, const MapPos& start) override;  // its own place
  void StateSeek() override;
  void StateDestory(int senderID) override;
  void StateReplayDestroy(QELMessage* message) override;
  void StateSpring(int senderID) override;
  void StateStun(int senderID) override;

  void onFrame() override;
  void onStep() override;
  virtual void StateMove();  // one step along the path
  virtual void OnChangedDir(Vec3 dir);
  virtual void AsyncHideAvatar();
  virtual void TraceSeek();  // asks for a new path to the target
  virtual void ArriveAtDestination();
  virtual void UpdateLevelMaterial();
  virtual bool ShowDeadEffect() const;

  void TraceSeek(QELObject* target);
  void HideAvatar();
  void ClearMaterials();
  Vec3 LastValidPos() const;
  bool StandInBuilding(Vec3 pos) const;

  // Thrown off the field by a spring.
  void StartSpring(int senderID);
  void UpdateSpring();
  void StopSpring();
  void StartStun(int senderID);
  void UpdateStun();
  void StonebowlerDamage(int senderID);
  void StateWeakMode(int senderID);
  void UpdateWeakMode();
  void StateFroze();

  void JumpThroughWall(float moveStep);
  void StopJump();
  static float JumpHeight(float dis);
  Vec3 TakeoffWall();  // where it lands when it stands on a wall
  TakeoffDef GetTakeoffPos(const MapPos& direction, int len);

  Ref<AnimControl> anim() const { return mAnim; }
  bool throughWall() const { return mThroughWall; }
  void throughWall(bool through) { mThroughWall = through; }
  bool CanUnderground() const { return mCanUnderGrd; }
  void CanUnderground(bool can) { mCanUnderGrd = can; }
  ArmyType armyType() const { return mArmyType; }
  float MoveSpeed() const { return mMovementSpeed; }
  void MoveSpeed(float speed) { mMovementSpeed = speed; }  // in cells for buildings a second
  Vec3 SearchPos() const { return mSearchPos; }

 protected:
  void Tell(QELMessageID message);  // itself
  void Face(Vec3 direction);
  void Show(AnimationType action);
  float StepTime() const;  // of the steps that drive it
  void AskForPath(const std::vector<Ref<QELObject>>& targets, bool immediately = false);

  Ref<Node> mRoot;  // the body, which is lifted in jumps
  Ref<Node> mShadow;
  Ref<AnimControl> mAnim;
  float mMovementSpeed = 0;
  ArmyType mArmyType = AT_Ground;
  std::shared_ptr<std::vector<Vec3>> mPathList;  // none while it has no path
  Vec3 mDir;
  int mPathIndex = 0;  // the point it walks to
  bool mThroughWall = false;
  float mJumpDis = 0;  // walked in the present jump
  bool mStartJump = false;
  bool mNeedFixedUpdate = false;
  Vec3 mNextPos{10000, 10000, 10000};  // first point of the last path
  bool mNeedTrace = false;             // look where the moving target has gone
  Vec3 mValidPos;                      // the last place outside walls
  int mTargetCounter = 5;              // steps since the last target of a replay
  bool mCanUnderGrd = false;           // walks below walls
  static TakeoffConf* sOffCnf();       // read once
  Vec3 mSearchPos;                     // where it stood when it asked for a path
  Vec3 mSpringDir;
  int mSpringCnt = 0;
  bool mInitCached = false;
  int mCachedAtkVal = 0;  // of attacks before it was weakened
  bool mInWeakMode = false;
  float mDuration = 0, mElapseTime = 0;  // seconds of being stunned or weak

 private:
  bool FetchPath();
  void AdjustReplayedPath();
  void Walk(Vec3 direction, Vec3 way, float length);
  void PlayDeadEffect();
  void FlyToViewer();
  void LiftBody(float height);
  DESCRIBED(QELAvatar)
};
