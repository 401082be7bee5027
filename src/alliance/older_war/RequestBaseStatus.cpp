/*
 * Takes the server's replies about the war into the shared Data record and then has the war
 * window, or the card that asked, show it. Replies can lead to further requests: a war that was
 * started asks for its details, and details refused because the war has ended ask for the list of
 * opponents. The window shows its loading page meanwhile, and it is one of its fill methods that
 * takes it off again.
 */
#include "alliance/older_war/RequestBaseStatus.h"

#include "alliance/guild/GuildInfoData.h"
#include "alliance/older_war/EWarEvent.h"
#include "alliance/older_war/EmpireWarChoiceCardUI.h"
#include "alliance/older_war/EmpireWarUI.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/player/ServerResData.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/Reply.h"

namespace EWarEvent {

using State = Data::State;

namespace {

// Shared by three requests that each treat it differently: the opponent list is read as usual,
// StartWar sets the state to Idle, and BuyAttackChance sets it to Ready.
constexpr int notBegun = -7;

int whole(const JsonMap& map, const char* key) { return ZVSnsEvent::jsToInt(map.get(key)); }

// The window waits for an answer: it goes back to its page.
void stayOnStartPage(int code) {
  TellRefusal(code);
  if (EmpireWarUI* const window = EmpireWarUI::sInstance()) window->FillPageStartWar();
}

std::string word(const JsonMap& map, const char* key) {
  return ZVSnsEvent::jsEmptyToString(map.get(key));
}

// A missing list counts as empty, and entries that are not maps are passed over, so callers can
// hand in a reply's field unchecked.
template <class Read>
void forMaps(const std::shared_ptr<JsonList>& list, Read read) {
  if (!list) return;
  for (const JsonValue& value : *list) {
    if (const auto map = value.as<std::shared_ptr<JsonMap>>()) read(*map);
  }
}

std::shared_ptr<MemberInfo> memberOf(const JsonMap& map, bool fighting) {
  const auto member = std::make_shared<MemberInfo>();
  member->mRank = whole(map, "rank");
  member->mName = word(map, "name");
  member->mUid = word(map, "uid");
  // Before the fighting only rank, name and uid are read; stars and days keep their defaults.
  if (!fighting) return member;
  member->mAttackedStar = whole(map, "star");
  int day = 0;
  forMaps(map.get("status").as<std::shared_ptr<JsonList>>(), [&](const JsonMap& status) {
    // The position in the list is the day, starting at 0. It counts on even when On has no place
    // for that day, so later entries do not shift. The three values are set in the order of
    // MemberStatusInfo's fields.
    if (MemberStatusInfo* const attacks = member->On(day++)) {
      *attacks = {whole(status, "v"), whole(status, "s"), whole(status, "c")};
    }
  });
  return member;
}

}  // namespace

DESCRIBE(RequestBaseStatus, CommonSnsEvent) {}

RequestBaseStatus::RequestBaseStatus(EmpireWarChoiceCardUI* handler)
    : CommonSnsEvent("unionbattle.getUnionBattleBaseInfo"), mHandler(handler) {}

void RequestBaseStatus::response(int code) {
  const auto war = Data::sInstance();
  if (!war || !mHandler) return;
  if (code == 0) {
    SetBegun(*war);
    war->mOurStar = GetInteger("ourstar");
    war->mTheirStar = GetInteger("theirstar");
    war->mTheirName = GetString("theirname");
    war->mTheirUid = GetString("theiruid");
    war->mTheirBanner = GetInteger("theirbanner");
    return mHandler->OnResponseWarStarted();
  }
  if (!TakeRefusal(code, {-1, -2})) return;
  if (code == -2) return mHandler->OnResponseNoEmpire();
  // What is left is -1: there is no war yet. The shield time is stored before the card is told, so
  // that it can be read from the record.
  war->mShieldTime = GetInteger("shield");
  mHandler->OnResponseNotStart();
}

DESCRIBE(RequestChallengeEmpireList, CommonSnsEvent) {}

void RequestChallengeEmpireList::response(int code) {
  const auto war = Data::sInstance();
  if (!war) return;
  // notBegun brings the list as well, so it is read like a success.
  if (code != 0 && code != notBegun) {
    if (TakeRefusal(code, {-2, -3, -4, -5})) stayOnStartPage(code);
    return;
  }
  war->mOurLossAchievePoint = GetInteger("ourachieve");
  war->mOurLossStar = GetInteger("ourstar");
  war->mWarStartedDifftime = GetInteger("difftime");
  war->mChallengeEmpires.clear();
  forMaps(GetArrayList("unions"), [&](const JsonMap& map) {
    constexpr int offered = 2;
    // Further entries are passed over once two are held; the return ends only this entry's call,
    // not the response.
    if (std::ssize(war->mChallengeEmpires) == offered) return;
    const auto empire = std::make_shared<EmpireInfo>();
    empire->mRank = whole(map, "rank");
    empire->mAchievePoint = whole(map, "achieve");
    empire->mLossAchievePoint = whole(map, "robachieve");
    empire->mLossStar = whole(map, "robstar");
    empire->mName = word(map, "name");
    empire->mUid = word(map, "uid");
    empire->mBanner = whole(map, "banner");
    war->mChallengeEmpires.push_back(empire);
  });
  if (EmpireWarUI* const window = EmpireWarUI::sInstance()) window->FillPageStartWar();
}

DESCRIBE(StartWar, CommonSnsEvent) {}

StartWar::StartWar(const std::string& uid)
    : CommonSnsEvent("unionbattle.startUnionBattle"), mUid(uid) {
  SetJsonData("uid", uid);
}

void StartWar::response(int code) {
  const auto war = Data::sInstance();
  if (!war) return;
  if (code == 0) {
    war->mShieldTime = 0;
    // The opponent's name and banner come from the offer that was chosen, since the details asked
    // for next do not set them.
    for (const auto& enemy : war->mChallengeEmpires) {
      if (enemy->mUid != mUid) continue;
      war->mTheirUid = mUid;
      war->mTheirName = enemy->mName;
      war->mTheirBanner = enemy->mBanner;
    }
    war->CurrentState(State::Ready);
    Send<RequestDetailStatus>();
    return;
  }
  if (!TakeRefusal(code, {-2, -3, -5, -6, notBegun})) return;
  if (code == notBegun) {
    war->CurrentState(State::Idle);
    war->mEndTime = GetInteger("starttime");
  }
  stayOnStartPage(code);
}

DESCRIBE(RequestDetailStatus, CommonSnsEvent) {}

void RequestDetailStatus::response(int code) {
  constexpr int preparing = -100;
  const auto war = Data::sInstance();
  if (!war) return;
  if (code != 0 && code != preparing) {
    if (!TakeRefusal(code, {-1, -2})) return;
    if (code == -2) return stayOnStartPage(code);
    Send<RequestChallengeEmpireList>();  // it has ended: the next one can be declared
    return;
  }
  war->CurrentState(code == 0 ? State::War : State::Ready);
  war->mEndTime = GetInteger("endtime");
  // Only the fighting has days; while preparing, mDay keeps its value.
  if (code == 0) war->mDay = GetInteger("day");
  war->mMembers.clear();
  forMaps(GetArrayList("members"),
          [&](const JsonMap& map) { war->mMembers.push_back(memberOf(map, code == 0)); });
  // Stable, so members that compare as equal stay in the order the server sent.
  std::ranges::stable_sort(war->mMembers,
                           [](const auto& a, const auto& b) { return a->CompareTo(*b) < 0; });
  if (EmpireWarUI* const window = EmpireWarUI::sInstance()) window->FillPageStatistic();
}

DESCRIBE(BuyAttackChance, CommonSnsEvent) {}

BuyAttackChance::BuyAttackChance(const std::string& uid, int price)
    : CommonSnsEvent("unionbattle.buyChallenge"), mUid(uid) {
  SetJsonData("uid", uid);
  SetJsonData("price", price);
}

// The leader can still buy one, for what it costs since the member has bought his own.
static void tellWhyNotBought(int code, int boughtByLeader) {
  const bool costsMore = player().GuildInfo->Job == PlayerManager::cJobCaesar &&
                         boughtByLeader < Settings::kBuyAttackMaxCountCaeser;
  if (!costsMore) return TellRefusal(code);
  showTip(Conf::LangMappingKeys::GetString("IET_EMPIRECHALL_DONATEFAIL"));
}

void BuyAttackChance::response(int code) {
  constexpr int bought = -51, tooFewGems = -50;
  // The gems are brought up to date before the record is checked, since they belong to the player
  // and not to the war.
  if (code == 0 || code == tooFewGems) {
    player().InitGem(recordOf<ServerResData>(mResponseData)->gem);
  }
  const auto war = Data::sInstance();
  if (!war) return;
  if (code != 0 && code != bought) {
    if (!TakeRefusal(code, {-1, -2, -5, notBegun, tooFewGems})) return;
    if (code == notBegun) war->CurrentState(State::Ready);
    return TellRefusal(code);
  }
  // An attack bought already is no reason to stop: the reply carries the present counts, which are
  // stored and shown as after a purchase.
  if (code == bought) tellWhyNotBought(code, GetInteger("caeserbought"));
  // The day is stored first, because the counts go to the member's entry for that day.
  war->mDay = GetInteger("day");
  const auto member = war->SearchMember(mUid);
  MemberStatusInfo* const attacks = member ? member->On(war->mDay) : nullptr;
  if (!attacks) return;
  attacks->mBoughtAttackCountSelf = GetInteger("selfbought");
  attacks->mBoughtAttackCountCaeser = GetInteger("caeserbought");
  if (EmpireWarUI* const window = EmpireWarUI::sInstance()) window->FillPageStatistic();
}

}  // namespace EWarEvent
