// The gods of the blessing window: who can be asked, what he gives, and the best one for gems.
#include "api/items/SendBlessOnceEvent.h"
#include "config/modes/BleesingConfigManager.h"
#include "config/modes/BlessingData.h"
#include "engine/object/Node.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "game/player/Purse.h"
#include "inventory/blessings/BlessingItemManager.h"
#include "inventory/blessings/BlessingUI.h"
#include "inventory/blessings/GodOfBlessing.h"
#include "inventory/blessings/PopBlessTip.h"
#include "l10n/LangMappingKeys.h"
#include "ui/events/HoroscopeItemEvent.h"

using Conf::BleesingConfigManager;
using Conf::LangMappingKeys;
using ItemPlace = BlessingItemManager::ItemPlace;

static const Conf::GodData& godOf(const NewBaseEvent& evt) {
  // Works only for events whose target is a god, since the cast of a reference throws for anything
  // else.
  return *dynamic_cast<GodOfBlessing&>(*evt.target).GodData();
}

void BlessingUI::createGods() {
  const auto table = BleesingConfigManager::Instance()->GetConfig();
  if (!table) return;  // the log says why
  // The order of the table becomes the order of listGods. Both setGodStatus and ClickVipBless
  // depend on it, so sorting the list would mix up the gods.
  for (const auto& row : table->cnf_blessing_price) {
    auto* const god = Node::instantiate(GodOfBlessing.get(), GodGird)->get<::GodOfBlessing>();
    god->node().localScale(Vec3::one());
    god->node().localPosition({});
    god->init(row);
    // Closed until the backend has told otherwise.
    god->setStatus(false);
    god->AddEventListener(BlessOnceEvent::BLESS, {this, &BlessingUI::onBlessOnceHandler});
    god->AddEventListener(BlessOnceEvent::SUMMON, {this, &BlessingUI::onSummonHandler});
    listGods.push_back(god);
  }
  if (auto* const grid = GodGird->get<Grid>()) grid->layout();
}

void BlessingUI::setGodStatus(const std::vector<std::string>& list) {
  // Entries belong to gods by position. Surplus entries are ignored, and gods beyond the end of a
  // short list keep their status.
  for (std::size_t i = 0; i < std::min(list.size(), listGods.size()); ++i) {
    int status = 0;
    text::parse(list[i], status);
    listGods[i]->setStatus(status != 0);
    // Any number but 0 opens the god, but the number itself is passed on for the effect.
    listGods[i]->SetGodEffect(status);
  }
}

void BlessingUI::showTimes() {
  constexpr int highestVip = 13;
  const auto row = BleesingConfigManager::Instance()->GetVipData(highestVip);
  // The row of level 13 sets the highest number shown. If its time is 50, then 60 left reads
  // "50+", while exactly 50 reads "50". Without the row the plain number appears.
  const bool beyond = row && vipTimes > row->time;
  TxtVipTime->text(text::format(
      baseVipTimes, {beyond ? std::to_string(row->time) + "+" : std::to_string(vipTimes)}));
}

void BlessingUI::onBlessOnceHandler(const std::shared_ptr<NewBaseEvent>& evt) {
  // These tests spare a request that would fail. The backend can still refuse for the same reasons
  // when the window is behind, hence the long list of heeded codes below.
  if (vipTimes < 1) return tell("ITEM_BLESS_NO_VIP_TIMES");
  if (!checkPlaceIsEnough(ItemPlace::OnUI)) return;
  const Conf::GodData& god = godOf(*evt);
  if (!Purse::canPay(dynamic_cast<::GodOfBlessing&>(*evt->target).Sale()))
    return tell("ITEM_BLESS_NO_RES");
  const auto request = std::make_shared<SendBlessOnceEvent>();
  request->SetRequestData(god.rank);
  bless(request, {GodClosed, BagFull, TrayFull, NoGold, NoTimesLeft});
}

void BlessingUI::ClickVipBless() {
  if (vipTimes <= 0) return tell("ITEM_BLESS_NO_VIP_TIMES");
  if (!checkPlaceIsEnough(ItemPlace::OnUI)) return;
  // Expects the open gods at the front of the list. With open, open, closed the second is taken;
  // with none closed the search ends behind the last god, and that one is taken.
  const auto closed =
      std::ranges::find_if(listGods, [](const auto& god) { return !god->IsOpen(); });
  // No god before the first closed one, or no gods at all: there is nothing to step back to.
  if (closed == listGods.begin()) return;
  const auto& best = *std::prev(closed);
  if (!Purse::canPay(best->Sale())) return tell("ITEM_BLESS_NO_RES");
  // The request names no god, so GodClosed is not among the heeded codes.
  bless(std::make_shared<SendBlessVipEvent>(), {BagFull, TrayFull, NoGold});
}

template <class Request>
void BlessingUI::bless(const std::shared_ptr<Request>& request, const std::set<Refused>& heeded) {
  ScreenMask->active(true);  // until all lie on the tray
  const auto given = [this](const SendBlessOnceEvent::BlessData& reply) {
    // The general resources go in first, then setGold stores the gold and refreshes its label.
    player().SyncServerData(reply.res);  // not all gods take gold
    setGold(reply.gold);
    addToTray(reply.items);
    setGodStatus(reply.open_blessing);
    // Each blessing received costs one time, so a single draw and a VIP draw share this line: 30
    // left and 8 items make 22.
    vipTimes -= static_cast<int>(reply.items.size());
    showTimes();
  };
  ask(request, given, heeded);
}

void BlessingUI::onSummonHandler(const std::shared_ptr<NewBaseEvent>& evt) {
  const int price = godOf(*evt).sale2;
  // Passing true keeps the flag set, because summon stores whatever it is given. Otherwise the
  // question calls summon later with the price and the player's choice.
  if (mNoGemTip) return summon(price, true);
  auto* const question = Node::instantiate(PopTip.get(), &node())->get<PopBlessTip>();
  question->node().localScale(Vec3::one());
  question->node().localPosition({});
  question->init({this, &BlessingUI::summon}, price, LangMappingKeys::MSG_BLESS_SUMMON_TITLE(),
                 text::format(LangMappingKeys::MSG_BLESS_SUMMON_MSG(), {std::to_string(price)}));
}

void BlessingUI::summon(int price, bool noMoreTips) {
  // Stored before the gems are counted, so the choice holds even when they do not suffice; the
  // next init resets it.
  mNoGemTip = noMoreTips;
  if (gem < price) return tell("ITEM_BLESS_SUMMON_NO_RES");
  // Nothing lands on the tray, so no mask is raised. No codes are heeded either: a refusal only
  // makes the window take touches again.
  ask(std::make_shared<SendBlessSummonEvent>(), [this](const auto& reply) {
    setGems(reply.gem);
    setGodStatus(reply.open_blessing);
  });
}
