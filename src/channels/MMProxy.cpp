/*
 * Describes the table that links item ids to MM pay ids, and the proxy that pays through MM or
 * Ali.
 */
#include "channels/MMProxy.h"

DESCRIBE(MMIapCodeAssets, DataAsset) { FIELDS(m_MmIdMatcher); }

Ref<MMIapCodeAssets> MMIapCodeAssets::Instance() { NOT_BUILT(); }

// The optional result lets a name without a pay id be told from one whose id is an empty string.
std::optional<std::string> MMIapCodeAssets::GetMmPayId(const std::string& /*name*/) const {
  NOT_BUILT();
}

// The same lookup result, but keyed by a QELObjectID instead of a name.
std::optional<std::string> MMIapCodeAssets::GetMmPayId(QELObjectID /*id*/) const { NOT_BUILT(); }

DESCRIBE(MMIapCodeAssets::MmIdMatcher) { FIELDS(itemId, mmPayId); }

DESCRIBE(MMProxy, OldStoreProxy) {}

MMProxy* MMProxy::instance() { NOT_BUILT(); }

// payCode is passed in by the caller, next to the goods and amounts.
void MMProxy::payByMm(const std::string& /*goodsId*/, const std::string& /*goodsInfo*/,
                      double /*amount*/, double /*paid_amount*/, const std::string& /*uid*/,
                      const std::string& /*payCode*/) {
  NOT_BUILT();
}

void MMProxy::startRealMMPay(const std::string& /*userData*/, const std::string& /*payCode*/) {
  NOT_BUILT();
}

// Returns an int and takes a site id, neither of which payByMm has.
int MMProxy::payByAli(const std::string& /*productId*/, const std::string& /*productName*/,
                      double /*originalPrice*/, double /*price*/, const std::string& /*uid*/,
                      int /*siteId*/) {
  NOT_BUILT();
}
