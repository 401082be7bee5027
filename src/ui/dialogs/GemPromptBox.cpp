/*
 * Asks before gems, stars or resources are spent, a hero is healed or an upgrade is started or
 * cancelled. Each request method shows one page through Show and keeps what its button will need,
 * such as a callback, an amount or a hero. The handlers that go through answer close the box first
 * and then act, so a second click during the closing does nothing. Payments are confirmed by the
 * kept callback; the rest goes to ownCity, the scene or the server.
 */
#include "ui/dialogs/GemPromptBox.h"

#include "base/scene/BuildSceneManager.h"
#include "config/core/GameplayConfManager.h"
#include "config/items/ConsumableConf.h"
#include "config/items/ItemConfManager.h"
#include "core/json/PayByServerInterfaceAttribute.h"
#include "core/logs/ZVGdb.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "game/AtHand.h"
#include "game/OwnCity.h"
#include "game/player/PlayerData.h"
#include "game/player/Purse.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/QuvGameManager.h"
#include "game/scenes/SceneManager.h"
#include "inventory/items/ItemDataManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/session/SnsGameManager.h"
#include "scripting/QelCsProxy.h"
#include "shop/vip/VipAssets.h"
#include "shop/vip/VipData.h"
#include "shop/window/ShopUI.h"
#include "tutorial/TutRoot.h"
#include "ui/hud/BuildUI.h"
#include "ui/texts_and_pictures/UILabelEx.h"
#include "ui/windows/QuvUIUtility.h"

DESCRIBE(GemPromptBox::IConfirmUseDiamond) {}

DESCRIBE(GemPromptBox::ExchangeResConf) { FIELDS(exchangeResByServer); }

DESCRIBE(GemPromptBox, QuvUIBase) {
  PARTS(needMoreResRoot, enterGemShopRoot, freeUpBuilderRoot, confirmUseDiamond, recoverHeroHPRoot,
        confirmMulUpgradeRoot, confirmUseStar, confirmUseRes, cancelUpgradeRoot, moreGemInfo,
        moreGemNum, freeUpGemNum, confirmUseDiamondMsg, confirmUseDiamondNum, heroIcon,
        recoverGemNum, recoverGemBtn, recoverItemBtn, recoverCardBtn, confirmResourceNum,
        confirmUseStarMsg, confirmUseStarNum, confirmUseResMsg, confirmUseResNum,
        cancelUpgradeTitle, cancelUpgradeContent, resIronGold, resIronFood, resIronIron,
        resIronDiamond);
  HANDLERS(OnClickClose, OnExchangeResRecevied, GemExchangeResource, EnterShop, FreeUp, UseDiamond,
           UseStar, UseRes, RecoverHP, RecoverHPByItem, RecoverHPByVipItem, MultiUpgrade, Canceled);
}

using Conf::LangMappingKeys;

// Some confirmations pay by themselves, or the server does.
static void takePrice(const GemPromptBox::IConfirmUseDiamond& confirmation, Resource resource) {
  const Type* const type = typeOf(confirmation);
  // The mark on the class means that the price is taken elsewhere, and taking it here would charge
  // twice. Without type information the price is taken here.
  if (type && type->mark<CustomAttributes::PayByServerInterfaceAttribute>()) return;
  ownCity()->ChangeResource(resource, -confirmation.payDiamondCount());
}

void GemPromptBox::Show(const Ref<Node>& page, bool closeOthers) {
  Open(closeOthers);
  // The pages share one window, so the last one is hidden before the new one is shown.
  CloseAll();
  page->active(true);
}

void GemPromptBox::CloseAll() {
  for (const Ref<Node>& page :
       {needMoreResRoot, enterGemShopRoot, freeUpBuilderRoot, confirmUseDiamond, recoverHeroHPRoot,
        confirmMulUpgradeRoot, confirmUseStar, confirmUseRes, cancelUpgradeRoot}) {
    page->active(false);
  }
}

void GemPromptBox::NeedMoreRes(Resource type, int resourceNum, int gemNum) {
  Show(needMoreResRoot, false);
  // Kept for GemExchangeResource, which runs when the player agrees.
  mResource = type;
  mResourceNum = resourceNum;
  mGemNum = gemNum;
  moreGemInfo->text(fmt::format("{} {}{}", LangMappingKeys::GetString("WM_BUYMISS"), resourceNum,
                                QuvUIUtility::ConvertResourceType(type)));
  moreGemNum->text(std::to_string(gemNum));
}

void GemPromptBox::EnterGemShop() { Show(enterGemShopRoot, true); }

void GemPromptBox::FreeUpBuilder(int gemNum) {
  Show(freeUpBuilderRoot, true);
  freeUpGemNum->text(std::to_string(gemNum));
}

void GemPromptBox::ConfirmUseDiamond(const Callback& callback) {
  ConfirmUseDiamond(callback, LangMappingKeys::WM_USEDIAMOND(), false);
}

void GemPromptBox::ConfirmUseDiamond(const Callback& callback, const std::string& msg,
                                     bool multiPurchase) {
  ConfirmUseResource(callback, msg, multiPurchase, RESOURCE_Diamond);
}

void GemPromptBox::ConfirmUseResource(const Callback& callback, const std::string& msg,
                                      bool multiPurchase, Resource type) {
  if (TutRoot::sTutorialMode()) {  // it asks nothing
    // In the tutorial the price is taken and the callback confirmed at once; no page opens and
    // nothing is kept.
    takePrice(*callback, type);
    callback->Confirm();
    node().active(false);
    return;
  }
  // A purchase of several leaves the other screens open.
  Show(confirmUseDiamond, !multiPurchase);
  confirmUseDiamondMsg->text(msg);
  // Only shown here: UseDiamond asks the callback for the price again when the player agrees.
  confirmUseDiamondNum->text(std::to_string(callback->payDiamondCount()));
  mConfirmUseDiamondCallback = callback;
  mPaidWith = type;
}

void GemPromptBox::ConfirmUseStar(const Callback& callback, const std::string& msg) {
  Show(confirmUseStar, false);
  confirmUseStarMsg->text(msg);
  confirmUseStarNum->text(std::to_string(callback->payDiamondCount()));
  mConfirmUseStarCallback = callback;
}

void GemPromptBox::ConfirmUseRes(const Callback& callback, const std::string& msg, Resource res) {
  Show(confirmUseRes, false);
  confirmUseResMsg->text(msg);
  confirmUseResNum->text(std::to_string(callback->payDiamondCount()));
  // One picture matches the resource; for any other resource all four are off.
  resIronGold->active(res == RESOURCE_Gold);
  resIronFood->active(res == RESOURCE_Food);
  resIronIron->active(res == RESOURCE_Iron);
  resIronDiamond->active(res == RESOURCE_Diamond);
  mConfirmUseResCallback = callback;
}

void GemPromptBox::RecoverHeroHP(QELObjectID objectID, int gemNum, int itemNum) {
  Show(recoverHeroHPRoot, false);
  mRecoverHeroID = objectID;
  recoverGemNum->text(std::to_string(gemNum));
  // The picture is named like the hero without the prefix: HID_Abc gives Abc.
  heroIcon->picture(text::replace(enumText(objectID), "HID_", ""));
  const auto vip = player().vip;
  const int free = vip ? vip->GetNumber(VipAssets_PrivilegeType::Alchemy) : 0;
  // Free uses count like items: no items and 2 free ones still show the item button.
  const bool hasItem = itemNum + free > 0;
  recoverGemBtn->active(true);
  recoverItemBtn->active(hasItem);
  // Moves 90 to the left to make room for the item button, or stands in the middle without it.
  recoverGemBtn->localPosition({hasItem ? -90.0f : 0.0f, -66, 0});
  const auto& cards = Conf::ItemConfManager::Instance()->cnf_item_alchemies;
  // Only the first card of the configuration counts, and front may not be called on an empty list,
  // so that is tested first.
  recoverCardBtn->active(!cards.empty() &&
                         ItemDataManager::Instance()->GetItemNumber(cards.front()->item_code) > 0);
}

void GemPromptBox::ConfirmMultiUpgrade(int resNum) {
  Show(confirmMulUpgradeRoot, false);
  confirmResourceNum->text(std::to_string(resNum));
}

void GemPromptBox::CancelUpgrade(int level) {
  Show(cancelUpgradeRoot, true);
  // Level 0 is a building not yet built: MSG_CANCELBUILD is its text and MSG_CANCELBUILDTITLE its
  // title. Higher levels use MSG_CANCELUPGRADE in the same way.
  const std::string key = level == 0 ? "MSG_CANCELBUILD" : "MSG_CANCELUPGRADE";
  cancelUpgradeTitle->text(LangMappingKeys::GetString(key + "TITLE"));
  cancelUpgradeContent->text(LangMappingKeys::GetString(key));
}

void GemPromptBox::SetRecoverHPDlg(const Action& dlg) { mRecoverHPDlg = dlg; }

// Taken out before the call, so each delegate that was set is told of one recovery at most, and it
// may set the next.
void GemPromptBox::NotifyRecoverHP() { std::exchange(mRecoverHPDlg, nullptr)(); }

// On a visit the scene exchanges nothing, and what the player has changes on the server alone.
void GemPromptBox::GemExchangeResource() {
  const auto rules = Conf::GameplayConfManager::Instance()->GetConfig<ExchangeResConf>();
  const bool visit = QuvGameManager::instance()->currentMode() == MODE_Friend;
  // The rules may be absent; then only a visit sends the exchange to the server.
  if (visit || (rules && rules->exchangeResByServer > 0)) {
    if (UIState() == QuvUIBase::State::Closing) return;  // paid already
    SnsGameManager::instance()->SendExchangeResEvent(mResource, mResourceNum,
                                                     {this, &GemPromptBox::OnExchangeResRecevied});
    return;
  }
  // The delegate of the scene is used up by the call. Unlike the request to the server, it is
  // given the gem price too.
  const Ref<SceneManager> scene = QELCamera::ActiveScene();
  if (scene)
    std::exchange(scene->gemExchangeResDelegate, nullptr)(mResource, mGemNum, mResourceNum);
}

void GemPromptBox::OnExchangeResRecevied(const std::shared_ptr<ZVSnsEvent>& evt) {
  ownCity()->OnServerGemExchangeResReceived(evt);
}

void GemPromptBox::EnterShop() {
  // The build under way is given up before the player leaves for the shop.
  ownCity()->CancelBuild();
  Close(false);
  auto* const scripts = QuvLua::QelCsProxy::Instance();
  // A shop provided by the scripts goes first; the built-in one opens only when there is none.
  if (scripts->HasLuaInAppStore() > 0) return scripts->OpenLuaInAppStore();
  const Ref<BuildUI> hud = QuvGameManager::instance()->buildUI;
  hud->node().send("OnClickBuild");
  if (!hud->shopUI->node().activeInScene()) hud->shopUI->Init();  // on a visit the HUD is off
  hud->shopUI->OnTreasureClick();
}

// False for a second click, while it closes already: that answers nothing.
static bool answer(GemPromptBox& prompt) {
  if (prompt.UIState() == QuvUIBase::State::Closing) return false;
  // Closed before the caller acts, so that an action which opens this box again isn't closed by
  // its own click.
  prompt.Close(false);
  return true;
}

void GemPromptBox::FreeUp() {
  if (answer(*this)) ownCity()->FreeUpBuilder();
}

static void confirm(GemPromptBox::Callback& pending) {
  // Taken out first: it may ask for the next payment.
  if (const GemPromptBox::Callback callback = std::exchange(pending, nullptr)) {
    callback->Confirm();
  } else {
    // The page was answered with no callback waiting, for instance because it was confirmed
    // before; this is only logged.
    ZVTools::ZVGdb::L("Cannot find any callback");
  }
}

void GemPromptBox::UseDiamond() {
  if (!answer(*this)) return;
  const Callback& callback = mConfirmUseDiamondCallback;
  if (callback) {
    // The box is closed by now, so a payment no longer needed or affordable ends here without a
    // confirmation. Need comes first, then the balance in the resource that was asked for: a price
    // of 50 needs 50 of mPaidWith.
    if (!callback->stillNeeded()) return;
    if (!ownCity()->HasEnoughResource({mPaidWith, callback->payDiamondCount()})) return;
    // Paid before confirm, which empties the member that callback refers to.
    takePrice(*callback, mPaidWith);
  }
  confirm(mConfirmUseDiamondCallback);
}

void GemPromptBox::UseStar() {
  if (!answer(*this)) return;
  // Unlike UseDiamond this neither checks the balance nor takes the price; both are left to the
  // callback.
  confirm(mConfirmUseStarCallback);
}

void GemPromptBox::UseRes() {
  if (!answer(*this)) return;
  confirm(mConfirmUseResCallback);
}

void GemPromptBox::RecoverHP() {
  if (!answer(*this)) return;
  // The recovery is asked for first and the waiting delegate is told after it. The two handlers
  // below keep the same order and differ in what is used up.
  ownCity()->RecoverHeroHP(mRecoverHeroID);
  NotifyRecoverHP();
}

void GemPromptBox::RecoverHPByItem() {
  if (!answer(*this)) return;
  ownCity()->RecoverHeroHPByItem(mRecoverHeroID);
  NotifyRecoverHP();
}

void GemPromptBox::RecoverHPByVipItem() {
  if (!answer(*this)) return;
  ownCity()->RecoverHeroHPByVipItem(mRecoverHeroID);
  NotifyRecoverHP();
}

void GemPromptBox::MultiUpgrade() {
  // The box keeps no building; ownCity knows which upgrade is meant.
  if (answer(*this)) ownCity()->Upgrade();
}

void GemPromptBox::Canceled() {
  if (answer(*this)) ownCity()->CancelUpgrade();
}

// Closing is no answer: no callback is called, and a kept one stays until the next request of its
// kind replaces it.
void GemPromptBox::OnClickClose() { Close(false); }
