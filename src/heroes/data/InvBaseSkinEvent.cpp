#include "heroes/data/InvBaseSkinEvent.h"

namespace QuvData {

DESCRIBE(InvBaseSkinEvent, ZVSnsEvent) { FIELDS(api_name); }

std::shared_ptr<ServerSkinData> InvBaseSkinEvent::BaseData() { NOT_BUILT(); }

void InvBaseSkinEvent::encode() { NOT_BUILT(); }

DESCRIBE(InvMoveSkinsEvent, InvBaseSkinEvent) {}

void InvMoveSkinsEvent::SetData(const SkinList& /*items*/) { NOT_BUILT(); }

DESCRIBE(InvEquipSkinEvent, InvBaseSkinEvent) {}

void InvEquipSkinEvent::SetData(int /*hero_id*/, const SkinList& /*items*/) { NOT_BUILT(); }

DESCRIBE(InvDeleteSkinEvent, InvBaseSkinEvent) {}

void InvDeleteSkinEvent::SetData(const std::string& /*item_guid*/) { NOT_BUILT(); }

DESCRIBE(InvExchangeSkinEvent, InvBaseSkinEvent) {}

void InvExchangeSkinEvent::SetData(const std::string& /*skin_id*/) { NOT_BUILT(); }

DESCRIBE(InvEnhanceLevelSkinEvent, InvBaseSkinEvent) {}

void InvEnhanceLevelSkinEvent::SetData(const std::string& /*item_guid*/,
                                       const std::string& /*used_item_guid*/) {
  NOT_BUILT();
}

DESCRIBE(InvSacrificeSkinEvent, InvBaseSkinEvent) {}

void InvSacrificeSkinEvent::SetData(const std::string& /*item_guid*/,
                                    const std::vector<std::string>& /*used_item_guids*/) {
  NOT_BUILT();
}

DESCRIBE(InvIntegrateSkinEvent, InvBaseSkinEvent) {}

void InvIntegrateSkinEvent::SetData(const std::string& /*skin_id*/,
                                    const std::string& /*book_item_guid*/,
                                    const std::string& /*used_item_guid*/) {
  NOT_BUILT();
}

DESCRIBE(InvRefineSkinEvent, InvBaseSkinEvent) {}

void InvRefineSkinEvent::SetData(const std::string& /*refine_item_guid*/,
                                 const std::string& /*used_item_guid*/) {
  NOT_BUILT();
}

DESCRIBE(InvDecomposeSkinsEvent, InvBaseSkinEvent) {}

void InvDecomposeSkinsEvent::SetData(const std::vector<std::string>& /*item_guids*/) {
  NOT_BUILT();
}

DESCRIBE(InvLuaSkinEvent, InvBaseSkinEvent) {}

void InvLuaSkinEvent::SetData(const std::string& /*apiName*/,
                              const std::shared_ptr<ScriptFunction>& /*function*/,
                              const std::shared_ptr<ScriptTable>& /*table*/) {
  NOT_BUILT();
}

void InvLuaSkinEvent::NotifyLuaEvent() { NOT_BUILT(); }

}  // namespace QuvData
