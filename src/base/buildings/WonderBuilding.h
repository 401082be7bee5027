// A wonder on the map of its alliance. It shows how far it has come; its owner can move and repair
// it.
#pragma once

#include "core/patterns/QelObserverProxy.h"
#include "game/buildings/QELBuilding.h"

class UIExpBar;
struct WonderData;

namespace QuvLua {

class WonderBuilding : public QELBuilding, public Gof::IQelObserver {
 public:
  void Clear() override;
  using QELBuilding::Init;
  void Init(const std::shared_ptr<ObjectData>& /*data*/) override {}  // InitGift does it
  void InitWithPredefinedData() override;
  void StateIdle() override;
  void StateUpgrade() override;
  void Upgrade() override;
  void CompleteUpgrade() override;
  void Select() override;
  void OfferStep();  // while it is selected
  void UnSelect() override;
  QELBuilding::OperateList OperateCodes() override;
  using QELBuilding::OnDataChanged;
  void OnDataChanged() override;  // of its record

  void InitGift(const std::shared_ptr<WonderData>& data);
  void ShowWonderExp();
  const std::shared_ptr<WonderData>& Data() const { return mData; }

 private:
  void ShowStep();       // the one that it has reached
  int StepCost() const;  // of the next one; 0 when it is complete

  std::shared_ptr<WonderData> mData;  // the building's record
  Ref<UIExpBar> mExpBar;
  DESCRIBED(WonderBuilding)
};

}  // namespace QuvLua
