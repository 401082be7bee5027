// A wall. It looks as its neighbours demand, and offers the next one when it has been put down.
// With a rune it holds out longer and hurts whoever hits it. When one falls, troops that were after
// walls look for new targets.
#pragma once

#include "game/buildings/QELBuilding.h"
#include "game/map/Direct.h"

class QELAvatar;
class Routine;
class SpriteAnimator;
class WallAnim;
namespace QuvData {
struct WallRuneData;
}

// What a wall shows: it stands alone, or goes on to the right (up the screen), to the left, or
// both. E: within a straight line.
enum class WallDirect : int { Center = 0, DirR = 1, DirRE = 2, DirL = 3, DirLE = 4, DirRL = 5 };

// From the gameplay settings.
struct Wall_TrojansCnf {
  int FixedTrojansChangedTarget = 0;
  int DontChangeOtherTrojansTarget = 0;  // above 0, others of them keep the walls they attack
  DESCRIBED(Wall_TrojansCnf)
};

class Wall : public QELBuilding {
 public:
  using TrojansCnf = Wall_TrojansCnf;

  // Fire on the walls: two clips for lines of either direction, particles for the rest.
  Array<Ref<SpriteAnimator>> qk2dAnimBalefiles;
  Ref<Particles> cfxBalefire;
  Array<Color> balefireColors;  // by level, like offsets
  Vec3 orgPos;
  Array<Vec3> offsets;

  void onWake() override;
  void Clear() override;
  using QELBuilding::Init;
  void Init(const std::shared_ptr<ObjectData>& data) override;
  void StateAttacked(AttackMsg* message) override;
  void StateDestory(int senderID) override;
  void StateReplayDestroy(QELMessage* message) override;
  bool CanBeAttack() const override;
  void Build(const MapPos& leftTop) override;
  void ConfirmBuild() override;
  void CancelBuild() override;
  void CompleteUpgrade() override;
  void Select() override;
  void Move(const MapPos& delta) override;
  void CancelMove() override;
  void CompleteMove() override;
  QELBuilding::OperateList OperateCodes() override;
  std::string BuildName() const override;
  bool IsObstacle() const override { return mIsObstacle; }
  bool NotWalkable() const override { return true; }
  int ObstacleCost() const override { return mIsObstacle ? 99999999 : 100; }

  // Which way it faces, from the walls around it.
  void InitWallDirect();
  void UpdateCurWallDirect();        // and of its neighbours
  void UpdateCurAndOldWallDirect();  // and of those that it has left
  void UpdateSurround(const MapPos& pos);
  void UpdateSurround(const MapPos& pos, Direct direct);
  void UpdateDirect(WallDirect direct);  // only shows it
  void CalculateCorners();
  int Corners() const;
  WallDirect direction() const { return mOldDirect; }  // as its neighbours demand

  const std::shared_ptr<QuvData::WallRuneData>& RuneData() const { return mRuneData; }
  void RuneData(const std::shared_ptr<QuvData::WallRuneData>& rune);
  void OnUpgradeRuneReceived(const std::shared_ptr<QuvData::WallRuneData>& rune);

  void SetObstacle();  // from now on nobody can attack it
  void SetObstacleAppearance();

  // False when there is nothing to burn. Seconds.
  bool StartTorch(float duration);  // only on corners
  bool StartBalefire(float duration, float lastScale);
  void ClearBalefire();
  void SetBaleFireOffset();
  void SetBaleFireMaterials();

 private:
  Routine LaterClearBalefire(float seconds);
  void TakeAttackers(const std::function<bool(const QELAvatar&)>& counts);
  void LeaveCrossingMap();

  Ref<WallAnim> mWallAnim;
  int xNum = 0, yNum = 0;  // walls beside it in its row, and in its column
  WallDirect mOldDirect = WallDirect::Center;
  std::shared_ptr<QuvData::WallRuneData> mRuneData;  // none without a rune
  bool mIsObstacle = false;
  DESCRIBED(Wall)
};
