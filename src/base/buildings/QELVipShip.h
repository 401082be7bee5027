// The ship in the harbour of players who have a privilege. It opens a shop.
#pragma once

#include "game/buildings/BuildingData.h"
#include "game/buildings/QELBuilding.h"

struct ShipData : BuildingData {
  using BuildingData::BuildingData;
  DESCRIBED(ShipData)
};

// From the game settings.
struct QELVipShip_VipshipLimitedConf {
  int vipship_limit_vip_lv = 11;  // the level from which on it comes
  DESCRIBED(QELVipShip_VipshipLimitedConf)
};

class QELVipShip : public QELBuilding {
 public:
  using VipshipLimitedConf = QELVipShip_VipshipLimitedConf;

  using QELBuilding::Init;
  void Init(const std::shared_ptr<ObjectData>& data) override;
  void InitWithPredefinedData() override;
  void onStart() override;
  std::string Intro() const override;
  QELBuilding::OperateList OperateCodes() override;

 private:
  std::shared_ptr<ShipData> mSvData;  // none when the record is another one
  DESCRIBED(QELVipShip)
};
