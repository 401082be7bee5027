/*
 * Works out the war's phase from a calendar and the server's time, and sends the war's requests
 * for the screens. Calendar, history and free data are stored before the caller's callback runs. A
 * visit or an attack goes on after its reply: the clouds close first, then the scene is changed
 * and the opponent filled in behind them. Their callbacks wait in fields meanwhile, so a second
 * call of the same kind replaces the first one's.
 */
#include "alliance/war/EWarDataManager.h"

#include "alliance/guild/GuildInfoData.h"
#include "alliance/war/EWarMapData.h"
#include "alliance/war/GetUnionWarDataEvent.h"
#include "alliance/war/UnionWarData.h"
#include "alliance/war_results/BattleResultDetailData.h"
#include "api/items/SendGetEquipsEvent.h"
#include "api/player/GetRoleVatEvent.h"
#include "battle_session/replay/BattleData.h"
#include "battle_session/requests/GetOpponentOrNpcRoleVarEvent.h"
#include "config/modes/EWarConfManager.h"
#include "game/AtHand.h"
#include "game/OwnCity.h"
#include "game/player/PlayerCastleArmy.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/QuvGameManager.h"
#include "inventory/blessings/BlessingItemManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/AskBackend.h"
#include "net/session/SnsGameManager.h"
#include "pets/collection/PetManager.h"
#include "ui/dialogs/CloudFadeUI.h"

namespace EWar {

using namespace EWarData;

DESCRIBE(EWarDataManager) {}

namespace {

// What visits and attacks need to know of a member, besides his buildings.
template <class Reply>
void setOpponent(const Reply& member, const JsonMap& reply) {
  // A template because visits and attacks have replies of different types; both must have
  // castle_soldiers and a bless that may be null.
  GetOpponentOrNpcRoleVarEvent::SetBattleData(reply);
  const auto& opponent = PlayerManager::instance()->Opponent;
  opponent->reinforcements->SetServerMilitaryList(member.castle_soldiers);
  if (member.bless) BlessingItemManager::Instance()->UpdateItems(*member.bless, false);
  QelPet::PetManager::Instance()->SetNormalRoleVarPetData(reply, false);
}

}  // namespace

// Finds the last phase whose time has come, going back from the end, which needs the calendar
// sorted by time. With times 100, 200 and 300 and now 250, index 2 is still ahead and 1 is
// returned. -1 means no calendar, an empty one, or a first phase yet to come.
int EWarDataManager::ActiveIndex() const {
  if (!mData) return -1;
  const int now = serverNow();
  int index = static_cast<int>(std::ssize(mData->calendar)) - 1;
  while (index >= 0 && mData->calendar[index]->time > now) --index;
  return index;
}

std::shared_ptr<CalendarState> EWarDataManager::ActiveCalendar() const {
  const int index = ActiveIndex();
  return index < 0 ? nullptr : mData->calendar[index];
}

// Wraps round: with three phases and index 2 active, (2 + 1) % 3 gives the first again. Before the
// first phase the index is -1, which gives 0.
std::shared_ptr<CalendarState> EWarDataManager::NextCalendar() const {
  if (!mData || mData->calendar.empty()) return nullptr;
  return mData->calendar[(ActiveIndex() + 1) % mData->calendar.size()];
}

// Seconds until the next phase. Unlike NextCalendar it does not wrap, so the last phase gives 0,
// as does the time before the first.
int EWarDataManager::NextCalendarTime() const {
  const int index = ActiveIndex();
  if (index < 0 || index + 1 >= std::ssize(mData->calendar)) return 0;
  return mData->calendar[index + 1]->time - serverNow();
}

// The search starts at the active phase, so that one can be returned itself, and phases already
// past are not found.
std::shared_ptr<CalendarState> EWarDataManager::NextCalendarState(const std::string& state) const {
  const int index = ActiveIndex();
  if (index < 0) return nullptr;
  const auto& phases = mData->calendar;
  const auto found = std::find_if(phases.begin() + index, phases.end(),
                                  [&](const auto& phase) { return phase->state == state; });
  return found == phases.end() ? nullptr : *found;
}

void EWarDataManager::SetSignIn() {
  if (mData) mData->is_sign_up = 1;
}

bool EWarDataManager::MaySignUp() {
  return Conf::EWarConfManager::Instance()->HasSignupPermission(player().GuildInfo->Job);
}

void EWarDataManager::SignUp(const Action& answered) {
  const auto request = std::make_shared<UnionWarSignupEvent>();
  // The callback runs after a refusal too, so the caller hears of either outcome; only success
  // marks the sign-up.
  request->WhenRefused(answered);
  askBackend(this, request, [this, answered](const auto&) {
    SetSignIn();
    showTip(Conf::LangMappingKeys::GetString("Ewar_SignUp_Ok"));
    answered();
  });
}

// Does not call back on an error code, so a caller that waits needs a limit of its own, as
// EWarBaseState has.
void EWarDataManager::LoadUsrEWarCalendarData(const Action& callback) {
  askInBackground(this, std::make_shared<GetUnionWarDataEvent>(),
                  [this, callback](const auto& answered) {
                    if (answered->CodeErr() != 0) return;  // what is known stays
                    mData = answered->Data();
                    callback();
                  });
}

void EWarDataManager::AskForCalendar(const Action& callback, const Action& refused) {
  const auto request = std::make_shared<GetUnionWarDataEvent>();
  request->WhenRefused(refused);
  askBackend(this, request, [this, callback](const auto& answered) {
    mData = answered->Data();
    callback();
  });
}

void EWarDataManager::LoadUnionHistoryData(const Action& callback, const std::string& union_id) {
  const auto request = std::make_shared<EWarBattleHistoryEvent>();
  request->SetJsonData("union_id", union_id);
  askBackend(this, request, [this, callback](const auto& answered) {
    mHistoryData = answered->Data();
    callback();
  });
}

void EWarDataManager::LoadEWarStatisticsData(const StatisticsDlg& callback, const std::string& page,
                                             int idx) {
  const auto request = std::make_shared<EWarGetWarRecordEvent>();
  request->SetPage(page, idx);
  // Handed on without being kept here, unlike the history.
  askBackend(this, request, [callback](const auto& answered) { callback(answered->Data()); });
}

void EWarDataManager::LoadEWarFreeData(const FreeDlg& callback) {
  askBackendForAnyAnswer(this, std::make_shared<EWarGetFreeDataEvent>(),
                         [this, callback](const auto& answered) {
                           mFreeData = answered->Data();  // with its code, which the screen shows
                           callback(mFreeData);
                         });
}

void EWarDataManager::LoadMapViewData(const std::string& tgtUid, const MapViewDlg& callback,
                                      const Action& refused) {
  mMapViewDlg = callback;
  const auto request = std::make_shared<EWarGetMapDataEvent>();
  request->SetTargetUid(tgtUid);
  request->WhenRefused(refused);
  askBackend(this, request, [this](const auto& visit) { Visit(*visit); });
}

static void showMember(const EWarNewMapData& member, const JsonMap& reply) {
  setOpponent(member, reply);
  PlayerData& opponent = *PlayerManager::instance()->Opponent;
  opponent.SetNickName(member.nickname);
  opponent.InitExp(member.exp);
  opponent.InitAcheivePoint(member.achieve_point);
  SnsGameManager::instance()->ReadyForEWarView(member.map);
}

void EWarDataManager::Visit(EWarGetMapDataEvent& visit) {
  // Captures the reply's parts and not the request, since the clouds run this later, when the
  // reference may no longer hold.
  const auto enter = [this, member = visit.Data(), reply = visit.LuaRecvData()](const Value&) {
    QuvGameManager& game = *QuvGameManager::instance();
    // These last until the player is home again.
    game.SetEWarMap();
    game.HideFriendBuildInfo();
    game.HideFriendCampArmy();
    game.HideFriendExp();
    game.BuildToFriend("");
    beginThere([&] { showMember(*member, *reply); });
    mMapViewDlg(member);
  };
  CloudFadeUI::instance()->FadeInWithArgs({this, enter}, {});
}

void EWarDataManager::LoadBattleData(const std::shared_ptr<EWarMemberData>& dt,
                                     const Action& callback, bool isFriend) {
  // Kept until Attack and the closed clouds need them; the rewards come from the member as the
  // caller knew him, not from the reply.
  mBattleDlg = callback;
  mFromFriend = isFriend;
  mBattleRewards = dt->win_reward;
  using Role = GetRoleVatEvent::RoleVarData;
  const auto request = std::make_shared<UnionBattleChallengeEvent>();
  // The comma at the end joins the fixed keys to those that GetTypeKeys lists.
  request->SetChallengeUid(dt->uid, "union,product_gold,product_oil,reduce,town,tutorial," +
                                        Role::GetTypeKeys<Role>(GetRoleVatEvent::LoginKey));
  askBackend(this, request, [this](const auto& attack) { Attack(*attack); });
}

void EWarDataManager::Attack(UnionBattleChallengeEvent& attack) {
  const auto battle = attack.Data();
  if (battle->my_castle_soldiers) {
    // Works on a copy, so the reply keeps its full list; counts of 5, 0 and 3 leave two entries.
    // Without a list the player's reinforcements stay as they are.
    auto own = *battle->my_castle_soldiers;
    std::erase_if(own, [](const auto& troops) { return troops->num <= 0; });
    player().reinforcements->SetServerMilitaryList(own);
  }
  mMyRewards = battle->my_reward;
  const auto enter = [this, battle, reply = attack.LuaRecvData()](const Value&) {
    SnsGameManager& session = *SnsGameManager::instance();
    // The type is set before the callback and the change of scene, so both find it in place.
    session.battleType = SnsGameManager::BattleType::NewUnionBattle;
    mBattleDlg();
    QuvGameManager& game = *QuvGameManager::instance();
    game.SetEWarMap();
    mFromFriend ? game.FriendToBattle() : game.BuildToBattle();
    beginThere([&] {
      PlayerManager::instance()->battleData->BattleID = battle->battle_id;
      setOpponent(*battle, *reply);
      session.ReadyForUnionBattle(battle->map);
    });
  };
  CloudFadeUI::instance()->FadeInWithArgs({this, enter}, {});
}

}  // namespace EWar
