/*
 * Runs the pet cultivation screen and lends its panels helpers for cost texts, icon lists and the
 * success flight. onWake collects the checkboxes below cTabRoot and listens to them. A change of
 * state goes to OnTabStateChanged, which calls Enter or Exit on the ACultivate found on the tab's
 * panel. The first tab is ticked by code at the end of the starting frame, so the opening panel
 * takes the same path as a click. Owned and PlaySuccessAnim are static: they look up the live
 * screen and fall back to a plain result when there is none.
 */
#include "pet_modes/cultivation/UIPetCultivateManager.h"

#include "config/pets/PetItemConfManager.h"
#include "engine/anim/ClipPlayer.h"
#include "engine/object/Node.h"
#include "engine/time/Routine.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/UiRoot.h"
#include "game/AtHand.h"
#include "inventory/items/ResItem.h"
#include "l10n/LangMappingKeys.h"
#include "pet_modes/cards/UIPetItemRef.h"
#include "pet_modes/cards/UIPetPopupDesc.h"
#include "pet_modes/cultivation/UIPetCultivateTempleteView.h"
#include "pets/collection/PetItem.h"
#include "pets/collection/PetItemConf.h"
#include "pets/collection/PetManager.h"
#include "scripting/LuaBugDefine.h"
#include "ui/controls/UICheckboxEx.h"
#include "ui/windows/OpenScreen.h"
#include "ui/windows/QuvUIUtility.h"

namespace QelPet {

using Conf::LangMappingKeys;

DESCRIBE(UIPetCultivateManager::KeyRef) { FIELDS(time, value, inTangent, outTangent); }

DESCRIBE(UIPetCultivateManager::ObjectPosCurvesData) { FIELDS(name, path, length, kRefs); }

// Gives back a new list in the order of kRefs, so a caller may overwrite the values without
// touching the stored curve.
std::vector<CurveKey> UIPetCultivateManager_ObjectPosCurvesData::Keys() const {
  std::vector<CurveKey> keys;
  for (const auto& key : kRefs) {
    keys.push_back({key.time, key.value, key.inTangent, key.outTangent});
  }
  return keys;
}

DESCRIBE(UIPetCultivateManager::TextColorRef) { FIELDS(txtHintColor, txtEffectColor); }

// Turns shares of 0 to 1 into a text tag: red 1, green 0.2 and blue 0 become [FF3300]. The clamp
// keeps each part at two hex digits even for shares outside that range. Alpha is dropped.
static std::string tagOf(Color colour) {
  const auto part = [](float share) { return num::clamp(num::round(share * 255), 0, 255); };
  return fmt::format("[{:02X}{:02X}{:02X}]", part(colour.r), part(colour.g), part(colour.b));
}

// The tag is built on first use and then kept, so a later change of txtHintColor has no effect on
// it.
const std::string& UIPetCultivateManager_TextColorRef::PlixHintColor() {
  if (mHintClr.empty()) mHintClr = tagOf(txtHintColor);
  return mHintClr;
}

const std::string& UIPetCultivateManager_TextColorRef::PlixEffectColor() {
  if (mEffectClr.empty()) mEffectClr = tagOf(txtEffectColor);
  return mEffectClr;
}

DESCRIBE(UIPetCultivateManager::ACultivate, Component) {}

// An unknown code, or a row of another type, counts as None and gets the general soul name, so the
// text is never left without a name for lack of a row.
static std::string soulName(const std::string& code) {
  using SoulSk = PetSoulConf::SoulSk;
  const auto row = std::dynamic_pointer_cast<PetSoulConf>(
      Conf::PetItemConfManager::Instance()->GetSoulConf(code));
  const SoulSk kind = row ? row->soul_type : SoulSk::None;
  return LangMappingKeys::GetString(kind == SoulSk::Holy      ? "Pet_Holy_Name_01"
                                    : kind == SoulSk::Essence ? "PetMoshen_Soul_Name"
                                                              : "PetItem_Soul_Name");
}

static std::string requirement(const std::string& name, int owned, int required) {
  return fmt::format("{}{}/{}", name, required, UIPetCultivateManager::Owned(owned, required));
}

// Returns whether the items suffice and writes one line for each item reported to tell. An empty
// list counts as enough and leaves desc untouched, so the caller has to clear old text itself.
bool UIPetCultivateManager_ACultivate::SetRequiredDesc(
    const std::vector<std::shared_ptr<Inv::Item>>& items, std::string& desc) {
  if (items.empty()) return true;
  std::vector<std::string> lines;
  const auto tell = [&](const std::shared_ptr<Inv::Item>& item, int owned, int required) {
    lines.push_back(requirement(soulName(item->item_code), owned, required));
  };
  // tell holds lines by reference and is therefore good only during this call; the lines are
  // joined after it returns.
  const bool enough = PetManager::Instance()->IsRequiredItemEnough(items, {Owner::always(), tell});
  desc = text::join(lines, "\n");
  return enough;
}

// Keeps the same rules as SetRequiredDesc, including the untouched desc for an empty list, but
// takes its names from the resource type.
bool UIPetCultivateManager_ACultivate::SetResourcDesc(
    const std::vector<std::shared_ptr<Inv::ResItem>>& resources, std::string& desc) {
  if (resources.empty()) return true;
  std::vector<std::string> lines;
  const auto tell = [&](const std::shared_ptr<Inv::ResItem>& resource, int owned, int required) {
    lines.push_back(
        requirement(QuvUIUtility::ConvertResourceType(resource->res_type), owned, required));
  };
  const bool enough =
      PetManager::Instance()->IsRequiredResEnough(resources, {Owner::always(), tell});
  desc = text::join(lines, "\n");
  return enough;
}

// pfb is a template: it is switched off, and its copies are placed under the same parent. Icons
// from earlier calls are used again and only missing ones are created, so 12 rows with 10 icons
// add two. onClick is set at creation only, and a different one in a later call does not reach
// existing icons.
void UIPetCultivateManager_ACultivate::ShowPets(Icons& icons, UIPetItemRef* pfb,
                                                const Delegate<void(UIItemRef*)>& onClick) {
  pfb->node().active(false);
  const auto& rows = Conf::PetItemConfManager::Instance()->ItemConfs();
  for (std::size_t i = 0; i < rows.size(); ++i) {
    if (i == icons.size()) {
      icons.push_back(QuvUIUtility::CreateInstance(pfb, pfb->node().parent()));
      icons[i]->useDrag = false;
      icons[i]->evtOnBagRefClick = onClick;
      // Switched on explicitly, because the template it was copied from is off.
      icons[i]->node().active(true);
    }
    ShowPet(*icons[i], PetManager::Instance()->NewPetItem(*rows[i]));
  }
  // Runs after the loop so that new icons are placed too.
  if (auto* const grid = pfb->node().parent()->get<Grid>()) grid->layout();
}

// The registration is dropped while itRef still holds the former pet. No new one is made here.
void UIPetCultivateManager_ACultivate::ShowPet(UIPetItemRef& icon,
                                               const std::shared_ptr<PetItem>& pet) {
  icon.RemovePetViewNotify();
  icon.itRef = pet;
  icon.refresh();
}

// Icons without a pet are passed over, and null is returned when no icon shows this id.
Ref<UIPetItemRef> UIPetCultivateManager_ACultivate::IconOf(const Icons& icons,
                                                           const std::string& pet_id) {
  for (const Ref<UIPetItemRef>& icon : icons) {
    const auto pet = icon->Pet();
    if (pet && pet->pet_id == pet_id) return icon;
  }
  return nullptr;
}

void UIPetCultivateManager_ACultivate::Tell(const std::string& key) {
  showTip(LangMappingKeys::GetString(key));
}

DESCRIBE(UIPetCultivateManager, Component) {
  PARTS(normalColor, exceptionColor, cTabRoot, curvesX, curvesY, animSuccess);
  HANDLERS(OnCloseClick, OnPopupDescClick, OnPopupDescCloseClick);
}

Ref<UIPetCultivateManager> UIPetCultivateManager::Open() {
  const auto screen = openScreen<UIPetCultivateManager>("pets/atlasuis", UIResName);
  if (screen) screen->node().active(true);
  return screen;
}

// The live slot is emptied before the node is destroyed, so Instance already answers null during
// the destruction. Without an open screen nothing happens.
void UIPetCultivateManager::Close() {
  if (const Ref<UIPetCultivateManager> screen =
          std::exchange(*live<UIPetCultivateManager>, nullptr)) {
    screen->node().destroy();
  }
}

Ref<UIPetCultivateManager> UIPetCultivateManager::Instance() {
  return *live<UIPetCultivateManager>;
}

// Only the end points are replaced: the first key gets from and all later ones get to, while times
// and tangents stay. Three keys with from 0 and to 100 become 0, 100, 100.
static void flyAlong(Clip& clip, const UIPetCultivateManager::ObjectPosCurvesData& axis, float from,
                     float to) {
  Curve curve{axis.Keys()};
  for (CurveKey& key : curve.keys) key.value = &key == curve.keys.data() ? from : to;
  clip.curve(axis.path, axis.name, curve);
}

// Returns the length of the clip, or a short fixed time when there is no screen or clip, so a
// caller can wait on the result either way. Both points are converted to the screen node's local
// space before they enter the curves.
float UIPetCultivateManager::PlaySuccessAnim(Vec3 from, Vec3 to) {
  constexpr float withoutClip = 0.1f;
  const Ref<UIPetCultivateManager> screen = Instance();
  if (!screen || !screen->animSuccess || !screen->animSuccess->clip) return withoutClip;
  Clip& clip = *screen->animSuccess->clip;
  const Vec3 start = screen->node().toLocal(from), end = screen->node().toLocal(to);
  flyAlong(clip, screen->curvesX, start.x, end.x);
  flyAlong(clip, screen->curvesY, start.y, end.y);
  // Stopping first makes a flight still in progress start again from the beginning with the new
  // curves.
  screen->animSuccess->stop();
  screen->animSuccess->play();
  return clip.length();
}

// Having exactly the required number counts as enough: 5 of 5 takes normalColor, 3 of 5
// exceptionColor. The closing [-] ends the colour, so text that follows is not tinted.
std::string UIPetCultivateManager::Owned(int owned, int required) {
  const Ref<UIPetCultivateManager> screen = Instance();
  if (!screen) return std::to_string(owned);
  TextColorRef& colour = owned < required ? screen->exceptionColor : screen->normalColor;
  return fmt::format("{}{}[-]", colour.PlixHintColor(), owned);
}

void UIPetCultivateManager::onWake() {
  const Node* const row = node().find(cTabRoot);
  if (!row) return;
  // The order found here decides which tab opens first. If cTabRoot is not found, mTabs stays
  // empty and no tab is opened.
  for (UICheckboxEx* const tab : row->allBelow<UICheckboxEx>(true)) {
    mTabs.push_back(tab);
    tab->onStateChanged = {this, &UIPetCultivateManager::OnTabStateChanged};
  }
}

void UIPetCultivateManager::onStart() { run(OpenTheFirstUI()); }

// Waits for the end of the frame so that the frame's start-up work is done before the tick leads
// to Enter.
Routine UIPetCultivateManager::OpenTheFirstUI() {
  co_await endOfFrame();
  if (!mTabs.empty()) mTabs.front()->IsChecked(true);
}

void UIPetCultivateManager::OnCloseClick() { node().destroy(); }

// Hides the models before the pop-up opens and hands over the close handler, which shows them
// again. Both handlers test the same switch, so hiding and showing stay paired.
void UIPetCultivateManager::OnPopupDescClick() {
  if (QuvLua::LuaBugDefine::FixedPetCultivateDesc < 1) return;
  SetMoshen3dModeView(false);
  UIPetPopupDesc::Open(node().parent(), {this, &UIPetCultivateManager::OnPopupDescCloseClick});
}

void UIPetCultivateManager::OnPopupDescCloseClick() {
  if (QuvLua::LuaBugDefine::FixedPetCultivateDesc > 0) SetMoshen3dModeView(true);
}

// Only the first display of a tab counts as its panel; the others are ignored here.
static Node* panelOf(const UICheckboxEx& tab) {
  return tab.goDisplays.empty() ? nullptr : tab.goDisplays.front().get();
}

// Models are drawn over pop-ups.
void UIPetCultivateManager::SetMoshen3dModeView(bool show) {
  for (const Ref<UICheckboxEx>& tab : mTabs) {
    const Node* const panel = panelOf(*tab);
    if (!panel) continue;
    for (auto* const view : panel->allBelow<UIPetCultivateTempleteView>(true)) {
      if (view->md3Root) view->md3Root->active(show);
    }
  }
}

// Looked up on first use and kept for later calls.
Ref<UiRoot> UIPetCultivateManager::TopUIRoot() {
  if (!mUIRoot) mUIRoot = QuvUIUtility::TopUIRoot(&node());
  return mUIRoot;
}

// Uses the scale as the size, which presumes a sprite of one unit. A root of 1280 by 720 gives
// 1282 by 722, so the sprite reaches slightly past the edges.
void UIPetCultivateManager::SetFullScreenSize(Image* sprite) {
  constexpr float rim = 2;
  const Vec2 size = TopUIRoot()->size();
  sprite->node().localScale({size.x + rim, size.y + rim, 1});
}

// Called for ticking and unticking alike. A tab without a panel, or whose panel has no ACultivate
// on its own node, is ignored.
void UIPetCultivateManager::OnTabStateChanged(UICheckboxEx* tab) {
  const Node* const panel = panelOf(*tab);
  auto* const cultivation = panel ? panel->get<ACultivate>() : nullptr;
  if (!cultivation) return;
  tab->IsChecked() ? cultivation->Enter() : cultivation->Exit();
}

}  // namespace QelPet
