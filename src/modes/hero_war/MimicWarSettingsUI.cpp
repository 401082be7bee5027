/*
 * Lets the player drag hero icons onto roads and keeps the choice in the attack_hero_list of the
 * shared summary. Open makes or reuses the screen, InitData builds the icons and asks for the
 * player's status, and OnPlayerDataReceived stores the reply in mData, on which all later changes
 * work. A drop comes in through OnHeroSelectorReceived, which checks the limits, changes the list
 * and then has the icons moved to match it. The list decides where an icon belongs; the icons'
 * parents only follow it.
 */
#include "modes/hero_war/MimicWarSettingsUI.h"

#include "engine/camera/Collider.h"
#include "engine/object/Node.h"
#include "engine/widgets/Grid.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "heroes/data/HeroData.h"
#include "l10n/LangMappingKeys.h"
#include "modes/hero_war/MimicHeroIcon.h"
#include "modes/hero_war/MimicWarManager.h"
#include "scripting/BuiltInAtlasHelper.h"
#include "social/profile/PlayerAvatar.h"

namespace MimicWar {

DESCRIBE(MimicWarSettingsUI, Component, Gof::IQelObserver) {
  PARTS(paths, pfbHeroIcon, xOffset, goHint, player, oppo, maxWarAvatar, maxPathAvatar);
  HANDLERS(OnCloseClick, OnPlayerDataReceived, OnHeroSelectorReceived, OnHeroIconDrag);
  FUNCTIONS(Instance, Open, Data, RefreshIconsUI, RefreshSelectorHeros, FindAvatar,
            RefreshPlayerUIs, RefreshPlayerUI);
}

// None before the server has told it.
static std::shared_ptr<MimicPlayerData::AvatarList> listOf(
    const std::shared_ptr<MimicSummaryData>& data) {
  return data && data->player ? data->player->attack_hero_list : nullptr;
}

Ref<MimicWarSettingsUI> MimicWarSettingsUI::Instance() { return *live<MimicWarSettingsUI>; }

Ref<MimicWarSettingsUI> MimicWarSettingsUI::Open() {
  // The screen is created once and later only shown again, since OnCloseClick just hides it. When
  // it cannot be created, the result is empty and the next call tries again.
  if (!*live<MimicWarSettingsUI>) {
    const Ref<Node> made = MimicWarManagerUI::NewUIInst(MimicWarManagerUI::cAbName, cResName);
    if (!made) return {};
    *live<MimicWarSettingsUI> = made->get<MimicWarSettingsUI>();
  }
  MimicWarSettingsUI& screen = **live<MimicWarSettingsUI>;
  screen.SetupUI();
  screen.Init();
  screen.InitData(nullptr);
  screen.node().active(true);
  return *live<MimicWarSettingsUI>;
}

void MimicWarSettingsUI::OnCloseClick(Node* /*go*/) {
  // Hides the instance that Open keeps, which need not be the object this is called on.
  if (*live<MimicWarSettingsUI>) (*live<MimicWarSettingsUI>)->node().active(false);
}

void MimicWarSettingsUI::Init() {
  for (const Ref<MimicPathSelector>& path : paths) {
    path->SetSelectorDlg({this, &MimicWarSettingsUI::OnHeroSelectorReceived});
  }
  if (mIcons.empty() && goHint) goHint->active(false);
}

void MimicWarSettingsUI::InitData(const SummaryDlg& dlg) {
  mDataDlg = dlg;
  InitHeros();
  player.RefreshUI(nullptr, nullptr);
  oppo.RefreshUI(nullptr, nullptr);
  MimicWarManager::Instance()->LoadPlayerStatus({this, &MimicWarSettingsUI::OnPlayerDataReceived});
}

void MimicWarSettingsUI::OnPlayerDataReceived(const std::shared_ptr<MimicSummaryData>& dt) {
  mData = dt;
  // mData is set before the screen registers as an observer, because OnDataChanged passes it on to
  // RefreshPlayerUIs, which reads it without a check.
  dt->Observer()->AddObserver(this);
  mDataDlg(dt);
  RefreshIconsUI();
  RefreshSelectorHeros();
}

// Handles a hero dropped on a selector. A road below 0 takes him out of the list; any other road
// puts him there or moves him from where he was. Nothing happens before the summary has arrived.
void MimicWarSettingsUI::OnHeroSelectorReceived(MimicPathSelector* sel) {
  if (goHint) goHint->active(false);
  const std::shared_ptr<HeroData> hero = sel->Data();
  if (!hero || !mData || !mData->player) return;
  auto& list = mData->player->attack_hero_list;
  if (!list) list = std::make_shared<MimicPlayerData::AvatarList>();
  std::shared_ptr<MimicAvatar> placed = FindAvatar(hero->objectID);
  if (placed && placed->road == sel->road) return;  // he is there already
  // The total counts only for a newcomer: with five heroes placed a sixth is refused, but any of
  // the five can still change roads.
  if (!placed && std::ssize(*list) >= maxWarAvatar)
    return showTip(Conf::LangMappingKeys::Mimic_HeroIsFull());
  if (GetPathAvatar(sel->road) >= maxPathAvatar)
    return showTip(Conf::LangMappingKeys::Mimic_MoreHeroInRoad());
  if (placed) {
    // He is taken out first and added again at the end, so he is never listed twice and stands
    // last on his new road, while those behind him on the old one close up.
    std::erase(*list, placed);
  } else {
    placed = std::make_shared<MimicAvatar>();
    placed->avatar = hero->objectID;
  }
  placed->road = sel->road;
  if (sel->road >= 0) list->push_back(placed);
  RefreshIconsUI();
  RefreshSelectorHeros();
}

void MimicWarSettingsUI::OnHeroIconDrag(MimicHeroIcon* icon) {
  // Who is dropped on another hero's picture is meant for what lies below it.
  for (const Ref<MimicHeroIcon>& hero : mIcons) {
    // An icon means that a drag is going on, null that it has ended and the colliders come back.
    if (auto* const collider = hero->get<BoxCollider>()) collider->enabled(!icon);
  }
  if (!goHint) return;
  if (!icon) return goHint->active(false);
  // An icon still under the template's parent has no road yet, so there is nothing to take it off
  // and no hint is needed.
  if (icon->node().parent() != pfbHeroIcon->parent()) goHint->active(true);
}

void MimicWarSettingsUI::OnDataChanged() {
  RefreshIconsUI();
  RefreshPlayerUIs(mData);
}

void MimicWarSettingsUI::InitHeros() {
  pfbHeroIcon->active(false);
  // The global function needs its "::" because the member player hides it in this class. Heroes
  // that already have an icon are skipped, so opening the screen again adds only the new ones.
  for (const auto& [kind, hero] : ::player().heroDict) {
    if (FindHeroIcon(hero)) continue;
    const Ref<Node> made = NewHeroIcon(hero, nullptr);
    if (auto* const icon = made->get<MimicHeroIcon>()) mIcons.push_back(icon);
  }
  RefreshIconsUI();
}

Ref<Node> MimicWarSettingsUI::NewHeroIcon(const std::shared_ptr<HeroData>& dt, Node* tRoot) {
  // Without a root the icon becomes a sibling of the template. The copy is switched on below
  // because InitHeros has switched the template off.
  Node* const made = Node::instantiate(pfbHeroIcon.get(), tRoot ? tRoot : pfbHeroIcon->parent());
  made->localPosition({});
  made->localScale(Vec3::one());
  made->active(true);
  if (auto* const icon = made->get<MimicHeroIcon>()) {
    icon->SetHero(dt, {this, &MimicWarSettingsUI::OnHeroIconDrag});
  }
  return made;
}

void MimicWarSettingsUI::RefreshIconsUI() {
  if (Grid* const grid = pfbHeroIcon->parent()->get<Grid>()) grid->layoutWanted = true;
}

void MimicWarSettingsUI::RefreshSelectorHeros() {
  // Without a list the icons stay where they are. Otherwise those of unplaced heroes go back to
  // the template's parent first, then each road collects its own.
  if (!listOf(mData)) return;
  for (const Ref<MimicHeroIcon>& icon : mIcons) {
    if (!FindAvatar(icon->Data()->objectID)) icon->node().parent(pfbHeroIcon->parent());
  }
  for (const Ref<MimicPathSelector>& path : paths) RefreshRoadHeros(&path->node(), path->road);
}

// Lines up the heroes of one road in list order, starting at the path's own position. Needs a
// list, which RefreshSelectorHeros has checked.
void MimicWarSettingsUI::RefreshRoadHeros(Node* pTsf, int road) {
  Vec3 place = pTsf->localPosition();
  for (const std::shared_ptr<MimicAvatar>& hero : *listOf(mData)) {
    if (hero->road != road) continue;
    if (const Ref<MimicHeroIcon> icon = FindHeroIcon(hero->avatar)) {
      // The icon goes under the parent of the path, so that the path's local position means the
      // same place for both.
      icon->node().parent(pTsf->parent());
      icon->node().localPosition(place);
    }
    // With an offset of 80 three heroes stand at 0, 80 and 160 from the path. The place moves on
    // even for a hero without an icon, which leaves a gap.
    place.x += xOffset;
  }
}

std::shared_ptr<MimicAvatar> MimicWarSettingsUI::FindAvatar(int hid) const {
  // Null means either that no list has come yet or that the hero is on no road;
  // OnHeroSelectorReceived rules out a missing list before it asks.
  const auto list = listOf(mData);
  if (!list) return nullptr;
  const auto found = std::ranges::find(*list, hid, [](const auto& hero) { return hero->avatar; });
  return found == list->end() ? nullptr : *found;
}

int MimicWarSettingsUI::GetPathAvatar(int road) const {
  const auto list = listOf(mData);
  if (!list) return 0;
  return static_cast<int>(
      std::ranges::count(*list, road, [](const auto& hero) { return hero->road; }));
}

Ref<MimicHeroIcon> MimicWarSettingsUI::FindHeroIcon(const std::shared_ptr<HeroData>& dt) const {
  for (const Ref<MimicHeroIcon>& icon : mIcons) {
    // Compares the records themselves, not their objectID as the overload below does.
    if (icon && icon->Data() == dt) return icon;
  }
  return {};
}

Ref<MimicHeroIcon> MimicWarSettingsUI::FindHeroIcon(int hid) const {
  for (const Ref<MimicHeroIcon>& icon : mIcons) {
    if (icon && icon->Data() && icon->Data()->objectID == hid) return icon;
  }
  return {};
}

void MimicWarSettingsUI::RefreshPlayerUIs(const std::shared_ptr<MimicSummaryData>& dt) {
  player.RefreshUI(dt->player, nullptr);
  oppo.RefreshUI(dt->oppo, nullptr);
}

void MimicWarSettingsUI::RefreshPlayerUI(PlayerAvatar* ui,
                                         const std::shared_ptr<MimicPlayerData>& dt) {
  if (!ui || !dt || !dt->status) return;
  ui->node().active(true);
  ui->ChangeAvatar(dt->status->avatar);
  ui->ChangeAvatarFrame(dt->status->avatar_frame);
}

void MimicWarSettingsUI::SetupUI() {
  if (auto* const atlases = get<QuvLua::BuiltInAtlasHelper>()) atlases->ReplaceBuiltAtlas();
}

}  // namespace MimicWar
