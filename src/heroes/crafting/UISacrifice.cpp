#include "heroes/crafting/UISacrifice.h"

#include "api/InvEnhanceItemEvent.h"
#include "config/items/EquipmentConf.h"
#include "config/items/ItemConfManager.h"
#include "config/items/ItemSkillLevelConf.h"
#include "config/units/HeroConf.h"
#include "config/units/HeroConfManager.h"
#include "core/ZVGdb.h"
#include "engine/anim/Particles.h"
#include "engine/object/Node.h"
#include "engine/time/Routine.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/Tween.h"
#include "game/QuvGameManager.h"
#include "heroes/bag/UIItemRef.h"
#include "heroes/crafting/Crafting.h"
#include "heroes/crafting/UIBlacksmithshopCreator.h"
#include "heroes/screens/HeroUI.h"
#include "inventory/Item.h"
#include "inventory/ItemDataManager.h"
#include "inventory/ResItem.h"
#include "l10n/LangMappingKeys.h"
#include "net/SnsGameManager.h"
#include "net/ZVSnsProxy.h"
#include "ui/CustomDialogUI.h"
#include "ui/QuvUIUtility.h"
#include "ui/UICell.h"
#include "ui/UIPageNavigator.h"

using Conf::LangMappingKeys;
using EnumSk = UIItemEnums::EnumSk;

static Static<Ref<QuvUI::UISacrifice>> live;

namespace QuvUI {

static std::shared_ptr<Conf::EquipmentSkillConf> levelRow(const Inv::Item& item, int level) {
  return Conf::ItemConfManager::Instance()->GetEquipmentSkillConf(item.item_code, level);
}

DESCRIBE(UISacrifice::UIExpRef) { FIELDS(txtExp, txtDesc, preBar, curBar); }

void UISacrifice_UIExpRef::Refresh(int addExp) const {
  const auto* const grows = dynamic_cast<const Inv::ISacrifice*>(mTgtItem.get());
  if (!grows) return;
  const int owned = grows->GetCurrentExp(), needed = grows->GetUpgradeExp();
  const auto share = [&](int exp) {
    return needed > 0 ? static_cast<float>(exp) / static_cast<float>(needed) : 0;
  };
  curBar->fill(share(owned));
  preBar->fill(share(owned + addExp));
  txtExp->text(addExp < 1 ? fmt::format("{}/{}", owned, needed)
                          : fmt::format("({}[00ff00]+{}[-])/{}", owned, addExp, needed));
  const auto next = Inv::Item::Clone(*mTgtItem);
  next->CopyProperties(*mTgtItem);
  ++next->level;
  txtDesc->text(QuvUIUtility::GetEquipmentsDesc(next, mTgtItem, txtDesc->color));
}

DESCRIBE(UISacrifice, Component) {
  PARTS(rootUIBagCells, rootUIBag, btnSacrifice, btnSelectedAll, btnDesc, uiFinalItemRef,
        pageNavigator, uiExpBar);
  HANDLERS(OnCloseClick);
}

UISacrifice* UISacrifice::sInstance() { return live->get(); }

void UISacrifice::Open(const ItemPtr& target) {
  const Ref<HeroUI> heroes = QuvGameManager::instance()->heroUI;
  if (!*live) {
    *live = QuvUIUtility::OpenResUI<UISacrifice>(heroes->node().parent(), cResName);
    if (!*live) return;
    (*live)->Prepare();
  }
  heroes->OnCloseClick();
  UIBlacksmithshopCreator::Close();
  (*live)->uiFinalItemRef->itRef = target;
  (*live)->node().active(true);
  (*live)->InitUI();
}

void UISacrifice::Close() {
  if (*live) (*live)->OnCloseClick();
}

void UISacrifice::InitUI() {
  if (!mDataMgr) Prepare();
  const ItemPtr& target = uiFinalItemRef->itRef;
  mLoadCount = mCurPage = 0;
  uiFinalItemRef->refresh();
  mSelItems.clear();
  uiExpBar.SetItem(target);
  SelectionChanged();
  mSacrificeCurLevel = target->level;
  mStatus = EnumSk::Init;
  const auto row = levelRow(*target, target->level);
  btnDesc->node().active(row && row->skill_affected > 0);
}

void UISacrifice::OnCloseClick() {
  StopEffects();
  node().active(false);
}

void UISacrifice::onFrame() {
  if (mStatus == EnumSk::Init || mStatus == EnumSk::RearrangeItems) {
    RearrangeItems();
    mStatus = EnumSk::Loading;
  } else if (mStatus == EnumSk::Loading) {
    LoadItem();
  }
}

void UISacrifice::onDestroy() {
  if (*live == this) *live = nullptr;
}

void UISacrifice::Prepare() {
  pageNavigator->onPageChanged = {this, &UISacrifice::OnPageChanged};
  btnSacrifice->click = {this, &UISacrifice::OnSacrificeClick};
  btnSelectedAll->click = {this, &UISacrifice::OnSelectedAllClick};
  btnDesc->click = {this, &UISacrifice::OnDescClick};
  mDataMgr = ItemDataManager::Instance();
  mBagCells = mDataMgr->getSortUICells(rootUIBagCells.get(), true);
  mNumOfPage = static_cast<int>(mBagCells.size());
  mStatus = EnumSk::Init;
  FindEffects();
}

void UISacrifice::FindEffects() {
  Node* const glow = btnSacrifice->node().parent()->find("LMrefine_glow");
  if (glow) {
    mCfxLvUp = glow->get<Particles>();
    glow->active(false);
  } else {
    ZVTools::ZVGdb::E("Can not find {LMrefine_glow}");
  }
  mCfxAddExp = uiExpBar.curBar->get<TweenColor>();
  if (!mCfxAddExp) return;
  mCfxAddExp->enabled(false);
  mCfxAddExp->from = uiExpBar.curBar->color;
}

void UISacrifice::OnPageChanged(int page) {
  mCurPage = page;
  mStatus = EnumSk::Init;
}

void UISacrifice::RearrangeItems() {
  mLoadedBagRefs.clear();
  const ItemPtr& target = uiFinalItemRef->itRef;
  if (const auto row = std::dynamic_pointer_cast<Conf::ArtifactConf>(target->ItCf())) {
    for (const std::string& code : row->GetSacrificeItems(target->level)) {
      for (const ItemPtr& item :
           mDataMgr->GetSameItemsLevelByCode(target->item_guid, code, Inv::Item::InTheBag, 0)) {
        if (std::dynamic_pointer_cast<Conf::ArtifactConf>(item->ItCf())) {
          mLoadedBagRefs.push_back(item);
        }
      }
    }
  }
  crafting::destroyAll(mUIEquipments);
  mLoadCount = 0;
  const int pages = static_cast<int>(mLoadedBagRefs.size()) / std::max(mNumOfPage, 1) + 1;
  mCurPage = std::min(mCurPage, pages - 1);
  pageNavigator->initPage(mCurPage, pages);
}

void UISacrifice::LoadItem() {
  const int next = mCurPage * mNumOfPage + mLoadCount;
  if (mLoadCount >= mNumOfPage || next >= std::ssize(mLoadedBagRefs)) {
    mStatus = EnumSk::Ready;
    return;
  }
  const Ref<UIItemRef> icon =
      mDataMgr->createUIItemRef(rootUIBag.get(), rootUIBag.get(), mLoadedBagRefs[next]);
  icon->evtOnBagRefClick = {this, &UISacrifice::OnEquipmentClick};
  icon->cell = mBagCells[mLoadCount++];
  icon->refresh();
  mUIEquipments.push_back(icon);
  icon->IsSelected(std::ranges::count(mSelItems, icon->itRef) > 0);
}

void UISacrifice::OnEquipmentClick(UIItemRef* icon) {
  icon->IsSelected(!icon->IsSelected());
  if (icon->IsSelected()) {
    mSelItems.push_back(icon->itRef);
  } else {
    std::erase(mSelItems, icon->itRef);
  }
  SelectionChanged();
}

void UISacrifice::OnSelectedAllClick(Node* /*button*/) {
  mSelItems.clear();
  for (const Ref<UIItemRef>& icon : mUIEquipments) {
    icon->IsSelected(true);
    mSelItems.push_back(icon->itRef);
  }
  SelectionChanged();
}

void UISacrifice::OnDescClick(Node* /*button*/) {
  const Inv::Item& target = *uiFinalItemRef->itRef;
  const auto equipment = std::dynamic_pointer_cast<Conf::ArtifactConf>(target.ItCf());
  const auto next = equipment ? levelRow(target, target.level + 1) : nullptr;
  if (!next || next->skill_affected <= 0) return;
  const auto hero = Conf::HeroConfManager::Instance()->GetConf(equipment->MainHero());
  if (!hero) return;
  const std::string skill = "HM_" + enumText(hero->skillID);
  std::string words = LangMappingKeys::GetString(skill + "Desc" + std::to_string(next->skill_level));
  if (words.empty()) words = LangMappingKeys::GetString(skill + "Desc");
  CustomDialogUI::sInstance()->InitSimple(LangMappingKeys::GetString(skill), words);
}

void UISacrifice::OnSacrificeClick(Node* /*button*/) {
  if (mSelItems.empty() || std::exchange(mAsked, true)) return;
  SnsGameManager::instance()->BindAllSendData();
  const auto evt = std::make_shared<InvSacrificeItemsEvent>();
  evt->SetSacrificeItems(uiFinalItemRef->itRef, mSelItems);
  evt->SetSnsDlg({this, &UISacrifice::OnSacrificeReceived});
  ZVSnsProxy::Instance()->addToSendQueue(evt);
}

// The bag has taken the reply over before this is called.
void UISacrifice::OnSacrificeReceived(const std::shared_ptr<ZVSnsEvent>& evt) {
  mAsked = false;
  const auto given = std::dynamic_pointer_cast<InvSacrificeItemsEvent>(evt);
  if (!given || given->Data()->code != 0) return;
  mSelItems.clear();
  if (!given->Data()->GainItems.empty()) {
    uiFinalItemRef->refresh();
    const int level = uiFinalItemRef->itRef->level;
    PlayEffects(level - std::exchange(mSacrificeCurLevel, level));
  }
  SelectionChanged();
  mStatus = EnumSk::Init;
}

void UISacrifice::SelectionChanged() {
  uiExpBar.Refresh(GetItemsExp());
  crafting::enable(btnSacrifice, !mSelItems.empty());
}

int UISacrifice::GetItemsExp() const {
  int sum = 0;
  for (const ItemPtr& item : mSelItems) {
    if (const auto row = levelRow(*item, item->level)) sum += row->add_exp;
  }
  return sum;
}

void UISacrifice::PlayEffects(int levels) {
  if (mCfxLvUp) mCfxLvUp->node().active(levels > 0);
  if (levels > 0 && mCfxLvUp) mCfxLvUp->play();
  if (mCfxAddExp) {
    mCfxAddExp->enabled(levels <= 0);
    if (levels <= 0) {
      mCfxAddExp->reset();
      mCfxAddExp->forward();
    }
  }
  if (node().activeInScene()) run(StopEffectsLater());
}

Routine UISacrifice::StopEffectsLater() {
  co_await seconds(2);
  StopEffects();
}

void UISacrifice::StopEffects() {
  stopRoutines();
  if (mCfxAddExp) {
    uiExpBar.curBar->color = mCfxAddExp->from;
    mCfxAddExp->enabled(false);
  }
  if (mCfxLvUp) mCfxLvUp->node().active(false);
}

}  // namespace QuvUI
