// The player's alliance as the server knows it. All requests about alliances and their lists go out
// here, one at a time; what is answered changes the player's record and the lists of PlayerManager,
// and open screens are told which operation has ended. It also says what follows when the player
// joins or leaves an alliance. It lives across scenes.
#pragma once

#include "core/json/JsonValue.h"
#include "engine/object/Component.h"
#include "game/player/Resource.h"

class ZVSnsEvent;
struct GetRoleVatEvent_ServerGuildData;
struct GuildDetailData;
struct GuildInfoData;
struct PlayerData;
struct QELMailData;

enum class GuildOperate : int {
  GetGuildList = 0,
  GetGuildMemberList = 1,
  JoinGuild = 2,
  LeaveGuild = 3,
  CreateGuild = 4,
  DismissGuild = 5,  // not sent, as FindGuild
  SetGuildInfo = 6,
  FindGuild = 7,
  KickNumber = 8,
  UpdateMemberJob = 9,
  SearchGuild = 10,
  GetPlayerList = 11,  // any list of players
  GetCanJoinGuildList = 12,
  GetInvitePlayerList = 13,
  GetTopEmpiresAwardsDetail = 14,
  GetStarPrice = 15,
  BuyStar = 16
};

class GuildManager : public Component {
 public:
  static constexpr int MAX_NUM = 20;  // rows of a list

  static Ref<GuildManager> instance();

  Event<GuildOperate> guildOperateCompleteDelegate;
  Event<> listRefused;  // it can be asked for again at once
  // What the missing stars of the next level cost.
  Resource buyStarRes = RESOURCE_Diamond;
  int buyStarPrice = 0;

  // Each is refused with false while another one waits for its reply.
  bool GetGuildList();
  bool GetPlayerList();
  bool GetWorldList();
  bool GetCaesarList();
  bool GetCanJoinGuildList();
  bool CreateGuild(const std::string& GuildName, const std::string& Description, int BannerId,
                   int RequirementId, const Action& created = nullptr);
  bool LeaveGuild();
  bool JoinGuild(const std::string& GuildID);
  bool KickMember(const std::string& uid);
  bool GetGuildMembers(const std::string& guildID);
  bool SearchGuild(const std::string& name, int limit);
  bool UpdateMemberJob(const std::string& uid, int job);
  bool SetGuildInfo(const std::string& description, int requirementId, int bannerId);
  bool GetInvitePlayerList(int limit);
  bool GetStarPrice(int starNum);
  bool BuyStar(int starNum);
  bool InvitePlayer(const std::string& targetID);
  static void StarsWon(int byPlayer);  // in challenges, all that he has brought his alliance

  void ReadMail(const std::string& mailID);
  void ReadMail(const std::vector<std::string>& mailIDList);
  void ReadGiftMail(const std::string& mailID);
  void RemoveSingleMail(const std::shared_ptr<QELMailData>& mail);
  void RemoveAllInviteUnionMail();
  void RemoveMailInList(const std::string& mailID);

  // A player, or the opponent of a battle or visit, is in an alliance or in none.
  void SetGuildInfo(PlayerData& player, const std::shared_ptr<JsonMap>& map);
  void SetGuildInfo(PlayerData& player, const GetRoleVatEvent_ServerGuildData& record);
  void ClearGuildInfo(PlayerData& player);
  static void SetGuildInfoVat(GuildInfoData& info, const GetRoleVatEvent_ServerGuildData& record);
  static std::shared_ptr<GuildInfoData> NewGuildInfo(const std::string& json);
  static std::shared_ptr<GuildInfoData> NewGuildInfo(const std::shared_ptr<JsonMap>& map);
  void UpdateGuildInfo();         // tells the chat
  static void ShowInOlderChat();  // the name and the level
  void CheckChatUIStatus();

  void onWake() override;
  void onSceneLoaded(const std::string& name) override;

 private:
  // The player goes on while a list comes: another one is only asked for after it. He waits for
  // everything else, which a list that is slow to come does not hold up. The functions also hear of
  // refusals.
  template <class Request, class Function>
  bool AskForList(const std::shared_ptr<Request>& list, Function answered);
  template <class Request>
  bool FillList(const std::shared_ptr<Request>& list, GuildOperate operation);
  template <class Request, class Function>
  bool Ask(const std::shared_ptr<Request>& request, Function answered);
  void Enter(const std::shared_ptr<JsonMap>& reply, GuildOperate operation);
  void Leave();
  static void TakeOwn(const GuildDetailData& told, const JsonValue& banner);
  static void ShowBanner();  // on the castle
  void ResetChallengeCounts();

  std::weak_ptr<ZVSnsEvent> mAsked;  // the last one
  DESCRIBED(GuildManager)
};
