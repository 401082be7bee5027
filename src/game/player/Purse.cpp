/*
 * Moves resources in and out of the player's hands and passes each move on. A price and a deal
 * come in through pay or earn; changeHeld alters the stock and returns the change, reportDeal
 * tells that to the game server where the settings ask for it, countDeal feeds the statistics and
 * log the list of instructions. The sign carries the meaning: stock and server take a payment as
 * negative, statistics and log take it as positive. The table in Purse::of ties a resource to the
 * player's methods for it.
 */
#include "game/player/Purse.h"

#include "base/scene/BuildSceneManager.h"
#include "config/core/GameSettingsConfManager.h"
#include "game/AtHand.h"
#include "game/objects/QELObjectID.h"
#include "game/player/KnownAmounts.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/QELCamera.h"
#include "l10n/LangMappingKeys.h"
#include "net/session/InstructionManager.h"
#include "net/session/SnsGlobal.h"

using Where = StatisticsLog::USE_RESOURCE_WHERE_LIST;

namespace {

// How the levels of buildings and studies are told where an action leads from one to the next.
bool leadsToNextLevel(Where action) {
  return action == Where::BuyBuilding || action == Where::UpgradeBuilding ||
         action == Where::CancelUpgrade || action == Where::Research;
}

// The game server hears what came in or went out, and the level before.
void reportDeal(const Deal& deal, Resource resource, int change) {
  // With this setting off, the call to totalsNeeded is skipped along with the reports.
  if (!Conf::GameSettingsConfManager::Instance()->HasCheckGoldFood()) return;
  SnsGlobal& server = *SnsGlobal::instance();
  // For an upgrade from level 4 to 5 the deal carries 5 and the server hears 4. Other actions pass
  // their level unchanged.
  const int step = leadsToNextLevel(deal.action) ? 1 : 0;
  switch (deal.action) {
    case Where::TrainArmy:
    case Where::CancelArmy:
      return server.SoldierDeal(deal.unit, deal.unitLevel, resource, change);
    case Where::Research:
      return server.ResearchDeal(deal.unit, deal.unitLevel - step, resource, change);
    case Where::FindOpponent:  // the price comes back when nobody is found
      return change > 0 ? server.ShopGot(resource, change)
                        : server.FindOpponentCost(player().GetTownCenterLevel(), change);
    case Where::CollectResource:
      return server.ResourceCollect(deal.building, deal.buildingLevel, resource, change);
    case Where::TrainMagic:
    case Where::CancelMagic:
    case Where::Reload:
    case Where::GetDailyIron:
      return KnownAmounts::totalsNeeded();  // it does not ask for these
    default:
      return server.BuildingDeal(deal.building, deal.buildingLevel - step, resource, change);
  }
}

// Statistics know a finished troop that is given up as any other, and sales and finds as uses.
void countDeal(const Deal& deal, Resource resource, int spent) {
  const Where action = deal.action == Where::CancelCompleteArmy ? Where::CancelArmy : deal.action;
  const bool gained = spent < 0 && action != Where::Sell && action != Where::LootNatural;
  // The unit goes before the building: a troop is counted by its own kind and level, and only with
  // unit at -1 are the building's used. The level is not lowered here as it is for the server.
  const int kind = deal.unit >= 0 ? deal.unit : deal.building;
  const int level = deal.unit >= 0 ? deal.unitLevel : deal.buildingLevel;
  // A search has no object, so the action's own name takes the place of the kind, and no level is
  // given.
  const bool search = action == Where::FindOpponent;
  StatisticsLog::instance()->useResource(
      action, search ? enumText(action) : enumText(QELObjectID(kind)), resource, std::abs(spent),
      search ? std::nullopt : std::optional(std::to_string(level)), gained);
}

int changeHeld(Resource resource, int amount) {
  return QELCamera::instance()->buildSceneManager()->ChangeResource(resource, amount);
}

}  // namespace

// The table is built on the first call and stays unchanged, so the pointers handed out remain
// valid. Honor, cash and the two wonder resources have no entry and give null. Gems have neither
// capacity nor lack, so test those before use.
const Purse* Purse::of(Resource resource) {
  using P = PlayerData;
  static const std::map<Resource, Purse> purses{
      {RESOURCE_Gold, {&P::GetGold, &P::GetGoldMax, &P::AddGold, "SCM_BUILDMOREGOLD"}},
      {RESOURCE_Food, {&P::GetFood, &P::GetFoodMax, &P::AddFood, "SCM_BUILDMOREBARN"}},
      {RESOURCE_Iron, {&P::GetIron, &P::GetIronMax, &P::AddIron, "SCM_BUILDMOREIRON"}},
      {RESOURCE_Diamond, {&P::GetGem, nullptr, &P::AddGem, nullptr}},
      {RESOURCE_WarPoints, {&P::GetWarPoints, nullptr, &P::AddWarPoints, "IST_WARPOINTS_LACK"}},
      {RESOURCE_Arena_Coin, {&P::GetArenaCoin, nullptr, &P::AddArenaCoin, "IST_ArenaCoin_LACK"}}};
  const auto found = purses.find(resource);
  return found == purses.end() ? nullptr : &found->second;
}

int Purse::amountOf(const PlayerData& player, Resource resource) {
  const Purse* purse = of(resource);
  return purse ? (player.*purse->amount)() : -1;
}

bool Purse::canPay(const Price& price) {
  const PlayerManager* players = PlayerManager::instance();
  // The test for a purse is needed because amountOf gives -1 without one, which would be enough
  // for a price of -1 or lower. Having exactly the price is enough.
  return players && of(price.resource) &&
         amountOf(*players->Player, price.resource) >= price.amount;
}

// Does not ask canPay; that is up to the caller. The stock changes first, because the server is
// told the change that came back, not the price.
void Purse::spend(const Price& price, const Deal& deal) {
  reportDeal(deal, price.resource, changeHeld(price.resource, -price.amount));
}

void Purse::tellNoRoom() {
  if (!SnsGlobal::instance()->isEditMode)
    showTip(Conf::LangMappingKeys::GetString("ResultUI_NoRoom"));
}

// What was spent is above 0, what was earned below, except for what was collected.
void Purse::log(const Price& price, const Deal& deal) {
  Sns::InstructionManager& actions = *Sns::InstructionManager::Instance();
  // A collected amount arrives here negative and is turned round for AddCollectInst: -200 is
  // logged as 200.
  const auto& [resource, spent] = price;
  const int action = static_cast<int>(deal.action);
  switch (deal.action) {
    case Where::TrainArmy:
    case Where::CancelArmy:
    case Where::CancelCompleteArmy:
    case Where::CompleteTrainArmy:
    case Where::TrainedArmyToCompleteList:
    case Where::MoveTrainedArmy:
    case Where::DeleteTraindArmy:
    case Where::TrainMagic:
    case Where::CancelMagic:
    case Where::RecoveryHero:
      return actions.AddTrainInstEx(action, deal.building, deal.uid, deal.unit, deal.buildingLevel,
                                    deal.unitLevel, resource, spent, true);
    case Where::Research:
    case Where::CompleteResearch:
      return actions.AddResearchInstEx(action, deal.building, deal.uid, deal.unit,
                                       deal.buildingLevel, deal.unitLevel, resource, spent);
    case Where::AccelerateUpgrade:
    case Where::AccelerateArmy:
    case Where::AccelerateResearch:
      // The order of level, unit and building differs between these calls. The deal's fields are
      // all int, so the compiler will hardly notice a swap.
      return actions.AddAccelerateInstEx(action, deal.building, deal.uid, deal.buildingLevel,
                                         deal.unit, deal.unitLevel, resource, spent);
    case Where::FindOpponent:
      return actions.AddSearchInst(resource, spent);
    case Where::CollectResource:
    case Where::GetDailyIron:
      return actions.AddCollectInst(deal.buildingLevel, deal.building, deal.uid, resource, -spent);
    case Where::Reload:
      return actions.AdReloadInstEx(action, deal.buildingLevel, deal.building, deal.uid, resource,
                                    spent);
    default:
      return actions.AddBuildOrUpgradeInst(action, deal.building, deal.buildingLevel, deal.uid,
                                           resource, spent);
  }
}

// The kind is chosen as in countDeal, the unit first and else the building.
void Purse::logExchange(int gems, const Price& bought, const Deal& wanted) {
  Sns::InstructionManager::Instance()->AddExchangeInstEx(
      static_cast<int>(wanted.action), gems, wanted.unit >= 0 ? wanted.unit : wanted.building,
      wanted.uid, bought.resource, bought.amount);
}

void Purse::writeDown(const Price& price, const Deal& deal) {
  countDeal(deal, price.resource, price.amount);
  log(price, deal);
}

void Purse::pay(const Price& price, const Deal& deal) {
  spend(price, deal);
  writeDown(price, deal);
}

// The log tells of what was collected only the part that had room.
void Purse::earn(const Price& price, const Deal& deal) {
  // If 500 are collected and 200 fit, server and log get 200 while the statistics count 500. For
  // other actions the log gets the full amount as well, as -500.
  const int room = changeHeld(price.resource, price.amount);
  reportDeal(deal, price.resource, room);
  countDeal(deal, price.resource, -price.amount);
  log({price.resource, deal.action == Where::CollectResource ? -room : -price.amount}, deal);
}
