/*
 * Shows a skin's card, beside a second one for comparison if there is one, with two rows of option
 * buttons. Open fills the cards; SetOptions or SetLuaOptions then supplies the captions. A click
 * finds the button's caption, passes it with the skin to the callback, then to the script
 * observers, and closes the dialog. Buttons are kept and reused between fillings, so a button's
 * meaning lies in its current result and not in its identity.
 */
#include "heroes/screens/UISkinDialogView.h"

#include "config/items/SkinConf.h"
#include "config/items/SkinConfManager.h"
#include "engine/object/Node.h"
#include "engine/script/ScriptTable.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/Label.h"
#include "game/QELUtility.h"
#include "heroes/bag/UIItemDesc.h"
#include "heroes/bag/UIItemDialogBox.h"
#include "heroes/data/cSkinType.h"
#include "inventory/items/Equipment.h"
#include "scripting/LuaObserverProxy.h"
#include "ui/grids/UICenterGrid.h"
#include "ui/windows/OpenScreen.h"
#include "ui/windows/QuvUIUtility.h"

namespace QuvUI {

DESCRIBE(UISkinDialogView, Component) {
  PARTS(comSkinView, mainSkinView, pfbNormalBtn, pfbAdvanceBtn);
  HANDLERS(OnDiscardClick, OnCloseClick);
}

Ref<UISkinDialogView> UISkinDialogView::Open(const std::shared_ptr<Inv::Item>& skin,
                                             const std::shared_ptr<Inv::Item>& comparison) {
  const auto shown = std::dynamic_pointer_cast<Inv::SkinData>(skin);
  // The dialog is placed under the same parent as the item dialog box, so it can't open without
  // that box. Items that aren't skins are refused as well.
  if (!shown || !UIItemDialogBox::sInstance()) return {};
  const auto view = openScreen<UISkinDialogView>("UiHeroSkins", "UISkinDialogView",
                                                 UIItemDialogBox::sInstance()->node().parent());
  if (view) view->InitView(shown, std::dynamic_pointer_cast<Inv::SkinData>(comparison));
  return view;
}

void UISkinDialogView::Close() {
  if (*live<UISkinDialogView>) (*live<UISkinDialogView>)->node().destroy();
  *live<UISkinDialogView> = nullptr;
}

void UISkinDialogView::SetOptions(const OptionDlg& onOption, const Captions& normal,
                                  const Captions& advanced) {
  mOptCall = onOption;
  InitOptionButtons(normal, advanced);
}

void UISkinDialogView::InitOptionButtons(const Captions& normal, const Captions& advanced) {
  FillRow(mUiOptNormalBtns, pfbNormalBtn.get(), normal);
  FillRow(mUiOptAdvanceBtns, pfbAdvanceBtn.get(), advanced);
}

static UISkinDialogView::Captions textsOf(const std::shared_ptr<ScriptTable>& table) {
  UISkinDialogView::Captions texts;
  if (!table) return texts;
  // Script tables count from 1, so the last index is the size itself. Entries that aren't strings
  // are left out and the later captions move up.
  for (int i = 1; i <= table->size(); ++i) {
    const Value one = table->get(i);
    if (one.get<std::string>()) texts.push_back(one.text());
  }
  return texts;
}

void UISkinDialogView::SetLuaOptions(const std::shared_ptr<ScriptTable>& normal,
                                     const std::shared_ptr<ScriptTable>& advanced) {
  // Without a normal table the buttons stay as they were; a missing advanced table empties the
  // second row.
  if (normal) InitOptionButtons(textsOf(normal), textsOf(advanced));
}

const std::shared_ptr<QuvData::LuaObserverProxy>& UISkinDialogView::LuaProxy() {
  // Made at the first request, so a dialog that no script listens to has no proxy.
  if (!mLuaProxy) mLuaProxy = QuvData::LuaObserverProxy::NewInstance(Value::from(*this));
  return mLuaProxy;
}

void UISkinDialogView::RemoveLuaProxy() {
  // The field is emptied before the observers are cleared, so a second call, as from onDestroy
  // after a close, finds nothing to do.
  if (const auto scripts = std::exchange(mLuaProxy, nullptr)) scripts->ClearObservers();
}

void UISkinDialogView::SetCustomButtonStyle(const std::string& caption, const std::string& sprite,
                                            Vec3 position) {
  // Looks in the normal row alone and by the current caption, so the options must be set before a
  // style is. An unknown caption changes nothing.
  const auto button = std::ranges::find(mUiOptNormalBtns, caption, &UiOptionButton::result);
  if (button == mUiOptNormalBtns.end()) return;
  (*button)->btn->localPosition(position);
  QuvUIUtility::SetSprite((*button)->btn.get(), "sprBg", sprite);
}

void UISkinDialogView::OnDiscardClick() { OnCloseClick(); }

void UISkinDialogView::OnCloseClick() {
  mData = nullptr;
  RemoveLuaProxy();
  Close();
}

// Covers a dialog that is destroyed without OnCloseClick.
void UISkinDialogView::onDestroy() { RemoveLuaProxy(); }

void UISkinDialogView::InitView(const std::shared_ptr<Inv::SkinData>& skin,
                                const std::shared_ptr<Inv::SkinData>& comparison) {
  mData = skin;
  mainSkinView->Refresh(skin, comparison);
  comSkinView->Refresh(comparison, nullptr);
  // Two cards stand around the middle; the buttons belong to this one.
  mainSkinView->node().parent()->localPosition({comparison ? 200.f : 0.f, 0, 0});
  RefreshBooks();
}

// Which skin a book makes.
void UISkinDialogView::RefreshBooks() {
  const auto book = mData->SkinCnf();
  if (!book || book->skin_type != int(QuvData::cSkinType::Book)) return;
  // A book whose target has no config keeps its plain name.
  if (!Conf::SkinConfManager::Instance()->GetConf(book->tgt_item_code)) return;
  const Ref<Label>& name = mainSkinView->txtName;
  // Appends to what Refresh has just written, so it must follow it, once: a book A that makes B
  // reads A(B).
  name->text(name->text() + "(" + QELUtility::GetItemName(book->tgt_item_code) + ")");
}

void UISkinDialogView::FillRow(Buttons& row, Node* pfb, const Captions& captions) {
  // Every button is hidden and loses its caption first, so those left over can't be found by an
  // old one. A row of three filled with two captions shows two and keeps the third for later.
  for (const auto& button : row) {
    button->btn->active(false);
    button->result.clear();
  }
  if (!pfb) return;
  pfb->active(false);
  for (std::size_t i = 0; i < captions.size(); ++i) {
    // Reached only when the captions outnumber the buttons made so far. The new button is appended
    // at once, so row[i] below exists.
    if (i == row.size()) {
      const auto made = std::make_shared<UiOptionButton>();
      made->btn = Node::instantiate(pfb, pfb->parent());
      made->btn->localScale(Vec3::one());
      made->index = static_cast<int>(i);
      ClickListener::of(*made->btn).click = {this, &UISkinDialogView::OnOptionBtnClick};
      row.push_back(made);
    }
    row[i]->result = captions[i];
    if (Node* const label = row[i]->btn->find("txtResult"))
      Ref(label->get<Label>())->text(captions[i]);
    row[i]->btn->active(true);
  }
  // After the loop, when it is settled which buttons are visible.
  if (auto* const grid = pfb->parent()->get<UICenterGrid>()) grid->Reposition();
}

void UISkinDialogView::OnOptionBtnClick(Node* button) {
  for (const Buttons* row : {&mUiOptNormalBtns, &mUiOptAdvanceBtns}) {
    const auto chosen =
        std::ranges::find_if(*row, [&](const auto& one) { return one->btn.get() == button; });
    if (chosen == row->end()) continue;
    // Caption and skin are copied because the callback may close the dialog or fill the rows anew,
    // which changes both.
    const std::string caption = (*chosen)->result;
    const auto skin = mData;
    mOptCall(skin, caption);
    // The local pointer keeps the proxy alive while it notifies, even if an observer makes the
    // dialog drop it.
    if (const auto scripts = mLuaProxy) scripts->Notify({Value::from(skin), caption});
    break;
  }
  // The dialog closes after any option; one that opens a further screen has done so by now.
  OnCloseClick();
}

DESCRIBE(UISkinDialogView::UiOptionButton) { FIELDS(btn, result, index); }

}  // namespace QuvUI
