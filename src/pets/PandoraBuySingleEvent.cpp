/*
 * Defines the Pandora events: reading status, reading shop data, and buying. The free, ten and
 * lottery purchases are described under PandoraBuySingleEvent, so they share its encode and its
 * ServerData. Buying an extra key stands apart, on ZVSnsEvent directly.
 */
#include "pets/PandoraBuySingleEvent.h"

namespace QelPet {

DESCRIBE(GetPandoraStatusEvent::ServerStatus) { FIELDS(remain_times, next_free_time, update_ts); }

DESCRIBE(GetPandoraStatusEvent::ServerData) { FIELDS(code, status); }

DESCRIBE(GetPandoraStatusEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<GetPandoraStatusEvent::ServerData> GetPandoraStatusEvent::Data() { NOT_BUILT(); }

DESCRIBE(GetPandoraShopDataEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<GetPandoraShopDataEvent::ServerData> GetPandoraShopDataEvent::Data() {
  NOT_BUILT();
}

DESCRIBE(GetPandoraShopDataEvent::ServerData) { FIELDS(item_list, code, msg); }

DESCRIBE(PandoraBuySingleEvent::TenRewards) { FIELDS(pet, ui_items); }

// Shared by the single, free, ten and lottery purchases, so a field added here reaches them all.
DESCRIBE(PandoraBuySingleEvent::ServerData, QuvData::BaseServerData) {
  FIELDS(drop_soul_list, ui_items, use_item, status, extra, res);
}

DESCRIBE(PandoraBuySingleEvent, ZVSnsEvent) {}

void PandoraBuySingleEvent::encode() { NOT_BUILT(); }

std::shared_ptr<PandoraBuySingleEvent::ServerData> PandoraBuySingleEvent::Data() { NOT_BUILT(); }

DESCRIBE(PandoraBuyFreeEvent, PandoraBuySingleEvent) {}

DESCRIBE(PandoraBuyTenEvent, PandoraBuySingleEvent) {}

DESCRIBE(PandoraBuyResLotteryEvent, PandoraBuySingleEvent) {}

// Only the lottery purchase adds an index argument.
void PandoraBuyResLotteryEvent::SetData(int /*idx*/) { NOT_BUILT(); }

DESCRIBE(PandoraBuyExtraKeyEvent, ZVSnsEvent) { CONSTANTS(api_name); }

// Returns a shop type from Conf, not a Pandora ServerData.
std::shared_ptr<Conf::NewshopBuyItem_ServerNewShopData> PandoraBuyExtraKeyEvent::Data() {
  NOT_BUILT();
}

}  // namespace QelPet
