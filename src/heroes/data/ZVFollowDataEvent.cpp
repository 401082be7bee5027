#include "heroes/data/ZVFollowDataEvent.h"

namespace QuvData {

DESCRIBE(ServerFollowData, BaseServerData) { FIELDS(player_extra); }

DESCRIBE(ZVFollowDataEvent, ZVSnsEvent) {}

const std::shared_ptr<ServerFollowData>& ZVFollowDataEvent::Data() { NOT_BUILT(); }

DESCRIBE(ZVAddFollowEvent, ZVFollowDataEvent) { CONSTANTS(api_name); }

void ZVAddFollowEvent::SetData(int /*master_hero_id*/, int /*follow_hero_id*/) { NOT_BUILT(); }

DESCRIBE(ZVRemoveFollowEvent, ZVFollowDataEvent) { CONSTANTS(api_name); }

void ZVRemoveFollowEvent::SetData(int /*master_hero_id*/) { NOT_BUILT(); }

}  // namespace QuvData
