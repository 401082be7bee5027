/*
 * Turns a skin into another one by means of a book. bagView offers the books and reqSkinView the
 * skins, and clicks in both lists end in SetConditionSkin, which checks the kind of item against
 * the current step and hands it on. OnConditionChanged then calls RefreshBook or RefreshRequired,
 * which check the choice, store it in mItReqData and draw it. A skin is judged by the chosen book,
 * so the book has to come first. OnIntegrateClick sends the pair, and a reply with code 0 clears
 * the choice and refills both lists.
 */
#include "heroes/crafting/UISkinIntegrateView.h"
#include "game/AtHand.h"

#include "config/items/SkinConf.h"
#include "engine/object/Node.h"
#include "heroes/bag/UIItemRef.h"
#include "heroes/bag/UIRequiredRef.h"
#include "heroes/data/SkinDataManager.h"
#include "heroes/data/cSkinType.h"
#include "heroes/screens/UISkinDialogView.h"
#include "heroes/screens/UISkinEquipView.h"
#include "heroes/screens/UISkinRef.h"
#include "inventory/items/Equipment.h"
#include "l10n/LangMappingKeys.h"
#include "ui/lists/ZVCustomListView.h"

using Conf::LangMappingKeys;

namespace QuvUI {

DESCRIBE(UISkinIntegrateView, UISmithView) {
  PARTS(reqSkinView, tgtBooks, reqSkin, uiResReqLst, uiConditionViews, uiHintRef);
  HANDLERS(OnIntegrateClick, OnClearBookClick, OnClearReqClick, OnReqSkinClick);
}

void UISkinIntegrateView::BeginView() {
  UISmithView::BeginView();
  mItReqData = {};
  bagView->InitForbitToggle(true);
  InitBagView();
  reqSkinView->SetCustomPrefab(pfbSkin.get());
  reqSkinView->InitSettings(false);
  // Clicks in this list then arrive at OnSkinViewClick, as those in the bag do.
  reqSkinView->SetItemClickObserver(this);
  reqSkinView->InitView(FindReqItems());
  reqSkin->SetRequiredDesc(false);
  if (mPosSteps.empty()) {
    mPosSteps = {tgtBooks->node().position(), reqSkin->node().position()};
  }
  // The steps need their callback before OnClearBookClick clears the first one, as it is
  // RefreshBook that empties the icon and the costs.
  UIConditionView::InitConditionViewLinks(uiConditionViews,
                                          {this, &UISkinIntegrateView::OnConditionChanged});
  OnClearBookClick();
}

void UISkinIntegrateView::EndView() {
  UISmithView::EndView();
  mItReqData = {};
}

UISkinIntegrateView::ItemList UISkinIntegrateView::FindBagItems() {
  ItemList books = UISmithView::FindBagItems();
  FilterItemBySkinType(books, QuvData::cSkinType::Book);
  return books;
}

UISkinIntegrateView::ItemList UISkinIntegrateView::FindReqItems() {
  // The base version is needed here, as the override in this class keeps nothing but books.
  ItemList items = UISmithView::FindBagItems();
  FilterItemBySkinType(items, QuvData::cSkinType::Skin);
  return items;
}

void UISkinIntegrateView::OnSkinViewClick(ZVItemView* /*view*/, UIItemRef* icon) {
  SetConditionSkin(icon->itRef);
}

bool UISkinIntegrateView::OnCustomDataChanged(QuvData::ServerSkinData* data, const Value& args) {
  UISmithView::OnCustomDataChanged(data, args);
  if (data->code != 0) return true;
  OnClearBookClick();
  InitBagView();
  reqSkinView->InitView(FindReqItems());
  PlaySuccessCfx(tgtBooks->node().parent(), tgtBooks->node().localPosition());
  return true;
}

void UISkinIntegrateView::OnIntegrateClick() {
  // The exchange comes last, so a click with only one of the two chosen doesn't leave the view
  // pending.
  if (!mItReqData.tgtBook || !mItReqData.reqSkin || std::exchange(mUiPending, true)) return;
  QuvData::SkinDataManager::Instance()->SendIntegrateSkinEvent(mItReqData.tgtBook,
                                                               mItReqData.reqSkin);
}

void UISkinIntegrateView::OnClearBookClick() {
  mCurConditionView = UIConditionView::FindConditionView(uiConditionViews, "SetBooks");
  mCurConditionView->ClearCondition();
}

void UISkinIntegrateView::OnClearReqClick() {
  // Without a book there is nothing to judge a skin by, so the choice goes back to the book.
  if (!mItReqData.tgtBook) return OnClearBookClick();
  mCurConditionView = UIConditionView::FindConditionView(uiConditionViews, "SetRequired");
  mCurConditionView->ClearCondition();
}

void UISkinIntegrateView::OnReqSkinClick(UIItemRef* icon) {
  // The first skin is taken at once. A later one is shown in a dialog together with the present
  // one, and replaces it only through the dialog's button.
  if (!mItReqData.reqSkin) return SetConditionSkin(icon->itRef);
  if (const auto dialog = UISkinDialogView::Open(icon->itRef, mItReqData.reqSkin)) {
    dialog->SetOptions({this, &UISkinIntegrateView::OnOptionButtonClick},
                       {LangMappingKeys::ITEM_Use()}, {});
  }
}

bool UISkinIntegrateView::OnConditionChanged(UIConditionView::cConditionSK kind,
                                             UIConditionView* step) {
  using enum UIConditionView::cConditionSK;
  bool goesOn = false;
  if (step->viewName == "SetBooks") {
    goesOn = RefreshBook(kind, step->Data());
  } else if (step->viewName == "SetRequired") {
    goesOn = RefreshRequired(kind, step->Data());
  } else if (step->viewName == "Done") {
    // Another skin set at this step is checked like the first, and if it is refused, mItReqData
    // keeps the old one. A Clear changes nothing here.
    if (kind == Set) RefreshRequired(kind, step->Data());
    goesOn = true;
  }
  SetHint();
  return goesOn;
}

bool UISkinIntegrateView::RefreshBook(UIConditionView::cConditionSK kind, const ItemPtr& book) {
  using enum UIConditionView::cConditionSK;
  if (kind == Clear) {
    // This drops the skin too, since it was accepted for the book that is now gone.
    mItReqData = {};
    SetTgtSkinRef(tgtBooks.get(), nullptr);
    ClearResesUi(uiResReqLst);
  } else if (kind == Set) {
    const eHintSk wrong = SetTgtBook(book);
    if (wrong != eHintSk::Done) {
      showTip("Err!" + enumText(wrong));
      // The step is not to go on, and mItReqData is left as it was.
      return false;
    }
    mItReqData.tgtBook = book;
    SetTgtSkinRef(tgtBooks.get(), book);
    RefreshIntegratedResesUi(book, uiResReqLst);
  }
  return true;
}

bool UISkinIntegrateView::RefreshRequired(UIConditionView::cConditionSK kind, const ItemPtr& skin) {
  using enum UIConditionView::cConditionSK;
  if (kind == Clear) {
    mItReqData.reqSkin = nullptr;
    SetTgtSkinRefByListView(reqSkinView.get(), reqSkin->uiRef.get(), nullptr);
  } else if (kind == Set) {
    const eHintSk wrong = SetReqSkin(skin);
    if (wrong != eHintSk::Done) {
      showTip("Err!" + enumText(wrong));
      return false;
    }
    mItReqData.reqSkin = skin;
    SetTgtSkinRefByListView(reqSkinView.get(), reqSkin->uiRef.get(), skin);
  }
  return true;
}

void UISkinIntegrateView::SetHint() {
  uiHintRef.SetHintStep(mPosSteps, {this, [this] {
                                      // With nothing chosen this is 0, the place of tgtBooks in
                                      // mPosSteps; with only a book it is 1, that of reqSkin; with
                                      // a skin it is -1, which is no place.
                                      return mItReqData.reqSkin ? -1 : mItReqData.tgtBook ? 1 : 0;
                                    }});
}

void UISkinIntegrateView::SetConditionSkin(const ItemPtr& skin) {
  // The cast turns away null as well as items that are not skins. There is no current step until
  // BeginView has called OnClearBookClick.
  if (!dynamic_cast<Inv::SkinData*>(skin.get()) || !mCurConditionView) return;
  const std::string& step = mCurConditionView->viewName;
  if (step == "SetBooks" && !IsSkinOf(skin, QuvData::cSkinType::Book)) {
    return showTip("Please select a book!");
  }
  if (step == "SetRequired" && !IsSkinOf(skin, QuvData::cSkinType::Skin)) {
    return showTip("Please select a skin!");
  }
  // At Done neither check above applies, and it is left to SetReqSkin to turn away a wrong item by
  // its code.
  mCurConditionView = mCurConditionView->SetCondition(skin);
}

UISkinIntegrateView::eHintSk UISkinIntegrateView::SetTgtBook(const ItemPtr& book) {
  return IsSkinOf(book, QuvData::cSkinType::Book) ? eHintSk::Done : eHintSk::NotBook;
}

UISkinIntegrateView::eHintSk UISkinIntegrateView::SetReqSkin(const ItemPtr& skin) {
  const auto book = std::dynamic_pointer_cast<Inv::SkinData>(mItReqData.tgtBook);
  const auto row = book ? book->SkinCnf() : nullptr;
  // The code is compared before the level, so a wrong skin is NotSkin at any level. If the row
  // asks for level 5, the right skin gives NotEnoughLv at 4 and Done at 5.
  if (!row || !skin || skin->item_code != row->req_item_code) return eHintSk::NotSkin;
  return skin->level < row->req_item_level ? eHintSk::NotEnoughLv : eHintSk::Done;
}

void UISkinIntegrateView::OnOptionButtonClick(const std::shared_ptr<Inv::SkinData>& skin,
                                              const std::string& /*option*/) {
  // The skin goes to the step that is current when the button is pressed, with the same checks as
  // a click in a list.
  SetConditionSkin(skin);
}

DESCRIBE_ENUM(UISkinIntegrateView::cIntegrateSk) { MEMBERS(None, SetBooks, SetRequired, Done); }

DESCRIBE_ENUM(UISkinIntegrateView::eHintSk) {
  MEMBERS(None, NotBook, NotSkin, NotEnoughLv, NotEnoughRes, Done);
}

}  // namespace QuvUI
