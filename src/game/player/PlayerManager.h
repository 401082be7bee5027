// Where everybody finds the player, the opponent and the lists that the server sends: leaderboards,
// alliances, battle logs, mails, achievements, news. It only holds them; the screens that show a
// list also ask for it.
#pragma once

#include "core/json/JsonValue.h"
#include "engine/object/Component.h"
#include "game/player/Resource.h"

class BattleData;
struct Announcement;
struct BattleLogData;
struct FastBattleLogData;
struct FeedbackData;
struct GuildDetailData;
struct GuildJoinData;
struct GuildRankData;
struct InvitePlayerData;
struct LadderConfgData;
struct PlayerData;
struct PlayerRankData;
struct QELAchievementData;
struct QELMailData;
struct SinglePlayData;
struct UpwardsStateData;
namespace Conf {
struct QELItemConf;
}
namespace SnsWonder {
struct GetWonderDataEvent_ServerWonderData;
}

struct VipShipData {
  int vipShop = 0;  // above 0 the ship lies in the harbour
  DESCRIBED(VipShipData)
};

class PlayerManager : public Component {
 public:
  template <class T>
  using List = std::vector<std::shared_ptr<T>>;
  using Achievements = Dictionary<int, std::shared_ptr<QELAchievementData>>;  // by their id

  // What a member is in the alliance.
  static constexpr int cJobNone = 0, cJobMember = 1, cJobElder = 2, cJobPraetor = 3, cJobCaesar = 4,
                       cJobGoddess = 100;
  static constexpr int cMaxCaesarCount = 1, cMaxElderCount = 7, cMaxPraetorCount = 2,
                       cMaxGoddessCount = 1, cMaxKnightCount = 10;
  // Who may join it: everybody, who is invited, nobody, or who has so many points.
  static constexpr int cJoinReqAnyone = -1, cJoinReqInvite = -2, cJoinReqClosed = 0;
  static constexpr int cJoinReqEP1000 = 10, cJoinReqEP1500 = 15, cJoinReqEP2000 = 20,
                       cJoinReqEP3000 = 30;

  static Ref<PlayerManager> instance();  // none without a log line

  // Never none. The player is replaced by a new session, the opponent as Opponent.h tells.
  std::shared_ptr<PlayerData> Player, Opponent;
  std::shared_ptr<BattleData> battleData;
  List<PlayerRankData> playerRank, worldRank, caesarRank;
  List<GuildRankData> guildRank;
  std::shared_ptr<GuildDetailData> guildDetail;
  List<GuildJoinData> guildJoin, guildSearch;
  List<FastBattleLogData> fastBattleLog;
  List<BattleLogData> battleLog;
  List<QELMailData> mails;
  Achievements achievements, recAchievements;
  int curRecAchieveIndex = 0;                      // the recommended one whose turn it is
  std::shared_ptr<List<Conf::QELItemConf>> items;  // the list of the table itself
  List<Announcement> announcemnets;
  List<InvitePlayerData> invitePlayers;
  std::shared_ptr<SinglePlayData> singleData;
  List<FeedbackData> feedbackDataList;
  // When leaderboards pay out, -1 while that is not known.
  int EmpireRankAwardTime = -1, PlayerRankAwardTime = -1, CaesarRankAwardTime = -1,
      PetRankAwardTime = -1;
  int CaesarReqiredPoint = 3000;
  int curPlayerRank = 0;
  std::shared_ptr<LadderConfgData> mLadderCfg;
  std::shared_ptr<UpwardsStateData> mLadderUpdate;
  std::shared_ptr<SnsWonder::GetWonderDataEvent_ServerWonderData> WonderData;  // in wonder mode

  PlayerManager();
  void onWake() override;
  void Init();  // once the game's data are loaded
  void InitItems();
  void InitAchievements();

  // Progress in recommended achievements, which is uploaded at once.
  void UpdateRecAchievements(const std::vector<int>& ids, bool recordWhenDoIt);  // in their order
  void UpdateRecAchievements(const std::vector<int>& ids, int level);
  void UpdateRecAchievements(const std::vector<int>& ids, const std::vector<int>& requireLevels,
                             int objectID);  // the number of such buildings

  void SetItemData(const std::shared_ptr<Conf::QELItemConf>& item);
  std::shared_ptr<Conf::QELItemConf> GetItemData(int objectID) const;

  // Unread ones.
  int CheckBattleLogTipsCount() const;
  int CheckMailTipsCount() const;
  int CheckNewsCount() const;
  int CheckAllLogTipsCount() const;  // mails and battle logs

  // What the channel answered to the login. Scripts, logs and stores never see it.
  const std::string& sdk_login_msg() const { return sdk_login_msg_; }
  void sdk_login_msg(const std::string& message) { sdk_login_msg_ = message; }

  Resource GetArmyTrainResource(int avatarId, int level) const;

  // Factors of the loot.
  float RobGoldRate() const { return mGoldRate; }
  void RobGoldRate(float rate) { mGoldRate = rate; }
  float RobFoodRate() const { return mFoodRate; }
  void RobFoodRate(float rate) { mFoodRate = rate; }

  bool IsVipShipOnline() const { return mShipData && mShipData->vipShop > 0; }
  void SetVipShops(const std::shared_ptr<JsonMap>& map);
  void SetVipShops(int vipShop);  // tells the player when it arrives

  // The guide to the dungeon, shown once for each account.
  int TutDungeon() const { return mTutDungeon; }
  void TutDungeon(int state) { mTutDungeon = state; }
  void CheckTutDungeon();

 private:
  std::string sdk_login_msg_;
  float mGoldRate = 1, mFoodRate = 1;
  std::shared_ptr<VipShipData> mShipData;
  int mTutDungeon = 0;  // 0: not yet known, -1: due, 1: done
  DESCRIBED(PlayerManager)
};
