// An entry of the shared queue, or units that are complete and wait for room in the camps.
#pragma once

#include "core/patterns/QelObserverProxy.h"
#include "engine/object/Component.h"

class Image;
class Label;
class Node;
struct ArmyData;
namespace QuvUI {
struct ITouchListener;
}

namespace QuvUI {

class ProcessTrainSoldierCard : public Component, public Gof::IQelObserver {
 public:
  Ref<Image> sprIcon;
  Ref<Label> txtNumber, txtLeftTime;
  Ref<Image> sprBarProg;   // shown and hidden with its parent
  Ref<Node> btnTop;        // lets a complete entry into the camps first
  float rDuration = 0.5f;  // seconds between two looks at the time

  void SetCardData(const std::shared_ptr<ArmyData>& entry, ITouchListener* listener,
                   bool isComplete);
  const std::shared_ptr<ArmyData>& Data() const { return mData; }
  void ClearObserver();
  void OnCardClick();
  void OnTopClick();

  void OnDataChanged() override;
  void onFrame() override;
  void onDestroy() override;

 private:
  bool IsHead() const;

  std::shared_ptr<ArmyData> mData;
  bool mIsComplete = false;
  float mRefreshTime = 0;
  Ref<ITouchListener> mLister;
  DESCRIBED(ProcessTrainSoldierCard)
};

}  // namespace QuvUI
