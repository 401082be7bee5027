// The scene managers of all modes without a battle: the home base, visits, the layout editor, the
// wonder map. They select objects, and count what the player can take into a battle.
#pragma once

#include "game/scenes/SceneManager.h"

class Node;
class QELObject;
enum QELObjectID : int;

class LowLimitSceneManager : public SceneManager {
 public:
  using ArmyCounts = Dictionary<QELObjectID, int>;
  using Buildings = std::vector<Ref<QELBuilding>>;

  void AttachStateMachine(QELObject* object) override;
  virtual void UpdateBuildingOperate() = 0;  // the buttons for what is selected

  void Select(Node* object);
  void UnSelect();
  ArmyCounts GetMilitary();
  void AddCampMilitary(ArmyCounts& counts);
  ArmyCounts GetMilitaryForBattle(const std::vector<QELObjectID>& kinds);  // none allows all
  bool HasArmy();
  bool HasHero();

  // A line of walls is selected, moved and turned together.
  void SelectVolBuilding(QELBuilding* building);
  void SelectSameLevelVolBuilding(QELBuilding* building);
  void RotateSelectedWalls();
  const Buildings& selectVolList() const { return mSelectVolList; }
  bool isSelectVol() const { return !mSelectVolList.empty(); }
  virtual void StartVolSelect();
  virtual void EndVolSelect();

 protected:
  // A finger on the map. One building at a time is selected; what is dropped where it does not fit
  // stays lifted, until a press beside it puts it back.
  void PressOne(Node* object);
  bool DragOne(Node* object, Vec3 point);
  void ReleaseOne();
  static void PutBack(QELBuilding& building);
  static void PutDown(QELBuilding& building);

  void OnPress_Vol(Node* object);
  void OnRelease_Vol();
  bool OnDrag_Vol(Node* object, Vec3 point);
  void UpdateMovingWallsDirect(const Buildings& walls);

  Buildings mSelectVolList;
  Ref<QELBuilding> mLastVolSelected;  // where the line was selected, and turns

 private:
  void SelectLine(QELBuilding* building, bool sameLevel);
  static void SearchVolBuilding(QELBuilding* building, Buildings& xList, Buildings& yList);
  static bool CheckVolBuilding(int objectID, const MapPos& pos, Buildings& list);
  DESCRIBED(LowLimitSceneManager)
};
