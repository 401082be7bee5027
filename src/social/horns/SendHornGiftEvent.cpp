/*
 * Fills and reads the four backend requests about horn gifts. For three of them SetData puts the
 * named values into the JSON of the request, while the preview request carries none of its own.
 * Once the reply is there, Data turns what RecvData returns into the record type of that request.
 */
#include "social/horns/SendHornGiftEvent.h"

#include "inventory/items/Item.h"
#include "net/requests/Reply.h"
#include "social/horns/HornGiftPlayerData.h"

namespace QuvData {

DESCRIBE(ServerUsedHornGiftData) { FIELDS(code, used_item, msg); }

DESCRIBE(SendHornGiftEvent, ZVSnsEvent) { CONSTANTS(api_name); }

// The level comes before the achievement points here, while SendHornManager::SendHornGift takes
// them the other way round. Both are int, so the compiler does not notice a swap.
void SendHornGiftEvent::SetData(const std::string& item_code, int player_level_required,
                                int player_achieve_point_required, int job_type,
                                const std::string& message) {
  addJsonData("item_code", item_code);
  addJsonData("player_level_required", player_level_required);
  addJsonData("player_achieve_point_required", player_achieve_point_required);
  addJsonData("job_type", job_type);
  addJsonData("message", message);
}

std::shared_ptr<ServerUsedHornGiftData> SendHornGiftEvent::Data() {
  return recordOf<ServerUsedHornGiftData>(RecvData());
}

DESCRIBE(ApplyHornGiftRequestEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void ApplyHornGiftRequestEvent::SetData(const std::string& message_id) {
  // Kept beside the JSON so that whoever holds the request can still ask which gift it was for.
  mMessageId = message_id;
  addJsonData("message_id", message_id);
}

std::shared_ptr<ApplyHornGiftRequestEvent::ServerApplyData> ApplyHornGiftRequestEvent::Data() {
  return recordOf<ServerApplyData>(RecvData());
}

DESCRIBE(ApplyHornGiftRequestEvent::ServerApplyData, BaseServerData) {}

DESCRIBE(GetHornGiftPreviewEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<GetHornGiftPreviewEvent::ServerApplyPreviewData> GetHornGiftPreviewEvent::Data() {
  return recordOf<ServerApplyPreviewData>(RecvData());
}

// Adds the list of applicants to what BaseServerData already reads.
DESCRIBE(GetHornGiftPreviewEvent::ServerApplyPreviewData, BaseServerData) { FIELDS(apply_list); }

DESCRIBE(AcceptHornGiftEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void AcceptHornGiftEvent::SetData(const std::string& message_id, const std::string& apply_uid) {
  addJsonData("message_id", message_id);
  addJsonData("apply_uid", apply_uid);
}

std::shared_ptr<AcceptHornGiftEvent::ServerAcceptData> AcceptHornGiftEvent::Data() {
  return recordOf<ServerAcceptData>(RecvData());
}

// Has no fields of its own; callers use it for the message that BaseServerData can show.
DESCRIBE(AcceptHornGiftEvent::ServerAcceptData, BaseServerData) {}

}  // namespace QuvData
