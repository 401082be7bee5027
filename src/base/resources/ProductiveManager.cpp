/*
 * Keeps the boost records and turns them into seconds. Login data or a successful server reply
 * replaces the whole list, while a purchase adds a record or moves the end of the one with the
 * same toGuid. The time functions change no state: GetAccTime intersects the span of the work with
 * that of the boost, and GetTrainTime and GetLeftTime take off that overlap times ratio - 1, the
 * work gained in each boosted second.
 */
#include "base/resources/ProductiveManager.h"

#include "api/base/PurchaseAccelerateEvent.h"
#include "base/scene/BuildSceneManager.h"
#include "config/core/Rows.h"
#include "game/AtHand.h"
#include "game/buildings/QELBuilding.h"
#include "game/objects/AccelerateData.h"
#include "game/player/PlayerData.h"
#include "game/scenes/QELCamera.h"
#include "net/requests/AskBackend.h"
#include "net/requests/ZVSnsProxy.h"
#include "ui/windows/UISingletonManager.h"

DESCRIBE(ProductiveManager, Component) { HANDLERS(OnLoginAccBuildingDataReceived); }

DESCRIBE(ProductiveManager::Segment) { FIELDS(start, end); }

Ref<ProductiveManager> ProductiveManager::Instance() {
  return UISingletonManager::Instance()->Singleton<ProductiveManager>();
}

void ProductiveManager::onStart() {
  ZVSnsProxy::Instance()->addListener({this, &ProductiveManager::snsReceived});
}

// One callback is kept, so a second call before the reply replaces the first.
void ProductiveManager::GetAccelerateItemsFromServer(const OperateDlg& onDone) {
  evtOnLoadedItems = onDone;
  SendGetAccelerateItems();
}

void ProductiveManager::SendGetAccelerateItems() {
  askForListeners(std::make_shared<GetAccelerateBuildingsEvent>());
}

void ProductiveManager::OnLoginAccBuildingDataReceived(std::vector<AccDataPtr> list) {
  accelerateDatas = std::move(list);
}

void ProductiveManager::SetAccBuildingDatas(const std::shared_ptr<ZVSnsEvent>& evt) {
  const auto request = std::dynamic_pointer_cast<GetAccelerateBuildingsEvent>(evt);
  // A failed reply leaves the list as it was; snsReceived still passes its error code on.
  if (request && request->CodeErr() == 0) accelerateDatas = request->AccData();
}

ProductiveManager::AccDataPtr ProductiveManager::GetAccelerateItem(int uid) const {
  const QELCamera* const camera = QELCamera::instance();
  if (!camera || camera->activeSceneManager() != camera->buildSceneManager()) return nullptr;
  return Conf::FirstRow(accelerateDatas, &Conf::AccelerateData::toGuid, uid);
}

void ProductiveManager::PurchaseAccelerateTime(QELBuilding* building, int type, int level,
                                               const OperateDlg& onDone) {
  const auto request = std::make_shared<PurchaseAccelerateEvent>();
  request->SetData(building->uID, type, level);
  request->WhenRefused({this, [onDone] { onDone(-1); }});
  askBackend(this, request,
             [this, target = Ref<QELBuilding>(building), onDone](const auto& agreed) {
               const AccDataPtr record = agreed->Data();
               player().InitGem(agreed->LeftGem());
               CheckAndSetPurchaseData(record);
               SetAccToBuilding(target, record);
               onDone(0);
             });
}

bool ProductiveManager::snsReceived(const std::shared_ptr<ZVSnsEvent>& evt) {
  if (std::dynamic_pointer_cast<GetAccelerateBuildingsEvent>(evt)) {
    SetAccBuildingDatas(evt);
    evtOnLoadedItems(evt->CodeErr());
  }
  return true;
}

void ProductiveManager::CheckAndSetPurchaseData(const AccDataPtr& record) {
  // With a start of 0 GetAccTime would also count work done before the purchase as boosted.
  if (record->startTime < 1) record->startTime = serverNow();
  const AccDataPtr known =
      Conf::FirstRow(accelerateDatas, &Conf::AccelerateData::toGuid, record->toGuid);
  if (known) {
    known->endTime = record->endTime;
  } else {
    accelerateDatas.push_back(record);
  }
}

void ProductiveManager::SetAccToBuilding(QELBuilding* building, const AccDataPtr& record) {
  if (building && building->uID == record->toGuid) building->SetAccelerateData(record);
}

// Work from 0 to 100, a boost from 40 to 200 and ratio 2 overlap for 60 seconds. Scaled asks how
// long those 60 seconds of work take at double speed: min(60, 60 / 2) = 30, so GetTrainTime gives
// 100 - 30 = 70. Unscaled, the overlap itself counts.
int ProductiveManager::GetAccTime(int start, int end, int ratio, const Conf::AccelerateData* record,
                                  bool scaled) {
  if (ratio <= 1 || !record) return 0;
  const Segment boosted =
      Segment::LineIntersection({start, end}, {record->startTime, record->endTime});
  if (boosted.Length() == 0) return 0;
  const int rest = end - boosted.start;
  return std::min(boosted.Length(), scaled ? rest / ratio : rest);
}

int ProductiveManager::GetCurAccTime(int start, int ratio, const Conf::AccelerateData* record) {
  return GetAccTime(start, serverNow(), ratio, record, false);
}

int ProductiveManager::GetTrainTime(int start, int realTime, int ratio,
                                    const Conf::AccelerateData* record) {
  return realTime - GetAccTime(start, start + realTime, ratio, record, true) * (ratio - 1);
}

// The work left in unboosted seconds: 100 seconds begun at 0 and boosted from 40 at ratio 2 have
// 100 - 60 - 20 = 20 left at time 60. Below zero when overdue.
int ProductiveManager::GetLeftTime(int start, int realTime, int ratio,
                                   const Conf::AccelerateData* record) {
  return start + realTime - serverNow() - GetCurAccTime(start, ratio, record) * (ratio - 1);
}

// An end at 100 counts as slept through from 106 on, not yet at 105.
bool ProductiveManager::EndedInSleep(int end) {
  constexpr int longestFrame = 5;
  return end + longestFrame < serverNow();
}
