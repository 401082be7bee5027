/*
 * Shows the draw screen, sends one request at a time to the backend and presents what came out.
 * Enter asks for the status; its reply fills mData, from which the free-draw line is written. A
 * click takes the mRefreshProcessing lock and sends a request, and the draw replies meet in
 * OnBuyPandoraReceived, which stores mRewardData, plays the box clips and then opens the reward
 * pop-up. Closing that pop-up leads on to the extra reward, if the reply holds one. Disabling the
 * screen stops the waiting routines, so the lock has to be released there too.
 */
#include "pet_modes/cultivation/UICultivatePandora.h"

#include "config/items/ConsumableConf.h"
#include "config/pets/PetConfManager.h"
#include "config/pets/PetDungeonConf.h"
#include "engine/anim/ClipPlayer.h"
#include "engine/object/Node.h"
#include "engine/time/Routine.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/effects_and_sound/QuvMusicManager.h"
#include "game/scenes/QuvGameManager.h"
#include "inventory/items/ItemDataManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/AskBackend.h"
#include "net/requests/Reply.h"
#include "pet_modes/cards/UIPetItemRef.h"
#include "pet_modes/cards/UIPetSoulRef.h"
#include "pet_modes/cultivation/UICultivatePet.h"
#include "pets/collection/PetDungeonData.h"
#include "pets/collection/PetItem.h"
#include "pets/collection/PetItemConf.h"
#include "pets/collection/PetManager.h"
#include "pets/requests/PandoraBuySingleEvent.h"
#include "scripting/LuaBugDefine.h"
#include "scripting/SnsLuaEvent.h"
#include "shop/catalogue/NewshopBuyItem.h"
#include "shop/window/ShopUI.h"
#include "ui/controls/UICheckboxEx.h"
#include "ui/dialogs/CustomDialogUI.h"
#include "ui/grids/UICenterGrid.h"
#include "ui/texts_and_pictures/AutoRefreshCoolDown.h"
#include "ui/windows/OpenScreen.h"
#include "ui/windows/QuvUIUtility.h"

namespace QelPet {

using Conf::LangMappingKeys;

DESCRIBE(UICultivatePandora::UIButtonHint) { FIELDS(goKeyRoot, txtTime); }

DESCRIBE(UICultivatePandora, UIPetCultivateManager_ACultivate) {
  PARTS(txtKeys, btnOneHint, keyRequestNum, keyPrice, goRewardRoot, pfbCard, goExtraRewardRoot,
        goExtraNormalRoot, goExtraFushenRoot, pfbExtraCard, pfbPetCard, sprAlias, cSeOpenPandora,
        goLagBox, tabLucky, PopupDesc);
  HANDLERS(OnCloseClick, OnBuyFreeClick, OnBuyOneClick, OnBuyTenClick, OnBuyIron200Click,
           OnBuyIron500Click, OnBuyGem600Click, OnBuyOneNewClick, OnBuyTenNewClick,
           OnBuyGem600NewClick, OnRewardCloseClick, OnExtraAwardsCloseClick, OnPandoraShopClick,
           OnGotoHeroBag, OnPopupDescClick, OnPopupDescCloseClick);
}

Ref<UICultivatePandora> UICultivatePandora::Open() {
  // Asked before openScreen, because afterwards the screen exists in either case. The tab handlers
  // are attached just once per screen, while Enter runs on a reused one as well and asks for a
  // fresh status.
  const bool isNew = !*live<UICultivatePandora>;
  const auto screen = openScreen<UICultivatePandora>("pets/atlasuis", UIResName);
  if (!screen) return nullptr;
  if (isNew) screen->SetTabEvents();
  screen->Enter();
  screen->node().active(true);
  return screen;
}

void UICultivatePandora::Close() {
  // The shared reference is emptied before the node is destroyed, so a second Close finds null and
  // does nothing. The local reference holds the screen until the block ends.
  if (const Ref<UICultivatePandora> screen = std::exchange(*live<UICultivatePandora>, nullptr)) {
    screen->node().destroy();
  }
}

void UICultivatePandora::SetTabEvents() {
  for (const Ref<UICheckboxEx>& tab : tabLucky) {
    tab->onStateChanged = {this, &UICultivatePandora::OnTabLuckyClick};
  }
}

// Brings a new or reused screen to its starting state. The labels keep their old text until
// OnPandoraStatusReceived has the answer.
void UICultivatePandora::Enter() {
  goRewardRoot->active(false);
  ClearExtraAwards();
  PetManager::Instance()->LoadPandoraStatus({this, &UICultivatePandora::OnPandoraStatusReceived});
  if (goLagBox) goLagBox->active(false);
  mCurTab = 0;
}

void UICultivatePandora::onDisable() {
  // LaterShowRewards would have released this lock, but stopRoutines ends it in mid-wait. Left
  // set, it would make Begin refuse draws when the screen comes back.
  mRefreshProcessing = false;
  stopRoutines();
  StopPandoraAnims();
}

void UICultivatePandora::StopPandoraAnims() {
  // The player is looked up by the first draw that gets a good reply, so before that there is
  // nothing to stop.
  if (!mAnimPandora) return;
  mAnimPandora->rewind();
  mAnimPandora->stop();
}

void UICultivatePandora::OnPandoraStatusReceived(const std::shared_ptr<ZVSnsEvent>& request) {
  const auto status = std::dynamic_pointer_cast<GetPandoraStatusEvent>(request);
  if (!status) return;
  mData = status->Data();
  // Lets SetFreeDesc rebuild the countdown from the new times; without it RefreshUI would update
  // just the key labels.
  mNeedRefreshCd = true;
  RefreshUI();
}

int UICultivatePandora::KeyCount() const {
  const ItemDataManager* const bag = ItemDataManager::Instance();
  const auto keys = bag->GetCustomCoins(static_cast<int>(Conf::CoinType::PandoraKey));
  // A bag without an entry for the key coin counts as zero keys.
  return keys ? bag->getLeftNumber(*keys) : 0;
}

// Also runs when the free countdown ends, which is how the line changes from a countdown to the
// text for a free draw that is due.
void UICultivatePandora::RefreshUI() {
  for (const Ref<Label>& label : txtKeys) label->text(std::to_string(KeyCount()));
  SetFreeDesc();
}

bool UICultivatePandora::FreeIsDue() const {
  if (!mData || !mData->status) return false;
  // Less than one unit must be left: with next_free_time 1000 the answer is no at 999 and yes at
  // 1000. The number of free draws left plays no part here; SetFreeDesc tests it first.
  return mData->status->next_free_time - serverNow() < 1;
}

// Picks one text for the free line, in this order: nothing without a status, used up, due now, or
// a running countdown.
void UICultivatePandora::SetFreeDesc() {
  if (!mNeedRefreshCd) return;
  if (btnOneHint.goKeyRoot) btnOneHint.goKeyRoot->active(false);
  // An earlier countdown may still sit on the label and would go on writing over the text chosen
  // below.
  if (auto* const running = btnOneHint.txtTime->get<QuvUI::AutoRefreshCoolDown>())
    running->ClearCd();
  btnOneHint.txtTime->node().active(true);  // a countdown that is over hides it
  const auto status = mData ? mData->status : nullptr;
  if (!status) return btnOneHint.txtTime->text("");
  // Comes before the test for a due draw, since a time that has passed means nothing once no free
  // draws are left.
  if (status->remain_times < 1)
    return btnOneHint.txtTime->text(LangMappingKeys::GetStringEx("免费次数用完"));
  if (FreeIsDue()) return btnOneHint.txtTime->text(LangMappingKeys::Tessaro_AdName());
  auto* const countdown = QuvUI::AutoRefreshCoolDown::AddCoolDown(btnOneHint.txtTime);
  countdown->SetPreText(LangMappingKeys::Pet_Lbl_Pandora_Free());
  countdown->SetEndTime(status->next_free_time);
  countdown->SetCompleteDlg({this, &UICultivatePandora::RefreshUI});
}

// A draw needs at least one star in the first dungeon. The player is told so when the star is
// lacking; with no first dungeon configured the answer is a silent no.
bool UICultivatePandora::IsPassedFirstDungeon() const {
  const auto first = Conf::PetConfManager::Instance()->FirstDungeon();
  if (!first) return false;
  const auto record = PetManager::Instance()->GetSingleData(first->challenge_id);
  if (record && record->star > 0) return true;
  Tell("notication_pet_pass_dungeon");
  return false;
}

// Takes the lock and reports whether it was free: the first call turns false into true and returns
// true, a second one finds true and returns false. Whoever gets true must send a request whose
// reply clears the lock.
bool UICultivatePandora::Begin() { return !std::exchange(mRefreshProcessing, true); }

void UICultivatePandora::OnBuyFreeClick() {
  if (!Begin()) return;
  PetManager::Instance()->SendBuyFreePandora({this, &UICultivatePandora::OnBuyPandoraReceived});
}

void UICultivatePandora::OnBuyOneClick() {
  if (!IsPassedFirstDungeon()) return;
  // With keyRequestNum at 10, a player with 9 keys draws one straight away, and so does one whose
  // free draw is due. With 10 keys and no free draw the dialog offers ten instead. The lock is not
  // taken yet, so leaving the dialog unanswered blocks nothing.
  if (FreeIsDue() || KeyCount() < keyRequestNum) return OnBuyOneConfirm();
  const auto answer = [this](int button) {
    if (button == 0) OnBuyOneConfirm();
    if (button == 1) OnBuyTenClick();
  };
  CustomDialogUI::sInstance()->Choose(
      {this, answer}, LangMappingKeys::DC_Message(), LangMappingKeys::notication_enough_key_hint(),
      {LangMappingKeys::Pet_BuyOneLottery(), LangMappingKeys::Pet_BuyTenLottery()});
}

void UICultivatePandora::OnBuyOneConfirm() {
  if (!Begin()) return;
  PetManager::Instance()->SendBuySinglePandora({this, &UICultivatePandora::OnBuyPandoraReceived});
}

void UICultivatePandora::OnBuyTenClick() {
  if (!IsPassedFirstDungeon() || mRefreshProcessing) return;
  // With 10 required and 7 held, 3 are missing and the dialog asks for 3 * 500 = 1500. With 12
  // held the result is -2 and the draw is sent at once.
  const int missing = keyRequestNum - KeyCount();
  if (missing <= 0) {
    // Set directly instead of through Begin, as the lock was found free at the top of this method.
    mRefreshProcessing = true;
    return PetManager::Instance()->SendBuyTenPandora(
        {this, &UICultivatePandora::OnBuyPandoraReceived});
  }
  const auto answer = [this](int button) {
    // Button 0 is the refusal and needs no action. Agreeing buys the missing keys and does not
    // draw; the player clicks again once they have arrived.
    if (button == 1) OnBuyKeyConfirm();
  };
  CustomDialogUI::sInstance()->Choose(
      {this, answer}, LangMappingKeys::DC_Message(),
      text::format(LangMappingKeys::GetStringEx("是否花费{0}钻石购买钥匙？"), {keyPrice * missing}),
      {LangMappingKeys::DC_NO(), LangMappingKeys::DC_YES()});
}

void UICultivatePandora::OnBuyKeyConfirm() {
  // Buying keys shares the lock with the draws, so neither can start while the other waits for its
  // reply.
  if (!Begin()) return;
  PetManager::Instance()->SendBuyExtraKeyPandora(
      {this, &UICultivatePandora::OnBuyPandoraKeyReceived});
}

void UICultivatePandora::OnBuyPandoraKeyReceived(
    const std::shared_ptr<Conf::NewshopBuyItem_ServerNewShopData>& reply) {
  mRefreshProcessing = false;
  // Makes the RefreshUI below update the key labels and leave the free line alone. The flag comes
  // back with the next status, or with a draw reply that carries one.
  mNeedRefreshCd = false;
  if (reply->code != 0) ItemDataManager::Instance()->ReadBuyNewShopItemData(*reply);  // tells why
  RefreshUI();
}

void UICultivatePandora::BuyForResource(int index) {
  if (!Begin()) return;
  PetManager::Instance()->SendBuyResLotteryPandora(
      index, {this, &UICultivatePandora::OnBuyPandoraReceived});
}

// Sends the draw as a generic event, with indexes that start at 1 where BuyForResource starts at
// 0. The answer then takes the same path as the other draws.
void UICultivatePandora::RequestNewShopBuy(int index) {
  if (!Begin()) return;
  const auto request = std::make_shared<QuvLua::SnsLuaEvent>();
  request->SetJsonData("api_name", "pet.petLottery202221");
  request->SetJsonData("index", index);
  askBackendForAnyAnswer(this, request, [this](const auto& answered) {
    const Reply reply = recordOf<PandoraBuySingleEvent::ServerData>(answered->LuaRecvData());
    // The manager's own record is brought up to date before the screen reads the reply. A null
    // reply skips this but is still passed on, because OnBuyPandoraReceived is what releases the
    // lock.
    if (reply) PetManager::Instance()->SyncPandoraData(*reply);
    OnBuyPandoraReceived(reply);
  });
}

void UICultivatePandora::OnBuyPandoraReceived(const Reply& reply) {
  // Released ahead of the checks, so that an empty or refused reply leaves the buttons working.
  // PlayOpenAnimations takes the lock again when there is a clip to play.
  mRefreshProcessing = false;
  if (!reply) return;
  if (reply->code != 0) return tellRefusal(reply->msg, reply->code);
  mRewardData = reply;
  if (reply->status) {
    // A draw may be answered before the status has been loaded, so both levels are created on
    // demand.
    if (!mData) mData = std::make_shared<GetPandoraStatusEvent::ServerData>();
    if (!mData->status) mData->status = std::make_shared<GetPandoraStatusEvent::ServerStatus>();
    QELUtility::CloneSameProperties(*mData->status, *reply->status);
    mNeedRefreshCd = true;  // bought keys have stopped it
  }
  const float delay = PlayOpenAnimations();
  // Zero means there is no player or no clip with a length, and the rewards appear without a wait.
  if (delay > 0) {
    if (goLagBox) goLagBox->active(true);
    run(LaterShowRewards(delay));
  } else {
    RefreshUI();
    RefreshObtains();
  }
}

// Ends the opening: unlocks the draws, shows the new key count and the rewards, and takes goLagBox
// away last. If the screen is disabled during the wait, none of this happens.
Routine UICultivatePandora::LaterShowRewards(float delay) {
  co_await seconds(delay);
  mRefreshProcessing = false;
  RefreshUI();
  RefreshObtains();
  if (goLagBox) goLagBox->active(false);
}

// All clips of the box, one after the other. Gives how long they take together.
float UICultivatePandora::PlayOpenAnimations() {
  if (!mAnimPandora) mAnimPandora = node().find<ClipPlayer>("uiRoot/Contexts/LuckyDraw");
  if (!mAnimPandora) return 0;
  float length = 0;
  for (const Ref<Clip>& clip : mAnimPandora->clips) {
    if (!clip) continue;
    // The running total is the start time of the next clip. With clips of 2 and 3 seconds the
    // first plays now, the second after 2, and the method returns 5. Empty slots add no time.
    if (length > 0) {
      run(LaterPlayAnim(length, clip->name));
    } else {
      mRefreshProcessing = true;
      mAnimPandora->play(clip->name);
    }
    length += clip->length();
  }
  return length;
}

// The name is taken by value because the routine outlives the call that started it; a reference
// could dangle by the time the wait is over. The sound goes with these later clips, not with the
// first.
Routine UICultivatePandora::LaterPlayAnim(float delay, std::string clip) {
  co_await seconds(delay);
  if (const auto music = QuvMusicManager::instance()) music->PlaySE(cSeOpenPandora);
  mAnimPandora->play(clip);
}

// Takes the list by value, so that dropping null entries does not change the stored reply. The
// card template lies in the list node itself and is hidden, leaving its copies to be seen.
static void showSouls(std::vector<Ref<UIPetSoulRef>>& cards, UIPetSoulRef* pfb,
                      std::vector<std::shared_ptr<Inv::Item>> items) {
  pfb->node().active(false);
  std::erase(items, nullptr);
  QuvUIUtility::NewCustomItemListEx(cards, pfb, items);
  for (const Ref<UIPetSoulRef>& card : cards) {
    if (!card->itRef) continue;
    QuvUIUtility::SetLabel(&card->node(), "txtName", QELUtility::GetItemName(card->itRef.get()));
  }
  Node& list = *pfb->node().parent();
  // The list may be arranged by either kind of grid; whichever is present is told to place the new
  // cards.
  if (auto* const grid = list.get<Grid>()) grid->layout();
  if (auto* const grid = list.get<UICenterGrid>()) grid->Reposition();
}

void UICultivatePandora::RefreshObtains() {
  if (!mRewardData) return;
  RefreshDropList();
  showSouls(mUiSouls, pfbCard, mRewardData->ui_items);
}

void UICultivatePandora::RefreshDropList() { goRewardRoot->active(true); }

void UICultivatePandora::OnRewardCloseClick() {
  goRewardRoot->active(false);
  // The extra reward waits until the normal one is closed, so the two pop-ups do not cover each
  // other.
  RefreshExtraObtains();
}

void UICultivatePandora::ClearExtraAwards() {
  goExtraRewardRoot->active(false);
  pfbExtraCard->node().active(false);
  pfbPetCard->node().active(false);
  // Cards are hidden and kept, ready for showSouls to fill them again after a later draw.
  for (const Ref<UIPetSoulRef>& card : mExtraUiSouls) card->node().active(false);
}

void UICultivatePandora::RefreshExtraObtains() {
  ClearExtraAwards();
  const auto extra = mRewardData ? mRewardData->extra : nullptr;
  if (!extra) return;
  goExtraRewardRoot->active(true);
  // An extra reward is shown either as a pet or as a list of items, and a pet takes precedence.
  // The pet uses pfbPetCard itself instead of a copy, hence it is switched on again after
  // ClearExtraAwards.
  goExtraNormalRoot->active(!extra->pet);
  goExtraFushenRoot->active(extra->pet != nullptr);
  if (!extra->pet) return showSouls(mExtraUiSouls, pfbExtraCard, extra->ui_items);
  ShowPet(*pfbPetCard, extra->pet);
  pfbPetCard->node().active(true);
  if (const auto row = std::dynamic_pointer_cast<PetItemConf>(extra->pet->ItCf())) {
    sprAlias->picture(row->alias_name);
    // Follows the change of picture, because the size is taken from the new one.
    sprAlias->naturalSize();
  }
}

void UICultivatePandora::OnExtraAwardsCloseClick() { ClearExtraAwards(); }

void UICultivatePandora::OnPandoraShopClick() {
  if (auto* const shop = QuvGameManager::instance()->ShopUI->get<::ShopUI>()) {
    shop->Init();
    shop->OpenMoshenShop();
  }
  Close();
}

void UICultivatePandora::OnGotoHeroBag() {
  // May return without opening anything when the city has no shrine; this screen closes all the
  // same.
  UICultivatePet::OnGotoHeroBag();
  Close();
}

void UICultivatePandora::OnTabLuckyClick(UICheckboxEx* tab) {
  // A tab that is switched off reports its change too and must not become the current one.
  if (!tab->IsChecked()) return;
  mCurTab = static_cast<int>(std::find(tabLucky.begin(), tabLucky.end(), tab) - tabLucky.begin());
}

void UICultivatePandora::OnPopupDescClick() {
  if (QuvLua::LuaBugDefine::FixedPetCultivateDesc < 1) return;
  // The tab's place in tabLucky picks the text. With two texts, tab index 2 fails the test and
  // nothing opens.
  if (mCurTab < std::ssize(PopupDesc)) PopupDesc[mCurTab]->active(true);
}

void UICultivatePandora::OnPopupDescCloseClick() {
  if (QuvLua::LuaBugDefine::FixedPetCultivateDesc < 1) return;
  // Closes the whole set instead of just the current one, so it does not matter if mCurTab has
  // changed since.
  for (const Ref<Node>& desc : PopupDesc) desc->active(false);
}

}  // namespace QelPet
