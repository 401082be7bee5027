/*
 * Describes the EWarEvent records: the war as a whole, the empires, the members and their attack
 * status. Data is the hub, listing the members, the challenge empires and the stars of both sides,
 * and it has a pair of sInstance overloads, one to read and one to set.
 */
#include "alliance/EWarEvent.h"

namespace EWarEvent {

DESCRIBE(Settings) {}

DESCRIBE(EmpireInfo) {
  FIELDS(mRank, mAchievePoint, mLossAchievePoint, mLossStar, mName, mUid, mBanner);
}

DESCRIBE(MemberStatusInfo) {
  FIELDS(mAttackCount, mBoughtAttackCountSelf, mBoughtAttackCountCaeser);
}

DESCRIBE(MemberInfo) { FIELDS(mRank, mName, mUid, mAttackStatus, mAttackedStar); }

int MemberInfo::CompareTo(const MemberInfo& /*other*/) const { NOT_BUILT(); }

DESCRIBE(Data) {
  FIELDS(mShieldTime, mOurStar, mTheirStar, mTheirName, mTheirUid, mTheirBanner,
         mOurLossAchievePoint, mOurLossStar, mWarStartedDifftime, mChallengeEmpires, mEndTime, mDay,
         mMembers, mOpponentUid, mBattleId, mStarMultiple);
}

// The result is a reference, not an owning copy, so copy the shared_ptr if the Data must stay
// alive after the instance is replaced.
const std::shared_ptr<Data>& Data::sInstance() { NOT_BUILT(); }

void Data::sInstance(const std::shared_ptr<Data>& /*data*/) { NOT_BUILT(); }

void Data::CurrentState(State /*state*/) { NOT_BUILT(); }

std::shared_ptr<MemberInfo> Data::SearchMember(const std::string& /*uid*/) const { NOT_BUILT(); }

DESCRIBE_ENUM(Data::State) { MEMBERS(NoEmpire, Idle, Ready, War); }

}  // namespace EWarEvent
