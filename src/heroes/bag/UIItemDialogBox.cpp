/*
 * Runs the one item dialog that other screens open to arm, take off, use, discard or work on an
 * item. Each opener goes through Open, which wipes the previous state, remembers the icon and
 * fills the panels, and only then stores its callbacks. The click handlers read that stored state,
 * close or update the dialog, and pass the icon to the callbacks. Skins are shown in a pair of
 * UIItemDesc blocks, other items in a pair of ItemCfgs panels, and the button row is aligned with
 * the visible panel at the end of the frame.
 */
#include "heroes/bag/UIItemDialogBox.h"

#include "config/assets/ZVControlCenterAssets.h"
#include "config/items/CompoundsConf.h"
#include "config/items/ConsumableConf.h"
#include "config/items/EquipmentConf.h"
#include "config/items/ItemConfManager.h"
#include "config/items/ItemSkillLevelConf.h"
#include "config/items/NewQualityConf.h"
#include "engine/object/Node.h"
#include "engine/object/Scene.h"
#include "engine/time/Routine.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/QELUtility.h"
#include "game/scenes/QuvGameManager.h"
#include "heroes/bag/UIItemDesc.h"
#include "heroes/bag/UIItemRef.h"
#include "heroes/crafting/UISacrifice.h"
#include "heroes/data/RequiredConfig.h"
#include "heroes/screens/HeroUI.h"
#include "heroes/screens/UICosplayItemManager.h"
#include "inventory/items/Equipment.h"
#include "inventory/items/ItemAssets.h"
#include "l10n/LangMappingKeys.h"
#include "ui/grids/UICenterGrid.h"
#include "ui/windows/QuvUIUtility.h"

using Conf::LangMappingKeys;

namespace {

bool hasCosplay() { return QuvData::ZVControlCenterAssets::Instance()->fnCosplayItem >= 1; }

// The attribute's number indexes the label table: 0 gives ITEM_HP, while 5 and 6 share ITEM_Exp.
// Anything outside 0 to 6 yields an empty string, so an unknown effect adds no line. The trailing
// colour tag sets the label's own colour for whatever follows the white value.
std::string effectLine(const BenefitConfig& effect, const std::string& color) {
  static constexpr const char* labels[] = {
      "ITEM_HP", "ITEM_Attack", "ITEM_Defense", "ITEM_Speed", "ITEM_Skill", "ITEM_Exp", "ITEM_Exp"};
  const int kind = static_cast<int>(effect.att);
  if (kind < 0 || kind >= std::ssize(labels)) return "";
  return text::format(LangMappingKeys::GetString(labels[kind]),
                      {Color::white().hex(), "+", text::shown(effect.val)}) +
         "\n[" + color + "]";
}

// Gives the effect part of the text for items that are not equipment. Config types are tried in
// turn and the first match decides; a missing row or another type gives an empty string, which
// refreshUI then joins without a stray newline.
std::string whatItDoes(const Inv::Item& item, Color color) {
  const std::shared_ptr<ItemConfig> row = item.ItCf();
  const std::string intro = LangMappingKeys::GetString("ITEM_INTRO_" + item.item_code);
  if (const auto consumable = std::dynamic_pointer_cast<Conf::ConsumableConf>(row)) {
    std::string lines;
    for (const BenefitConfig& effect : consumable->Effects()) {
      lines += effectLine(effect, color.hex());
    }
    return lines;
  }
  if (std::dynamic_pointer_cast<Conf::GiftConf>(row)) {
    // The config's own text wins, and the intro built from the item code stands in when that text
    // is empty.
    const std::string description = LangMappingKeys::GetString(row->desc);
    return description.empty() ? intro : description;
  }
  if (std::dynamic_pointer_cast<Conf::CoinConf>(row)) return intro;
  if (std::dynamic_pointer_cast<Conf::EnergyConf>(row)) return intro;
  if (const auto healing = std::dynamic_pointer_cast<Conf::AlchemyNewConf>(row)) {
    // Integer division drops the remainder: a recoverTime of 150 puts 2 into the text, and 59 puts
    // 0.
    return text::format(intro, {std::to_string(healing->recoverTime / 60)});
  }
  return "";
}

// Gives the closing part of the text, again by the first matching config type. Red packets return
// desc as it stands, whereas the general case at the end uses desc as a language key and falls
// back to a key made from the item code. Equipment returns nothing because refreshUI builds its
// text elsewhere.
std::string descriptionOf(const Inv::Item& item) {
  const std::shared_ptr<ItemConfig> row = item.ItCf();
  // The empty type_identity argument only carries the type to test. A null row matches nothing, so
  // items without config reach the fallback at the end.
  const auto isA = [&]<class Row>(std::type_identity<Row>) {
    return std::dynamic_pointer_cast<Row>(row) != nullptr;
  };
  if (isA(std::type_identity<Conf::ConsumableConf>())) {
    return LangMappingKeys::ITEM_BrandDesc() + "\n";
  }
  if (isA(std::type_identity<Conf::DecompositionConf>())) {
    return LangMappingKeys::ITEM_IronDesc() + "\n";
  }
  if (isA(std::type_identity<Conf::CompoundsConf>())) {
    return LangMappingKeys::ITEM_CompoundDesc() + "\n";
  }
  if (isA(std::type_identity<Conf::RedPacketConf>())) return row->desc;
  if (isA(std::type_identity<Conf::EquipmentConf>())) return "";
  const std::string text = row ? LangMappingKeys::GetString(row->desc) : "";
  return text.empty() ? LangMappingKeys::GetString("ITEM_Info_" + item.item_code) : text;
}

}  // namespace

DESCRIBE(UIItemDialogBox, Component) {
  PARTS(goUIRoot, itemsGrid, armedItRef, willItRef, txtConfirm, btnGrids, btnClosed, btnConfirm,
        btnSacrifice, btnDestroy, btnUpgrad, btnCosplay, uiArtifactBarRoot);
  // These two sit below the bar's root, so they are given by path.
  PART(sldExp, "uiArtifactBarRoot/expBar");
  PART(txtExp, "uiArtifactBarRoot/txtExp");
  PARTS(goLegacyRoot, goSkinRoot, uiSkinArmed, uiSkinWillArmed);
}

// Gives the instance that onWake recorded, so it must not be relied on before then.
UIItemDialogBox* UIItemDialogBox::sInstance() { return *live<UIItemDialogBox>; }

void UIItemDialogBox::OpenDialogArmed(UIItemRef* uiRef, const ItemPtr& armedIt,
                                      const IconDlg& confirmCall, const IconDlg& destroyCall) {
  // Open comes first because it clears all callbacks; storing them before it would lose them. The
  // other openers follow the same order.
  Open(uiRef, armedIt, LangMappingKeys::ITEM_Arm(), true);
  mConfirmCall = confirmCall;
  mDestroyCall = destroyCall;
}

void UIItemDialogBox::OpenDialogUnArmed(UIItemRef* uiRef, const IconDlg& confirmCall) {
  // Taking an item off offers no discarding, so the button is hidden and no discard callback is
  // kept.
  Open(uiRef, nullptr, LangMappingKeys::ITEM_UnArm(), false);
  mConfirmCall = confirmCall;
}

void UIItemDialogBox::OpenDialogUsed(UIItemRef* uiRef, const IconDlg& confirmCall,
                                     const IconDlg& destroyCall) {
  Open(uiRef, nullptr, LangMappingKeys::ITEM_Use(), true);
  mConfirmCall = confirmCall;
  mDestroyCall = destroyCall;
}

void UIItemDialogBox::OpenDialogWithItem(UIItemRef* uiRef, const IconDlg& destroyCall) {
  // The discard button appears only when there is a callback to run. Confirming here has no
  // callback and just closes the dialog.
  Open(uiRef, nullptr, LangMappingKeys::PM_OK(), bool(destroyCall));
  mDestroyCall = destroyCall;
}

void UIItemDialogBox::openDialogSmithyOperation(UIItemRef* uiRef, const IconDlg& confirmCall,
                                                const std::string& txt) {
  Open(uiRef, nullptr, txt, false);
  // Kept apart from mConfirmCall, though OnConfirmClick runs both from the same button.
  mOperationCall = confirmCall;
}

void UIItemDialogBox::CloseDialog() { goUIRoot->active(false); }

void UIItemDialogBox::UseRefused() {
  // Redraws with 0 taken off, undoing the 1 that OnConfirmClick showed as used in advance. If the
  // dialog has closed or lost its icon, there is nothing to restore.
  if (goUIRoot->active() && mDescItem) willItRef.refreshUI(mDescItem->itRef, nullptr, 0);
}

std::string UIItemDialogBox::GetItemName(const ItemPtr& item) {
  return QELUtility::GetItemName(item.get());
}

std::string UIItemDialogBox::GetItemName(const std::shared_ptr<ItemConfig>& config) {
  return QELUtility::GetItemName(config.get());
}

std::string UIItemDialogBox::GetItemName(const std::string& item_code) {
  return QELUtility::GetItemName(item_code);
}

void UIItemDialogBox::onWake() { *live<UIItemDialogBox> = this; }

void UIItemDialogBox::onStart() {
  CloseDialog();
  // Buttons the template lacks are skipped.
  const auto bind = [this](const Ref<ClickListener>& button,
                           void (UIItemDialogBox::*clicked)(Node*)) {
    if (button) button->click = {this, clicked};
  };
  bind(btnClosed, &UIItemDialogBox::OnCloseClick);
  bind(btnConfirm, &UIItemDialogBox::OnConfirmClick);
  bind(btnSacrifice, &UIItemDialogBox::OnSacrificeClick);
  bind(btnDestroy, &UIItemDialogBox::OnDestroyClick);
  bind(btnUpgrad, &UIItemDialogBox::OnUpgradeClick);
  bind(btnCosplay, &UIItemDialogBox::OnCosplayClick);
  // Both icons here are for display, so dragging and scaling are switched off.
  for (const Ref<UIItemRef>& icon : {armedItRef.uiRef, willItRef.uiRef}) {
    icon->useDrag = icon->useScale = false;
  }
}

// Checked on every frame so that an open dialog does not stay up once the scene is Login.
void UIItemDialogBox::onFrame() {
  if (goUIRoot->active() && Scene::name() == "Login") CloseDialog();
}

// Needs an icon that holds an item, as both are used without a check. armedIt may be null, which
// hides the panel for the worn item and leaves nothing to compare with.
void UIItemDialogBox::Open(UIItemRef* uiRef, const ItemPtr& armedIt, const std::string& confirm,
                           bool canDiscard) {
  Clear();  // nothing is left of what it was opened for before
  mDescItem = uiRef;
  goUIRoot->active(true);
  if (armedIt) {
    armedItRef.refreshUI(armedIt, nullptr, 0);
  } else {
    armedItRef.rootUI->active(false);
  }
  willItRef.refreshUI(uiRef->itRef, armedIt, 0);
  // Runs after both panels have been shown or hidden, so that the grid lays out the current set.
  itemsGrid->Reposition();
  txtConfirm->text(confirm);
  btnDestroy->node().active(canDiscard);
  SetSacrificeUI(uiRef->itRef);
  SetSkinsUI(uiRef->itRef, armedIt);
  SetCosplayItem(uiRef->itRef);
  // Comes last because the three setters above may switch buttons on or off, which changes what
  // the row has to fit.
  btnGrids->Reposition();
}

void UIItemDialogBox::Clear() {
  mDescItem = nullptr;
  mConfirmCall = mDestroyCall = mOperationCall = nullptr;
}

void UIItemDialogBox::SetSacrificeUI(const ItemPtr& item) {
  const auto row = std::dynamic_pointer_cast<Conf::EquipmentConf>(item->ItCf());
  // Only equipment whose config allows sacrifice, and which is not a sample, gets the button and
  // the experience bar.
  const bool grows = row && row->sacrifice >= 1 && !item->IsSample();
  btnSacrifice->node().active(grows);
  uiArtifactBarRoot->active(grows);
  if (!grows) return;
  const auto skill =
      Conf::ItemConfManager::Instance()->GetEquipmentSkillConf(item->item_code, item->level);
  const auto artifact = std::dynamic_pointer_cast<Inv::Artifact>(item);
  if (!skill || !artifact) return;
  const int needed = skill->upgrade_exp;
  // The cast keeps the fraction: 30 of 120 fills 0.25, where integer division would give 0. A
  // requirement of 0 leaves the bar empty and avoids dividing by zero.
  sldExp->fill(needed > 0 ? static_cast<float>(artifact->exp) / static_cast<float>(needed) : 0);
  txtExp->text(fmt::format("{}/{}", artifact->exp, needed));
}

// Shows exactly one of the two layouts, so a skin never appears in the panels for other items.
void UIItemDialogBox::SetSkinsUI(const ItemPtr& item, const ItemPtr& armedIt) {
  const bool isSkin = std::dynamic_pointer_cast<Inv::SkinData>(item) != nullptr;
  goLegacyRoot->active(!isSkin);
  goSkinRoot->active(isSkin);
  if (isSkin) {
    // With nothing worn, Refresh receives null and the block hides itself, leaving only the new
    // skin for the grid to place.
    uiSkinArmed->Refresh(armedIt, nullptr);
    uiSkinWillArmed->Refresh(item, armedIt);
    if (auto* const grid = goSkinRoot->get<UICenterGrid>()) grid->Reposition();
  } else {
    itemsGrid->Reposition();
  }
  // The buttons line up under the panel of the item being opened, whichever layout it is in.
  run(LaterAlignButtons(isSkin ? &uiSkinWillArmed->node() : willItRef.rootUI.get()));
}

void UIItemDialogBox::SetCosplayItem(const ItemPtr& item) {
  // While cosplay is off, both buttons keep the state they already had.
  if (!hasCosplay()) return;
  const bool canChange = std::dynamic_pointer_cast<Inv::SkinData>(item) && item->CanEnhanced();
  btnUpgrad->node().active(canChange);
  btnCosplay->node().active(canChange);
}

// Takes the panel by value because the coroutine goes on after its caller has returned.
Routine UIItemDialogBox::LaterAlignButtons(Ref<Node> panel) {
  // Waiting lets the grids settle first, so the panel's x is read from its final place. Only x is
  // then copied; the row keeps its own height and depth.
  co_await endOfFrame();
  const Vec3 place = btnGrids->node().localPosition();
  if (panel) btnGrids->node().localPosition({panel->localPosition().x, place.y, place.z});
}

void UIItemDialogBox::OnCloseClick(Node* /*button*/) {
  CloseDialog();
  Clear();
}

void UIItemDialogBox::OnConfirmClick(Node* /*button*/) {
  const ItemPtr item = mDescItem ? mDescItem->itRef : nullptr;
  // A stack of 2 or more leaves something to use again, so the dialog stays for the next click. A
  // stack of 1, a sample or anything but a consumable closes it.
  const bool staysOpen = item && !item->IsSample() && item->stack >= 2 &&
                         std::dynamic_pointer_cast<Conf::ConsumableConf>(item->ItCf());
  // Copied before Clear empties the members. Running the copies after closing also means that a
  // callback which opens the dialog again is not undone here.
  const IconDlg confirm = mConfirmCall, operation = mOperationCall;
  const Ref<UIItemRef> icon = mDescItem;
  if (!staysOpen) {
    CloseDialog();
    Clear();
  }
  if (staysOpen) willItRef.refreshUI(item, nullptr, 1);  // before a refusal can take it back
  // The openers set at most one of these two, so at least one is empty on every click; this relies
  // on an empty IconDlg being harmless to call.
  confirm(icon);
  operation(icon);
}

void UIItemDialogBox::OnDestroyClick(Node* /*button*/) {
  CloseDialog();
  // The copy keeps the callback intact while it runs, even if it reopens the dialog and Open
  // clears the member. mDescItem is left in place because it is the argument.
  const IconDlg discard = mDestroyCall;
  mConfirmCall = nullptr;
  discard(mDescItem);
}

void UIItemDialogBox::OnSacrificeClick(Node* /*button*/) {
  // The item is handed over before Clear drops the icon that leads to it.
  if (mDescItem) QuvUI::UISacrifice::Open(mDescItem->itRef);
  CloseDialog();
  Clear();
}

// The item to dress up; none while that is switched off.
UIItemDialogBox::ItemPtr UIItemDialogBox::LeaveForCosplay() {
  if (!hasCosplay() || !mDescItem) return nullptr;
  // Holds the item itself, so it no longer depends on the icon once the dialog and the hero screen
  // have closed.
  const ItemPtr item = mDescItem->itRef;
  CloseDialog();
  QuvGameManager::instance()->heroUI->OnCloseClick();
  return item;
}

void UIItemDialogBox::OnUpgradeClick(Node* /*button*/) {
  // A null item means that nothing was closed, so nothing is opened either.
  if (const ItemPtr item = LeaveForCosplay()) QuvUI::UICosplayItemManager::OpenWithEnhance(item);
}

void UIItemDialogBox::OnCosplayClick(Node* /*button*/) {
  if (const ItemPtr item = LeaveForCosplay()) QuvUI::UICosplayItemManager::OpenWithCosplay(item);
}

DESCRIBE(UIItemDialogBox::ItemCfgs) {
  FIELDS(rootUI, uiRef, itName, txtArmed, txtLv, txtClasses, txtCategory, txtEnhanceLv,
         txtProperty);
}

// Fills one panel from a non-null item. The comparison affects equipment only. exNum goes to the
// icon, where 1 stands for a piece just used and 0 for the untouched stack.
void UIItemDialogBox::ItemCfgs::refreshUI(const ItemPtr& item, const ItemPtr& compared,
                                          int exNum) const {
  const std::shared_ptr<ItemConfig> row = item->ItCf();
  rootUI->active(true);
  uiRef->itRef = item;
  // Items without config have no quality to take a colour from, so they are white.
  itName->color = row ? ItemAssets::Instance()->getQualityColor(*row) : Color::white();
  std::string name = GetItemName(item);
  if (const auto recipe = std::dynamic_pointer_cast<Conf::CompoundsConf>(row)) {
    name += "(" + GetItemName(recipe->target_item_code) + ")";
  }
  itName->text(name);
  std::string lines;
  const auto equipment = std::dynamic_pointer_cast<Conf::EquipmentConf>(row);
  if (equipment) {
    txtLv->text(std::to_string(equipment->level_requirement));
    // Also switches the enhancement line back on, which the other branch hides when the panel
    // shows an item that is not equipment.
    setClasses(*item);
    lines = QuvUIUtility::GetEquipmentsDesc(item, compared, txtProperty->color) +
            QuvUIUtility::GetItemHeroNames(item->item_code);
  } else {
    txtLv->text(LangMappingKeys::ITEM_None());
    txtClasses->text(LangMappingKeys::ITEM_None());
    txtCategory->text(LangMappingKeys::ITEM_CConsumable());
    txtEnhanceLv->node().parent()->active(false);
    lines = whatItDoes(*item, txtProperty->color);
  }
  const std::string description = descriptionOf(*item);
  if (lines == description) lines.clear();  // gifts and cards have one text for both
  // The newline goes in only when both parts have text, so equipment, whose description is empty,
  // gets no blank line at the end.
  if (!lines.empty() && !description.empty()) lines += "\n";
  txtProperty->text(lines + description);
  txtArmed->node().active(item->place == Inv::Item::InTheHero);
  // Done last, since the icon draws the item assigned to itRef above.
  uiRef->refresh(exNum);
}

// Expects an item with an EquipmentConf row and uses it unchecked; refreshUI calls this only after
// making that same cast.
void UIItemDialogBox::ItemCfgs::setClasses(const Inv::Item& item) const {
  const auto row = std::dynamic_pointer_cast<Conf::EquipmentConf>(item.ItCf());
  const bool isArtifact = std::dynamic_pointer_cast<Conf::ArtifactConf>(row) != nullptr;
  txtClasses->text(isArtifact ? QuvUIUtility::GetHeroName(row->MainHero()) : "");
  std::string category = QuvUIUtility::GetCategoryName(static_cast<int>(row->part));
  // Artifacts that can be sacrificed replace the general category name: artifact01 gets one label,
  // artifact02 and pets share the other. Further parts keep the general name.
  if (isArtifact && row->sacrifice >= 1) {
    if (row->part == EConfig::Parts::artifact01) category = LangMappingKeys::ITEM_Artifact01();
    if (row->part == EConfig::Parts::artifact02 || row->part == EConfig::Parts::pet) {
      category = LangMappingKeys::ITEM_Artifact02();
    }
  }
  txtCategory->text(category);
  const auto quality =
      Conf::ItemConfManager::Instance()->GetQualityConf(row->quality, row->is_artifact);
  txtEnhanceLv->node().parent()->active(true);
  // Shows level against maximum, for example "3/10". Without a quality row the maximum reads 0.
  txtEnhanceLv->text(fmt::format("{}/{}", item.level, quality ? quality->max_level : 0));
}
