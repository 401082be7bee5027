// Where the game and its scripts meet. The game calls functions of the scripts' table "QelLuaProxy"
// and of script modules; the scripts act on the game through this object:
//
//   local proxy = game.QuvLua.QelCsProxy.Instance()
//   proxy:StartSdkPay("gem_100", "100 gems", 6, 6)
//
// Unless the gateway has enabled scripts, every call into them does nothing and gives no results,
// so the whole game runs without them. Its source is split by theme: the calls into scripts, _Game
// (what scripts do to the game), _Network and _Bundles.
#pragma once

#include "core/json/JsonValue.h"
#include "core/patterns/Singleton.h"
#include "net/requests/ZVSnsProxy.h"
#include "scripting/GatewayData.h"

class Bundle;
class QELBuilding;
class QELObject;
class ScriptFunction;
class ScriptTable;
struct HeroData;
struct MapRect;
struct ObjectData;
struct PlayerData;
struct ServerConfig;
struct SocketError;
struct ZVMessage;
namespace Championship {
struct ChampionshipScoreBoardData;
struct PetQualifierScoreBoardData;
}  // namespace Championship
namespace Inv {
struct Item;
}
namespace QuvSP {
struct ServerShopData;
}
namespace ZVChat {
class ASocket;
}

namespace QuvLua {

class WonderBuilding;
struct SneerClderData;

// The answer of a script's screen.
struct CsLuaAdapterData {
  std::string goName;
  int result = 0;
  std::string data;
  DESCRIBED(CsLuaAdapterData)
};

class QelCsProxy : public Gof::Singleton<QelCsProxy>, public ZVSnsProxy::ISnsDestroy {
 public:
  // The modes of the game as scripts know them.
  enum class ModeSK : int {
    CreateBuild = 1,
    Build = 2,
    Battle = 3,
    Friend = 4,
    PetDungeon = 5,
    PetPvp = 6,
    CustomEditor = 7,
    Replay = 8
  };
  using ResultDlg = Delegate<void(const std::shared_ptr<CsLuaAdapterData>& result)>;
  using BundleLoaded = Delegate<void(const std::string& name, Ref<Bundle> bundle)>;
  using BundleLoadedEx =
      Delegate<void(const std::string& name, Ref<Bundle> bundle, const std::string& args)>;

  // The switches of the gateway's reply. Before it everything is off.
  void InitGateway(const std::string& text);
  const std::shared_ptr<SkrelFramework::GatewayData>& GateData() const { return mData; }
  bool IsLuaOnline() const { return mData && mData->LuaEnable > 0; }
  bool InReview() const { return mData && mData->InReview > 0; }
  bool UsePatcho() const { return mData && mData->UsePatcho > 0; }
  int HasLuaInAppStore() const { return mData ? mData->HasLuaInAppStore : 0; }  // above 0: it has

  // Calls into scripts. They give the function's results, none when there is no such function.
  void InitLuaProxy();
  const std::shared_ptr<ScriptTable>& LuaProxy() const { return mLuaProxy; }
  ValueList CallProxyMethod(const std::string& fname, const ValueList& args = {});
  // Of the table that a module returns.
  ValueList CallModuleMethod(const std::string& luaPath, const std::string& fname,
                             const ValueList& args = {});
  // Of a global table that a module makes.
  ValueList CallModuleMethodEx(const std::string& luaPath, const std::string& cModuleName,
                               const std::string& fName, const ValueList& args = {});
  bool HasModule(const std::string& luaPath) const;
  int GetLuaConf(const std::string& cName);  // a setting of the scripts; 0 when they have none
  void OpenUi(const std::string& uname);     // one of their screens

  // Script tables with the elements of a list from 1 on, or with the entries of a map, to any
  // depth.
  std::shared_ptr<ScriptTable> NewLuaTable();
  std::shared_ptr<ScriptTable> NewLuaTable(const ValueList& lst);
  std::shared_ptr<ScriptTable> NewLuaTable(const ValueMap& objs);

  // Notices that are shown by scripts. The answer arrives at OnLuaDataReceived and is told once.
  void OpenFirstGameNotice(const ResultDlg& dlg);
  void OnLuaDataReceived(const std::string& jstr);
  void OpenPrivacy();

  // Give a screen of the game a script that drives it: "UiFixed." and the name of its class, or the
  // module of that name.
  void AddLuaUiFxied(Component* mono);
  void AddLuaUiFxiedEx(const std::string& mdName, Component* mono);
  void AddNewLuaUiFxied(const std::string& mdName, Component* mono);

  // Tell the scripts what happens in the game. The first ones do not switch its mode.
  void CreateBuildScene();
  void EnterBuildMode();
  void EnterBattleMode();
  void EnterFriendMode();
  void EnterPetDungeonMode();
  void EnterPetPvpMode();
  void EnterCustomMode();
  void EnterReplayMode();
  void ChangedGameMode(int mode);
  void OnGameReset(int code, const std::string& err);
  void OnInitBaseCode(QELBuilding* bld);  // its buttons are set: scripts may add some
  void OnUpgradeCode(QELBuilding* bld);   // the same for a building that is upgraded
  void SetNativePayResult(const std::shared_ptr<QuvSP::ServerShopData>& dt);
  void OnNewUICreated(Node* go);
  void OnObjectInitLater(QELObject* obj, const std::shared_ptr<PlayerData>& pDt);  // and its owner
  void OnWonderCreated(WonderBuilding* scData);
  void EnterWonderShop();
  void OpenLuaInAppStore();
  void OpenLuaInAppStore(int tab);
  void OnSneerClick(const std::shared_ptr<SneerClderData>& scData);
  void OnSdkMessageReceived(const std::string& api_name, const std::string& jstr);

  // Items and heroes, in the form of the backend's replies.
  std::shared_ptr<Inv::Item> NewItem(const std::shared_ptr<JsonMap>& hs);
  std::shared_ptr<Inv::Item> AddItemToBag(const std::shared_ptr<JsonMap>& hs);
  void AddHero(const std::string& json);
  void AddHero(const std::shared_ptr<HeroData>& hero);
  void SetArmyMaterial(int aid, int lv, int val);  // how a troop looks from that level on

  // The home base.
  void BuildHut();  // guides the player to it
  void UpgradeBuild(int bid, int lv);
  void UpgradeAvatar(int avatar_id, int lv);
  bool HasOverlapBuildings();
  bool HasOverlapBuildings(const std::vector<MapRect>& rects);
  // Copies for show; none without an active scene.
  Ref<Node> CreateQelObjectByOid(int oid, int level);
  Ref<Node> CreateQelObjectByIid(int iid, int level);
  Ref<QELObject> CreateQelObjectByJson(const std::string& jstr);

  // Activities, whose icon the click came from.
  void OnActivityClick(const std::shared_ptr<ScriptTable>& dt, Node* go);
  void OnActivityClick(const std::string& activity, Node* go);
  void OpenPetChampion();
  void OpenPetCrossChampion();

  // Payments through the current store. The V2 forms have the backend make the order.
  void StartSdkPay(const std::string& productId, const std::string& productName,
                   double productOrignalPrice, double productPrice);
  void StartSdkPay(const std::string& package_id, const std::string& productId,
                   const std::string& productName, double productOrignalPrice, double productPrice);
  // For a new building of that kind, which gets a free place.
  void StartSdkPayBuild(const std::string& award_id, const std::string& productName, int bid);
  void StartSdkPayV2(const std::string& award_id, const std::string& productName,
                     const std::shared_ptr<ObjectData>& dt = nullptr);
  void StartNativePayV2(const std::string& award_id, const std::shared_ptr<ObjectData>& dt);
  const std::string& ShopName() const { return mShopName; }  // the product paid for last
  const std::vector<std::string>& AppstoreIds() const { return mAppstroeIds; }
  void AppstoreIds(const std::vector<std::string>& ids) { mAppstroeIds = ids; }
  // Of the store on iOS; elsewhere they do nothing.
  void AppstoreInit() {}
  void AppstroeInitWithIds(const std::vector<std::string>& /*ids*/) {}
  void AppstoreInitWithJson(const std::string& /*json*/) {}
  bool IsAppstoreAvailable(const std::string& /*id*/) { return false; }
  void RefreshAppReceipt() {}
  void ClearKeychain();  // forgets the stored id of this device

  void OpenVipUI(Node* root);
  void OpenLotteryGift();
  void OpenDailyGift();

  int SiteId();
  std::string Version();
  Ref<ServerConfig> RuningServerConfig();
  const std::string& LuaVer() const { return m_lua_ver; }
  void InitClientLuaVersion() {}
  std::string GetLocalizationString(const std::string& key);
  // Between a text and the body of a request or reply.
  std::string CryptoBytes(const Value::Bytes& bts);
  Value::Bytes CryptoString(const std::string& str);
  void LuaDecodeBytes(const Value::Bytes& bts, int size);  // in place

  // Calls the function with both values after so many seconds. Gives a number to stop it by.
  int LuaLaterCall(float delay, const std::shared_ptr<ScriptFunction>& func, const Value& tgt,
                   const Value& arg);
  void StopCoroutine(int co);
  void SayHello(const std::string& msg);
  void TestHastable(const std::shared_ptr<JsonMap>& hs);

  // A request to the backend: its parameters as JSON, "api_name" among them. The function gets the
  // table, if there is one, the reply's code and the reply as JSON.
  void SendSnsLuaEvent(const std::string& data, const std::shared_ptr<ScriptFunction>& func,
                       const std::shared_ptr<ScriptTable>& tbl);
  void OnSnsLuaEventReceived(const std::shared_ptr<ZVSnsEvent>& evt);
  // Any other web request: a form is posted, without one it is a GET. The function gets 0 and the
  // reply, or -1 and the error.
  void SendRequest(const std::string& url, const std::shared_ptr<ValueMap>& dt,
                   const std::shared_ptr<ScriptFunction>& func,
                   const std::shared_ptr<ScriptTable>& tbl);
  Routine AynscCreateWwwRequest(std::string data, std::shared_ptr<ScriptFunction> func);

  // Scripts see every request to the backend before and after it is sent, and every reply.
  void SetSnsReceived();
  void ClearSnsReceived();
  bool SnsReceived(const std::shared_ptr<ZVSnsEvent>& obj);
  void BeforeSnsSent(const std::shared_ptr<JsonMap>& sent);  // may change it
  void OnSnsSent(const std::shared_ptr<JsonMap>& sent);
  void SetSnsHeartbeatDelta(float t);
  void RestoreHeartbeatDelta();
  void SetTimeouts(float a, float b, float c);
  void SetLoginData(const std::shared_ptr<JsonMap>& recv);  // the reply to the login
  const std::string& SnsU() const { return mSnsU; }
  int SnsT() const { return mSnsT; }

  // Commands of the game server for scripts. The TCP link calls this whenever it has connected.
  void SetSocketListener();
  void ClearSocketListener();
  bool OnSocketConnect(ZVChat::ASocket* socket);
  bool OnSocketMessageReceived(const std::shared_ptr<ZVMessage>& args, ZVChat::ASocket* theSocket);
  void OnSocketExcept(const SocketError& error, ZVChat::ASocket* socket);
  void QuitGame();  // at the end of this frame
  void OnSnsDestroy() override;
  void OnGameDestroy();

  // Bundles of resources: from the folder of the scripts while these run, else from the package.
  std::string CurrentAssetsPath(const std::string& aName);
  bool HasAssetBundle(const std::string& aName);
  Ref<Bundle> LoadAssetbundle(const std::string& aName);  // owned by who asked for it
  void LoadAssetBundleAsync(const std::string& aName, const BundleLoaded& dlg);
  void LoadAssetBundleAsyncEx(const std::string& abName, const BundleLoadedEx& dlg,
                              const std::string& args);

 private:
  // Functions and modules of the scripts, and commands of the game server.
  static constexpr const char* cLuaProxyModule = "QelLuaProxy";
  static constexpr const char* cLuaFuncInit = "Init";
  static constexpr const char* cLuaFuncOpenUi = "OpenUi";
  static constexpr const char* cLuaFuncConf = "GetLuaConf";
  static constexpr const char* cLuaFuncGameMode = "ChangedGameMode";
  static constexpr const char* cLuaFuncBaseCode = "OnInitBaseCode";
  static constexpr const char* cLuaFuncUpgradeCode = "OnUpgradeCode";
  static constexpr const char* cLuaFuncNativePayResult = "OnNativePayResult";
  static constexpr const char* cLuaFuncNewUICreated = "OnNewUICreated";
  static constexpr const char* cLuaFuncObjectInitLater = "OnObjectInitLater";
  static constexpr const char* cLuaFuncSnsBeforeSent = "SnsBeforeSent";
  static constexpr const char* cLuaFuncSnsSent = "SnsOnSent";
  static constexpr const char* cLuaFuncSns = "SnsReceived";
  static constexpr const char* cLuaFuncSdkMessageReceived = "OnSdkMessageReceived";
  static constexpr const char* cLuaFuncSocketReceived = "OnSocketReceived";
  static constexpr const char* cLuaFuncInAppStore = "OpenInAppStore";
  static constexpr const char* cLuaFuncWonderShop = "EnterWonderShop";
  static constexpr const char* cLuaFuncCreateWonder = "OnWonderCreated";
  static constexpr const char* cLuaFuncSneer = "OnSneerClick";
  static constexpr const char* cLuaActFirstGameNotice = "FirstGameNotice";
  static constexpr const char* cLuaActPrivacyPolicy = "PrivacyPolicy";
  static constexpr const char* cPreLuaUiName = "UiFixed.";
  static constexpr const char* cCmdSystemQuitFunc = "quit";
  static constexpr const char* cCmdExeLuacmd = "LuaCmd";

  void ChangedGameMode(ModeSK mode);
  // Lets a table that a script has made for a screen drive it.
  static void Attach(const ValueList& made, const Ref<Component>& mono);
  void RunCommand(const std::string& json);  // a ClsCmd
  // The boards that activities ask for; they open the view of their round.
  void OnChampionshipScoreReceived(
      const std::shared_ptr<Championship::ChampionshipScoreBoardData>& board);
  void OnPetChampionshipScoreReceived(
      const std::shared_ptr<Championship::PetQualifierScoreBoardData>& board);

  std::shared_ptr<SkrelFramework::GatewayData> mData;
  std::shared_ptr<ScriptTable> mLuaProxy;
  ResultDlg mResultDlg;
  std::string m_lua_ver;
  std::string mSnsU;  // the session's user and time, from the login
  int mSnsT = 0;
  std::string mShopName;
  std::vector<std::string> mAppstroeIds;
  Ref<Node> btnChampionship;  // clicked last
  DESCRIBED(QelCsProxy)
};

}  // namespace QuvLua
