#include "scripting/QelCsProxy.h"

#include "game/MapPos.h"

namespace QuvLua {

DESCRIBE(CsLuaAdapterData) { FIELDS(goName, result, data); }

DESCRIBE(QelCsProxy, ZVSnsProxy::ISnsDestroy) {
  PROPERTIES(GateData, IsLuaOnline, InReview, UsePatcho, HasLuaInAppStore, LuaProxy, ShopName,
             AppstoreIds, SiteId, Version, RuningServerConfig, SnsU, SnsT, LuaVer);
  FUNCTIONS(Instance, InitGateway, InitLuaProxy, CallProxyMethod, CallModuleMethod,
            CallModuleMethodEx, GetLuaConf, OpenUi, OpenFirstGameNotice, OnLuaDataReceived,
            OpenPrivacy, AddLuaUiFxied, AddLuaUiFxiedEx, AddNewLuaUiFxied, CreateBuildScene,
            EnterBuildMode, EnterBattleMode, EnterFriendMode, EnterPetDungeonMode, EnterPetPvpMode,
            EnterCustomMode, EnterReplayMode, ChangedGameMode, OnGameReset, OnInitBaseCode,
            OnUpgradeCode, SetNativePayResult, OnNewUICreated, OnObjectInitLater, OnWonderCreated,
            EnterWonderShop, OnSneerClick, OnSdkMessageReceived, NewItem, AddItemToBag,
            SetArmyMaterial, BuildHut, UpgradeBuild, UpgradeAvatar, CreateQelObjectByOid,
            CreateQelObjectByIid, CreateQelObjectByJson, OpenPetChampion, OpenPetCrossChampion,
            StartSdkPayBuild, StartSdkPayV2, StartNativePayV2, ClearKeychain, OpenVipUI,
            OpenLotteryGift, OpenDailyGift, GetLocalizationString, CryptoBytes, CryptoString,
            LuaDecodeBytes, LuaLaterCall, StopCoroutine, SayHello, TestHastable, SendSnsLuaEvent,
            SendRequest, SnsReceived, BeforeSnsSent, OnSnsSent, SetSnsHeartbeatDelta,
            RestoreHeartbeatDelta, SetTimeouts, SetLoginData, SetSocketListener, QuitGame,
            OnSnsDestroy, OnGameDestroy, CurrentAssetsPath, HasAssetBundle, LoadAssetbundle,
            LoadAssetBundleAsync, LoadAssetBundleAsyncEx, AppstoreInit, AppstroeInitWithIds,
            AppstoreInitWithJson, IsAppstoreAvailable, RefreshAppReceipt, InitClientLuaVersion);
  FUNCTION(NewLuaTable, std::shared_ptr<ScriptTable>());
  FUNCTION(NewLuaTable, std::shared_ptr<ScriptTable>(const ValueList&));
  FUNCTION(NewLuaTable, std::shared_ptr<ScriptTable>(const ValueMap&));
  FUNCTION(OpenLuaInAppStore, void());
  FUNCTION(OpenLuaInAppStore, void(int));
  FUNCTION(AddHero, void(const std::string&));
  FUNCTION(AddHero, void(const std::shared_ptr<HeroData>&));
  FUNCTION(HasOverlapBuildings, bool());
  FUNCTION(HasOverlapBuildings, bool(const std::vector<MapRect>&));
  FUNCTION(OnActivityClick, void(const std::shared_ptr<ScriptTable>&, Node*));
  FUNCTION(OnActivityClick, void(const std::string&, Node*));
  FUNCTION(StartSdkPay, void(const std::string&, const std::string&, double, double));
  FUNCTION(StartSdkPay,
           void(const std::string&, const std::string&, const std::string&, double, double));
}

void QelCsProxy::InitGateway(const std::string& /*text*/) { NOT_BUILT(); }

void QelCsProxy::InitLuaProxy() { NOT_BUILT(); }

ValueList QelCsProxy::CallProxyMethod(const std::string& /*fname*/, const ValueList& /*args*/) {
  NOT_BUILT();
}

ValueList QelCsProxy::CallModuleMethod(const std::string& /*luaPath*/, const std::string& /*fname*/,
                                       const ValueList& /*args*/) {
  NOT_BUILT();
}

ValueList QelCsProxy::CallModuleMethodEx(const std::string& /*luaPath*/,
                                         const std::string& /*cModuleName*/,
                                         const std::string& /*fName*/, const ValueList& /*args*/) {
  NOT_BUILT();
}

int QelCsProxy::GetLuaConf(const std::string& /*cName*/) { NOT_BUILT(); }

void QelCsProxy::OpenUi(const std::string& /*uname*/) { NOT_BUILT(); }

std::shared_ptr<ScriptTable> QelCsProxy::NewLuaTable() { NOT_BUILT(); }

std::shared_ptr<ScriptTable> QelCsProxy::NewLuaTable(const ValueList& /*lst*/) { NOT_BUILT(); }

std::shared_ptr<ScriptTable> QelCsProxy::NewLuaTable(const ValueMap& /*objs*/) { NOT_BUILT(); }

void QelCsProxy::OpenFirstGameNotice(const ResultDlg& /*dlg*/) { NOT_BUILT(); }

void QelCsProxy::OnLuaDataReceived(const std::string& /*jstr*/) { NOT_BUILT(); }

void QelCsProxy::OpenPrivacy() { NOT_BUILT(); }

void QelCsProxy::AddLuaUiFxied(Component* /*mono*/) { NOT_BUILT(); }

void QelCsProxy::AddLuaUiFxiedEx(const std::string& /*mdName*/, Component* /*mono*/) {
  NOT_BUILT();
}

void QelCsProxy::AddNewLuaUiFxied(const std::string& /*mdName*/, Component* /*mono*/) {
  NOT_BUILT();
}

void QelCsProxy::CreateBuildScene() { NOT_BUILT(); }

void QelCsProxy::EnterBuildMode() { NOT_BUILT(); }

void QelCsProxy::EnterBattleMode() { NOT_BUILT(); }

void QelCsProxy::EnterFriendMode() { NOT_BUILT(); }

void QelCsProxy::EnterPetDungeonMode() { NOT_BUILT(); }

void QelCsProxy::EnterPetPvpMode() { NOT_BUILT(); }

void QelCsProxy::EnterCustomMode() { NOT_BUILT(); }

void QelCsProxy::EnterReplayMode() { NOT_BUILT(); }

void QelCsProxy::ChangedGameMode(int /*mode*/) { NOT_BUILT(); }

void QelCsProxy::OnGameReset(int /*code*/, const std::string& /*err*/) { NOT_BUILT(); }

void QelCsProxy::OnInitBaseCode(QELBuilding* /*bld*/) { NOT_BUILT(); }

void QelCsProxy::OnUpgradeCode(QELBuilding* /*bld*/) { NOT_BUILT(); }

void QelCsProxy::SetNativePayResult(const std::shared_ptr<QuvSP::ServerShopData>& /*dt*/) {
  NOT_BUILT();
}

void QelCsProxy::OnNewUICreated(Node* /*go*/) { NOT_BUILT(); }

void QelCsProxy::OnObjectInitLater(QELObject* /*obj*/, const std::shared_ptr<PlayerData>& /*pDt*/) {
  NOT_BUILT();
}

void QelCsProxy::OnWonderCreated(WonderBuilding* /*scData*/) { NOT_BUILT(); }

void QelCsProxy::EnterWonderShop() { NOT_BUILT(); }

void QelCsProxy::OpenLuaInAppStore() { NOT_BUILT(); }

void QelCsProxy::OpenLuaInAppStore(int /*tab*/) { NOT_BUILT(); }

void QelCsProxy::OnSneerClick(const std::shared_ptr<SneerClderData>& /*scData*/) { NOT_BUILT(); }

void QelCsProxy::OnSdkMessageReceived(const std::string& /*api_name*/,
                                      const std::string& /*jstr*/) {
  NOT_BUILT();
}

DESCRIBE_ENUM(QelCsProxy::ModeSK) {
  MEMBERS(CreateBuild, Build, Battle, Friend, PetDungeon, PetPvp, CustomEditor, Replay);
}

}  // namespace QuvLua
