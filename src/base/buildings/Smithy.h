// Opens the smith's screens, and shows the iron that some players can fetch each day. The button
// that fetches it asks the server.
#pragma once

#include "game/buildings/QELBuilding.h"

class CollectResource;

class Smithy : public QELBuilding {
 public:
  void Clear() override;
  using QELBuilding::Init;
  void Init(const std::shared_ptr<ObjectData>& data) override;
  void Reset() override;
  void StateIdle() override;  // the smith works all the time
  void UnSelect() override;
  QELBuilding::OperateList OperateCodes() override;

  void Collect(int iron);  // shows it
  void UpdateResourceCount();

 private:
  Ref<CollectResource> mCollectUI;
  DESCRIBED(Smithy)
};
