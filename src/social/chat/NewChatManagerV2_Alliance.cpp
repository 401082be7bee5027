/*
 * Keeps the alliance channel's requests for troops and for building help current, and sends what
 * the player answers to them. An incoming request updates the entry with its id or is added, and
 * it leaves the list once it is full or, for building help, once this player has helped. The ids
 * he has helped with sit in mLocalData and are saved under mHelpKey, which LoadLocalHelpData has
 * to set before anything is saved. Speed-ups go to the building itself and not to the list. The
 * red packet button is handled here too.
 */
#include "alliance/guild/GuildInfoData.h"
#include "api/alliance/SendUnionHelpEvent.h"
#include "base/scene/BuildSceneManager.h"
#include "config/shop/NewShopConfManager.h"
#include "config/shop/RedPacket.h"
#include "core/json/JsonDataReflector.h"
#include "core/json/RuntimeJSON.h"
#include "engine/object/Node.h"
#include "engine/store/Settings.h"
#include "game/AtHand.h"
#include "game/OwnCity.h"
#include "game/buildings/BuildingData.h"
#include "game/buildings/QELBuilding.h"
#include "game/player/PlayerData.h"
#include "game/player/SaveDataManager.h"
#include "inventory/items/ItemDataManager.h"
#include "net/commands/Scmd30010.h"
#include "net/requests/AskBackend.h"
#include "net/session/SnsGameManager.h"
#include "social/alliance_social/SendSoldierPanel.h"
#include "social/alliance_social/UIPopRedPacketSettings.h"
#include "social/chat/LocalHelpRef.h"
#include "social/chat/NewChatManagerV2.h"
#include "ui/windows/OpenScreen.h"

using protocol::s2c::Scmd30010;

// Troops

static std::shared_ptr<Scmd30010::NewSendArmyMessage> troopRequest(
    const NewChatManagerV2::Message& message) {
  // Null for any other kind of message, so the searches below use it as a test as well as a cast.
  return std::dynamic_pointer_cast<Scmd30010::NewSendArmyMessage>(message);
}

// A member has one request at most, the newest.
void NewChatManagerV2::TakeTroopRequest(const Message& message) {
  Messages& list = dicMsgDatas[ChatType::EMPIRE_CHANNEL];
  // An update carries the id of the request it belongs to, so it takes the old one's place and the
  // order of the list stays as it is.
  const auto known = std::ranges::find_if(
      list, [&](const Message& one) { return troopRequest(one) && one->id == message->id; });
  if (known != list.end()) {
    *known = message;
    // IsFullRequest looks the request up in the list again, so the replacement above has to come
    // first.
    if (IsFullRequest(message->id)) {
      Remove(ChatType::EMPIRE_CHANNEL, message->id);
      RefreshChannel(ChatType::EMPIRE_CHANNEL);
    } else {
      RefreshRow(message->id);
    }
    return NeedUpdateSoldierPanel();
  }
  // Reached only with an id that is not in the list, so a match is a different request of the same
  // player.
  const auto older = std::ranges::find_if(list, [&](const Message& one) {
    return troopRequest(one) && one->player_info.uid == message->player_info.uid;
  });
  if (older != list.end()) {
    list.erase(older);
    // The panel may be showing the request that has just gone.
    CloseSoldierPanel();
  }
  AddTo(ChatType::EMPIRE_CHANNEL, message);
}

// Besides answering, it closes the troop panel if that shows the full request. With a max of 200,
// a current of 200 is full and 199 is not. As long as no rows have been created the answer is no,
// whatever the numbers say.
bool NewChatManagerV2::IsFullRequest(const std::string& messageId) {
  const auto request = troopRequest(Find(ChatType::EMPIRE_CHANNEL, messageId));
  if (listMsgs.empty() || !request) return false;
  if (request->message_body.current < request->message_body.max) return false;
  if (Ref(SoldierSelect->get<SendSoldierPanel>())->MessageId() == messageId) CloseSoldierPanel();
  return true;
}

// A max of 200 and a current of 150 give 50. An unknown id, or one of another kind of message,
// gives 0.
int NewChatManagerV2::GetLeftStorage(const std::string& messageId) const {
  const auto request = troopRequest(Find(ChatType::EMPIRE_CHANNEL, messageId));
  return request ? request->message_body.max - request->message_body.current : 0;
}

void NewChatManagerV2::SelectSendSoldierPanel(const std::string& messageId,
                                              const std::string& playerId, Vec3 position,
                                              float height, float offset) {
  SoldierSelect->active(true);
  if (VisitSelect) VisitSelect->active(false);
  Vec3 place = SoldierSelect->localPosition();
  // Only y follows the row, x and z stay the panel's own. A position.y of 100, a height of 80 and
  // an offset of 20 give 100 - 40 + 20 - 50 = 30.
  place.y = position.y - height / 2 + offset - 50;
  Ref(SoldierSelect->get<SendSoldierPanel>())->init(messageId, playerId, place.x, place.y, place.z);
}

void NewChatManagerV2::UpdateSendSoldierNumber(const std::string& messageId) {
  const Ref<SaveDataManager> saved = SaveDataManager::instance();
  if (messageId.empty() || !saved) return;
  // Saved first, because the panel below is given the number that is read back from there.
  saved->SaveSendSoldierDataTemp(messageId);
  RefreshRow(messageId);  // the last one earns thanks
  if (!SoldierSelect->active()) return;
  Ref(SoldierSelect->get<SendSoldierPanel>())
      ->SetSentNumbers(saved->GetSendSoldierNumber(messageId), messageId);
}

void NewChatManagerV2::NeedUpdateSoldierPanel() {
  if (SoldierSelect->active()) Ref(SoldierSelect->get<SendSoldierPanel>())->UpdataSoliderCard();
}

void NewChatManagerV2::CloseSoldierPanel() { SoldierSelect->active(false); }

void NewChatManagerV2::SendSoldier(int armyId, const std::string& playerId,
                                   const std::string& messageId) {
  SnsGameManager::instance()->SendSoldier(playerId, armyId, messageId);
}

// Help with constructions

void NewChatManagerV2::TakeHelpRequest(const Message& message) {
  // IsFinishedHelp below needs the saved ids. If nothing is saved yet, mLocalData stays null and a
  // later request tries again.
  if (!mLocalData) LoadLocalHelpData();
  // Kept even if the request is removed again below, since DropOldHelps forgets saved ids that are
  // not in this set.
  mHelpRequests.insert(message->id);
  const Message known = Find(ChatType::EMPIRE_CHANNEL, message->id);
  if (known) known->UpdateMessage(message);
  if (!known) AddTo(ChatType::EMPIRE_CHANNEL, message);
  // The check reads the request from the list, so it has to follow the update or the adding.
  if (!IsFinishedHelp(message->id)) return;
  Remove(ChatType::EMPIRE_CHANNEL, message->id);
  RefreshChannel(ChatType::EMPIRE_CHANNEL);
}

// By others, or because the player has helped.
bool NewChatManagerV2::IsFinishedHelp(const std::string& messageId) const {
  const auto request = std::dynamic_pointer_cast<Scmd30010::UnionHelpMessage>(
      Find(ChatType::EMPIRE_CHANNEL, messageId));
  // The request itself may be missing from the list; then the saved ids alone decide.
  if (request && request->message_body.current >= request->message_body.max) return true;
  return mLocalData && mLocalData->GetRef(messageId);
}

void NewChatManagerV2::OnUnionHelpClick(const Message& message) {
  const auto request = std::make_shared<SendUnionHelpEvent>();
  request->SetMessageId(message->id);
  // The request stays in the list until an answer with code 0 arrives; any other code changes
  // nothing.
  askBackendForAnyAnswer(this, request, [this](const auto& helped) {
    if (helped->CodeErr() == 0) OnHelped(helped->MessageId);
  });
}

void NewChatManagerV2::OnHelped(const std::string& messageId) {
  if (!mLocalData) LoadLocalHelpData();
  // Loading leaves mLocalData null when nothing is saved, but it sets mHelpKey in any case, and
  // the save below needs that key.
  if (!mLocalData) mLocalData = std::make_shared<LocalHelpRef>();
  mLocalData->AddId(messageId);
  SaveLocalHelpData();
  Remove(ChatType::EMPIRE_CHANNEL, messageId);
  RefreshChannel(ChatType::EMPIRE_CHANNEL);
}

void NewChatManagerV2::LoadLocalHelpData() {
  mHelpKey = cHelpKey + player().GUID;
  const std::string saved = Settings::text(mHelpKey);
  if (saved.empty()) return;
  mLocalData = VqJson::JsonDataReflector::Instance()->getCustomObjectFromJsonData<LocalHelpRef>(
      VqJson::RuntimeJSON::jsonDecode(saved));
}

void NewChatManagerV2::SaveLocalHelpData() {
  if (!mLocalData) return;
  const JsonValue record = VqJson::JsonDataReflector::Instance()->getJsonDataFromObject(mLocalData);
  Settings::set(mHelpKey, VqJson::RuntimeJSON::jsonEncode(record));
}

// Requests that the alliance's history no longer brings cannot be helped with again.
void NewChatManagerV2::DropOldHelps() {
  // With no request seen yet, the set is empty and the erasing below would wipe out every saved
  // id.
  if (!mLocalData || mHelpRequests.empty()) return;
  const auto gone = std::erase_if(
      mLocalData->msgs, [this](const auto& help) { return !mHelpRequests.contains(help->mid); });
  if (gone > 0) SaveLocalHelpData();
}

void NewChatManagerV2::TakeSpeedUp(const Message& message) {
  const auto speedUp = std::dynamic_pointer_cast<Scmd30010::UnionAccBuildMessage>(message);
  if (!speedUp || speedUp->message_body.b.empty()) return;
  const BuildingData& now = *speedUp->message_body.b.front();
  const auto base = ownCity();
  const Ref<QELObject> found = base ? base->GetObjectFromID(now.uniqueID, false) : nullptr;
  // The cast of null is null, so a missing base, a missing object and one of another type all end
  // in the same check.
  auto* const building = dynamic_cast<QELBuilding*>(found.get());
  // The help may come after the construction has ended, or the player has shortened it himself.
  if (!building || building->State() != STATE_Upgrade) return;
  const BuildingData& known = *building->BuildingData();
  // The end may only move forward in time: with a known end of 1200, 1100 is applied and 1300 is
  // dropped. Another level means that the message belongs to a different construction.
  if (now.level != known.level || now.updateEndTime > known.updateEndTime) return;
  building->UpgradeEndsAt(now.updateEndTime);
  building->ShowAccEffect();
}

// Red packets

void NewChatManagerV2::CheckRedPacketSystem() {
  // Open asks for this check, and OnItemChanged repeats it for each change while the chat is open,
  // so the button follows the inventory.
  const bool owned = !ItemDataManager::Instance()->getCategories<Conf::RedPacket>(0).empty();
  btnRedPacket->active(player().GuildInfo->HasGuild &&
                       Conf::NewShopConfManager::Instance()->IsReleased() && owned);
}

void NewChatManagerV2::OnRedPacketClick() {
  UIPopRedPacketSettings::Open(screenLayer(),
                               {this, [](const UIPopRedPacketSettings::SendData& data) {
                                  SnsGameManager::instance()->SendRedPacketRequest(*data);
                                }});
}
