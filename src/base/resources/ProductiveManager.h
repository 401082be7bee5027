// Boosts of buildings: collectors yield more and barracks train faster for a time that was bought.
// It holds those that the server has told, buys new ones, and works out how much time they save.
#pragma once

#include "engine/object/Component.h"

class QELBuilding;
class ZVSnsEvent;
namespace Conf {
struct AccelerateData;
}

class ProductiveManager : public Component {
 public:
  using AccDataPtr = std::shared_ptr<Conf::AccelerateData>;
  using OperateDlg = Delegate<void(int code)>;

  struct Segment {
    int start = 0, end = 0;

    static Segment NewSegment() { return {}; }
    static Segment LineIntersection(const Segment& a, const Segment& b) {
      return {std::max(a.start, b.start), std::min(a.end, b.end)};
    }
    int Length() const { return std::max(0, end - start); }
    DESCRIBED(Segment)
  };

  static Ref<ProductiveManager> Instance();

  void onStart() override;

  void GetAccelerateItemsFromServer(const OperateDlg& onDone);
  void SendGetAccelerateItems();
  void OnLoginAccBuildingDataReceived(std::vector<AccDataPtr> list);
  void SetAccBuildingDatas(const std::shared_ptr<ZVSnsEvent>& evt);
  AccDataPtr GetAccelerateItem(int uid) const;  // none outside the home base
  void PurchaseAccelerateTime(QELBuilding* building, int type, int level, const OperateDlg& onDone);
  bool snsReceived(const std::shared_ptr<ZVSnsEvent>& evt);

  // Seconds, for work that takes so long without a boost. The record may be none.
  static int GetAccTime(int start, int end, int ratio, const Conf::AccelerateData* record,
                        bool scaled);  // that ran boosted
  static int GetCurAccTime(int start, int ratio, const Conf::AccelerateData* record);
  static int GetTrainTime(int start, int realTime, int ratio, const Conf::AccelerateData* record);
  static int GetLeftTime(int start, int realTime, int ratio, const Conf::AccelerateData* record);
  // Queues are looked after each second. What ended long before the look did so while the device
  // slept, and the next of its queue began at that end.
  static bool EndedInSleep(int end);

 private:
  void CheckAndSetPurchaseData(const AccDataPtr& record);
  void SetAccToBuilding(QELBuilding* building, const AccDataPtr& record);

  std::vector<AccDataPtr> accelerateDatas;  // one for each building
  OperateDlg evtOnLoadedItems;
  DESCRIBED(ProductiveManager)
};
