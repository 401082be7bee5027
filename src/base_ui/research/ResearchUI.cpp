/*
 * Runs the laboratory window: a grid of cards for troops and spells, a panel for the one tapped,
 * and a countdown while research is under way. ResearchUI::Init asks the laboratory which view is
 * due and builds the cards anew from the tables, the player's levels and the best training
 * buildings. Each card works out its own state; an open one passes its price to GoTOInfoMenu,
 * which keeps the id that OnClickResearch later hands to the scene. onFrame notices the end of a
 * research and calls Init again.
 */
#include "base_ui/research/ResearchUI.h"

#include "base/scene/BuildSceneManager.h"
#include "base/scene/HomeBase.h"
#include "base/training/AlchemyFactory.h"
#include "base/training/Barracks.h"
#include "base/training/DarkOilFactory.h"
#include "base/training/Laboratory.h"
#include "base_ui/research/ResearchInfoUI.h"
#include "base_ui/research/ResearchMagicInfoUI.h"
#include "base_ui/training/SoldierCard_Train.h"
#include "config/shop/ShopItemBaseConf.h"
#include "config/shop/ShopItemConfManager.h"
#include "config/units/AvatarConf.h"
#include "config/units/AvatarConfManager.h"
#include "config/units/MagicBaseConf.h"
#include "config/units/MagicConfManager.h"
#include "core/logs/ZVGdb.h"
#include "engine/object/Node.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/OwnCity.h"
#include "game/QELUtility.h"
#include "game/player/PlayerData.h"
#include "game/scenes/QELCamera.h"
#include "l10n/LangMappingKeys.h"
#include "ui/controls/UIDisabled.h"
#include "ui/windows/QuvUIUtility.h"

using Conf::LangMappingKeys;
using ZVTools::ZVGdb;

DESCRIBE(ResearchItemCard, Component) {
  PARTS(icon, enableRoot, disableRoot, maxLevelRoot, spriteRes, disableTip, enableResNum,
        maxLevelTip, pfbStar);
  HANDLERS(OnClick);
}

// The name doubles as the picture's name on the cards. It is empty for an id that the tables don't
// know.
std::string researchName(int id) {
  if (isSpell(id)) {
    const auto spell = Conf::MagicConfManager::Instance()->GetData(QELObjectID(id));
    return spell ? spell->name : "";
  }
  const auto troop = Conf::AvatarConfManager::Instance()->GetConf(QELObjectID(id));
  return troop ? troop->name : "";
}

namespace {

// What the research from a level costs, and needs of the laboratory.
struct ResearchStep {
  int laboratoryLevel = 0, cost = 0;
  Resource resource = RESOURCE_Gold;
  bool isLast = false;
};

// A template because troops and spells have different row classes that share these field names.
template <class Row>
ResearchStep stepOf(const Row& row, bool isLast) {
  return {row.laboratoryLevel, row.upgradeCost, row.upgradeResource, isLast};
}

// The row of the player's present level tells what the step to the next one takes. At level 6 of 6
// the step is marked as last.
ResearchStep stepOf(QELObjectID id) {
  const int level = player().GetSoldierLevel(id);
  if (isSpell(id)) {
    Conf::MagicConfManager& table = *Conf::MagicConfManager::Instance();
    const auto row = table.GetUpgradeData(id, level);
    return row ? stepOf(*row, level >= table.GetMaxLevel(id)) : ResearchStep{};
  }
  const auto troop = Conf::AvatarConfManager::Instance()->GetConf(id);
  if (!troop || troop->upgradeData.empty()) return {};
  return stepOf(*troop->upgradeData.level(level), level >= troop->AvatarMaxLevel());
}

std::string needs(const char* key, int number) {
  return text::format(LangMappingKeys::GetString(key), {number});
}

template <class Building>
int levelOf(const Ref<Building>& building) {
  return building ? building->level() : 0;
}

}  // namespace

// Exactly one of the three parts is visible afterwards, and OnClick reads the card's state from
// that. A card at its highest level counts as enabled for UIDisabled2.
void ResearchItemCard::ShowPart(const Ref<Node>& part) {
  for (const Ref<Node>& root : {enableRoot, disableRoot, maxLevelRoot}) {
    root->active(root.get() == part.get());
  }
  if (part.get() == disableRoot.get()) {
    get<UIDisabled2>()->Disable();
  } else {
    get<UIDisabled2>()->Enable();
  }
}

// The common start of both ways to set up a card. It makes the card react to taps again, which
// HideCard may take back later.
void ResearchItemCard::ShowKind(ResearchUI* root, QELObjectID id, int stars) {
  mRoot = root;
  mObjectID = id;
  mEnable = true;
  SoldierCard_Train::SetSoldierStars(pfbStar, mLvStars, stars);
  icon->picture(researchName(id));
  icon->naturalSize();
}

void ResearchItemCard::Init(ResearchUI* root, int objID, int laboratoryLevel) {
  ShowKind(root, QELObjectID(objID), player().GetSoldierLevel(objID));
  if (!isSpell(objID)) {
    ZVGdb::L(fmt::format("objID={}", objID));
    ZVGdb::L("name=" + researchName(objID));
    ZVGdb::L(fmt::format("level={}", player().GetSoldierLevel(objID)));
  }
  const ResearchStep step = stepOf(mObjectID);
  spriteRes->picture(QuvUIUtility::ConvertResourceType2Constant(step.resource));
  // Tested first: at the highest level there is nothing to buy, whatever the laboratory's level.
  if (step.isLast) {
    ShowPart(maxLevelRoot);
    maxLevelTip->text(LangMappingKeys::LAB_MAXLEVEL());
    mTapTip = LangMappingKeys::LAB_MAXLEVELWARING();
  } else if (laboratoryLevel >= step.laboratoryLevel) {
    ShowPart(enableRoot);
    // Resource and cost are set only here, as OnClick passes them on only from an open card.
    mUpgradeResource = step.resource;
    mUpgradeCost = step.cost;
    enableResNum->text(std::to_string(step.cost));
  } else {
    ShowPart(disableRoot);
    disableTip->text(needs("LAB_REQUIREHIGHLEVEL", step.laboratoryLevel));
    mTapTip = needs("LAB_REQUIREHIGHLEVELWARING", step.laboratoryLevel);
  }
}

// For kinds whose barracks or spell factory is missing or too low. They show no stars, and the tip
// names the building level needed, not that of the laboratory.
void ResearchItemCard::InitDisabled(ResearchUI* root, int objectID) {
  ShowKind(root, QELObjectID(objectID), 0);
  ShowPart(disableRoot);
  if (isSpell(objectID)) {
    const auto spell = Conf::MagicConfManager::Instance()->GetData(mObjectID);
    mTapTip = needs("ITT_MAGIC_LEVEL_LIMIT", spell ? spell->alchemyLevel : 0);
  } else {
    const auto troop = Conf::AvatarConfManager::Instance()->GetConf(mObjectID);
    mTapTip = needs("ITT_LEVELLIMIT", troop ? troop->barrackLevel : 0);
  }
  disableTip->text(mTapTip);
}

// Despite its name, it leaves the card in the grid, locked and deaf to taps. It applies only to
// spells with a negative enable value, and has to run after the card's setup, which would switch
// the taps on again.
void ResearchItemCard::HideCard() {
  if (!isSpell(mObjectID)) return;
  const auto spell = Conf::MagicConfManager::Instance()->GetData(mObjectID);
  if (!spell || spell->enable >= 0) return;
  SoldierCard_Train::SetSoldierStars(pfbStar, mLvStars, 0);
  ShowPart(disableRoot);
  disableTip->text(LangMappingKeys::ITT_MAGIC_LOCK());
  mEnable = false;
}

void ResearchItemCard::OnClick() {
  if (!mEnable) return;
  // Closed and finished cards answer with the tip chosen during setup; only an open one leads to
  // the panel.
  if (disableRoot->active() || maxLevelRoot->active()) {
    showTip(mTapTip);
  } else {
    mRoot->GoTOInfoMenu(mObjectID, mUpgradeResource, mUpgradeCost);
  }
}

void ResearchUI::Init(Laboratory* lab) {
  mLab = lab;
  // Closes the info panels but also turns contentRoot on, so it has to come before the view is
  // chosen below.
  OnReturnClick();
  DestroyCards();
  const bool runs = mLab->isResearch();
  contentRoot->active(!runs);
  isResearchRoot->active(runs);
  if (runs) {
    ShowRunningResearch();
    return;
  }
  InitSoldierCards();
  InitMagicCards();
  // Runs over the finished list, since setting up a card resets what this changes.
  for (const Ref<ResearchItemCard>& card : mItemCardList) card->HideCard();
  itemGrid->layout();
}

void ResearchUI::ShowRunningResearch() {
  const int id = mLab->researchID();
  totalTimeValue->text(mLab->researchLeftTimeText());
  genNeed->text(std::to_string(QELUtility::ConvertTimeToGem(mLab->researchLeftTime())));
  // Pictures of troops carry an F at the end of the name; those of spells don't, and are shown at
  // double size.
  isResearchIcon->picture(researchName(id) + (isSpell(id) ? "" : "F"));
  isResearchIcon->naturalSize();
  if (isSpell(id)) isResearchIcon->size(isResearchIcon->size() * 2);
}

// First what can be researched, then what needs a better building.
void ResearchUI::AddCards(const std::vector<std::pair<QELObjectID, bool>>& kinds) {
  // Two passes keep the table's order within each group: A open, B closed, C open become A, C, B.
  // Troops and spells are added by separate calls, so closed troops still stand before open
  // spells.
  for (const bool available : {true, false}) {
    for (const auto& [id, isOpen] : kinds) {
      if (isOpen != available) continue;
      const Ref<ResearchItemCard> card =
          QuvUIUtility::CreateInstance(itemCardPrefab.get(), &itemGrid->node());
      card->node().active(true);
      if (available) {
        card->Init(this, id, mLab->level());
      } else {
        card->InitDisabled(this, id);
      }
      mItemCardList.push_back(card);
    }
  }
}

void ResearchUI::InitSoldierCards() {
  const Ref<BuildSceneManager> scene = ownCity();
  const int barracks = levelOf(scene->GetHighestLevelBarrack());
  const int darkBarracks = levelOf(scene->GetHighestLevelDarkOilFactory());
  std::vector<std::pair<QELObjectID, bool>> kinds;
  Conf::ShopItemConfManager& shop = *Conf::ShopItemConfManager::Instance();
  // Has to precede the loop, which reads the table's list directly.
  shop.CheckLazyLoad();
  for (const auto& row : shop.cnf_avatars) {
    const auto troop = Conf::AvatarConfManager::Instance()->GetConf(row->m_Id);
    // A troop that isn't enabled in the shop, or has no configuration, gets no card at all, not
    // even a closed one.
    if (row->enable < 1 || !troop) continue;
    // Type 0 is measured against the barracks, any other against the dark oil factory. A troop
    // needing level 7 is closed while the best building is at 6.
    const int level = troop->barrackType == QELBarrackType(0) ? barracks : darkBarracks;
    kinds.emplace_back(row->m_Id, troop->barrackLevel <= level);
  }
  AddCards(kinds);
}

void ResearchUI::InitMagicCards() {
  const int factory = levelOf(ownCity()->GetHighestLevelAlchemyFactory());
  std::vector<std::pair<QELObjectID, bool>> kinds;
  for (const auto& spell : Conf::MagicConfManager::Instance()->ExistMagicConfs()) {
    kinds.emplace_back(QELObjectID(spell->id), spell->alchemyLevel <= factory);
  }
  AddCards(kinds);
}

void ResearchUI::DestroyCards() {
  for (const Ref<ResearchItemCard>& card : std::exchange(mItemCardList, {})) {
    if (card) card->node().destroy();
  }
}

// Opens the one panel that fits the id. OnReturnClick has to hide it again, as the other panel
// isn't switched off here.
void ResearchUI::GoTOInfoMenu(int objectID, Resource upgradeResource, int upgradeCost) {
  mResearchID = QELObjectID(objectID);
  mUpgradeResource = upgradeResource;
  mUpgradeCost = upgradeCost;
  contentRoot->active(false);
  if (isSpell(objectID)) {
    magicInfoRoot->node().active(true);
    magicInfoRoot->Init(objectID, upgradeCost);
  } else {
    infoRoot->node().active(true);
    infoRoot->Init(objectID, upgradeCost);
  }
}

// Uses the id from the last GoTOInfoMenu. When the build scene isn't the active one, the window
// just closes.
void ResearchUI::OnClickResearch() {
  if (const auto scene = QELCamera::ActiveScene<BuildSceneManager>()) scene->Research(mResearchID);
  OnCloseClick();
}

void ResearchUI::OnFinishNow() {
  if (const auto scene = QELCamera::ActiveScene<BuildSceneManager>()) scene->FinishNow_Research();
  OnCloseClick();
}

void ResearchUI::OnReturnClick() {
  contentRoot->active(true);
  infoRoot->node().active(false);
  // The spell panel may be unset, while the troop panel is expected to exist.
  if (!magicInfoRoot) return;
  magicInfoRoot->destroy();
  magicInfoRoot->node().active(false);
}

// The window is only switched off; the cards are gone and come back with the next Init.
void ResearchUI::OnCloseClick() {
  DestroyCards();
  if (magicInfoRoot) magicInfoRoot->destroy();
  node().active(false);
}

void ResearchUI::onFrame() {
  // Nothing to update before the first Init or while the cards are shown.
  if (!mLab || !isResearchRoot->active()) return;
  // Init hides isResearchRoot once no research runs, so this happens once for each research that
  // ends.
  if (!mLab->isResearch()) return Init(mLab);  // it has just ended: on to the next
  totalTimeValue->text(mLab->researchLeftTimeText());
}

DESCRIBE(ResearchUI, Component) {
  PARTS(contentRoot, isResearchRoot, infoRoot, magicInfoRoot, title, totalTimePrefix,
        totalTimeValue, genNeed, isResearchIcon, itemGrid, itemCardPrefab);
  HANDLERS(OnClickResearch, OnFinishNow, OnReturnClick, OnCloseClick);
}
