// The TCP link to the game server: chat, notices, payments, and reports of every change of gold and
// food. It logs in, keeps its heartbeat and connects again by itself. Commands go to whoever has
// asked for them, else to what OnCommand.h tells of.
#pragma once

#include "engine/object/Component.h"
#include "net/commands/Ccmd20000.h"
#include "net/link/RefDefs.h"

class RefSocket;
class Routine;
namespace protocol::c2s {
struct Ccmd10000;
struct Ccmd11000;
struct Ccmd11010;
struct Ccmd11100;
struct Ccmd11110;
struct Ccmd30001;
struct Ccmd30020;
}  // namespace protocol::c2s
namespace protocol::s2c {
struct ServerList;
}  // namespace protocol::s2c

struct SocketMessageCenter_NetErrData {
  float heartBeat = 30, timeOut = 15;  // seconds
  int retryTimes = 3;                  // misses until the link counts as lost
  DESCRIBED(SocketMessageCenter_NetErrData)
};

struct SocketMessageCenter_NetErrConf {
  std::string jsonNetErr;  // a gameplay setting

  const SocketMessageCenter_NetErrData& Data();

 private:
  std::optional<SocketMessageCenter_NetErrData> mJsonData;
  DESCRIBED(SocketMessageCenter_NetErrConf)
};

class SocketMessageCenter : public Component {
 public:
  using NetErrConf = SocketMessageCenter_NetErrConf;
  using NetErrData = SocketMessageCenter_NetErrData;
  using ScmdAction = Delegate<void(const std::shared_ptr<ZVMessage>& command)>;

  enum class SK_STATUS : int {
    None = 0,
    request = 1,
    getServer = 2,
    gameReady = 3,
    WaitConnected = 4,
    gameConnected = 5,
    normal = 6,
    error = 7,
    retry = 8,
    WaitingForReconnecting = 9,
    reconnected = 10,
    offline = 11,
    disconnect = 12,
    NetworkUnreachable = 13
  };

  // Reasons for the end of a session.
  static constexpr int SOCKET_ERROR = 40000;
  static constexpr int SERVER_CLOSE = 9001;
  static constexpr int SSO_ERROR = 8001;
  static constexpr int TIME_ACCESS_PROTECT = 65535;
  static constexpr int SOCKET_ERRTIMEOUT = 90000;
  static constexpr int SOCKET_ERRLOSTCONNECT = 90001;
  static constexpr int DATA_CHECKERROR = -10000;
  // Codes in replies about blessings.
  static constexpr int BLESSING_NOT_OPEN = -30001;
  static constexpr int BAG_IS_FULL = -30002;
  static constexpr int ITEM_CODE_NOT_EXIST = -30003;
  static constexpr int GUID_NOT_EXIST = -30004;
  static constexpr int NO_ENOUTH_RES = -30005;
  static constexpr int ADVANCE_IS_OPEN = -30006;
  static constexpr int QUALITY_1_CAN_NOT_TO_BAG = -30007;
  static constexpr int PLACE_NOT_EXIST = -30008;
  static constexpr int TARGET_OBJECT_POSITON_HAVE_BLESS_ITEM = -30009;
  static constexpr int VIP_TIME_NO_ENOUGH = -30010;
  static constexpr int VIP_LEVEL_NO_ENOUGH = -30011;
  static constexpr int HAVE_ANY_ITEM_IN_BAG = -30012;
  static constexpr int TARGET_OBJECT_HAVE_SOME_TYPE = -30013;
  static constexpr int BAG_POSITION_IS_NOT_FREE = -30014;
  static constexpr int POSITION_NOT_EXIST = -30015;
  static constexpr int POSITION_DUPLICATE = -30016;
  static constexpr int MAX_TARGET_LEVEL = -30017;
  // Codes in replies about the player's look and name.
  static constexpr int CAN_NOT_SET_AVATAR = -39001;
  static constexpr int CAN_NOT_SET_FRAME = -39002;
  static constexpr int CAN_NOT_SET_TITLE = -39003;
  static constexpr int CHANGE_NAME_REPEAT = -39004;
  static constexpr int CHANGE_NAME_GEM_NO_ENOUGH = -39101;

  static Ref<SocketMessageCenter> instance();

  bool ShowSocket = false;  // the link's state on the screen

  void CreateRequestSocket(const std::string& id, const std::string& name);  // of the player
  void clearSocket();
  void Destory();
  void SetDisconnect();
  void SetReconnect();
  bool CheckSocketStatus();
  const std::shared_ptr<RefSocket>& GameSocket() const { return mGameSocket; }

  // The first action of a command stays until it is removed.
  void RegisterScmd(int id, const ScmdAction& action);
  void RemoveScmd(int id);
  void GameDataLoaded();
  // What the game server has sent.
  bool chatReceivedArguments(const std::shared_ptr<ZVMessage>& command, ZVChat::ASocket* socket);

  void SendLogin(const protocol::c2s::Ccmd10000& cmd);
  void SendReconnect();
  void SendJoinGuild();
  void SendJoinGuild(const protocol::c2s::Ccmd11010& cmd);
  void SendJoinGuild(const protocol::c2s::Ccmd11000& cmd);
  bool SendChatMessage(const protocol::c2s::Ccmd11100& cmd);
  void SendRequestArmy(const protocol::c2s::Ccmd11110& cmd);
  void SendWorldChat(const protocol::c2s::Ccmd30020& cmd);
  bool sendGlobalMessage(const protocol::c2s::Ccmd30001& cmd);
  void sendLevelUp();
  void SendKickUser();

  // Changes of gold and food wait here while the server has not answered the last list of them.
  void SendBuildingDeal(const std::shared_ptr<protocol::c2s::Ccmd20001>& cmd);
  void SendSoldierDeal(const std::shared_ptr<protocol::c2s::Ccmd20002>& cmd);
  void SendResearchDeal(const std::shared_ptr<protocol::c2s::Ccmd20003>& cmd);
  void SendBattleLoot(const std::shared_ptr<protocol::c2s::Ccmd20004>& cmd);
  void SendShopGot(const std::shared_ptr<protocol::c2s::Ccmd20005>& cmd);
  void SendNoviceTaskGot(const std::shared_ptr<protocol::c2s::Ccmd20006>& cmd);
  void SendFindOpponentCost(const std::shared_ptr<protocol::c2s::Ccmd20007>& cmd);
  void SendDailyLoginReward(const std::shared_ptr<protocol::c2s::Ccmd20008>& cmd);
  void SendResourceCollect(const std::shared_ptr<protocol::c2s::Ccmd20009>& cmd);
  void SendRewardInMailGot(const std::shared_ptr<protocol::c2s::Ccmd20010>& cmd);
  void SendCreateEmpireCost(const std::shared_ptr<protocol::c2s::Ccmd20011>& cmd);
  void SendCheckCmdToStack(const std::shared_ptr<ZVMessage>& cmd);
  void SendCheckCmdList();

  void onWake() override;
  void onDestroy() override;
  void onFrame() override;

 private:
  static constexpr int ChatLine = 30010;
  static constexpr double MAX_PRE_TIME = -10;     // no heartbeat is unanswered
  static constexpr double MaxReconnectTime = 10;  // seconds for an attempt to connect
  static constexpr double MinRetryInterval = 1;
  static constexpr double MaxDiscntTime = 31;

  // False while no connection stands: nothing is sent then.
  bool Send(const ZVMessage& command);
  bool SendTalk(const ZVMessage& cmd, const std::string& log);  // puts the heartbeat off
  bool Say(const ZVMessage& cmd, const std::string& log);       // tells when there is no link

  void RegisterCommands();
  void CreateGameSocket(const RefDefs::DlgConnected& onConnected);
  bool chatConnected(ZVChat::ASocket* socket);
  bool ReconnectConnected(ZVChat::ASocket* socket);
  void chatException(const SocketError& error, ZVChat::ASocket* socket);
  Routine AsyncRetry();
  void UpdateFirstConnect();
  void UpdateNormal();
  void UpdateReconnect();
  void Retry();
  void PrintErrors();
  const NetErrData& Settings();
  void Heartbeat();
  bool CheckTimeout();
  void DrawState();
  void ResumeCheckList();
  void NeedRelogin(bool result);

  void SetGameServer(const Array<protocol::s2c::ServerList>& servers);
  struct OwnCommands;

  SK_STATUS mStatus = SK_STATUS::None;
  std::shared_ptr<RefSocket> mGameSocket;
  std::string playerID, playerName;
  bool isLogin = false;
  double mStartConnectTime = 0, mLastSendTime = 0;
  double mLastRecvSocketTime = MAX_PRE_TIME;  // of the heartbeat that is unanswered
  int mRetryTimes = 0;
  double mBeginReconnectTime = -MinRetryInterval, mBeginDiscntTime = 0;
  std::shared_ptr<NetErrConf> mNetCfg;
  std::string skStateStr;
  protocol::c2s::Ccmd20000 checkListCmd;
  int lastCheckGold = 0, lastCheckFood = 0;  // when the last list was sent
  bool canSendCheckCmdList = true;
  Dictionary<int, ScmdAction> mSocketDict;
  std::vector<std::shared_ptr<ZVMessage>> mUnheard;  // until the chat has its histories
  DESCRIBED(SocketMessageCenter)
};
