/*
 * Keeps the one shared record of the older war and turns refusal codes into changes of its state.
 * Request handlers pass TakeRefusal the codes they expect; a known code may move the state, an
 * unknown one leads to a session reset. State changes go through CurrentState, which also marks
 * the record dirty.
 */
#include "alliance/older_war/EWarEvent.h"

#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/AskBackend.h"
#include "net/session/SnsGlobal.h"

namespace EWarEvent {

DESCRIBE(Settings) {}

DESCRIBE(EmpireInfo) {
  FIELDS(mRank, mAchievePoint, mLossAchievePoint, mLossStar, mName, mUid, mBanner);
}

DESCRIBE(MemberStatusInfo) {
  FIELDS(mAttackCount, mBoughtAttackCountSelf, mBoughtAttackCountCaeser);
}

DESCRIBE(MemberInfo) { FIELDS(mRank, mName, mUid, mAttackStatus, mAttackedStar); }

int MemberInfo::CompareTo(const MemberInfo& other) const {
  const std::string& me = player().GUID;
  // Decides only when exactly one of the two is the player. Otherwise rank counts: 3 against 5
  // gives 0 - 1 = -1, so the smaller rank comes first.
  if ((mUid == me) != (other.mUid == me)) return mUid == me ? -1 : 1;
  return (mRank > other.mRank) - (mRank < other.mRank);
}

const MemberStatusInfo* MemberInfo::On(int day) const {
  return day >= 0 && day < mAttackStatus.size() ? &mAttackStatus[day] : nullptr;
}

DESCRIBE(Data) {
  FIELDS(mShieldTime, mOurStar, mTheirStar, mTheirName, mTheirUid, mTheirBanner,
         mOurLossAchievePoint, mOurLossStar, mWarStartedDifftime, mChallengeEmpires, mEndTime, mDay,
         mMembers, mOpponentUid, mBattleId, mStarMultiple);
}

static Static<std::shared_ptr<Data>> record;

const std::shared_ptr<Data>& Data::sInstance() { return *record; }

// Passing null drops the record here, but a handler that copied the pointer keeps its object until
// it is done.
void Data::sInstance(const std::shared_ptr<Data>& data) { *record = data; }

void Data::CurrentState(State state) {
  // Setting the same state again does not mark the record.
  if (std::exchange(mEmpireWarState, state) != state) mIsDirty = true;
}

std::shared_ptr<MemberInfo> Data::SearchMember(const std::string& uid) const {
  // The projection reads through each pointer, so mMembers must hold no null entries.
  const auto found = std::ranges::find(mMembers, uid, &MemberInfo::mUid);
  return found == mMembers.end() ? nullptr : *found;
}

std::shared_ptr<MemberInfo> Data::Me() const { return SearchMember(player().GUID); }

void TellRefusal(int code) {
  // Code -8 looks up "EWAR_Refused_8". Widening before the minus keeps the smallest int from
  // overflowing.
  tellRefusal(Conf::LangMappingKeys::GetString(fmt::format("EWAR_Refused_{}", -std::int64_t(code))),
              code);
}

bool TakeRefusal(int code, std::initializer_list<int> known) {
  if (std::ranges::count(known, code) == 0) {
    SnsGlobal::instance()->MessageNeedReset(code, code);
    return false;
  }
  // The record may be gone; a known code still returns true then.
  const auto war = Data::sInstance();
  if (war && code == -1) war->CurrentState(Data::State::Idle);
  if (war && code == -2) war->CurrentState(Data::State::NoEmpire);
  if (war && code == -3) SetBegun(*war);
  return true;
}

void SetBegun(Data& war) {
  // A war already being fought must not fall back to Ready.
  if (war.CurrentState() != Data::State::War) war.CurrentState(Data::State::Ready);
}

DESCRIBE_ENUM(Data::State) { MEMBERS(NoEmpire, Idle, Ready, War); }

}  // namespace EWarEvent
