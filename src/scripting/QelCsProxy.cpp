/*
 * Carries the game's events and questions into the scripts and brings their results back.
 * InitGateway has to come first, since its switches decide whether any call goes through;
 * InitLuaProxy then loads the scripts' main table and keeps it in mLuaProxy. Events go through
 * CallProxyMethod to functions of that table, while notices and screens go to modules that are
 * loaded on demand. Both ways end in one helper that turns a missing function or a script's fault
 * into an empty list, so callers cannot tell these from a function that returns nothing.
 */
#include "scripting/QelCsProxy.h"

#include "base/buildings/WonderBuilding.h"
#include "channels/payment/GetPurchaseInfoEvent.h"
#include "core/json/JsonDataReflector.h"
#include "core/json/RuntimeJSON.h"
#include "engine/object/Node.h"
#include "engine/script/ScriptVm.h"
#include "game/buildings/QELBuilding.h"
#include "game/map/MapPos.h"
#include "game/player/PlayerData.h"
#include "scripting/Player2PlayerProxy.h"
#include "scripting/SkrelBehaviour.h"
#include "scripting/SkrelManager.h"

using SkrelFramework::SkrelManager;
using VqJson::JsonDataReflector;
using VqJson::RuntimeJSON;

namespace QuvLua {

DESCRIBE(CsLuaAdapterData) { FIELDS(goName, result, data); }

DESCRIBE(QelCsProxy, Object, ZVSnsProxy::ISnsDestroy) {
  PROPERTIES(GateData, IsLuaOnline, InReview, UsePatcho, HasLuaInAppStore, LuaProxy, ShopName,
             AppstoreIds, SiteId, Version, RuningServerConfig, SnsU, SnsT, LuaVer);
  FUNCTIONS(Instance, InitGateway, InitLuaProxy, CallProxyMethod, CallModuleMethod,
            CallModuleMethodEx, GetLuaConf, OpenUi, OpenFirstGameNotice, OnLuaDataReceived,
            OpenPrivacy, AddLuaUiFxied, AddLuaUiFxiedEx, AddNewLuaUiFxied, CreateBuildScene,
            EnterBuildMode, EnterBattleMode, EnterFriendMode, EnterPetDungeonMode, EnterPetPvpMode,
            EnterCustomMode, EnterReplayMode, OnGameReset, OnInitBaseCode, OnUpgradeCode,
            SetNativePayResult, OnNewUICreated, OnObjectInitLater, OnWonderCreated, EnterWonderShop,
            OnSneerClick, OnSdkMessageReceived, NewItem, AddItemToBag, SetArmyMaterial, BuildHut,
            UpgradeBuild, UpgradeAvatar, CreateQelObjectByOid, CreateQelObjectByIid,
            CreateQelObjectByJson, OpenPetChampion, OpenPetCrossChampion, StartSdkPayBuild,
            StartSdkPayV2, StartNativePayV2, ClearKeychain, OpenVipUI, OpenLotteryGift,
            OpenDailyGift, GetLocalizationString, CryptoBytes, CryptoString, LuaDecodeBytes,
            LuaLaterCall, StopCoroutine, SayHello, TestHastable, SendSnsLuaEvent, SendRequest,
            SnsReceived, BeforeSnsSent, OnSnsSent, SetSnsHeartbeatDelta, RestoreHeartbeatDelta,
            SetTimeouts, SetLoginData, SetSocketListener, QuitGame, OnSnsDestroy, OnGameDestroy,
            CurrentAssetsPath, HasAssetBundle, LoadAssetbundle, LoadAssetBundleAsync,
            LoadAssetBundleAsyncEx, AppstoreInit, AppstroeInitWithIds, AppstoreInitWithJson,
            IsAppstoreAvailable, RefreshAppReceipt, InitClientLuaVersion);
  // Names with several overloads are listed one by one with their signatures, as the name alone
  // would not say which is meant. Of ChangedGameMode only the form with a number is listed, not
  // the private one with the enum.
  FUNCTION(ChangedGameMode, void(int));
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

namespace {

// Asks whether the manager is running before it touches the instance. Callers have to test the
// result for null.
std::shared_ptr<ScriptVm> machine() {
  return SkrelManager::IsRunning() ? SkrelManager::Instance()->Env() : nullptr;
}

// Results in place of errors: a fault of a script is logged and gives none.
ValueList call(const std::shared_ptr<ScriptFunction>& function, const ValueList& args) {
  if (!function) return {};
  ScriptResult result = function->call(args);
  if (!result.ok()) Log::error("{}", result.error);
  return std::move(result.values);
}

// What the module gives, which runs when it is first asked for. Scripts need not have one for
// everything that the game tells.
std::shared_ptr<ScriptTable> require(ScriptVm& scripts, const std::string& module) {
  // Goes through the scripts' own require, so a module runs once and later calls get the stored
  // result.
  const auto function = scripts.globals()->function("require");
  const ScriptResult given = function ? function->call({module}) : ScriptResult();
  // A module that does not exist is passed over in silence; one that exists but fails to load is
  // logged.
  if (!given.ok() && scripts.has(module)) Log::error("{}", given.error);
  // Null unless the module returns a table. In Lua, require gives true for a module that returns
  // nothing, and such a module can only be reached by its global table, as CallModuleMethodEx
  // does.
  return given.first().as<std::shared_ptr<ScriptTable>>();
}

}  // namespace

void QelCsProxy::InitGateway(const std::string& text) {
  // The former switches are replaced as a whole. If no object comes out of the text, every switch
  // reads as off.
  mData = JsonDataReflector::Instance()->getCustomObjectFromJsonData<SkrelFramework::GatewayData>(
      RuntimeJSON::jsonDecode(text));
}

void QelCsProxy::InitLuaProxy() {
  const auto scripts = IsLuaOnline() ? machine() : nullptr;
  if (!scripts) return;
  // Run for its effect only: the module makes a global table of its own name, which the next line
  // picks up. That table must be in mLuaProxy before Init is called, or the call would find
  // nothing.
  require(*scripts, cLuaProxyModule);
  mLuaProxy = scripts->globals()->table(cLuaProxyModule);
  CallProxyMethod(cLuaFuncInit);
  // Comes after Init, so the scripts have set themselves up before this step ties them to the
  // backend's requests.
  SetSnsReceived();
}

ValueList QelCsProxy::CallProxyMethod(const std::string& fname, const ValueList& args) {
  // The switch is asked at every call, so a later gateway reply that turns scripts off stops the
  // calls even though the table is still held.
  return mLuaProxy && IsLuaOnline() ? call(mLuaProxy->function(fname), args) : ValueList();
}

ValueList QelCsProxy::CallModuleMethod(const std::string& luaPath, const std::string& fname,
                                       const ValueList& args) {
  const auto scripts = IsLuaOnline() ? machine() : nullptr;
  const auto module = scripts ? require(*scripts, luaPath) : nullptr;
  // The function gets just args, without the module's table in front. One that scripts declare
  // with a colon would take the first argument as its self.
  return module ? call(module->function(fname), args) : ValueList();
}

ValueList QelCsProxy::CallModuleMethodEx(const std::string& luaPath, const std::string& cModuleName,
                                         const std::string& fName, const ValueList& args) {
  const auto scripts = IsLuaOnline() ? machine() : nullptr;
  if (!scripts) return {};
  // The module has to run before the lookup, because running it is what makes the global table.
  // What it returns is ignored.
  require(*scripts, luaPath);
  const auto module = scripts->globals()->table(cModuleName);
  return module ? call(module->function(fName), args) : ValueList();
}

bool QelCsProxy::HasModule(const std::string& luaPath) const {
  const auto scripts = IsLuaOnline() ? machine() : nullptr;
  // Only looks whether the module is there, without loading or running it.
  return scripts && scripts->has(luaPath);
}

int QelCsProxy::GetLuaConf(const std::string& cName) {
  const ValueList given = CallProxyMethod(cLuaFuncConf, {cName});
  int number = 0;
  // Only the first result counts, and it is read by its text, so a script may return the string
  // "5" and the caller gets 5.
  if (!given.empty()) text::parse(given.front().text(), number);
  return number;
}

void QelCsProxy::OpenUi(const std::string& uname) { CallProxyMethod(cLuaFuncOpenUi, {uname}); }

// Names the map form outright, since empty braces would fit the list form as well. Like the other
// two it gives null while scripts are off.
std::shared_ptr<ScriptTable> QelCsProxy::NewLuaTable() { return NewLuaTable(ValueMap()); }

std::shared_ptr<ScriptTable> QelCsProxy::NewLuaTable(const ValueList& lst) {
  const auto scripts = IsLuaOnline() ? machine() : nullptr;
  return scripts ? scripts->table(lst) : nullptr;
}

std::shared_ptr<ScriptTable> QelCsProxy::NewLuaTable(const ValueMap& objs) {
  const auto scripts = IsLuaOnline() ? machine() : nullptr;
  return scripts ? scripts->table(objs) : nullptr;
}

void QelCsProxy::OpenFirstGameNotice(const ResultDlg& dlg) {
  // Stored before the call, so that a script that answers at once already finds it. A second
  // notice replaces a delegate still waiting, which then never hears an answer.
  mResultDlg = dlg;
  CallModuleMethod("Notice.FirstGameNoticeCtrl", "Open");
}

void QelCsProxy::OnLuaDataReceived(const std::string& jstr) {
  const auto answer = JsonDataReflector::Instance()->getCustomObjectFromJsonData<CsLuaAdapterData>(
      RuntimeJSON::jsonDecode(jstr));
  // The member is emptied before the delegate runs, so the delegate may open another notice
  // without losing the new one. An answer that gives no object leaves the delegate waiting.
  if (answer) std::exchange(mResultDlg, nullptr)(answer);
}

void QelCsProxy::OpenPrivacy() { CallModuleMethod("Notice.PrivacyPolicyCtrl", "Open", {false}); }

void QelCsProxy::AddLuaUiFxied(Component* mono) {
  // A component whose short type name is ShopWindow gets the module "UiFixed.ShopWindow". If there
  // is no such module, the screen stays without a script.
  if (mono) AddLuaUiFxiedEx(cPreLuaUiName + std::string(mono->type().shortName()), mono);
}

void QelCsProxy::AddLuaUiFxiedEx(const std::string& mdName, Component* mono) {
  const auto scripts = mono && IsLuaOnline() ? machine() : nullptr;
  const auto module = scripts ? require(*scripts, mdName) : nullptr;
  // The module itself is passed as the first argument, which is what module:new() does in Lua. The
  // table that comes back is the one attached to the screen.
  if (module) Attach(call(module->function("new"), {module}), mono);
}

void QelCsProxy::AddNewLuaUiFxied(const std::string& mdName, Component* mono) {
  // Here a manager among the scripts gets the name and makes the table, so the name need not be
  // that of a module. Any result but a table attaches nothing.
  if (mono) Attach(CallModuleMethod("UiFixed.UiFixedManager", "TryFixedUi", {mdName}), mono);
}

void QelCsProxy::Attach(const ValueList& made, const Ref<Component>& mono) {
  const auto script = made.empty() ? nullptr : made.front().as<std::shared_ptr<ScriptTable>>();
  // The behaviour is added to the node once and reused, so attaching a second script to the same
  // node initialises the same behaviour again.
  if (script && mono) mono->node().getOrAdd<SkrelFramework::SkrelBehaviour>()->OnInit(script, {});
}

void QelCsProxy::ChangedGameMode(int mode) { CallProxyMethod(cLuaFuncGameMode, {mode}); }
// Scripts get the bare number: EnterBattleMode arrives as ChangedGameMode with 3.
void QelCsProxy::ChangedGameMode(ModeSK mode) { ChangedGameMode(static_cast<int>(mode)); }
void QelCsProxy::CreateBuildScene() { ChangedGameMode(ModeSK::CreateBuild); }
void QelCsProxy::EnterBuildMode() { ChangedGameMode(ModeSK::Build); }
void QelCsProxy::EnterBattleMode() { ChangedGameMode(ModeSK::Battle); }
void QelCsProxy::EnterFriendMode() { ChangedGameMode(ModeSK::Friend); }
void QelCsProxy::EnterPetDungeonMode() { ChangedGameMode(ModeSK::PetDungeon); }
void QelCsProxy::EnterPetPvpMode() { ChangedGameMode(ModeSK::PetPvp); }
void QelCsProxy::EnterCustomMode() { ChangedGameMode(ModeSK::CustomEditor); }
void QelCsProxy::EnterReplayMode() { ChangedGameMode(ModeSK::Replay); }

void QelCsProxy::OnGameReset(int code, const std::string& err) {
  // Reaches the same script function as a change of mode, but with err as a second argument.
  CallProxyMethod(cLuaFuncGameMode, {code, err});
}

// This and the events below drop the scripts' results, so a script cannot steer the caller by what
// it returns.
void QelCsProxy::OnInitBaseCode(QELBuilding* bld) { CallProxyMethod(cLuaFuncBaseCode, {bld}); }
void QelCsProxy::OnUpgradeCode(QELBuilding* bld) { CallProxyMethod(cLuaFuncUpgradeCode, {bld}); }

void QelCsProxy::SetNativePayResult(const std::shared_ptr<QuvSP::ServerShopData>& dt) {
  CallProxyMethod(cLuaFuncNativePayResult, {dt});
}

void QelCsProxy::OnNewUICreated(Node* go) { CallProxyMethod(cLuaFuncNewUICreated, {go}); }

void QelCsProxy::OnObjectInitLater(QELObject* obj, const std::shared_ptr<PlayerData>& pDt) {
  CallProxyMethod(cLuaFuncObjectInitLater, {obj, pDt});
}

void QelCsProxy::OnWonderCreated(WonderBuilding* scData) {
  CallProxyMethod(cLuaFuncCreateWonder, {scData});
}

void QelCsProxy::EnterWonderShop() { CallProxyMethod(cLuaFuncWonderShop); }
void QelCsProxy::OpenLuaInAppStore() { OpenLuaInAppStore(1); }
void QelCsProxy::OpenLuaInAppStore(int tab) { CallProxyMethod(cLuaFuncInAppStore, {tab}); }

void QelCsProxy::OnSneerClick(const std::shared_ptr<SneerClderData>& scData) {
  CallProxyMethod(cLuaFuncSneer, {scData});
}

void QelCsProxy::OnSdkMessageReceived(const std::string& api_name, const std::string& jstr) {
  // The text is passed on as it came, without being decoded here.
  CallProxyMethod(cLuaFuncSdkMessageReceived, {api_name, jstr});
}

// A new mode has to be added here as well as to the enum. Scripts receive the numbers, so those of
// existing modes must stay as they are.
DESCRIBE_ENUM(QelCsProxy::ModeSK) {
  MEMBERS(CreateBuild, Build, Battle, Friend, PetDungeon, PetPvp, CustomEditor, Replay);
}

}  // namespace QuvLua
