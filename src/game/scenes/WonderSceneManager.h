// The map of a player's wonders. Its owner can move and repair them; what was changed is saved on
// the way out. Others only look.
#pragma once

#include "game/scenes/LowLimitSceneManager.h"

struct WonderData;
namespace QuvLua {
class WonderBuilding;
}

class WonderSceneManager : public LowLimitSceneManager {
 public:
  int MaxCreateFrames = 20;  // over which a saved list is spread
  Action dlgOnSelectedChanged;

  using LowLimitSceneManager::OnCreate;
  // Nothing: SetupWonders makes them.
  void OnCreate(const std::vector<std::shared_ptr<ObjectData>>& /*records*/) override {}
  void OnPress(Node* object, Vec3 point) override;
  void OnRelease() override;
  bool OnDrag(Node* object, Vec3 point) override;
  void Enter() override;
  void Exit() override;
  void AddBuildToDict(QELBuilding* building) override;
  void AttachHomeStateMachine(QELObject* object) override;
  void UpdateBuildingOperate() override {}  // there are no buttons
  void onFrame() override;

  void SetWonderUid(const std::string& uid) { mCurUid = uid; }
  const std::string& WonderUid() const { return mCurUid; }  // whose map this is
  bool InHomeWonder() const;                                // the player's own
  void SetupWonders();
  std::vector<std::shared_ptr<WonderData>> GetWonderMapData();  // what its owner has changed
  void SetChangedWonderData(const WonderData& record);
  void SetSavedMapData(std::vector<std::shared_ptr<ObjectData>> records);

 private:
  std::vector<std::shared_ptr<ObjectData>> mSavedBlds;  // still to be created
  int mPerFrameNum = 0;
  std::string mCurUid;
  DESCRIBED(WonderSceneManager)
};
