/*
 * Finds the carrier's code for an item and starts payments in two ways. The carrier's way posts an
 * order first and goes on once it is accepted; the wallet's way calls the activity at once,
 * without PostOrder.
 */
#include "channels/older_stores/MMProxy.h"

#include "boot/start/GameDataLoader.h"
#include "engine/time/Routine.h"

DESCRIBE(MMIapCodeAssets, DataAsset) { FIELDS(m_MmIdMatcher); }

Ref<MMIapCodeAssets> MMIapCodeAssets::Instance() {
  return GameDataLoader::Load<MMIapCodeAssets>("MMIapCodeAssets");
}

std::optional<std::string> MMIapCodeAssets::GetMmPayId(const std::string& name) {
  const Ref<MMIapCodeAssets> codes = Instance();
  // The name is read as an id before the search. A build without the table gives the same answer
  // as an item without a row, so a caller cannot tell the two apart.
  return codes ? codes->GetMmPayId(Value(name).as<QELObjectID>()) : std::nullopt;
}

std::optional<std::string> MMIapCodeAssets::GetMmPayId(QELObjectID id) const {
  // The first row with the id decides; a later row for the same item has no effect.
  for (const MmIdMatcher& row : m_MmIdMatcher) {
    if (row.itemId == id) return row.mmPayId;
  }
  return std::nullopt;
}

DESCRIBE(MMIapCodeAssets::MmIdMatcher) { FIELDS(itemId, mmPayId); }

DESCRIBE(MMProxy, OldStoreProxy) {}

void MMProxy::payByMm(const std::string& goodsId, const std::string& /*goodsInfo*/, double amount,
                      double paid_amount, const std::string& uid, const std::string& payCode) {
  const auto pay = [=, this](const std::string& orderId) {
    // The carrier's payment has no field for the order here, so its id travels in the user data.
    startRealMMPay("order_id=" + orderId, payCode);
  };
  run(PostOrder({.goodsId = goodsId,
                 .amount = amount,
                 .paid_amount = paid_amount,
                 .uid = uid,
                 .shortId = true},
                {this, pay}));
}

void MMProxy::startRealMMPay(const std::string& userData, const std::string& payCode) {
  CallActivity("payMM", {userData, payCode});
}

int MMProxy::payByAli(const std::string& productId, const std::string& productName,
                      double originalPrice, double price, const std::string& uid, int siteId) {
  CallActivity("payAli",
               {productId, productName, originalPrice, price, uid, std::to_string(siteId)});
  // Zero comes back in every case and is no sign that the player has paid.
  return 0;
}
