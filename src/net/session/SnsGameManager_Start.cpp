// What the start fetches, one request after the other: news, attacks, mails and awards.
#include "alliance/window/EmpireAndRankUI.h"
#include "api/items/BuyItemEvent.h"
#include "api/messages/GetAllMailEvent.h"
#include "api/player/DailyLoginRewardEvent.h"
#include "base/scene/HomeBase.h"
#include "battle_session/replay/BattleLogData.h"
#include "battle_session/requests/GetBattleResultEvent.h"
#include "channels/platform/CurrentPlatform.h"
#include "engine/object/Node.h"
#include "game/AtHand.h"
#include "game/OpenInTurn.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/player/QELAchievementData.h"
#include "game/scenes/QuvGameManager.h"
#include "net/commands/Scmd10000.h"
#include "net/link/OnCommand.h"
#include "net/requests/AskBackend.h"
#include "net/session/SnsGameManager.h"
#include "net/session/SnsGlobal.h"
#include "shop/window/ShopUI.h"
#include "social/profile/AnnounceLog.h"
#include "ui/hud/BuildUI.h"
#include "ui/windows/QuvUIBase.h"

// Loads what the home base needs after the start as a chain, in which each reply sets off the next
// request: news, attacks, battle ids, battle results, mails, items and the time of the next award.
// Fetch carries each link: it asks in the background, reads the reply and calls the next step,
// while WhenHome holds both back until the mode is MODE_Build. The last link sets
// IsLoadDataComplete, and before that a server message about mail triggers no reload. For a player
// without a valid name the chain begins only after the name is settled.
void SnsGameManager::StartSnsGameManager() {
  popUis.clear();
  QuvGameManager::instance()->buildUI->CheckAchievemnet();
  if (CheckEmptyNameFormat(::player().GetNickName())) {
    AskForName();
    return;
  }
  GetNewsByLang();
  QuvSP::reportNewRole();
}

// The start goes on with the next request, whatever became of this reply. What comes when the
// player has left home waits until he is back.
template <class Request, class Read, class Next>
void SnsGameManager::Fetch(const std::shared_ptr<Request>& request, Read read, Next next) {
  askInBackground(this, request, [this, read, next](const std::shared_ptr<Request>& reply) {
    // Captured by value, reply included, since this may wait in mRepliesForHome long after the
    // callback has returned.
    const auto take = [read, next, reply] {
      // An exception from read ends inside guarded, so next is still called and the chain does not
      // break.
      guarded("reading the reply to " + typeOf(*reply)->name, [&] { read(*reply); });
      next(*reply);
    };
    WhenHome(take);
  });
}

void SnsGameManager::WhenHome(const std::function<void()>& take) {
  // Queued even when the player is at home, so that replies already waiting are read before this
  // one.
  mRepliesForHome.push_back({this, take});
  if (toMode == MODE_Build) ReadRepliesForHome();
}

void SnsGameManager::ReadRepliesForHome() {
  // The list is emptied before the first action runs. An action may call WhenHome again, and
  // adding to the list being walked would invalidate the loop.
  for (const Action& take : std::exchange(mRepliesForHome, {})) take();
}

// For the links that need no more than the reading. The result is ignored, as the next request
// goes out in either case.
static constexpr auto readReply = [](auto& reply) { reply.getData(); };

void SnsGameManager::GetNewsByLang() {
  Fetch(
      requestWith<GetNewsByLangEvent>(), [this](auto& news) { ShowNews(news); },
      [this](auto&) { GetFastBattleLogs(); });
}

void SnsGameManager::ShowNews(GetNewsByLangEvent& reply) {
  // After a refusal HasCheckedAnnounce stays as it was, yet Fetch still goes on to the attacks.
  if (!reply.getData()) return;
  HasCheckedAnnounce = true;
  // Without any news the check counts as done, but no window is queued.
  if (PlayerManager::instance()->CheckNewsCount() < 1) return;
  NeedNews = true;
  popUis.push_back(PopSk::News);
  const auto open = [] {
    const Ref<Node>& window = QuvGameManager::instance()->AnnounceUI;
    window->get<AnnounceLog>()->Display();
    return window.get();
  };
  openInTurn({this, open}, Turn::First);
}

void SnsGameManager::GetFastBattleLogs() {
  Fetch(
      requestWith<GetFastBattleLogEvent>(), [this](auto& attacks) { ShowAttacks(attacks); },
      [this](auto&) {
        GetBattleIds();
        // Added whatever the reply was, and behind News and FastLog if those are in the list.
        popUis.push_back(PopSk::Arch);
      });
}

void SnsGameManager::ShowAttacks(GetFastBattleLogEvent& reply) {
  if (reply.getData()) {
    HasCheckedFastLog = true;
    NeedFastBattleLog = !PlayerManager::instance()->fastBattleLog.empty();
    if (NeedFastBattleLog) {
      popUis.push_back(PopSk::FastLog);
      const auto open = [this] {
        // Cleared when the window opens, not when it is queued: until then the flag says that
        // there are attacks still to be shown.
        NeedFastBattleLog = false;
        const Ref<Node>& window = QuvGameManager::instance()->FastLogUI;
        window->active(true);
        return window.get();
      };
      // This window would lie below all others.
      openInTurn({this, open}, Turn::First, [] { return !QuvUIBase::IsAnyOpen(); });
    }
  }
  for (const auto& attack : PlayerManager::instance()->fastBattleLog) {
    // Points of 5, 0 and -2 add one defence together, as only the first reaches 1.
    if (attack->ReputationPoint >= 1) home::addToAchievement(Achievement::Defences, 1);
  }
}

void SnsGameManager::GetBattleIds() {
  // The list is passed on even if the reading failed, with whatever the reply holds by then, so
  // that the chain continues.
  Fetch(requestWith<GetBattleIdsEvent>(), readReply,
        [this](auto& ids) { GetBattleResult(ids.battleIDList); });
}

// The player may have opened them before they were there.
static void refresh(void (EmpireAndRankUI::*page)()) {
  const auto& window = QuvGameManager::instance()->empireAndRankUI;
  // Without a window there is nothing to redraw. page is the method to call on it, for the battle
  // log or the inbox.
  if (window) (*window.*page)();
}

void SnsGameManager::GetBattleResult(const std::vector<std::string>& battleIDList) {
  Fetch(requestWith<GetBattleResultEvent>(battleIDList), readReply, [this](auto&) {
    refresh(&EmpireAndRankUI::BattleLogRefreshed);
    GetAllMails();
  });
}

void SnsGameManager::GetAllMails() {
  Fetch(requestWith<GetAllMailEvent>(), readReply, [this](auto&) {
    refresh(&EmpireAndRankUI::InboxRefreshed);
    GetAllItems();
  });
}

// Ends with the refresh. GetAllMails would go on to the items and the award time and run the rest
// of the chain again.
void SnsGameManager::UpdateAllMails() {
  Fetch(requestWith<GetAllMailEvent>(), readReply,
        [](auto&) { refresh(&EmpireAndRankUI::InboxRefreshed); });
}

// A static object, so the handler can exist before the session does. That is why the instance is
// tested below.
static const OnCommand<protocol::s2c::Scmd31006> Scmd31006Handler([](const auto& told) {
  showTip(told->b_gm_message);
  // It may tell of a mail. Before all is loaded, the mails are still to come.
  SnsGameManager* const session = SnsGameManager::instance();
  if (session && session->IsLoadDataComplete) session->UpdateAllMails();
});

void SnsGameManager::GetAllItems() {
  Fetch(requestWith<GetAllItemsEvent>(), readReply, [this](auto&) { GetNextAwardTime(); });
}

// The last link of the chain, but NeedUpdateAwardTime calls it alone, too. Everything in the
// handler must therefore bear being run again.
void SnsGameManager::GetNextAwardTime() {
  Fetch(requestWith<GetNextAwardTimeEvent>(), readReply, [this](auto&) {
    // From here on NeedUpdateAwardTime can send a new request.
    NeedUpdateRewardTime = false;
    IsLoadDataComplete = true;
    const Ref<Node>& shop = QuvGameManager::instance()->ShopUI;
    // Only a shop that is open now is set up again with what has been loaded.
    if (shop && shop->active()) shop->get<::ShopUI>()->ReInitOtherCardsResource();
    SnsGlobal::instance()->InitFeedBack();
    SendNativePayNotify();  // the game may have ended before it heard of a payment
  });
}

// Calls made while a request is under way are dropped, because the flag stays set until
// GetNextAwardTime has its reply.
void SnsGameManager::NeedUpdateAwardTime() {
  if (!std::exchange(NeedUpdateRewardTime, true)) GetNextAwardTime();
}
