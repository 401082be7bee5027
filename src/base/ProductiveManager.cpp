/*
 * Describes a component that handles acceleration data for buildings. Requests and purchases take
 * an OperateDlg callback, server events arrive through snsReceived, and records are looked up by
 * uid. The time helpers work from a start, a ratio and an AccelerateData record passed in by the
 * caller.
 */
#include "base/ProductiveManager.h"

// The handler is listed by name, so renaming the method means changing this line too.
DESCRIBE(ProductiveManager, Component) { HANDLERS(OnLoginAccBuildingDataReceived); }

Ref<ProductiveManager> ProductiveManager::Instance() { NOT_BUILT(); }

void ProductiveManager::onStart() { NOT_BUILT(); }

void ProductiveManager::GetAccelerateItemsFromServer(const OperateDlg& /*onDone*/) { NOT_BUILT(); }

void ProductiveManager::SendGetAccelerateItems() { NOT_BUILT(); }

// The vector is taken by value, so the list belongs to this call, though its pointers still refer
// to the same records as the sender's.
void ProductiveManager::OnLoginAccBuildingDataReceived(std::vector<AccDataPtr> /*list*/) {
  NOT_BUILT();
}

void ProductiveManager::SetAccBuildingDatas(const std::shared_ptr<ZVSnsEvent>& /*evt*/) {
  NOT_BUILT();
}

ProductiveManager::AccDataPtr ProductiveManager::GetAccelerateItem(int /*uid*/) const {
  NOT_BUILT();
}

void ProductiveManager::PurchaseAccelerateTime(QELBuilding* /*building*/, int /*type*/,
                                               int /*level*/, const OperateDlg& /*onDone*/) {
  NOT_BUILT();
}

bool ProductiveManager::snsReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) { NOT_BUILT(); }

// The first three arguments are all plain ints, so a swapped pair still compiles; keep to start,
// end, ratio.
int ProductiveManager::GetAccTime(int /*start*/, int /*end*/, int /*ratio*/,
                                  const Conf::AccelerateData* /*record*/, bool /*scaled*/) {
  NOT_BUILT();
}

int ProductiveManager::GetCurAccTime(int /*start*/, int /*ratio*/,
                                     const Conf::AccelerateData* /*record*/) {
  NOT_BUILT();
}

int ProductiveManager::GetTrainTime(int /*start*/, int /*realTime*/, int /*ratio*/,
                                    const Conf::AccelerateData* /*record*/) {
  NOT_BUILT();
}

// Has the same parameters as GetTrainTime, so the compiler will not notice one being called for
// the other.
int ProductiveManager::GetLeftTime(int /*start*/, int /*realTime*/, int /*ratio*/,
                                   const Conf::AccelerateData* /*record*/) {
  NOT_BUILT();
}

void ProductiveManager::CheckAndSetPurchaseData(const AccDataPtr& /*record*/) { NOT_BUILT(); }

void ProductiveManager::SetAccToBuilding(QELBuilding* /*building*/, const AccDataPtr& /*record*/) {
  NOT_BUILT();
}

DESCRIBE(ProductiveManager::Segment) { FIELDS(start, end); }
