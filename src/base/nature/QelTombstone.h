// The tombstone of an attacker. It can only be collected.
#pragma once

#include "game/buildings/QELBuilding.h"

namespace QuvData {
struct RecordDeadData;
}

namespace QuvUI {

class QelTombstone : public QELBuilding {
 public:
  Array<std::string> icons;  // pictures, by kind
  Ref<Sprite2D> sprIcon;

  void InitWithPredefinedData() override;
  QELBuilding::OperateList OperateCodes() override;

  void SetData(const QuvData::RecordDeadData& record);
  void ShowCollectCfx();
  DESCRIBED(QelTombstone)
};

}  // namespace QuvUI
