#include "social/horns/SendHornGiftEvent.h"

namespace QuvData {

DESCRIBE(ServerUsedHornGiftData) { FIELDS(code, used_item, msg); }

DESCRIBE(SendHornGiftEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SendHornGiftEvent::SetData(const std::string& /*item_code*/, int /*player_level_required*/,
                                int /*player_achieve_point_required*/, int /*job_type*/,
                                const std::string& /*message*/) {
  NOT_BUILT();
}

std::shared_ptr<ServerUsedHornGiftData> SendHornGiftEvent::Data() { NOT_BUILT(); }

DESCRIBE(ApplyHornGiftRequestEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void ApplyHornGiftRequestEvent::SetData(const std::string& /*message_id*/) { NOT_BUILT(); }

std::shared_ptr<ApplyHornGiftRequestEvent::ServerApplyData> ApplyHornGiftRequestEvent::Data() {
  NOT_BUILT();
}

DESCRIBE(ApplyHornGiftRequestEvent::ServerApplyData, BaseServerData) {}

DESCRIBE(GetHornGiftPreviewEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<GetHornGiftPreviewEvent::ServerApplyPreviewData> GetHornGiftPreviewEvent::Data() {
  NOT_BUILT();
}

DESCRIBE(GetHornGiftPreviewEvent::ServerApplyPreviewData, BaseServerData) { FIELDS(apply_list); }

DESCRIBE(AcceptHornGiftEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void AcceptHornGiftEvent::SetData(const std::string& /*message_id*/,
                                  const std::string& /*apply_uid*/) {
  NOT_BUILT();
}

std::shared_ptr<AcceptHornGiftEvent::ServerAcceptData> AcceptHornGiftEvent::Data() { NOT_BUILT(); }

DESCRIBE(AcceptHornGiftEvent::ServerAcceptData, BaseServerData) {}

}  // namespace QuvData
