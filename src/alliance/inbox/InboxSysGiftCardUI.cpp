/*
 * Lays out a gift mail and leads the player through accepting it. Init() builds the blocks and
 * icons, then fits the card's height to the message. OnAcceptClick() checks the bag and the
 * heroes, asks if iron or pet coins would overflow, and ends in ConfirmAcceptGifts(), which has
 * GuildManager read the mail. Once PassOn() has marked the card as taken, its clicks go to the
 * next card instead.
 */
#include "alliance/inbox/InboxSysGiftCardUI.h"

#include "alliance/guild/GuildManager.h"
#include "alliance/window/EmpireAndRankUI.h"
#include "engine/camera/Collider.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/objects/QELObjectID.h"
#include "game/player/PlayerData.h"
#include "heroes/bag/UIItemRef.h"
#include "inventory/items/Item.h"
#include "inventory/items/ItemDataManager.h"
#include "l10n/LangMappingKeys.h"
#include "shop/rewards/DailyCardUI.h"
#include "social/profile/QELMailData.h"
#include "ui/dialogs/DialogUI.h"
#include "ui/grids/UICenterGrid.h"

using Conf::LangMappingKeys;

DESCRIBE(InboxSysGiftCardUI, InboxCardUI) {
  PARTS(m_ItemGrid, m_Message, m_Time, m_GiftPrefab, TopPart, BottomPart, bgSP);
  HANDLERS(OnAcceptClick, OnDrag);
}

void InboxSysGiftCardUI::Init(EmpireAndRankUI* hub,
                              const std::shared_ptr<QELMailData_SystemGift>& gift) {
  mMessageReceiver = hub;
  mMailData = gift;
  mIsTaken = false;
  if (!gift) return;
  Node& gifts = m_ItemGrid->node();
  for (Node* const old : gifts.children()) {
    // The template lies in the same grid and has to survive, as the new blocks are copied from it.
    if (old != &m_GiftPrefab->node()) old->destroyNow();  // the card may be used again
  }
  // An id without a count, or a count without an id, gets no block: three ids and two counts make
  // two blocks.
  for (int i = 0; i < std::min(std::ssize(gift->GiftId), std::ssize(gift->GiftCount)); ++i) {
    auto* const block = Node::instantiate(m_GiftPrefab.get(), &gifts);
    block->node().active(true);
    block->Init(gift->GiftId[i], gift->GiftCount[i]);
  }
  for (const auto& item : gift->Items) {
    if (!item) continue;
    item->IsSample(true);
    const Ref<UIItemRef> icon =
        ItemDataManager::Instance()->createTemporaryUIItemRef(item, &gifts, nullptr);
    if (!icon) continue;
    icon->node().localPosition({});
    icon->node().localScale({0.76f, 0.76f, 1});  // as large as the blocks of resources
  }
  m_ItemGrid->Reposition();
  m_Message->text(gift->Message);
  // Needs the text set above, as its printed size counts. A message at -120 that is 60 high, with
  // cells of 100, gives 120 + 60 + 50 = 230.
  height = std::abs(m_Message->node().localPosition().y) + m_Message->printedSize().y +
           m_ItemGrid->cellHeight / 2;
  bgSP->size({bgSP->size().x, height});
  // The card's origin is its middle, so at a height of 230 the parts stand at 115 and -115.
  TopPart->localPosition({0, height / 2, 0});
  BottomPart->localPosition({0, -height / 2, 0});
  // The touch area has to follow the height, or clicks would not match what is seen.
  if (auto* const touch = get<BoxCollider>()) touch->size.y = height;
  mSize = {0, height, 0};
  m_Time->text(QELUtility::ConvertUnixTimestamp(gift->TimeStamp));
  if (auto* const caption = BottomPart->find<Label>("Accept/Caption")) {
    caption->key(gift->isNotice() ? "DC_OK" : "DAILY_Accept");
  }
}

void InboxSysGiftCardUI::PassOn(InboxSysGiftCardUI* next) {
  mIsTaken = true;
  mNext = next;
}

void InboxSysGiftCardUI::OnAcceptClick() {
  if (mIsTaken) {
    constexpr double doubleClick = 0.25;  // seconds; its second half means this gift
    // The time runs from the last click made before this card was taken. A click 0.1 seconds later
    // is dropped, one after 0.4 seconds goes on, and a next card that is taken too hands it
    // further in the same way.
    if (mNext && Clock::realNow() - mClickTime >= doubleClick) mNext->OnAcceptClick();
    return;
  }
  mClickTime = Clock::realNow();
  const auto gift = std::dynamic_pointer_cast<QELMailData_SystemGift>(mMailData);
  if (!gift) return;
  const PlayerData& player = ::player();
  // Room and heroes matter for items alone; a gift of mere resources skips both checks.
  if (!gift->Items.empty()) {
    if (ItemDataManager::Instance()->EmptyCellNumber() < gift->ReqItemCells()) {
      return tellPlayer(LangMappingKeys::ITEM_BagFullHint());
    }
    if (player.heroDict.empty()) {
      return tellPlayer(LangMappingKeys::ITEM_NoHeroHint());
    }
  }
  const DialogUI::deResult claim = {this, &InboxSysGiftCardUI::ConfirmAcceptGifts};
  const int iron = GetGiftNumber(gift.get(), GID_IRON);
  // Filling the store exactly is no overflow: with 800 of 1000, a gift of 200 passes and 201 asks
  // first.
  if (iron > 0 && player.GetIron() + iron > player.GetIronMax()) {
    return askPlayer(claim, LangMappingKeys::WM_IronOverflow());
  }
  const int coins = GetGiftNumber(gift.get(), GID_PetCoin);
  if (coins > 0 && player.pet_coin + coins > player.MaxPetCoin()) {
    return askPlayer(claim, text::format(LangMappingKeys::GetString("WM_ResOverflow"),
                                         {QELUtility::ConvertServerGiftName(GID_PetCoin)}));
  }
  ConfirmAcceptGifts(true);
}

void InboxSysGiftCardUI::OnDrag() {
  if (mMessageReceiver) mMessageReceiver->HidePopup();
}

void InboxSysGiftCardUI::ConfirmAcceptGifts(bool yes) {
  // After a no, nothing is sent and the mail stays as it was.
  if (yes && mMailData) GuildManager::instance()->ReadGiftMail(mMailData->MailId);
}

int InboxSysGiftCardUI::GetGiftNumber(const QELMailData_SystemGift* gift, int id) {
  if (!gift) return 0;
  // The first match counts. An id that is not found gives the length of GiftId: with two ids and
  // two counts that is place 2, past the counts, and so 0.
  const auto place = std::ranges::find(gift->GiftId, QELObjectID(id)) - gift->GiftId.begin();
  return place < std::ssize(gift->GiftCount) ? gift->GiftCount[place] : 0;
}
