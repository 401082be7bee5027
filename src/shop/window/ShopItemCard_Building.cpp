/*
 * Fills a card with a building, trap or decoration and works out from the town's limits whether
 * one more may be bought. Both Init methods count what stands, ask allowanceOf for the text and
 * the permission, draw the picture, and only then call _Init to enable or grey the card. Name,
 * building time and price come last, from ShowBuilding or, for decorations, from their own table.
 */
#include "shop/window/ShopItemCard_Building.h"

#include "base/buildings/Hut.h"
#include "base/scene/BuildSceneManager.h"
#include "config/buildings/BuildingConf.h"
#include "config/buildings/BuildingConfManager.h"
#include "config/buildings/DecorationNaturalConfManager.h"
#include "config/buildings/TownLimitedConfManager.h"
#include "config/core/GameplayConfManager.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/OwnCity.h"
#include "game/QELUtility.h"
#include "l10n/LangMappingKeys.h"
#include "pets/collection/PetDungeonData.h"
#include "pets/collection/PetManager.h"
#include "shop/catalogue/ItemBase.h"
#include "shop/catalogue/NewShopItemConfig.h"
#include "shop/catalogue/ShopItemDatabase.h"
#include "ui/controls/UIDisabled.h"
#include "ui/texts_and_pictures/BuildingPicture.h"

using Conf::LangMappingKeys;

DESCRIBE(ShopItemCard_Building::DecorationLimitedConf) { FIELDS(letterTotalCount); }

DESCRIBE(ShopItemCard_Building, ShopItemCard) {
  PARTS(m_TimeIcon, m_BuiltCount, m_BuildingIconRoot, m_RootBounds, m_BuildingIconEffects);
}

namespace {

struct Allowance {
  std::string text;  // how many stand, or what is needed for more
  bool available = false, timed = false;
};

// Traps that wear off count as their kind.
int plainTrap(int id) {
  // An id whose enum text contains "_Time" is counted under the id 50 lower, so 1250 would count
  // as 1200; other ids stay as they are.
  return enumText(QELObjectID(id)).find("_Time") != std::string::npos ? id - 50 : id;
}

std::string built(int count, int most) {
  return fmt::format("{}{}/{}", LangMappingKeys::IST_BUILT(), count, most);
}

Allowance allowanceOf(QELObjectID id, int count, bool isDecoration) {
  if (const auto limit = Conf::TownLimitedConfManager::Instance()->GetData(id)) {
    const int allowed = limit->Count(), next = limit->Requirement();
    // With 2 standing and 4 allowed the text ends in "2/4" and one more can be bought. With 0
    // allowed and a next requirement of 3, the text names level 3 instead, and 0 < 0 keeps the
    // card disabled.
    const bool isOpen = next < 1 || allowed != 0;
    return {
        isOpen ? built(count, allowed) : text::format(LangMappingKeys::IST_LEVELLIMIT(), {next}),
        count < allowed, allowed >= 1};
  }
  // Without a row of limits, a decoration is free to buy and anything else is refused, with no
  // text in either case.
  if (!QELUtility::IsLetterDecoration(id)) return {"", isDecoration};
  const auto conf = Conf::GameplayConfManager::Instance()
                        ->GetConfig<ShopItemCard_Building::DecorationLimitedConf>();
  const int most = conf ? conf->letterTotalCount : 30;
  // Letters share one limit, so the count passed in for this single id is not used.
  const int letters = ownCity()->CachedLetterCount();
  return {built(letters, most), letters < most};
}

}  // namespace

void ShopItemCard_Building::ShowPicture(QELObjectID id) {
  // A scale of one stands for "not measured yet", so the bounds are normally read just once.
  if (mCachedSize == Vec3::one()) mCachedSize = m_RootBounds->node().localScale();
  showBuildingPicture(*m_BuildingIconRoot, id, mCachedSize.xy());
  UIDisabled2* greys = m_BuildingIconRoot->get<UIDisabled2>();
  if (!greys) greys = m_BuildingIconRoot->add<UIDisabled2>();
  // The widgets belong to the picture drawn just now, so the list is rebuilt each time. This must
  // happen before _Init, whose Enable or Disable should reach the new widgets.
  greys->m_Targets.clear();
  for (Widget* part : m_BuildingIconRoot->allBelow<Widget>(true)) greys->m_Targets.push_back(part);
}

// Name, time of building and price of the first level.
void ShopItemCard_Building::ShowBuilding(QELObjectID id, int count, bool timed) {
  Conf::BuildingConfManager& table = *Conf::BuildingConfManager::Instance();
  const std::shared_ptr<Conf::BuildingConf> row = table.GetData(id);
  const std::shared_ptr<Conf::BuildingUpgradeConf> level = table.GetUpgradeData(id, 0);
  // Both rows are needed below. Returning here leaves name, time, description and price untouched.
  if (!row || !level) {
    Log::warning("The table has no row for {}, which the shop sells.", enumText(id));
    return;
  }
  m_ItemName->text(LangMappingKeys::GetString(row->name));
  m_TimeIcon->active(timed);
  m_TimeLabel->node().active(timed);
  m_TimeLabel->text(QELUtility::ConvertToString(level->buildTimeDay, level->buildTimeHour,
                                                level->buildTimeMinute, level->buildTimeSecond));
  m_BtnInfo->active(true);
  m_Intro->text(LangMappingKeys::GetString("INTRO_" + enumText(id)));
  // The price of a hut depends on how many stand already; other buildings cost what their level 0
  // row says.
  ShowPrice(row->buildResource, id == BID_Hut ? Hut::PriceOfNext(count) : level->buildCost);
}

void ShopItemCard_Building::Init(const std::shared_ptr<ShopItemDatabase_ItemBuilding>& item,
                                 bool /*isAvailable*/) {
  const QELObjectID id = item->Id();
  const int count = ShopItemDatabase::BuildingOverview().get(QELObjectID(plainTrap(id)));
  // The flag is cleared on the item itself and before it is read below, so the card takes the path
  // with time and description, and TellWhyNot later explains the limit too.
  if (id == BID_Arch) item->IsDecoration(false);  // it is built in levels
  const bool isDecoration = item->IsDecoration();
  const Allowance allowance = allowanceOf(id, count, isDecoration);
  m_BuiltCount->text(allowance.text);
  ShowPicture(id);
  _Init(item, allowance.available);
  if (isDecoration) {
    const auto row = Conf::DecorationNaturalConfManager::Instance()->GetDecorationData(id);
    m_TimeIcon->active(false);
    m_TimeLabel->node().active(false);
    m_BtnInfo->active(false);
    if (row) {
      m_ItemName->text(LangMappingKeys::GetString(row->name));
      ShowPrice(row->buildResource, row->buildCost);
    }
  } else {
    ShowBuilding(id, count, allowance.timed);
  }
  node().name = enumText(id);
}

void ShopItemCard_Building::Init(const std::shared_ptr<Conf::NewShopItemConfig>& item) {
  const QELObjectID id = item->Id();
  // _Init still runs for an unknown building, so mData no longer points to the goods this card
  // showed before.
  if (id == ID_None) {
    Log::error("The shop's building \"{}\" is unknown; its card stays hidden.", item->param_1);
    _Init(item, false);
    node().active(false);
    return;
  }
  // The timed spring shares its count and node name with the plain one, while limits, picture and
  // price still go by its own id.
  const QELObjectID counted = id == TID_PowerSpring_Time ? TID_PowerSpring : id;
  const int count = ShopItemDatabase::BuildingOverview().get(counted);
  Allowance allowance = allowanceOf(id, count, false);
  // A reason replaces the count text and refuses the purchase whatever the limits allow. If both
  // checks below apply, the later one's text is shown.
  const auto forbid = [&](const std::string& reason) {
    allowance.text = reason;
    allowance.available = false;
  };
  if (item->IsPetRequired()) forbid(item->PetRequiredDesc());
  const auto space = QelPet::PetManager::Instance()->ParallelSpaceData();
  // When there is no data for the space, this check doesn't forbid the tower.
  if (id == BID_PetTower2 && space && space->isLevelUnlocked < 1) {
    forbid(LangMappingKeys::GetString("UnlockParallelSpaceHint"));
  }
  m_BuiltCount->text(allowance.text);
  ShowPicture(id);
  _Init(item, allowance.available);
  ShowBuilding(id, count, allowance.timed);
  node().name = enumText(counted);
}
