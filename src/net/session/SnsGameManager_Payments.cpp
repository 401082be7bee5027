// Gems for resources, and the goods that a payment has brought.
#include "api/base/PurchaseAccelerateEvent.h"
#include "base/scene/BoughtBuilding.h"
#include "base/scene/BuildSceneManager.h"
#include "base/training/IntegratedTrainingData.h"
#include "base_ui/shared_training/IntegratedTrainingManager.h"
#include "channels/payment/GetPurchaseInfoEvent.h"
#include "config/shop/NewShopConfManager.h"
#include "config/shop/ShopItemBaseConf.h"
#include "config/shop/ShopItemConfManager.h"
#include "core/logs/ZVGdb.h"
#include "core/patterns/ZVEventManager.h"
#include "engine/object/Node.h"
#include "game/AtHand.h"
#include "game/OpenInTurn.h"
#include "game/buildings/QELBuilding.h"
#include "game/objects/AccelerateData.h"
#include "game/objects/QELObjectID.h"
#include "game/player/PlayerData.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/QuvGameManager.h"
#include "heroes/bag/UIHerosAndBags.h"
#include "heroes/data/HeroData.h"
#include "inventory/items/ItemDataManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/commands/Scmd10000.h"
#include "net/link/OnCommand.h"
#include "net/requests/AskBackend.h"
#include "net/session/SnsGameManager.h"
#include "net/session/SnsGlobal.h"
#include "scripting/LuaBugDefine.h"
#include "scripting/QelCsProxy.h"
#include "shop/vip/VipManager.h"
#include "shop/window/ShopUI.h"
#include "ui/hud/BuildUI.h"

using Conf::LangMappingKeys;

namespace {

Static<int> broughtInARow;  // purchases that were handed over one after the other

// Picks the best text at hand. A mail number from 1 up with a text of its own wins: 3 looks up
// notication_mail_content_3 and its title, and is shown in turn. Failing that comes a green tip
// with the server's message, then one naming the goods, then a general success text.
void tellPurchase(const QuvSP::ServerShopData& goods, const std::string& message) {
  const std::string number = std::to_string(goods.mail);
  const std::string mail = LangMappingKeys::GetString("notication_mail_content_" + number);
  if (goods.mail >= 1 && !mail.empty()) {
    return tellInTurn(mail, LangMappingKeys::GetString("notication_mail_title_" + number));
  }
  const std::string name = LangMappingKeys::GetStringEx(QuvLua::QelCsProxy::Instance()->ShopName());
  const std::string text = !message.empty() ? message
                           : name.empty()  // it was ordered before the game's start
                               ? LangMappingKeys::GetString("IRT_CHK_SUCCESS")
                               : text::format(LangMappingKeys::MSG_PURCHASESUCCESS(), {name});
  showGreenTip(text, 5);
}

// A longer boost of its own stays.
void boost(QELBuilding* building, const Conf::AccelerateData& delivered) {
  if (!building) return;
  // The qualified call reads the value of QELBuilding itself, even where a subclass overrides
  // AccData.
  const auto own = building->QELBuilding::AccData();
  // With an own end of 5000, a delivered end of 4000 changes nothing. At equal ends the own boost
  // gives way.
  if ((own && own->endTime > delivered.endTime) || !building->CanAccelerate()) return;
  // Clearing the building's own boost is enough here, because SyncAcc has already stored the
  // delivered one in the player's accData.
  building->SetAccelerateData(nullptr);
}

}  // namespace

// The command only says how the payment went. On success the goods are fetched with
// SendNativePayNotify, while a code other than 0 ends in a red tip.
static const OnCommand<protocol::s2c::Scmd10040> Scmd10040Handler([](const auto& told) {
  ZVTools::ZVGdb::L(fmt::format("Scmd10040.....Code={}", told->a_code));
  if (told->a_code != 0) {
    const std::string goods =
        LangMappingKeys::GetStringEx(QuvLua::QelCsProxy::Instance()->ShopName());
    return showRedTip(text::format(LangMappingKeys::MSG_PURCHASEFAILD(), {goods}));
  }
  if (SnsGameManager* session = SnsGameManager::instance()) {
    session->SendNativePayNotify();
    session->GetAllItems();  // some packs are sold only now and then
  }
  const QuvGameManager* game = QuvGameManager::instance();
  // Any link of this chain can be missing when the command arrives, so each is tested before the
  // shop is closed.
  if (game && game->buildUI && game->buildUI->shopUI) game->buildUI->shopUI->OnCloseClick();
  VipManager::Instance()->ReadVipData();
});

void SnsGameManager::SendExchangeResEvent(int type, int num, const ExchangeResDlg& dlg) {
  constexpr auto tooFewGems = static_cast<ServerErrorCode>(-1);
  // dlg is captured by value, since the caller's reference may be gone when the answer comes.
  const auto answered = [dlg](const std::shared_ptr<ExchangeResEvent>& exchange) {
    // Too few gems is kept out of the general refusal: the caller's dlg deals with it, or the tip
    // below does.
    if (exchange->code != tooFewGems) tellRefusal(*exchange);
    if (dlg) {
      // A caller that passes dlg takes over the whole answer. The resources are then not synced
      // here, even after a success.
      dlg(exchange);
    } else if (exchange->code == tooFewGems) {
      showTip(LangMappingKeys::SCM_NOTENOUGHDIOMAND());
    } else if (exchange->code == ServerErrorCode::OK) {
      player().SyncServerData(exchange->Data()->res);
    }
    const Ref<Node>& window = QuvGameManager::instance()->ShopUI;
    ::ShopUI* const shop = window ? window->get<::ShopUI>() : nullptr;
    // Runs after every answer, good or bad, provided the shop window exists.
    if (shop) shop->ReInitOtherCardsResource();
  };
  askBackendForAnyAnswer(this, requestWith<ExchangeResEvent>(Resource(type), num), answered);
}

void SnsGameManager::SendNativePayNotify() {
  if (!SnsGlobal::instance()) return;
  // The server looks for free cells, and must know which they are.
  if (UIHerosAndBags* const bag = UIHerosAndBags::sInstance()) bag->uploadMovedItems();
  askInBackgroundFor(std::make_shared<NativePayNotifyEvent>(),
                     {this, &SnsGameManager::OnNativePayReceived});
}

// Hands over one purchase and then asks for the next, until an answer brings none or the limit is
// reached. The steps for the goods are guarded one by one, so a failing step does not stop the
// later ones.
void SnsGameManager::OnNativePayReceived(const std::shared_ptr<ZVSnsEvent>& evt) {
  const auto notice = std::dynamic_pointer_cast<NativePayNotifyEvent>(evt);
  const auto reply = notice ? notice->Data() : nullptr;
  // An answer counts as a purchase only if it has a body, a code other than -1 and a pay_result.
  const bool brings = reply && reply->code != -1 && reply->pay_result;
  // With two purchases waiting, the count goes 0, 1, 2. The third answer brings nothing, so before
  // is 2, the count returns to 0 and the VIP data is read once. If nothing was bought, before is 0
  // and that read is skipped. The twentieth purchase in a row sends no further request.
  const int before = std::exchange(*broughtInARow, brings ? *broughtInARow + 1 : 0);
  if (!brings) {
    if (before > 0) VipManager::Instance()->ReadVipData();  // what was bought counts for the level
    return;
  }
  const QuvSP::ServerShopData& goods = *reply->pay_result;
  // They are paid for: one that cannot be handed over does not keep the others back.
  const auto handOver = [](const auto& part) { guarded("handing over a purchase", part); };
  handOver([&] { tellPurchase(goods, reply->msg); });
  if (goods.res) handOver([&] { SyncRes(*goods.res); });
  handOver([&] { SyncItems(goods.items); });
  if (!goods.build_list.empty()) {
    // Buildings need the home scene, so this may run much later. Capturing reply keeps the list
    // alive until then, and the step has its own guard because it runs outside handOver.
    WhenHome([this, reply] {
      guarded("building what was paid for", [&] { SyncBuildData(reply->pay_result->build_list); });
    });
  }
  handOver([&] { SyncHeros(goods.heros); });
  handOver([&] { SyncAcc(goods.acc_collector, goods.acc_training); });
  QuvLua::QelCsProxy::Instance()->SetNativePayResult(reply->pay_result);
  // Several may be waiting. A server that always has one more must not keep the game busy.
  if (*broughtInARow < 20) SendNativePayNotify();
}

void SnsGameManager::SyncRes(const ServerResData& res) { player().SyncCheckServerData(res); }

void SnsGameManager::SyncItems(const std::vector<std::shared_ptr<Inv::Item>>& items) {
  for (const auto& item : items) ItemDataManager::Instance()->setRecvItem(item);
}

// A record that yields no building is passed over. The workers are counted once after the whole
// list, and only the last new building plays the effect.
void SnsGameManager::SyncBuildData(const std::vector<std::shared_ptr<ObjectData>>& builds) {
  const Ref<BuildSceneManager> home = QELCamera::instance()->buildSceneManager();
  QELBuilding* last = nullptr;
  for (const auto& record : builds) {
    if (QELBuilding* const building = createBought(*home, record)) last = building;
  }
  home->UpdateWorkerNum();
  if (last) last->PlayUpgradeEffect();
}

void SnsGameManager::SyncHeros(const std::vector<std::shared_ptr<HeroData>>& heros) {
  for (const auto& hero : heros) {
    // Must be looked up before AddHero, after which every hero would count as known. The event
    // goes out for new heroes only.
    const bool known = player().heroDict.contains(QELObjectID(hero->objectID));
    QuvLua::QelCsProxy::Instance()->AddHero(hero);
    if (!known) ZVTools::ZVEventManager::Instance()->DispatchEvent("BuyHero", hero);
  }
}

// The two boosts are independent and either may be null. Nothing at all is applied while the
// feature switch is below 1.
void SnsGameManager::SyncAcc(const std::shared_ptr<Conf::AccelerateData>& collector,
                             const std::shared_ptr<Conf::AccelerateData>& training) {
  if (QuvLua::LuaBugDefine::HasAccGifts < 1) return;
  if (collector) {
    // Stored before the buildings are visited, since boost() only removes what stands in its way.
    player().accData = collector;
    const Ref<BuildSceneManager> home = QELCamera::instance()->buildSceneManager();
    for (const int kind : {BID_Farm, BID_GoldMine}) {
      for (const Ref<QELObject>& object : home->GetBuilding(kind)) {
        boost(dynamic_cast<QELBuilding*>(object.get()), *collector);
      }
    }
  }
  const auto& queue = IntegratedTrainingManager::Instance()->Data();
  // The training boost is shared by the whole queue, so without queue data there is nowhere to put
  // it.
  if (!training || !queue) return;
  queue->acc_data = training;
  IntegratedTrainingManager::Instance()->SetBarracksAccData();
}

// Lists the ids of enabled diamond rows, leaving out -1, and then the ids of the newer shop
// configuration. Rows 3 and 7 followed by a store id "a" give "3", "7", "a". Duplicates between
// the two sources are kept.
std::vector<std::string> SnsGameManager::AppleShopIds() const {
  std::vector<std::string> ids;
  for (const auto& row : Conf::ShopItemConfManager::Instance()->cnf_treasures) {
    if (row->enable > 0 && row->m_Resource == RESOURCE_Diamond && row->m_Id != -1) {
      ids.push_back(std::to_string(int(row->m_Id)));
    }
  }
  for (const std::string& id : Conf::NewShopConfManager::Instance()->InAppStoreIds()) {
    ids.push_back(id);
  }
  return ids;
}
