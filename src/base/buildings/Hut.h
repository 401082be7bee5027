// The home of one builder. Whoever starts to build or upgrade sends for it, and sends it back when
// the work is done.
#pragma once

#include "game/buildings/QELBuilding.h"

class Worker;
struct HutData;

class Hut : public QELBuilding {
 public:
  static int PriceOfNext(int present);  // in gems, for one more than there are

  using QELBuilding::Init;
  void Init(const std::shared_ptr<ObjectData>& data) override;
  void Reset() override;
  MapPos GetBuildPosition(int objectID) override;
  void Build(const MapPos& leftTop) override;
  void ConfirmBuild() override;
  void CompleteUpgrade() override;
  QELBuilding::OperateList OperateCodes() override;

  void SendWorker(QELBuilding* building);  // nothing for work that takes no time
  void ReceiveWorker();
  void CheckWork();  // once all buildings stand
  bool isIdle() const { return upgradeBuildingID() == 0; }
  int upgradeBuildingID() const;  // where the builder works; 0 for nowhere
  Ref<QELBuilding> upgradeBuilding() const;
  MapPos birthPoint() const;

 private:
  void CreateWorker(const MapPos& cell, bool works);
  void SetWorkerSeek();
  Ref<QELBuilding> workSite() const;  // none once the work has ended

  std::shared_ptr<HutData> mHutData;  // the building's record
  Ref<Worker> mWorker;
  DESCRIBED(Hut)
};
