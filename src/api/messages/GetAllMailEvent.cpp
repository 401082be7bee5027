/*
 * Fetches the inbox and the news, and opens mails. The replies are read by hand, entry by entry,
 * into the lists of the player manager, which the getData() methods empty and fill again. Opening
 * mails instead hands the contents of the reply to the managers of items, pets, skins and
 * blessings, and then updates the gems. Each request also carries the current language. setData()
 * comes before sending, getData() after the reply.
 */
#include "api/messages/GetAllMailEvent.h"

#include "core/logs/ZVGdb.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/player/ServerResData.h"
#include "heroes/data/SkinDataManager.h"
#include "inventory/blessings/BlessingItemManager.h"
#include "inventory/items/Item.h"
#include "inventory/items/ItemDataManager.h"
#include "l10n/ConfigData.h"
#include "l10n/LangConfManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/BaseServerData.h"
#include "net/requests/Reply.h"
#include "pets/collection/PetManager.h"
#include "pets/collection/PetSoul.h"
#include "social/profile/Announcement.h"
#include "social/profile/QELMailData.h"

namespace {

using Mails = std::vector<std::shared_ptr<QELMailData>>;

std::string languageCode() {
  return ConfigData::LanguageName[Conf::LangConfManager::CurrentLanguage()];
}

int number(const JsonMap& record, const char* key) {
  return ZVSnsEvent::jsEmptyToInt(record.get(key));
}

std::string words(const JsonMap& record, const char* key) {
  return ZVSnsEvent::jsToString(record.get(key));
}

// Equal ones stay in the order in which they came.
template <class Base, class T>
void insertBeforeLower(std::vector<std::shared_ptr<Base>>& list, const std::shared_ptr<T>& item,
                       int Base::*weight) {
  // Looks for the first entry with a lower weight, which keeps the list in falling order. With 30,
  // 20, 10 in the list, a new 20 goes after the old 20 and before the 10. If none is lower,
  // find_if gives the end and the item is appended.
  const auto place = std::ranges::find_if(
      list, [&](const auto& other) { return (*other).*weight < (*item).*weight; });
  list.insert(place, item);
}

std::string giftMessage(const JsonMap& record) {
  // The server's own text wins, even an empty one. Without it, only type 3 with a known reason
  // gets a text from the language table: "union_top3", for example, gives the empire rank message.
  if (record.contains("content")) return words(record, "content");
  const std::string reason = words(record, "reward_reason");
  if (number(record, "msg_type") != 3) return "";
  if (reason == "player_top100") return Conf::LangMappingKeys::WM_PLAYERRANKREWARD();
  if (reason == "union_top3") return Conf::LangMappingKeys::WM_EMPIRERANKREWARD();
  return "";
}

std::shared_ptr<QELMailData> giftOf(const JsonMap& record) {
  auto gift = std::make_shared<QELMailData::SystemGift>();
  gift->MailId = words(record, "msg_guid");
  gift->TimeStamp = number(record, "sent_ts");
  gift->Message = giftMessage(record);
  gift->Items = ItemDataManager::deserializeItems(record.get("items"));
  const JsonValue attached = record.get("attach");
  // A mail without attachments is still a valid gift, with its text and items.
  if (!attached.list()) return gift;
  for (const JsonValue& entry : *attached.list()) {
    if (!entry.map()) continue;
    // GiftId and GiftCount run in parallel: the count at an index belongs to the id at the same
    // index. Always add to both, or the later pairs shift.
    gift->GiftId.push_back(QELObjectID(number(*entry.map(), "id")));
    gift->GiftCount.push_back(number(*entry.map(), "num"));
  }
  return gift;
}

std::shared_ptr<QELMailData> invitationOf(const JsonMap& record) {
  auto invitation = std::make_shared<QELMailData::Invite>();
  invitation->MailId = words(record, "msg_guid");
  invitation->TimeStamp = number(record, "sent_ts");
  invitation->InviterId = words(record, "send_id");
  invitation->InviterName = words(record, "send_name");
  invitation->InviterGuildId = words(record, "union_id");
  invitation->InviterGuildName = words(record, "name");
  invitation->InviterExp = number(record, "exp");
  invitation->InviterGuildBannerId = number(record, "flag");
  return invitation;
}

void addMail(Mails& mails, const JsonMap& record) {
  const int type = number(record, "msg_type");
  // Types 2 and 3 are placed by time, the newest first. An invitation is appended without a look
  // at its time, and one without a guild id is dropped. Other types add nothing.
  if (type == 2 || type == 3) insertBeforeLower(mails, giftOf(record), &QELMailData::TimeStamp);
  if (type == 4 && !words(record, "union_id").empty()) mails.push_back(invitationOf(record));
}

std::shared_ptr<Announcement> newsOf(const JsonMap& record) {
  auto news = std::make_shared<Announcement>();
  news->ID = words(record, "id");
  news->Title = words(record, "title");
  news->Message = words(record, "content");
  news->Type_ = Announcement::announceType(number(record, "msg_type"));
  news->TimeStamp = number(record, "sent_ts");
  news->DisplayWeight = number(record, "display_weight");
  return news;
}

// Hands each kind of reward in the reply to the manager that keeps it. A null reply is left alone.
void takeRewards(const std::shared_ptr<JsonMap>& reply) {
  if (!reply) return;
  for (const auto& item : ItemDataManager::deserializeItems(reply->get("items"))) {
    ItemDataManager::Instance()->setRecvItem(item);
  }
  using Souls = std::vector<std::shared_ptr<QelPet::PetSoul>>;
  for (const auto& soul :
       VqJson::JsonDataReflector::Instance()->getCustomGenericObjectFromArray<Souls>(
           reply->get("pet_soul"))) {
    QelPet::PetManager::Instance()->SetSoul(soul);
  }
  QuvData::SkinDataManager::Instance()->ReadMailData(reply);
  // The blessings themselves are not read from this reply; only the manager's flag for the loaded
  // bag is reset.
  if (reply->contains("blessing")) BlessingItemManager::Instance()->IsLoadBag(false);
  // A count of 0 must not reach the player, as it would stand for a real number of coins.
  if (const int coins = number(*reply, "pet_coin"); coins > 0) {
    player().InitPetCoin(coins);
  }
}

}  // namespace

DESCRIBE(GetAllMailEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void GetAllMailEvent::setData() { addJsonData("lang", languageCode()); }

void GetAllMailEvent::getData() {
  auto& mails = PlayerManager::instance()->mails;
  // Emptied before the reply is checked, so a failed request leaves an empty inbox rather than the
  // old one.
  mails.clear();
  const JsonValue entries = partOf(RecvData(), "data");
  if (!GetJsonBool(partOf(RecvData(), "ret")) || !entries.list()) return;
  for (const JsonValue& entry : *entries.list()) {
    if (entry.map()) addMail(mails, *entry.map());
  }
  ZVTools::ZVGdb::L(fmt::format("GetAllMailEvent-count->{}", mails.size()));
}

DESCRIBE(ReadMailEvent, ZVSnsEvent) {
  FIELDS(MailID);
  CONSTANTS(api_name);
}

// Each id is added to the array "ids", so one request can open several mails. MailID stays as it
// was.
void ReadMailEvent::setData(const std::vector<std::string>& mailIDList) {
  addJsonData("lang", languageCode());
  for (const std::string& id : mailIDList) addJsonDataArray("ids", id);
}

void ReadMailEvent::setData(const std::string& mailID) {
  MailID = mailID;
  // The vector is spelled out to pick the overload for lists, which builds the request for one
  // mail as for many.
  setData(std::vector<std::string>{mailID});
}

bool ReadMailEvent::getData() {
  takeRewards(RecvData());
  if (jsToInt(partOf(RecvData(), "return")) != 1) return false;
  // Only the gems are filled in; the other fields keep the defaults of their type.
  player().SyncServerData({.gem = recordOf<ServerResData>(RecvData())->gem});
  return true;
}

DESCRIBE(GetNewsByLangEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void GetNewsByLangEvent::setData() { addJsonData("lang", languageCode()); }

bool GetNewsByLangEvent::getData() {
  // Checked before the list is emptied, so a refused request keeps the old news, unlike the inbox
  // above.
  if (!GetJsonBool(partOf(RecvData(), "ret"))) return false;
  auto& news = PlayerManager::instance()->announcemnets;
  news.clear();
  const JsonValue entries = partOf(RecvData(), "data");
  if (!entries.list()) return false;
  for (const JsonValue& entry : *entries.list()) {
    // Sorted by display weight, not by time: the heaviest comes first, and equal ones keep the
    // server's order.
    if (entry.map()) insertBeforeLower(news, newsOf(*entry.map()), &Announcement::DisplayWeight);
  }
  return !news.empty();
}
