/*
 * Describes the wonder events for loading, enhancing and saving. Each event has its own
 * WonderCurrency and its own answer type, and the three currency types name their fields
 * differently. Field lists therefore have to be edited event by event; a change to one does not
 * carry over to the others.
 */
#include "api/GetWonderDataEvent.h"

namespace SnsWonder {

// The second field is wonder_sliver here, wonder_silver in the enhance event and plain silver in
// the save event.
DESCRIBE(GetWonderDataEvent::WonderCurrency) { FIELDS(wonder_gold, wonder_sliver); }

DESCRIBE(GetWonderDataEvent::ServerWonderData) { FIELDS(currency, map); }

const std::shared_ptr<Gof::QelObserverProxy>& GetWonderDataEvent_ServerWonderData::Observer() {
  NOT_BUILT();
}

DESCRIBE(GetWonderDataEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void GetWonderDataEvent::SetData(const std::string& /*uid*/) { NOT_BUILT(); }

const std::shared_ptr<GetWonderDataEvent::ServerWonderData>& GetWonderDataEvent::Data() {
  NOT_BUILT();
}

DESCRIBE(EnhanceWonderDataEvent::WonderCurrency) { FIELDS(wonder_gold, wonder_silver); }

// Carries build_data where the loading answer carries map; currency is common to both.
DESCRIBE(EnhanceWonderDataEvent::ServerEnhanceData) { FIELDS(currency, build_data); }

DESCRIBE(EnhanceWonderDataEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void EnhanceWonderDataEvent::SetData(const std::string& /*uid*/, int /*build_id*/) { NOT_BUILT(); }

const std::shared_ptr<EnhanceWonderDataEvent::ServerEnhanceData>& EnhanceWonderDataEvent::Data() {
  NOT_BUILT();
}

DESCRIBE(SaveWonderBuildingEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SaveWonderBuildingEvent::SetData(const std::string& /*uid*/,
                                      const std::vector<std::shared_ptr<WonderData>>& /*map*/) {
  NOT_BUILT();
}

DESCRIBE(SaveWonderBuildingEvent::WonderCurrency) { FIELDS(gold, silver); }

// Lists wonder_gold and wonder_sliver beside currency, so amounts appear at two levels: here, and
// as gold and silver in WonderCurrency.
DESCRIBE(SaveWonderBuildingEvent::ServerWonderData) {
  FIELDS(currency, wonder_gold, wonder_sliver, map);
}

}  // namespace SnsWonder
