/*
 * Packs chosen items into a red packet, either for the alliance with a number of shares or for one
 * player named by uid. Both requests start from the same kind of send data and filter its items in
 * the same way, and both replies are read into the same record.
 */
#include "api/alliance/SendUnionRedPacketEvent.h"

#include "inventory/items/Item.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/Reply.h"

namespace {

// Needs a mutable reference because the trimming happens in the caller's own list. Entries with
// num 0, 3 and -1 leave just the one with 3, and the entries that stay keep their order.
JsonList chosenItems(SendUnionRedPacketEvent_RedPacketSendData& data) {
  std::erase_if(data.items, [](const auto& entry) { return entry.num < 1; });
  return VqJson::JsonDataReflector::Instance()->getArrayFromGenericObject(data.items);
}

}  // namespace

DESCRIBE(SendUnionRedPacketEvent::SRedPacketData) { FIELDS(guid, num, stack); }

DESCRIBE(SendUnionRedPacketEvent::SPeopleData) { FIELDS(brack_num, brack_total); }

DESCRIBE(SendUnionRedPacketEvent::RedPacketSendData) { FIELDS(desc, target_uid, items, people); }

DESCRIBE(SendUnionRedPacketEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SendUnionRedPacketEvent::SetData(RedPacketSendData& data) {
  addJsonData("desc", data.desc);
  // Only the chosen number of shares is sent; brack_total, the upper limit, stays out of the
  // request.
  addJsonData("brack_num", data.people.brack_num);
  addJsonData("items", chosenItems(data));
}

std::shared_ptr<SendUnionRedPacketEvent::RedPacketRecvData> SendUnionRedPacketEvent::Data() {
  return recordOf<RedPacketRecvData>(RecvData());
}

DESCRIBE(SendUnionRedPacketEvent::RedPacketRecvData) { FIELDS(code, items); }

DESCRIBE(SendPersonalRedPacketEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SendPersonalRedPacketEvent::SetData(SendUnionRedPacketEvent::RedPacketSendData& data) {
  addJsonData("desc", data.desc);
  addJsonData("items", chosenItems(data));
  addJsonData("target_uid", data.target_uid);
}

std::shared_ptr<SendUnionRedPacketEvent::RedPacketRecvData> SendPersonalRedPacketEvent::Data() {
  return recordOf<SendUnionRedPacketEvent::RedPacketRecvData>(RecvData());
}

// Every code but 0 gives the same failure text, so a caller that needs the exact reason has to
// look at the code itself.
std::string SendPersonalRedPacketEvent::GetErrorString(int code) const {
  return Conf::LangMappingKeys::GetString(code == 0 ? "RP_SendRedPacketSuccess"
                                                    : "RP_SendRedPacketFail");
}
