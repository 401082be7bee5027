// The network side of the game scene: it turns a switch of the game mode into the requests that
// fetch the new mode's data, uploads the player's state, keeps the clocks of a battle and reads the
// replies that belong to no screen. One switch at a time: `isLock` is set meanwhile.
#pragma once

#include "core/json/JsonValue.h"
#include "engine/object/Component.h"
#include "game/scenes/GameMode.h"

class AttackAppointPlayerEvent;
class ChangeStatusEvent;
class GetFastBattleLogEvent;
class GetNewsByLangEvent;
class Routine;
class SearchOpponentEvent;
class SendSoldierEvent;
class ZVSnsEvent;
struct HeroData;
struct LevelSaveData_Challenge;
struct ObjectData;
struct SendUnionRedPacketEvent_RedPacketSendData;
struct ServerResData;
namespace Conf {
struct AccelerateData;
struct ChallengeConf;
struct PetDungeonConf;
}  // namespace Conf
namespace Inv {
struct Item;
}

enum class SnsGameManager_BattleType : int {
  NormalBattle = 0,   // against an opponent that the server finds
  AppointBattle = 1,  // against a chosen player: revenge
  LocalBattle = 2,    // a stage of the single-player levels
  WorldWar = 3,
  EmpireWar = 4,  // the older alliance war
  Challenge = 5,
  NewUnionBattle = 6,  // the alliance war by calendar
  PetBattle = 7,       // the pet dungeon
  PetPvp = 8,
  Championship = 9
};

struct SnsGameManager_SeaWaveConf {
  int has_sea_wave = -1;  // at least 1: the sea can be heard
  DESCRIBED(SnsGameManager_SeaWaveConf)
};

class SnsGameManager : public Component {
 public:
  using BattleType = SnsGameManager_BattleType;
  using SeaWaveConf = SnsGameManager_SeaWaveConf;
  enum class PopSk : int { News = 0, FastLog = 1, Arch = 2 };

  using ChangeModeCompleteDelegate = Delegate<void(GameMode mode)>;
  using OnSendSoldierComplete = Delegate<void(bool ok)>;
  using OnGemCheckComplete = Action;
  using SearchOpponentComplete = Event<>;
  using RealBattleStart = Event<>;
  using RealBattleTimeEnd = Event<>;

  static Ref<SnsGameManager> instance();

  BattleType battleType = BattleType::NormalBattle;  // of the current or next battle
  bool isWorldBattle = false;
  std::shared_ptr<LevelSaveData_Challenge> challenge;  // the chosen stage of a local battle
  std::shared_ptr<Conf::ChallengeConf> nChallengeCfg;
  std::shared_ptr<Conf::PetDungeonConf> nPetDungeonCfg;

  ChangeModeCompleteDelegate changeModeCompleteDelegate;
  SearchOpponentComplete searchOpponentComplete;  // the opponent's base is ready
  RealBattleStart realBattleStart;                // the viewing phase is over
  RealBattleTimeEnd realBattleTimeEnd;            // may be called again and again
  OnSendSoldierComplete onSendSoldierComplete;
  OnGemCheckComplete onGemCheckComplete;  // the server has confirmed that gems were spent

  bool isLock = false;
  std::vector<PopSk> popUis;  // windows that wait their turn after the start
  bool NeedNews = false, NeedFastBattleLog = false;
  bool HasCheckedAnnounce = false, HasCheckedFastLog = false;
  bool IsLoadDataComplete = false;    // the requests after the start are through
  bool NeedUploadBattleData = false;  // with the next frame

  float BuildSendInterval = 15, BattleSendInterval = 15;  // seconds between two uploads
  float BattleViewTime = 5, BattleTime = 30;              // seconds
  int WaitStartTime = 0, BattleStartTime = 0;             // server time; 0 when not begun
  bool BattleViewMode = true;
  bool isBattleRealyStart = false;
  bool isBattleRealyEnd = true;
  std::string MessageID;  // of the chat message that asks for the troops being sent

  GameMode ToMode() const { return toMode; }
  bool IsRealBattle() const { return isBattleRealyStart; }
  bool IsEmpireChallenge() const;  // a local battle for the alliance
  float LeftCmdTime() const { return BuildSendInterval - deltaTime; }
  // A name that the server made up: the player has not chosen one yet.
  static bool CheckEmptyNameFormat(const std::string& name);

  // Game modes.
  void StartSnsGameManager();
  void ChangeGameMode(GameMode mode);
  void GoToBuildMode();
  void GoToFriendMode();
  void VisitFriend();
  void GoToWonderMode(const std::string& muid);
  void VisitWonder();
  void ReadyForWonder(const JsonMap& buildData, GameMode gmode);

  // Uploads.
  void BindAllSendData();  // all changes of the player's state, now
  void UseGemCheck();      // the same after gems were spent
  void NeedSaveMapData();  // with the next frame of the home base
  // Claims what finished missions bring: the first runs when the player has it.
  void SendMissionData(const Action& dlg, const Action& refused = {});
  void SendMissionDataOnly();
  void SaveMapDataImmediate(bool isPlayer);
  void SaveCastleImmediate();  // its troops, also in a battle
  void QuitSave(bool offline);

  // Battles.
  void GoToBattleMode();
  void AutoMatchGame(bool isWorldBattle);
  void GetOpponentOrNpcRoleData();
  void GetOpponentMapData();
  void ReadyForBattle(const JsonMap& buildData, GameMode gmode);
  void ReadyForChallenge(const JsonMap& buildData);
  void ReadyForUnionBattle(const std::vector<std::shared_ptr<ObjectData>>& blds);
  void ReadyForChampionshipBattle(const std::vector<std::shared_ptr<ObjectData>>& blds);
  void ReadyForEWarView(const std::vector<std::shared_ptr<ObjectData>>& blds);
  void StartRealyBattle();
  float GetWaitCountDownTime() const;
  float GetBattleCountDownTime() const;
  bool CheckUnPauseBattleNeedReset() const;
  void SaveBattleMap();
  void SaveBattleDataImmediate();
  void SearchNextOpponet();
  void OnOpponentLeft(ChangeStatusEvent& answered);  // the server takes him for free again
  void GiveBackSearch();                             // its price, when it brings nobody
  void EndBattle(int star, int overallDamageRatio);
  void EndBattle();
  void GetBattleLog(const std::string& battleID);
  void StartReplay();
  void AttackPlayerWithID(const std::string& uid, const std::string& battleID, bool isWorldBattle);
  void OnErrorGameStatus(bool ret);
  void OnNoOpponentFind(bool ret);
  void SendBattleDatas();
  void SetSingleLevelData(int /*star*/) {}

  // Requests for the screens of the home base.
  void GetNewsByLang();
  void GetFastBattleLogs();
  void GetBattleIds();
  void GetBattleResult(const std::vector<std::string>& battleIDList);
  void GetAllMails();
  void UpdateAllMails();  // the reply refreshes the inbox
  void GetAllItems();
  void GetNextAwardTime();
  void NeedUpdateAwardTime();
  void GetPlayerMapData();
  void GetPlayerRoleData();
  void GetOpppnentRoleData();
  void GetGemData();
  void GetArchDailyAward();
  void GetDailyIronAward(const Delegate<void(int iron)>& delegateFuc);
  void CheckWorldBattleReward(const Delegate<void(bool taken)>& delegateFuc);
  void GetCurrentUnionStatus();
  void GetInputInviteCode() {}
  void SendRedPacketRequest(const SendUnionRedPacketEvent_RedPacketSendData& data);
  void SendPersonalRedPacket(const SendUnionRedPacketEvent_RedPacketSendData& data);
  void SendGetUnionRedPacketState(const std::string& redpack_id);
  void SendGetUnionRedPacket(const std::string& redpack_id);
  void SendSoldier(const std::string& targetID, int soldierID, const std::string& messageID);

  // The name of a new player.
  bool OnClickInputNameOK(const std::string& input);
  void SendNewNickName(const std::string& nname);
  void FinishCheckNickName();

  // Gems for resources, and what a payment has brought.
  using ExchangeResDlg = Delegate<void(const std::shared_ptr<ZVSnsEvent>& evt)>;
  void SendExchangeResEvent(int type, int num, const ExchangeResDlg& dlg);
  void SendNativePayNotify();
  void SyncRes(const ServerResData& res);
  void SyncItems(const std::vector<std::shared_ptr<Inv::Item>>& items);
  void SyncBuildData(const std::vector<std::shared_ptr<ObjectData>>& builds);
  void SyncHeros(const std::vector<std::shared_ptr<HeroData>>& heros);
  void SyncAcc(const std::shared_ptr<Conf::AccelerateData>& collector,
               const std::shared_ptr<Conf::AccelerateData>& training);
  std::vector<std::string> AppleShopIds() const;  // products of the store on iOS

  void onWake() override;
  void onStart() override;
  void onDestroy() override;
  void onFrame() override;

 private:
  static constexpr int SearchQueueMax = 10;

  using Evt = std::shared_ptr<ZVSnsEvent>;
  void GoHome();  // from any other mode
  void GoTo(GameMode mode);
  void ForgetEarlierBattle(GameMode mode);
  void AskForName();  // of a new player
  void UploadBattle(bool ofPets);
  void UpdateHomeSounds(float seconds);
  void ShowBase(GameMode gmode);  // the opponent's, which has been loaded
  void ShowBattleBase(GameMode gmode);

  // What home needs after the start. Each answer is followed by the next question.
  template <class Request, class Read, class Next>
  void Fetch(const std::shared_ptr<Request>& request, Read read, Next next);
  void WhenHome(const std::function<void()>& take);  // now, if the player is there
  void ReadRepliesForHome();
  void ShowNews(GetNewsByLangEvent& reply);
  void ShowAttacks(GetFastBattleLogEvent& reply);

  bool snsReceived(const Evt& evt);  // of the uploads
  void OnMissionReceived(const std::shared_ptr<ZVSnsEvent>& evt);
  void OnNativePayReceived(const std::shared_ptr<ZVSnsEvent>& evt);
  void OnSoldierSent(SendSoldierEvent& sent);

  // What a battle, a replay or a visit needs from the server.
  void AskToBegin(const Evt& request, const Delegate<void(const Evt&)>& answered);
  void LoadBase(const JsonMap& buildData);  // the opponent's
  void OnSearchReply(SearchOpponentEvent& search);
  void OnRevengeReply(AttackAppointPlayerEvent& revenge);
  Routine SearchAgain(bool isWorldBattle);
  void TellNoOpponent();
  void TellNoOpponent(const char* reason);  // the key of a text
  void UpdateBattleTime();

  float deltaTime = 0;  // seconds since the last upload
  GameMode toMode = MODE_Build, fromMode = MODE_Build;
  float BirdInterval = 15, BirdTime = 0, SeaInterval = 4, SeaTime = 5;  // sounds of the home base
  bool IsSeaArea = false;                                               // the sea is in view
  SeaWaveConf mWaveCnf;
  float m_NoOpInterval = 300;  // seconds without input until the session ends
  double mLastOpTime = 0;
  std::vector<std::string> searchQueue;  // the last opponents, whom the next search leaves out
  bool isSearchNext = false, NeedUpdateRewardTime = false;
  std::string AttackBattleID;           // that is being revenged
  std::vector<Action> mRepliesForHome;  // came while the player was elsewhere
  DESCRIBED(SnsGameManager)
};
