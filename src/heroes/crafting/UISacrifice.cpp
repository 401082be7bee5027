/*
 * Lets the player pick artifacts from the bag and feed them to the one in uiFinalItemRef. Open
 * creates the window once and reuses it, then InitUI resets it for the new target. onFrame fills
 * the bag page icon by icon, clicks change mSelItems, and each change passes through
 * SelectionChanged, which previews the experience and sets the button. The reply clears the
 * selection, plays the effects for the levels gained and has the page rebuilt.
 */
#include "heroes/crafting/UISacrifice.h"

#include "api/items/InvEnhanceItemEvent.h"
#include "config/items/EquipmentConf.h"
#include "config/items/ItemConfManager.h"
#include "config/items/ItemSkillLevelConf.h"
#include "config/units/HeroConf.h"
#include "config/units/HeroConfManager.h"
#include "engine/object/Node.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/scenes/QuvGameManager.h"
#include "heroes/bag/UIItemRef.h"
#include "heroes/crafting/Crafting.h"
#include "heroes/crafting/UIBlacksmithshopCreator.h"
#include "heroes/screens/HeroUI.h"
#include "inventory/items/Item.h"
#include "inventory/items/ItemDataManager.h"
#include "inventory/items/ResItem.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/AskBackend.h"
#include "ui/dialogs/CustomDialogUI.h"
#include "ui/grids/UIPageNavigator.h"
#include "ui/windows/QuvUIUtility.h"

using Conf::LangMappingKeys;

namespace QuvUI {

// May give null when the item has no row for that level; the callers check for it.
static std::shared_ptr<Conf::EquipmentSkillConf> levelRow(const Inv::Item& item, int level) {
  return Conf::ItemConfManager::Instance()->GetEquipmentSkillConf(item.item_code, level);
}

DESCRIBE(UISacrifice::UIExpRef) { FIELDS(txtExp, txtDesc, preBar, curBar); }

void UISacrifice_UIExpRef::Refresh(int addExp) const {
  const auto* const grows = dynamic_cast<const Inv::ISacrifice*>(mTgtItem.get());
  if (!grows) return;
  const int owned = grows->GetCurrentExp(), needed = grows->GetUpgradeExp();
  const auto share = [&](int exp) {
    // Nothing needed means the last level: both bars then show 0 and nothing is divided by zero.
    return needed > 0 ? static_cast<float>(exp) / static_cast<float>(needed) : 0;
  };
  curBar->fill(share(owned));
  // With 30 owned, 120 needed and 60 to add, curBar stands at 0.25 and preBar at 0.75, and the
  // text reads (30+60)/120 with the added part in green.
  preBar->fill(share(owned + addExp));
  txtExp->text(addExp < 1 ? fmt::format("{}/{}", owned, needed)
                          : fmt::format("({}[00ff00]+{}[-])/{}", owned, addExp, needed));
  // The level is raised on a copy, so the player's artifact stays as it is while the description
  // compares the two.
  const auto next = Inv::Item::Clone(*mTgtItem);
  next->CopyProperties(*mTgtItem);
  if (needed > 0) ++next->level;  // the last level has no next one
  txtDesc->text(QuvUIUtility::GetEquipmentsDesc(next, mTgtItem, txtDesc->color));
}

DESCRIBE(UISacrifice, Component) {
  PARTS(rootUIBagCells, rootUIBag, btnSacrifice, btnSelectedAll, btnDesc, uiFinalItemRef,
        pageNavigator, uiExpBar);
  HANDLERS(OnCloseClick);
}

UISacrifice* UISacrifice::sInstance() { return live<QuvUI::UISacrifice>->get(); }

void UISacrifice::Open(const ItemPtr& target) {
  const Ref<HeroUI> heroes = QuvGameManager::instance()->heroUI;
  if (!*live<QuvUI::UISacrifice>) {
    *live<QuvUI::UISacrifice> =
        QuvUIUtility::OpenResUI<UISacrifice>(heroes->node().parent(), cResName);
    // If the window could not be made, this leaves before the other windows are closed.
    if (!*live<QuvUI::UISacrifice>) return;
    (*live<QuvUI::UISacrifice>)->Prepare();
  }
  heroes->OnCloseClick();
  UIBlacksmithshopCreator::Close();
  (*live<QuvUI::UISacrifice>)->uiFinalItemRef->itRef = target;
  (*live<QuvUI::UISacrifice>)->node().active(true);
  (*live<QuvUI::UISacrifice>)->InitUI();
}

void UISacrifice::Close() {
  if (*live<QuvUI::UISacrifice>) (*live<QuvUI::UISacrifice>)->OnCloseClick();
}

// Called once, when Open creates the window; what depends on the target belongs in InitUI.
void UISacrifice::Prepare() {
  btnSacrifice->click = {this, &UISacrifice::OnSacrificeClick};
  btnSelectedAll->click = {this, &UISacrifice::OnSelectedAllClick};
  btnDesc->click = {this, &UISacrifice::OnDescClick};
  mPages.init(rootUIBagCells.get(), rootUIBag.get(), rootUIBag.get());
  mEffects.find(*btnSacrifice, *uiExpBar.curBar);
}

void UISacrifice::InitUI() {
  const ItemPtr& target = uiFinalItemRef->itRef;
  uiFinalItemRef->refresh();
  // The old selection and the old target must be gone before SelectionChanged, which computes the
  // preview from both.
  mSelItems.clear();
  uiExpBar.SetItem(target);
  SelectionChanged();
  // Kept to work out, when a reply comes, how many levels were gained.
  mSacrificeCurLevel = target->level;
  mPages.open(this, pageNavigator.get());
  const auto row = levelRow(*target, target->level);
  btnDesc->node().active(row && row->skill_affected > 0);
}

void UISacrifice::OnCloseClick() {
  // The window is only hidden and will be used again, so running effects must not carry over to
  // the next opening.
  mEffects.stop();
  node().active(false);
}

void UISacrifice::onFrame() {
  // A changed page is rebuilt in this frame, and its icons come from next() in the following ones.
  if (std::exchange(mPages.changed, false)) return mPages.show(Offerings());
  const Ref<UIItemRef> icon = mPages.next();
  if (!icon) return;
  icon->evtOnBagRefClick = {this, &UISacrifice::OnEquipmentClick};
  // Icons are made anew with each page, so the choice is restored from mSelItems, which compares
  // items by pointer.
  icon->IsSelected(std::ranges::count(mSelItems, icon->itRef) > 0);
}

// What the artifact's level takes, without the artifact itself.
std::vector<UISacrifice::ItemPtr> UISacrifice::Offerings() const {
  std::vector<ItemPtr> items;
  const ItemPtr& target = uiFinalItemRef->itRef;
  const auto row = std::dynamic_pointer_cast<Conf::ArtifactConf>(target->ItCf());
  // A target that is no artifact can take nothing, so the list stays empty.
  if (!row) return items;
  for (const std::string& code : row->GetSacrificeItems(target->level)) {
    for (const ItemPtr& item : ItemDataManager::Instance()->GetSameItemsLevelByCode(
             target->item_guid, code, Inv::Item::InTheBag, 0)) {
      if (std::dynamic_pointer_cast<Conf::ArtifactConf>(item->ItCf())) items.push_back(item);
    }
  }
  return items;
}

void UISacrifice::OnEquipmentClick(UIItemRef* icon) {
  // The icon is toggled first, and the list then follows its new state.
  icon->IsSelected(!icon->IsSelected());
  if (icon->IsSelected()) {
    mSelItems.push_back(icon->itRef);
  } else {
    std::erase(mSelItems, icon->itRef);
  }
  SelectionChanged();
}

void UISacrifice::OnSelectedAllClick(Node* /*button*/) {
  // Emptied first so that an item already chosen is not added twice. Chosen items without an icon
  // in mPages.icons are dropped by this.
  mSelItems.clear();
  for (const Ref<UIItemRef>& icon : mPages.icons) {
    icon->IsSelected(true);
    mSelItems.push_back(icon->itRef);
  }
  SelectionChanged();
}

void UISacrifice::OnDescClick(Node* /*button*/) {
  const Inv::Item& target = *uiFinalItemRef->itRef;
  const auto equipment = std::dynamic_pointer_cast<Conf::ArtifactConf>(target.ItCf());
  // Describes the skill at the next level, so nothing opens when there is no row above the current
  // one.
  const auto next = equipment ? levelRow(target, target.level + 1) : nullptr;
  if (!next || next->skill_affected <= 0) return;
  const auto hero = Conf::HeroConfManager::Instance()->GetConf(equipment->MainHero());
  if (!hero) return;
  const std::string skill = "HM_" + enumText(hero->skillID);
  // For a skill Foo at level 2 the text is sought under HM_FooDesc2 and, if that is empty, under
  // HM_FooDesc; the title is HM_Foo.
  std::string words =
      LangMappingKeys::GetString(skill + "Desc" + std::to_string(next->skill_level));
  if (words.empty()) words = LangMappingKeys::GetString(skill + "Desc");
  CustomDialogUI::sInstance()->InitComplexOverlap({}, LangMappingKeys::GetString(skill), words, {});
}

void UISacrifice::OnSacrificeClick(Node* /*button*/) {
  if (mSelItems.empty()) return;
  const auto evt = std::make_shared<InvSacrificeItemsEvent>();
  evt->SetSacrificeItems(uiFinalItemRef->itRef, mSelItems);
  askBackend(this, evt, [this](const auto& answered) { OnSacrificeReceived(*answered); });
}

// The bag has taken the reply over before this is called.
void UISacrifice::OnSacrificeReceived(InvSacrificeItemsEvent& given) {
  mSelItems.clear();
  if (!given.Data()->GainItems.empty()) {
    uiFinalItemRef->refresh();
    const int level = uiFinalItemRef->itRef->level;
    // The target already has its new level here. From 3 to 5 the effects get 5 - 3 = 2, and 5 is
    // kept for the next reply.
    mEffects.play(*this, level - std::exchange(mSacrificeCurLevel, level));
  }
  // With the selection cleared, the preview falls back to no added experience and the button is
  // disabled.
  SelectionChanged();
  mPages.changed = true;
}

// Must be called after every change to mSelItems, or the bar and the button would show the old
// selection.
void UISacrifice::SelectionChanged() {
  uiExpBar.Refresh(GetItemsExp());
  crafting::enable(btnSacrifice, !mSelItems.empty());
}

int UISacrifice::GetItemsExp() const {
  int sum = 0;
  for (const ItemPtr& item : mSelItems) {
    // Each item counts by the row of its own level, and one without a row adds nothing: 40, none
    // and 60 make 100.
    if (const auto row = levelRow(*item, item->level)) sum += row->add_exp;
  }
  return sum;
}

}  // namespace QuvUI
