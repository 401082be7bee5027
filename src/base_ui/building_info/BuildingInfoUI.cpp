/*
 * Opens the panel for a building and fills it in a fixed order: clear what the last opening left,
 * set title, icon and description, hide the optional parts, then let InitByKind add the rows that
 * fit the building's class. The rows go through AdjustAttriBar into mAttriBar, whose length gives
 * the place of the next one and whose pictures serve to find a row again. The two background
 * layouts exclude each other, and choosing either also places the description and hides the
 * defence texts. ClearOpening runs both before an opening and on closing, so cards and rows never
 * outlive the building they describe.
 */
#include "base_ui/building_info/BuildingInfoUI.h"

#include "base/buildings/Arch.h"
#include "base/buildings/EmpireCastle.h"
#include "base/buildings/QELVipShip.h"
#include "base/buildings/QelArchSculpture.h"
#include "base/buildings/Smithy.h"
#include "base/buildings/TownCenter.h"
#include "base/resources/ResourceCollector.h"
#include "base/resources/ResourceGarage.h"
#include "base/resources/Vault.h"
#include "base/training/AlchemyFactory.h"
#include "base/training/MilitaryCamp.h"
#include "base/training/TrainingBuilding.h"
#include "base_ui/army/SoldierCard_Camp.h"
#include "base_ui/building_buttons/BOUpgrade.h"
#include "base_ui/building_info/BuildingInfoAttriBar.h"
#include "base_ui/building_info/UnlockBuildingCard.h"
#include "battle/defences/Defence.h"
#include "battle/defences/TrapBase.h"
#include "engine/camera/Collider.h"
#include "engine/draw/Renderer.h"
#include "engine/object/Node.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/ScrollPanel.h"
#include "game/buildings/BuildingData.h"
#include "game/objects/QELObjectID.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"
#include "heroes/bag/UIItemRef.h"
#include "inventory/blessings/BlessingItemManager.h"
#include "inventory/blessings/BlessingToOldUI.h"
#include "l10n/LangMappingKeys.h"
#include "pets/towers_and_posts/QelPetTower.h"
#include "ui/grids/UICenterGrid.h"

using Conf::LangMappingKeys;

DESCRIBE_ENUM(InfoMode) { MEMBERS(Normal, Upgrade); }

DESCRIBE(BuildingInfoUI, QuvUIBase) {
  PARTS(m_Title, m_Intro, m_ExTitle, m_TroopCardsGrid, m_TroopCardsGridCenter,
        m_TroopCardsRootPanel, m_CampSoldierCardPrefab, m_CastleSoldierCardPrefab, m_AttriBarPrefab,
        m_UnlockBuildingCardPrefab, m_AttrDataParent, m_BuildingIconRoot, m_BackgroundLarge,
        m_BackgroundSeperate, m_DefenceAttrNames, m_DefenceAttrValues, m_UpgradeRoot,
        m_UpgradeRootAdv, m_UpgradeTime, m_UpgradeResourceCount, m_UpgradeHeroInfo,
        m_UpgradeResourceIcon, m_UpgradeBtnBackground, m_LeftEffectRoot, m_LeftEffectTime,
        heroInfoYAxis, uiReqRuneAcc);
  HANDLERS(OnCloseClick, OnCloseClickV2, OnUpgradeClick);
}

// Resources other than gold, food and iron give an empty name.
std::string BuildingInfoUI::iconFor(Resource resource) {
  if (resource == RESOURCE_Gold) return cGoldCapSpriteName;
  if (resource == RESOURCE_Food) return cFoodCapSpriteName;
  return resource == RESOURCE_Iron ? cIronCapSpriteName : "";
}

void BuildingInfoUI::Init(QELBuilding* building) { Init(building, false); }

void BuildingInfoUI::Init(QELBuilding* building, bool upRune) {
  // Has to come before the first row is made: rows left in mAttriBar would push the new ones down.
  // It also covers a second Init without a close in between.
  ClearOpening();
  Open(true);
  mUpgradeRune = upRune;
  mBuilding = building;
  const std::string name = LangMappingKeys::GetString(building->name());
  // Traps and the VIP ship get neither a level in the title nor a row of hit points, so the first
  // row of their kind takes the top place.
  if (dynamic_cast<TrapBase*>(building) || dynamic_cast<QELVipShip*>(building)) {
    m_Title->text(name);
  } else {
    const std::string level = LangMappingKeys::IBI_LEVEL();
    m_Title->text(fmt::format("{} ({} {})", name, level, building->level()));
    CreateAttriBar(cHPSpriteName, LangMappingKeys::IBI_HP(), building->curHP(),
                   building->totalHP());
  }
  mBuildingIconView = CreateBuildingIcon(building->objectID, building->level(), m_BuildingIconRoot);
  m_Intro->node().active(true);
  m_Intro->text(building->Intro());
  InitLargeBackground();
  // These parts may still be on from another building. They are hidden before InitByKind, because
  // the rows of a kind switch on again what they need, such as the countdown of a timed trap.
  for (Node* part : {&m_ExTitle->node(), m_UpgradeRoot.get(), m_UpgradeRootAdv.get(),
                     m_LeftEffectRoot.get(), m_UpgradeHeroInfo->node().parent()}) {
    part->active(false);
  }
  InitByKind(InfoMode::Normal);
}

// The rows of a kind. Those that blessings strengthen say by how much, outside of previews.
void BuildingInfoUI::InitByKind(InfoMode mode) {
  QELBuilding* building = mBuilding;
  // T follows from the method passed in, so each call tries one class. The result tells whether
  // the class fitted, not whether any row was added.
  const auto rowsOf = [&]<class T>(void (BuildingInfoUI::*rows)(T*, InfoMode)) {
    T* of = dynamic_cast<T*>(building);
    if (of) (this->*rows)(of, mode);
    return of != nullptr;
  };
  // Walls are told by their id before any class is tried and get the rune view in both modes.
  if (building->objectID == BID_Wall) return InitWallRune();
  // Traps have no rows in a preview. This must stand before the defence rows, which would
  // otherwise take the traps that are also defences.
  if (mode == InfoMode::Upgrade && dynamic_cast<TrapBase*>(building)) return;
  const bool blessed = rowsOf(&BuildingInfoUI::InitTownCenter);
  // The defence rows are tried only if the town center's did not fit. Both kinds then share the
  // blessing step; pet towers are left out of it, and BID_PetTower shows its capacity instead.
  if (blessed || rowsOf(&BuildingInfoUI::InitDefence)) {
    const bool petTower = building->objectID == BID_PetTower;
    if (petTower) InitDefensePetCapacity(mode);
    if (mode == InfoMode::Normal && !petTower && building->objectID != BID_PetTower2) {
      addBlessingInfo(building->objectID);
    }
    return;
  }
  // The chain stops at the first class that fits. A building that matches two classes gets the
  // rows of the earlier one, so the order matters.
  rowsOf(&BuildingInfoUI::InitResourceCollector) || rowsOf(&BuildingInfoUI::InitResourceGarage) ||
      rowsOf(&BuildingInfoUI::InitMilitaryCamp) || rowsOf(&BuildingInfoUI::InitEmpireCastle) ||
      rowsOf(&BuildingInfoUI::initSmithy) || rowsOf(&BuildingInfoUI::initVault) ||
      rowsOf(&BuildingInfoUI::initArch) || rowsOf(&BuildingInfoUI::InitAlchemy) ||
      rowsOf(&BuildingInfoUI::InitArchSculpture) || rowsOf(&BuildingInfoUI::InitTrainingBuilding);
}

// A copy for show, with the middle of its ground on the root's place.
Ref<Node> BuildingInfoUI::CreateBuildingIcon(int id, int level, Node* parent) {
  const Ref<Node> copy = QELCamera::ActiveScene()->OnCreate(id, level);
  // Without a copy the panel has no icon, so users of mBuildingIconView must check it.
  if (!copy) return nullptr;
  copy->active(true);
  copy->parent(parent);
  copy->localPosition({});
  copy->localRotation({});
  copy->localScale(Vec3::one());
  // The ground is measured while the copy stands at the root's origin, so its middle is exactly
  // the offset to take away: a middle at (30, -20) moves the copy to (-30, 20). Without a part
  // named "BuildingBase" the copy stays at the origin.
  for (const Renderer* part : copy->allBelow<Renderer>(true)) {
    if (part->node().name != "BuildingBase") continue;
    const Vec3 middle = parent->toLocal(part->bounds().center());
    copy->localPosition({-middle.x, -middle.y, 0});
    break;
  }
  // What it puts in front of itself lies no farther in front than the copy is large.
  for (Renderer* part : copy->allBelow<Renderer>(true)) part->behind *= copy->worldScale().x;
  // The copy is only a picture, so it keeps no box colliders that could be hit.
  for (BoxCollider* box : copy->allBelow<BoxCollider>(true)) box->destroy();
  return copy;
}

void BuildingInfoUI::InitLargeBackground() {
  m_BackgroundLarge->active(true);
  for (const Ref<Node>& part : m_BackgroundSeperate) part->active(false);
  PlaceIntro(cFullBGTipHeight);
}

// Leaves the defence texts hidden, so a caller that wants them must switch them on afterwards.
// Without an extra title the title label is not touched; Init has hidden it.
void BuildingInfoUI::InitSeperateBackground(const std::string& exTitle) {
  m_BackgroundLarge->active(false);
  for (const Ref<Node>& part : m_BackgroundSeperate) part->active(true);
  PlaceIntro(cSeperateBGTipHeight);
  m_TroopCardsGridCenter->node().localPosition({});
  if (exTitle.empty()) return;
  m_ExTitle->node().active(true);
  m_ExTitle->text(exTitle);
}

// Moves the description in height only and keeps its x and z. Both layouts pass through here,
// which is why the defence texts are hidden here too.
void BuildingInfoUI::PlaceIntro(float height) {
  const Vec3 place = m_Intro->node().localPosition();
  m_Intro->node().localPosition({place.x, height, place.z});
  m_DefenceAttrNames->node().active(false);
  m_DefenceAttrValues->node().active(false);
}

void BuildingInfoUI::OnCloseClick() {
  mUpgradeRune = false;
  if (uiReqRuneAcc) uiReqRuneAcc->node().active(false);
  Close(false);
}

void BuildingInfoUI::AdjustAttriBar(BuildingInfoAttriBar* bar) {
  constexpr float rowHeight = 60;
  // The place comes from the number of rows before this one is added: the first stands at 0, the
  // second at -60, the third at -120. Adding it first would leave the top place empty.
  bar->node().localPosition({0, -rowHeight * static_cast<float>(mAttriBar.size()), 0});
  mAttriBar.emplace_back(bar);
}

void BuildingInfoUI::CreateAttriBar(const std::string& icon, const std::string& attrName,
                                    int currentValue, int maxValue) {
  AdjustAttriBar(BuildingInfoAttriBar::CreateInstance(m_AttriBarPrefab, m_AttrDataParent, icon,
                                                      attrName, currentValue, maxValue));
}

void BuildingInfoUI::CreateAttriBar(const std::string& icon, const std::string& attrName,
                                    int currentValue, int maxValue, const std::string& surffix) {
  AdjustAttriBar(BuildingInfoAttriBar::CreateInstance(m_AttriBarPrefab, m_AttrDataParent, icon,
                                                      attrName, currentValue, maxValue, surffix));
}

// The float in fourth place selects this overload. A rate written as 1 instead of 1.0f would be
// taken for a maximum and change the text to "5/1".
void BuildingInfoUI::CreateAttriBar(const std::string& icon, const std::string& attrName,
                                    int currentValue, float progressRate,
                                    const std::string& suffix) {
  AdjustAttriBar(BuildingInfoAttriBar::CreateInstance(
      m_AttriBarPrefab, m_AttrDataParent, icon, attrName, currentValue, progressRate, suffix));
}

void BuildingInfoUI::CreateUpgradeAttriBar(const std::string& icon, const std::string& attrName,
                                           int currentValue, int nextValue, int maxValue,
                                           const std::string& surffix) {
  AdjustAttriBar(BuildingInfoAttriBar::CreateUpgradeInstance(m_AttriBarPrefab, m_AttrDataParent,
                                                             icon, attrName, currentValue,
                                                             nextValue, maxValue, surffix));
}

// Gives the topmost match. Capacity and production rows of one resource share a picture name, so
// the lower of two such rows cannot be found this way.
Ref<BuildingInfoAttriBar> BuildingInfoUI::GetAttriBarByIcon(const std::string& iName) const {
  for (const Ref<BuildingInfoAttriBar>& row : mAttriBar) {
    if (row->icon->picture() == iName) return row;
  }
  return nullptr;
}

void BuildingInfoUI::AddInfoToOldUi(BuildingInfoAttriBar* bar, const std::string& exInfo) {
  // Markup is switched on because the added text may carry colour tags, which would otherwise
  // appear as plain characters.
  bar->description->markup = true;
  bar->description->text(bar->description->text() + exInfo);
}

// Works on rows found by their pictures, so it has to run after the rows of hit points and damage
// are made. Nothing happens while blessings are closed or the building has none.
void BuildingInfoUI::addBlessingInfo(int id) {
  auto* blessings = BlessingItemManager::Instance();
  if (!blessings->IsOpen() || !blessings->HasBlessing(id)) return;
  node().getOrAdd<BlessingToOldUI>()->addToBuildingInfo(mBuilding->BuildingData()->uniqueID,
                                                        cHPSpriteName, cDamPerSecSpriteName);
}

void BuildingInfoUI::OnClose() { ClearOpening(); }

void BuildingInfoUI::ClearOpening() {
  // The troop routines stop first, so that none goes on working with cards that are about to be
  // destroyed.
  stopRoutines("troops");
  if (mBuildingIconView) mBuildingIconView->destroy();
  // Entries may be empty and are skipped. A card is hidden before it is destroyed, so it is out of
  // sight at once, and emptying the list makes the next row start at the top again.
  const auto clear = [](auto& cards) {
    for (const auto& card : cards) {
      if (!card) continue;
      card->node().active(false);
      card->node().destroy();
    }
    cards.clear();
  };
  clear(mSoldierCards);
  clear(mAttriBar);
  clear(mUnlockBuildingCards);
}
