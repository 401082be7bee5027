// What the player can pay, what his storages hold, and buying what is missing with gems.
#include "api/base/PurchaseAccelerateEvent.h"
#include "base/buildings/TownCenter.h"
#include "base/resources/ResourceGarage.h"
#include "base/resources/Vault.h"
#include "base/scene/BuildSceneManager.h"
#include "base_ui/shared_training/IntegratedTrainingManager.h"
#include "base_ui/shared_training/IntegratedTrainingUI.h"
#include "base_ui/training/MagicTrainingUI.h"
#include "base_ui/training/TrainingUI.h"
#include "battle_session/hud/BattleChooseUI.h"
#include "config/buildings/BuildingConfManager.h"
#include "config/buildings/TownCenterConf.h"
#include "config/core/GameSettingsConfManager.h"
#include "engine/object/Node.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/buildings/QELBuilding.h"
#include "game/player/KnownAmounts.h"
#include "game/player/PlayerData.h"
#include "game/player/Purse.h"
#include "game/player/StatisticsLog.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/QuvGameManager.h"
#include "game/scenes/SceneManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/session/SnsGlobal.h"
#include "shop/window/ShopUI.h"
#include "ui/dialogs/CloudFadeUI.h"
#include "ui/dialogs/GemPromptBox.h"

using Where = StatisticsLog::USE_RESOURCE_WHERE_LIST;
using Conf::LangMappingKeys;

// Returns true when the price is covered and leaves the balance alone; taking the price is the
// caller's job. When something is missing it shows one of three things: the gem shop for gems, a
// tip, or an offer to buy the difference. With a cost of 500, 380 in hand and a capacity of 1000,
// missing is 120 and the offer is for 120.
bool BuildSceneManager::HasEnoughResource(const Price& price) {
  const auto [resource, cost] = price;
  const Purse* purse = Purse::of(resource);
  // A resource without a purse counts as affordable; ChangeResource skips it in the same way.
  if (!purse) return true;
  const int missing = cost - Purse::amountOf(player(), resource);
  if (missing <= 0) return true;
  // This wipes the waiting event, unit and callback, so a caller has to store its own after
  // getting false. Stored before the call, they would be lost here.
  ForgetExchange();  // of something else that the player has given up since
  if (resource == RESOURCE_Diamond) {
    QuvGameManager::instance()->gemPrompUI->EnterGemShop();
  } else if (!purse->capacity || cost > (player().*purse->capacity)()) {
    // No offer here: with a capacity of 1000 and a cost of 1200, the storages could not hold the
    // full price even after buying the difference.
    showTip(LangMappingKeys::GetString(purse->lack));
  } else {
    const bool iron = resource == RESOURCE_Iron;
    // Set before the prompt opens, so that the answer finds its handler.
    AttachExchangeEvent();
    QuvGameManager::instance()->gemPrompUI->NeedMoreRes(
        resource, missing,
        iron ? QELUtility::ConvertResourceIronToGem(missing)
             : QELUtility::ConvertResourceToGem(missing));
  }
  return false;
}

// On true the callback is not called and the caller goes on by itself. On false dlg and args are
// kept, and ResumeAfterExchange calls dlg(args) after an exchange. They are stored after the check
// because a failed check clears both fields.
bool BuildSceneManager::HasEnoughResourceEx(const Price& price,
                                            const Delegate<void(const Value&)>& dlg,
                                            const Value& args) {
  if (HasEnoughResource(price)) return true;
  mResDlg = dlg;
  mResArgs = args;
  return false;
}

// What comes in leaves the storages full at most, also when they held more before. A price is taken
// as it is.
int BuildSceneManager::ChangeResource(Resource resource, int change) {
  const Purse* purse = Purse::of(resource);
  // Nothing is booked for such a resource, yet the full change is returned as if it had been.
  if (!purse) return change;
  PlayerData& player = ::player();
  const int wanted = change;
  if (purse->capacity && change > 0) {
    if (!root->activeInScene()) MeasureStorages();  // one may be finished during a battle
    // Negative when more is held than fits: capacity 1000 and amount 1200 give -200.
    const int room = (player.*purse->capacity)() - (player.*purse->amount)();
    // With mKnowsRoom that -200 passes, and an income of 500 brings 1200 down to 1000. Without it
    // the room counts as 0 and the 1200 stay.
    change = std::min(change, mKnowsRoom ? room : std::max(room, 0));
    if (change < 0) KnownAmounts::totalsNeeded();  // the game server hears of an income
  }
  (player.*purse->add)(change);
  const Ref<SceneManager> scene = QELCamera::ActiveScene();
  // The storages are refilled from the new total, not from the change, and just while the base is
  // the active scene.
  if (purse->capacity && dynamic_cast<BuildSceneManager*>(scene.get())) {
    scene->AssignResourceToStorages(resource, (player.*purse->amount)(), true);
    // A price is not cut above, so this can be true for incomes alone.
    if (change < wanted) Purse::tellNoRoom();
  }
  // The amount really booked, which can be less than asked for, or even negative.
  return change;
}

// The row of the level the town centre has by now. GetResourceNumMax takes the town centre's own
// gold and food limits from it; iron has no such share.
static const Conf::TownCenterUpgradeConf& storedIn(const TownCenter& town) {
  return *Conf::BuildingConfManager::Instance()->townCenter->upgradeData.level(town.levelByNow());
}

// Adds the town centre's share to what the storages of that kind can hold by now. A share of 1000
// and two storages of 2000 and 1500 give 4500. Without a town centre the sum starts at 0.
int BuildSceneManager::GetResourceNumMax(Resource resource) {
  const Ref<TownCenter> town = townCenter();
  int kind = BID_IronStorage, capacity = 0;
  if (resource == RESOURCE_Gold) {
    kind = BID_GoldStorage;
    if (town) capacity = storedIn(*town).maxStoredGold;
  } else if (resource == RESOURCE_Food) {
    kind = BID_Barn;
    if (town) capacity = storedIn(*town).maxStoredFood;
  } else if (resource != RESOURCE_Iron) {
    // Gems and other kinds without a storage building end here with 0.
    Log::error("No currect resource type {}", enumText(resource));
    return 0;
  }
  for (const Ref<QELObject>& object : GetBuilding(kind)) {
    if (const auto* storage = dynamic_cast<const ResourceGarage*>(object.get())) {
      capacity += storage->capacityByNow();
    }
  }
  return capacity;
}

// Keeps the first vault it finds for later calls. Having found none is not remembered, so the next
// call looks again; callers must expect null.
Ref<Vault> BuildSceneManager::FindVault() {
  if (!vault) {
    const Objects vaults = GetBuilding(BID_Vault);
    vault = vaults.empty() ? nullptr : dynamic_cast<Vault*>(vaults.front().get());
  }
  return vault;
}

// Zero when there is no vault.
int BuildSceneManager::GetVaultCapacity() {
  const Ref<Vault> found = FindVault();
  return found ? found->curStorageCapacity() : 0;
}

// Handles losses alone: an increase, a resource other than the one the vault stores, or a vault
// without capacity changes nothing.
void BuildSceneManager::ChangeVaultCapacity(Resource resource, int change) {
  const Ref<Vault> found = FindVault();
  if (!found || change >= 0 || resource != found->storageResource() ||
      found->curStorageCapacity() <= 0) {
    return;
  }
  PlayerData& player = ::player();
  // Stops at zero: 300 with a change of -500 becomes 0, not -200.
  player.SetVaultCapacity(std::max(player.GetVaultCapacity() + change, 0));
}

// Resets the five fields that ResumeAfterExchange reads. A new field that describes a waiting
// action has to be reset in both places.
void BuildSceneManager::ForgetExchange() {
  mEventType = GemEventType::None;
  mEventTarget = nullptr;
  mTrainID = ID_None;
  mResDlg = nullptr;
  mResArgs = {};
}

void BuildSceneManager::AttachExchangeEvent() {
  gemExchangeResDelegate = {this, &BuildSceneManager::EventGemExchangeRes};
}

// Pays the gems, adds the resource, then reports and resumes. It finishes the exchange locally,
// while OnServerGemExchangeResReceived does so from a server reply.
void BuildSceneManager::EventGemExchangeRes(Resource resource, int gemNum, int resourceNum) {
  // Checked again here, before anything is booked, because the prompt was opened without comparing
  // its price with the gems in hand.
  if (player().GetGem() < gemNum) {
    QuvGameManager::instance()->gemPrompUI->EnterGemShop();
    mResDlg = nullptr;
    mResArgs = {};
    return;
  }
  ChangeResource(RESOURCE_Diamond, -gemNum);
  // The storages may have room for less than resourceNum; applied is what went in.
  const int applied = ChangeResource(resource, resourceNum);
  if (Conf::GameSettingsConfManager::Instance()->HasCheckGoldFood()) {
    SnsGlobal::instance()->ShopGot(resource, applied);
  }
  QuvGameManager::instance()->gemPrompUI->OnClickClose();
  // Has to come before the resuming, which clears the event type and unit that the report is built
  // from.
  ReportExchange(resource, gemNum, resourceNum);
  ResumeAfterExchange();
  const Ref<Node>& window = QuvGameManager::instance()->ShopUI;
  if (window && window->activeInScene()) Ref(window->get<::ShopUI>())->ReInitOtherCardsResource();
}

// Ignores an event of another type or one without data. Code -1 opens the gem shop, and any code
// but 0 ends here with the waiting action still stored.
void BuildSceneManager::OnServerGemExchangeResReceived(const std::shared_ptr<ZVSnsEvent>& evt) {
  const auto request = std::dynamic_pointer_cast<ExchangeResEvent>(evt);
  const auto reply = request ? request->Data() : nullptr;
  if (!reply) return;
  if (reply->code == -1) QuvGameManager::instance()->gemPrompUI->EnterGemShop();
  if (reply->code != 0) return;
  // The new balances must be in place first, since the resumed action checks its price again.
  player().SyncServerData(reply->res);
  QuvGameManager::instance()->gemPrompUI->OnClickClose();
  ResumeAfterExchange();
}

// Describes what the gems were spent for, from mEventType, mTrainID and the selection, so it needs
// them as they were when the action was put off. Each write goes both to the statistics and to the
// purse log.
void BuildSceneManager::ReportExchange(Resource resource, int gems, int amount) {
  using For = StatisticsLog::PAY_D_RES_TYPE;
  const auto write = [&](For kind, const std::string& target, const std::string& level,
                         const Deal& wanted, Resource type) {
    StatisticsLog::instance()->payDiamondBuyExchangeRes(kind, resource, amount, target, gems,
                                                        level);
    Purse::logExchange(gems, {type, amount}, wanted);
  };
  const QELBuilding* building = SelectedBuilding();
  const std::string name = building ? enumText(building->objectID) : "";
  const int level = building ? building->level() : 0;
  const int soldier = player().GetSoldierLevel(mTrainID);
  switch (mEventType) {
    case GemEventType::Build:
    case GemEventType::Upgrade:
      // A line of walls makes one entry: three walls at levels 4, 4 and 5 give a target ending in
      // "-3" and the levels "4|4|5". The id is that of the first wall.
      if (!mMulUpgradeList.empty()) {
        std::vector<std::string> levels;
        for (const auto& wall : mMulUpgradeList) levels.push_back(std::to_string(wall->level()));
        const int wall = mMulUpgradeList.front()->objectID;
        write(For::Upgrade, fmt::format("{}-{}", enumText(QELObjectID(wall)), levels.size()),
              text::join(levels, "|"), {.action = Where::UpgradeBuilding, .building = wall},
              resource);
      } else if (building) {
        const bool fresh = mEventType == GemEventType::Build;
        // The level written is the one being bought: a building at level 3 is reported as 4.
        write(fresh ? For::Building : For::Upgrade, name, std::to_string(level + 1),
              {.action = fresh ? Where::BuyBuilding : Where::UpgradeBuilding,
               .building = building->objectID,
               .uid = building->uID},
              building->upgradeResource());
      }
      break;
    case GemEventType::Train:
      write(For::Train, enumText(mTrainID), std::to_string(soldier),
            {.action = Where::TrainArmy, .unit = mTrainID}, resource);
      break;
    case GemEventType::Research:
      // The level to be learned, whereas training above reports the current one.
      write(For::Research, enumText(mTrainID), std::to_string(soldier + 1),
            {.action = Where::Research, .unit = mTrainID}, resource);
      break;
    case GemEventType::FindOpponent:
      write(For::FindOpponent, "FindOpponent", "", {.action = Where::FindOpponent}, resource);
      break;
    case GemEventType::Repair:
      if (building) {
        write(For::Repair, building->name(), std::to_string(level),
              {.action = Where::Repair, .building = building->objectID, .uid = building->uID},
              resource);
      }
      break;
    case GemEventType::RepairAll:
      write(For::RepairAll, "", "", {.action = Where::Repair, .uid = -100}, resource);
      break;
    default:
      // Also logged under Where::Repair; For::Unknown and the other uid tell it from RepairAll.
      write(For::Unknown, "", "", {.action = Where::Repair, .uid = -200}, resource);
  }
}

// Once only, and only for the building that asked: the player may have gone on meanwhile.
void BuildSceneManager::ResumeAfterExchange() {
  // All five fields are emptied before anything runs. The resumed action may find its price
  // missing again and store a new wait, which clearing afterwards would destroy.
  const GemEventType type = std::exchange(mEventType, GemEventType::None);
  const auto callback = std::exchange(mResDlg, nullptr);
  const Value args = std::exchange(mResArgs, {});
  const int trained = std::exchange(mTrainID, ID_None);
  const Ref<Node> target = std::exchange(mEventTarget, nullptr);
  // Also true when there was no target and nothing is selected now.
  const bool same = mSelected == target;
  switch (type) {
    case GemEventType::Build:
      if (same) Build();
      break;
    case GemEventType::Upgrade:
      // An upgrade that has begun in the meantime is not started a second time.
      if (const auto* building = SelectedBuilding();
          same && (!building || building->State() != STATE_Upgrade)) {
        Upgrade();
      }
      break;
    case GemEventType::Train:
      ResumeTraining(trained);
      break;
    case GemEventType::Research:
      // Needs no comparison with the target, because Research checks for itself that an idle
      // laboratory is selected.
      Research(trained);
      break;
    case GemEventType::FindOpponent:
      FindOpponent();
      break;
    case GemEventType::Repair:
      if (same) RepairEx();
      break;
    case GemEventType::RepairAll:
      RepairAllEx();
      break;
    default:
      // A wait from HasEnoughResourceEx sets no event type and so arrives here.
      callback(args);
  }
}

// Goes back to the window that can repeat the order. Both remembered windows are taken out at
// once, whichever is used, so that neither serves a later exchange.
void BuildSceneManager::ResumeTraining(int objectID) {
  const bool shared = IntegratedTrainingManager::IsOn();
  const auto game = QuvGameManager::instance();
  const auto troops = std::exchange(mTrainUi, nullptr);
  const auto spells = std::exchange(mMagicUi, nullptr);
  // A spell falls back to the ordinary magic window when the shared training is off or no window
  // was remembered.
  if (isSpell(objectID)) {
    (shared && spells ? spells : game->magicTrainUI)->OnTrain(objectID);
  } else if (shared) {
    // Without a remembered window the troop is not ordered again.
    if (troops) troops->Train(objectID);
  } else {
    game->realTrainUI->OnTrain(objectID);
  }
}

// The player has been asked about the shield; it goes once there is an opponent.
void BuildSceneManager::FindOpponent() {
  // The cost follows the town centre's level, so there must be a town centre on the map.
  const Price price{RESOURCE_Gold, QELUtility::GetMatchCost(townCenter()->level())};
  if (!HasEnoughResource(price)) return WaitForExchange(GemEventType::FindOpponent);
  Purse::pay(price, {.action = Where::FindOpponent});
  const auto clouds = CloudFadeUI::instance();
  // Set before the fade starts, so that its end leads on to the battle choice.
  clouds->animEndDelegate = {QuvGameManager::instance()->battleChooseUI,
                             &BattleChooseUI::CloudFadeInEnd};
  clouds->FadeIn();
}
