/*
 * Compares what the player has with what crafting takes, for an item or for a resource. A
 * setRequiredConfig must come first, as it looks up both numbers; refreshUI then writes name and
 * count, and HasEnough judges the same pair. An active item icon makes refreshUI name the item,
 * otherwise the resource is named.
 */
#include "heroes/bag/UIRequiredRef.h"

#include "config/items/BenefitConfig.h"
#include "engine/object/Node.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "heroes/bag/UIItemRef.h"
#include "heroes/bag/UIResouceRef.h"
#include "heroes/data/RequiredConfig.h"
#include "inventory/items/Item.h"
#include "inventory/items/ItemDataManager.h"
#include "inventory/items/ResItem.h"
#include "l10n/LangMappingKeys.h"
#include "ui/windows/QuvUIUtility.h"

using Conf::LangMappingKeys;

DESCRIBE(UIRequiredRef, Component) { PARTS(uiRef, root, txtName, txtRequireds); }

void UIRequiredRef::setRequiredConfig(const std::string& selfGuid,
                                      const std::shared_ptr<RequiredConfig>& rCf,
                                      bool includeUpgrade) {
  mIsValid = true;
  node().active(true);
  if (!mDataMgr) mDataMgr = ItemDataManager::Instance();
  leftRefs = rCf->SetBagItems(selfGuid, includeUpgrade);
  leftNum = mDataMgr->getLeftNumber(leftRefs);
  gainNum = rCf->number;
  // The first item found sets the level shown. If level 2 is asked for and that item has level 4,
  // 4 is shown and mOverLevel is 2; if none is found, it is 2 and 0.
  const int shownLevel = leftRefs.empty() ? rCf->level : leftRefs[0]->level;
  mOverLevel = shownLevel - rCf->level;
  if (!uiRef) uiRef = UIItemRef::NewUiItemRef(&node());
  uiRef->itRef = mDataMgr->newDefaultItem(rCf->item_code, shownLevel);
  uiRef->node().active(true);
  // Without a sample item there is nothing to draw, so the line hides and a tip names the code.
  if (uiRef->itRef) return;
  node().active(false);
  showTip(text::format(LangMappingKeys::ITEM_NotFind(), {rCf->item_code}));
}

void UIRequiredRef::setRequiredConfig(const std::string& /*selfGuid*/, const ResConfig& rCf) {
  mOverLevel = 0;
  mIsValid = true;
  node().active(true);
  gainNum = rCf.number;
  // Hidden so that refreshUI takes the branch for resources.
  if (uiRef) uiRef->node().active(false);
  if (!uiResRef) {
    uiResRef = UIResouceRef::Create(rCf.res);
    uiResRef->node().parent(root, false);
    uiResRef->node().localPosition({});
    uiResRef->node().localScale(Vec3::one());
  }
  // A passing item that serves to ask how much of this resource there is.
  Inv::ResItem needed;
  needed.res_type = rCf.res;
  leftNum = needed.CurNum();
}

void UIRequiredRef::refreshUI() {
  if (uiRef && uiRef->itRef && uiRef->node().active()) {
    uiRef->refresh();
    txtName->text(QELUtility::GetItemName(uiRef->itRef.get()));
  } else if (uiResRef) {
    txtName->text(QuvUIUtility::ConvertResourceType(uiResRef->Kind()));
  }
  // Having exactly enough is green: 5/5 is green, 4/5 red.
  txtRequireds->color = HasEnough() ? Color{0, 1, 0} : Color{1, 0, 0};
  txtRequireds->text(fmt::format("{}/{}", leftNum, gainNum));
}

void UIRequiredRef::removeRequiredConfig() {
  mIsValid = false;
  node().active(false);
}

void UIRequiredRef::destroyResouceRef() {
  if (uiResRef) uiResRef->node().destroy();
  // Cleared so that the next resource gets a new icon.
  uiResRef = nullptr;
}

void UIRequiredRef::SetRequiredDesc(bool bShow) {
  txtName->node().active(bShow);
  txtRequireds->node().active(bShow);
}
