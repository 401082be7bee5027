// The scene of the layout editor. The player places buildings from the cards, moves them one by one
// or as a line of walls, and lays walls by holding and dragging. It keeps the scene and the grid of
// taken cells in step, and knows nothing of stored layouts: see VirtualSceneSimulator.
#pragma once

#include "game/scenes/LowLimitSceneManager.h"

class QELBuilding;
namespace ZVTools {
struct VirtualSceneSimulator_BuildCardData;
}

class CustomMapSceneManager : public LowLimitSceneManager {
 public:
  using BuildCardData = ZVTools::VirtualSceneSimulator_BuildCardData;

  // Keeps walls that are laid while dragging in one line.
  struct LockedDirCnf {
    int state = -1;  // 1 with the first cell, 2 with the line
    MapPos fstDir;   // the first cell
    MapPos lkDir;    // along the line

    bool IsDone() const { return state == 2; }
    void Clear() { state = -1; }
    void SetDir(const MapPos& tPos);
    DESCRIBED(LockedDirCnf)
  };

  static constexpr float MIN_INERVAL = 0.1f;  // seconds between two walls

  int MaxCreateFrames = 20;     // over which a stored layout appears
  Action dlgOnSelectedChanged;  // the cards' screen

  using LowLimitSceneManager::OnCreate;
  void OnCreate(const std::vector<std::shared_ptr<ObjectData>>& records) override;
  void OnPress(Node* object, Vec3 point) override;
  void OnContinuePress(Node* object, Vec3 point) override;
  void OnRelease() override;
  bool OnDrag(Node* object, Vec3 point) override;
  void Enter() override;
  void Exit() override;
  void UpdateBuildingOperate() override;
  void onFrame() override;
  void ShowAllSaved();  // what would have appeared during the next frames

  void SetSavedMapData(const std::vector<std::shared_ptr<ObjectData>>& svBlds);

  Buildings SelectedBuildings() const;  // the line of walls, or the one that is selected
  void StartVolSelect() override;
  void RemovedBuilding(QELBuilding* bld);
  // Places the first building of a card; false when it has none.
  bool CreateSelectedCard(const std::shared_ptr<BuildCardData>& cardDt, int leftTop);
  bool CreateSelectedCard(const std::shared_ptr<ObjectData>& dt);

 private:
  void PressSingle(Node* object, Vec3 point);
  MapPos GetHitMapPos(Vec3 hitPos) const;  // on the line, once there is one
  std::optional<MapPos> CreateSelectedCard(Vec3 hitPos);
  bool IsTheSpaceCanPutWall(Vec3 hitPos) const;
  void ShowSaved(std::size_t most);

  std::vector<std::shared_ptr<ObjectData>> mSavedBlds;  // still to appear
  int mPerFrameNum = 0;
  bool mContinueWall = false;
  double mLastCreateTime = 0;
  LockedDirCnf mLockedDir;
  DESCRIBED(CustomMapSceneManager)
};
