// What this client knows of the older war between two alliances, which lasts three days: its state,
// the two sides, the members with their attacks. It exists while the attack menu does; only replies
// change it.
#pragma once

namespace EWarEvent {

struct Settings {
  // Gems.
  static constexpr int kBuyAttackCountDiamondsSelf = 20;
  static constexpr int kBuyAttackCountDiamondsCaeser = 50;  // when the leader pays for a member
  static constexpr int kBuyChangeOpponentDiamond = 50;
  // Attacks of a member on each day.
  static constexpr int kBuyAttackMaxCountSelf = 1;
  static constexpr int kBuyAttackMaxCountCaeser = 2;
  static constexpr int kDefaultAttackCount = 2;
  DESCRIBED(Settings)
};

// An alliance that can be challenged.
struct EmpireInfo {
  int mRank = 0;
  int mAchievePoint = 0;
  int mLossAchievePoint = 0, mLossStar = 0;  // what can be taken from it
  std::string mName, mUid;
  int mBanner = 0;
  DESCRIBED(EmpireInfo)
};

// A member's attacks on one day.
struct MemberStatusInfo {
  int mAttackCount = 0;
  int mBoughtAttackCountSelf = 0, mBoughtAttackCountCaeser = 0;

  int MaxAttackCount() const {
    return mBoughtAttackCountSelf + mBoughtAttackCountCaeser + Settings::kDefaultAttackCount;
  }
  DESCRIBED(MemberStatusInfo)
};

struct MemberInfo {
  int mRank = 0;
  std::string mName, mUid;
  Array<MemberStatusInfo> mAttackStatus = Array<MemberStatusInfo>(3);  // by day
  int mAttackedStar = 0;

  int CompareTo(const MemberInfo& other) const;  // the player comes first, the others by rank
  const MemberStatusInfo* On(int day) const;     // none when there is no such day
  MemberStatusInfo* On(int day) {
    return const_cast<MemberStatusInfo*>(std::as_const(*this).On(day));
  }
  DESCRIBED(MemberInfo)
};

struct Data {
  enum class State : int { NoEmpire = 0, Idle = 1, Ready = 2, War = 3 };

  static constexpr int kMe = 0;  // the player's place among the members

  int mShieldTime = 0;  // server time at which the alliance can be challenged again
  int mOurStar = 0, mTheirStar = 0;
  std::string mTheirName, mTheirUid;
  int mTheirBanner = 0;
  int mOurLossAchievePoint = 0, mOurLossStar = 0;  // what can be lost
  int mWarStartedDifftime = 0;                     // below 0: a war can be started
  std::vector<std::shared_ptr<EmpireInfo>> mChallengeEmpires;
  int mEndTime = 0;  // of this state, server time
  int mDay = 0;      // 0 to 2
  std::vector<std::shared_ptr<MemberInfo>> mMembers;
  // The running battle.
  std::string mOpponentUid, mBattleId;
  int mStarMultiple = 0;

  static const std::shared_ptr<Data>& sInstance();  // none without the attack menu
  static void sInstance(const std::shared_ptr<Data>& data);

  State CurrentState() const { return mEmpireWarState; }
  void CurrentState(State state);
  bool IsDirty() const { return mIsDirty; }  // the state has changed at some time
  std::shared_ptr<MemberInfo> SearchMember(const std::string& uid) const;
  std::shared_ptr<MemberInfo> Me() const;  // the player, if he is in the war

 private:
  State mEmpireWarState = State::NoEmpire;
  bool mIsDirty = false;
  DESCRIBED(Data)
};

// In the words of this war: its codes mean something else elsewhere.
void TellRefusal(int code);

// Takes over what a refusal says of the war. False when the request does not know that code: the
// session begins anew then.
bool TakeRefusal(int code, std::initializer_list<int> known);
void SetBegun(Data& war);  // by this member or another one

}  // namespace EWarEvent
