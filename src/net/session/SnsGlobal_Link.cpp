// What screens do with the TCP link: they open and close it, and report the player's gold and food.
#include "alliance/guild/GuildInfoData.h"
#include "api/alliance/SendSoldierEvent.h"
#include "api/player/GameOfflineEvent.h"
#include "base/buildings/EmpireCastle.h"
#include "base/scene/BuildSceneManager.h"
#include "game/player/PlayerData.h"
#include "game/player/Resource.h"
#include "game/scenes/QELCamera.h"
#include "net/commands/Ccmd10000.h"
#include "net/link/OnCommand.h"
#include "net/link/SocketMessageCenter.h"
#include "net/requests/AskBackend.h"
#include "net/session/SnsGlobal.h"
#include "social/chat/Chat.h"

using namespace protocol::c2s;

namespace {

// Gives the amount without its sign, and 0 for any other resource. A caller can thus fill both
// fields from one type and number: 300 food becomes gold 0 and food 300.
int goldOf(int resourceType, int number) {
  return resourceType == RESOURCE_Gold ? std::abs(number) : 0;
}
int foodOf(int resourceType, int number) {
  return resourceType == RESOURCE_Food ? std::abs(number) : 0;
}

std::int16_t small(int value, const char* what) {
  // The cast back shows whether 16 bits are enough: 32767 comes through unchanged, while 40000
  // would turn into -25536, differs, and throws. A wrong number is never sent in its place.
  if (value == static_cast<std::int16_t>(value)) return static_cast<std::int16_t>(value);
  throw std::out_of_range(fmt::format("{} {} fits no report", what, value));
}

// Fills the fields that the three deal commands have in common. A change of -200 gold becomes
// a_action 2, d_gold 200 and e_food 0; the sign survives only in a_action, and a change of 0
// counts as gained.
template <class Deal>
std::shared_ptr<Deal> deal(int id, int level, int resourceType, int number) {
  constexpr std::int16_t gained = 1, spent = 2;
  const auto cmd = std::make_shared<Deal>();
  cmd->a_action = number < 0 ? spent : gained;
  cmd->b_id = id;
  cmd->c_level = level;
  cmd->d_gold = goldOf(resourceType, number);
  cmd->e_food = foodOf(resourceType, number);
  return cmd;
}

// For commands that carry two amounts and no direction. The numbers are stored as given, so
// callers remove the sign first.
template <class Amounts>
std::shared_ptr<Amounts> amounts(int gold, int food) {
  const auto cmd = std::make_shared<Amounts>();
  cmd->a_gold = gold;
  cmd->b_food = food;
  return cmd;
}

// Both arguments have to name the same command type, so pairing a command with the wrong send
// method does not compile. Without a link the report is dropped; nothing here keeps it for later.
template <class Deal>
void report(void (SocketMessageCenter::*send)(const std::shared_ptr<Deal>&),
            const std::shared_ptr<Deal>& cmd) {
  if (SocketMessageCenter* link = SocketMessageCenter::instance()) (link->*send)(cmd);
}

}  // namespace

void SnsGlobal::CreateRequestSocket() {
  SocketMessageCenter* link = SocketMessageCenter::instance();
  const auto own = knownPlayer();
  // The link announces itself with the player's GUID and nickname, so it is opened only once a
  // player is known.
  if (link && own) link->CreateRequestSocket(own->GUID, own->GetNickName());
}

void SnsGlobal::CloseSocket() {
  SocketMessageCenter* link = SocketMessageCenter::instance();
  if (!link) return;
  // The socket is cleared while the link object still exists; Destory comes last because the
  // pointer is not to be used after it.
  link->clearSocket();
  link->Destory();
}

void SnsGlobal::JoinChatGuild() {
  const auto own = knownPlayer();
  // Outside a guild there is no history to fetch, and neither kind of chat is asked.
  if (!own || !own->GuildInfo->HasGuild) return;
  if (!newChat()) {
    // The answer brings the history. The one that came at the login found no chat yet.
    if (SocketMessageCenter* link = SocketMessageCenter::instance()) link->SendJoinGuild();
  } else if (const auto chat = NewChatManagerV2::instance()) {
    chat->GetNewGuildMsgRecord();
  }
}

void SnsGlobal::SendWorldChat() {
  if (SocketMessageCenter* link = SocketMessageCenter::instance()) link->SendWorldChat({});
}

// The levels are not passed on; the link is told only that a rise took place.
void SnsGlobal::LogLevelUp(int /*oldLevel*/, int /*newLevel*/) {
  if (SocketMessageCenter* link = SocketMessageCenter::instance()) link->sendLevelUp();
}

void SnsGlobal::RequestArmy(int current, int max) {
  const auto request = std::make_shared<SendSoliderRequestEvent>();
  request->SetRequestData(current, max);
  request->WhenRefused({this, [] {  // the player need not wait to ask again
                          // The base is looked up when the refusal arrives, not when the request
                          // is sent, because the player may have left the home scene in between.
                          // In that case there is no castle to reset and nothing happens.
                          const Ref<BuildSceneManager> base =
                              QELCamera::ActiveScene<BuildSceneManager>();
                          if (!base || !base->empireCastle()) return;
                          // Setting the time of the last request to 0 ends the wait, and the
                          // update after it lets the building's buttons show that.
                          base->empireCastle()->lastRequestTime(0);
                          base->UpdateBuildingOperate();
                        }});
  askInBackground(request);
}

void SnsGlobal::UpdateSoldierVal(int curVol, int totalVol) {
  askForListeners(requestWith<UpdateSoldierVolEvent>(curVol, totalVol));
}

// A negative resourceNum means the building cost something, a positive one that it gave something
// back. A resource that is neither gold nor food is still reported, with both amounts 0.
void SnsGlobal::BuildingDeal(int buildingId, int level, int resourceType, int resourceNum) {
  report(&SocketMessageCenter::SendBuildingDeal,
         deal<Ccmd20001>(buildingId, level, resourceType, resourceNum));
}

void SnsGlobal::SoldierDeal(int soldierId, int level, int resourceType, int resourceNum) {
  report(&SocketMessageCenter::SendSoldierDeal,
         deal<Ccmd20002>(soldierId, level, resourceType, resourceNum));
}

void SnsGlobal::ResearchDeal(int researchId, int level, int resourceType, int resourceNum) {
  report(&SocketMessageCenter::SendResearchDeal,
         deal<Ccmd20003>(researchId, level, resourceType, resourceNum));
}

// A battle can bring both resources at once, so this takes two amounts and no resource type. Signs
// are dropped, and the command itself stands for a gain.
void SnsGlobal::BattleLoot(int curGold, int curFood) {
  report(&SocketMessageCenter::SendBattleLoot,
         amounts<Ccmd20004>(std::abs(curGold), std::abs(curFood)));
}

void SnsGlobal::ShopGot(int resourceType, int resourceNum) {
  report(&SocketMessageCenter::SendShopGot,
         amounts<Ccmd20005>(goldOf(resourceType, resourceNum), foodOf(resourceType, resourceNum)));
}

void SnsGlobal::NoviceTaskGot(int achiId, int resourceType, int resourceNum) {
  const auto cmd = std::make_shared<Ccmd20006>();
  cmd->a_id = achiId;
  cmd->b_gold = goldOf(resourceType, resourceNum);
  cmd->c_food = foodOf(resourceType, resourceNum);
  report(&SocketMessageCenter::SendNoviceTaskGot, cmd);
}

void SnsGlobal::FindOpponentCost(int townLevel, int costGold) {
  const auto cmd = std::make_shared<Ccmd20007>();
  // A level beyond 16 bits throws here, before report is reached, so no half-filled command goes
  // out.
  cmd->a_townLevel = small(townLevel, "town level");
  cmd->b_gold = std::abs(costGold);
  report(&SocketMessageCenter::SendFindOpponentCost, cmd);
}

void SnsGlobal::DailyLoginReward(int day, int gold, int food) {
  const auto cmd = std::make_shared<Ccmd20008>();
  cmd->a_day = small(day, "day");
  cmd->b_gold = std::abs(gold);
  cmd->c_food = std::abs(food);
  report(&SocketMessageCenter::SendDailyLoginReward, cmd);
}

// This command has no field for a direction, unlike the deals above: collecting is a gain by its
// nature, and only the size of the amount is sent.
void SnsGlobal::ResourceCollect(int buildingId, int level, int resourceType, int resourceNum) {
  const auto cmd = std::make_shared<Ccmd20009>();
  cmd->a_id = buildingId;
  cmd->b_level = level;
  cmd->c_gold = goldOf(resourceType, resourceNum);
  cmd->d_food = foodOf(resourceType, resourceNum);
  report(&SocketMessageCenter::SendResourceCollect, cmd);
}

void SnsGlobal::RewardInMailGot(int resourceType, int resourceNum) {
  report(&SocketMessageCenter::SendRewardInMailGot,
         amounts<Ccmd20010>(goldOf(resourceType, resourceNum), foodOf(resourceType, resourceNum)));
}

// The cost goes out as a positive number, so -500 gold arrives as a_gold 500 and b_food 0. That it
// was spent follows from the command type alone.
void SnsGlobal::CreateEmpireCost(int resourceType, int resourceNum) {
  report(&SocketMessageCenter::SendCreateEmpireCost,
         amounts<Ccmd20011>(goldOf(resourceType, resourceNum), foodOf(resourceType, resourceNum)));
}
