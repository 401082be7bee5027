/*
 * Drives the mimic war screen: it switches between the pages, sends the player's requests to
 * MimicWarManager and shows the answers. EnterSettingUI asks for the summary, and
 * OnSettingDataReceived keeps it as mData and observes it, so that a Notify on it repaints both
 * sides through OnDataChanged. A search then leads to an opponent, the locking of his buffs to the
 * report page, and OnStartMatch hands the heroes to mReportUI, which calls back with the log.
 * mData is null until the first summary has come, so the click handlers that read it test it
 * first.
 */
#include "modes/hero_war/MimicWarManagerUI.h"

#include "core/logs/ZVGdb.h"
#include "engine/object/Node.h"
#include "engine/store/Bundle.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/Tween.h"
#include "engine/widgets/UiCamera.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "l10n/Labelled.h"
#include "l10n/LangMappingKeys.h"
#include "modes/hero_war/MimicWarData.h"
#include "modes/hero_war/MimicWarManager.h"
#include "modes/hero_war/MimicWarReportUI.h"
#include "modes/hero_war/MimicWarSettingsUI.h"
#include "scripting/BuiltInAtlasHelper.h"
#include "scripting/Player2PlayerProxy.h"
#include "scripting/QelCsProxy.h"
#include "scripting/UIStatusManager.h"
#include "shop/vip/VipAssets.h"
#include "shop/vip/VipData.h"
#include "ui/dialogs/CustomDialogUI.h"
#include "ui/texts_and_pictures/AutoRefreshCoolDown.h"
#include "ui/windows/OpenScreen.h"

namespace MimicWar {

using Conf::LangMappingKeys;

DESCRIBE(MimicWarManagerUI, Component, Gof::IQelObserver) {
  PARTS(player, oppo, mSettingUI, mReportUI, goSettings, goReports, goSearchView, goFound,
        txtSearchHint, txtBuffHint, txtRemainTimes, txtSearchNums, txtBuyBufNums, bgTws,
        mPlayerTws);
  HANDLERS(OnSearchMatch, OnEnterWarClick, OnStartMatch, OnBuyChallengeClick, OnChangeBufClick,
           OnBuffClick, OnBuffHintClick, OnCloseClick, OnSettingDataReceived,
           OnLockOpponentBufsReceived, OnChangeBufReceived, OnBuyChallengeReceived,
           OnReportDataReceived);
  FUNCTIONS(Instance, NewUIInst, Open, EnterSettingUI, EnterRelayUI, ReturnToSettingUI,
            RevertSearchView, SetUiStatus, RefreshCostNums, HasEnoughResource);
}

// The number of the day by server time: 86399 seconds give 0, 86400 give 1. It serves to tell
// whether the summary in mData came on another day.
static int today() { return serverNow() / 86400; }

Ref<MimicWarManagerUI> MimicWarManagerUI::Instance() { return *live<MimicWarManagerUI>; }

// Loads the bundle on the first call and keeps it in sMimicAb, so abName counts only as long as
// nothing is loaded. MimicWarReportUI::Open comes here too, with the same bundle name. The result
// is none when the bundle or the prefab in it is missing, and callers have to test for that.
Ref<Node> MimicWarManagerUI::NewUIInst(const std::string& abName, const std::string& uiName) {
  if (!sMimicAb()) sMimicAb() = QuvLua::QelCsProxy::Instance()->LoadAssetbundle(abName);
  const Node* const original = sMimicAb() ? sMimicAb()->load<Node>(uiName) : nullptr;
  if (!original) {
    Log::error("{} cannot be opened: the bundle {} does not have it", uiName, abName);
    return {};
  }
  Node* const made = Node::instantiate(original, screenLayer());
  // The copy sits at the origin of the screen layer at scale one, whatever the original had.
  made->localPosition({});
  made->localScale(Vec3::one());
  return made;
}

// Takes the live screen if there is one, so SetupUI runs once for each screen that is made. It
// shows the node but asks for no data; that begins with EnterSettingUI.
Ref<MimicWarManagerUI> MimicWarManagerUI::Open() {
  if (!*live<MimicWarManagerUI>) {
    const Ref<Node> made = NewUIInst(cAbName, cResName);
    if (!made) return {};
    *live<MimicWarManagerUI> = made->get<MimicWarManagerUI>();
    (*live<MimicWarManagerUI>)->SetupUI();
  }
  (*live<MimicWarManagerUI>)->node().active(true);
  return *live<MimicWarManagerUI>;
}

// The report nodes are hidden before the setting nodes are shown, so a node in both lists ends up
// visible. The page appears at once; its data follow when InitData calls OnSettingDataReceived.
void MimicWarManagerUI::EnterSettingUI() {
  SetDisplays(goReports, false);
  SetDisplays(goSettings, true);
  OnBuffHintClick();
  goSearchView->active(false);
  mSettingUI->Init();
  mSettingUI->InitData({this, &MimicWarManagerUI::OnSettingDataReceived});
  SetUiStatus(UIStatus::Init);
}

// None without a hero on the roads.
static std::shared_ptr<MimicPlayerData::AvatarList> attackersOf(const MimicWarSettingsUI& roads) {
  // Any link of this chain may still be null. An empty list is turned into null as well, so
  // callers need a single test.
  const auto& data = roads.Data();
  const auto heroes = data && data->player ? data->player->attack_hero_list : nullptr;
  return heroes && !heroes->empty() ? heroes : nullptr;
}

// The heroes are tested before anything is switched, so a refusal leaves the roads in view. No
// battle starts here: the Match page waits for OnStartMatch.
void MimicWarManagerUI::EnterReportUI() {
  if (!attackersOf(*mSettingUI)) return showTip(LangMappingKeys::Mimic_NoHero());
  SetDisplays(goSettings, false);
  SetDisplays(goReports, true);
  mReportUI->InitSettings();
  SetUiStatus(UIStatus::Match);
}

// A kept log needs neither heroes on the roads nor the Match page, so this goes straight to
// Report. StartReplay marks it as a replay, and OnCloseClick then closes without a question.
void MimicWarManagerUI::EnterRelayUI(const std::string& jstr) {
  SetDisplays(goSettings, false);
  SetDisplays(goReports, true);
  mReportUI->InitSettings();
  mReportUI->StartReplay(jstr, {this, &MimicWarManagerUI::OnReportDataReceived});
  SetUiStatus(UIStatus::Report);
}

void MimicWarManagerUI::ReturnToSettingUI() {
  SetUiStatus(UIStatus::Init);
  SetDisplays(goReports, false);
  SetDisplays(goSettings, true);
  OnBuffHintClick();
  goSearchView->active(false);
  mSettingUI->Init();
  if (!mData) return;
  // The opponent and the player's own buffs go before Notify, so that OnDataChanged hides the
  // opponent's panel and the buff pictures now and does not wait for the next summary.
  mData->oppo = nullptr;
  if (mData->buffs) mData->buffs->player = nullptr;
  mData->Notify();
  // After a battle others are left, and the heroes rest.
  mSettingUI->InitData({this, &MimicWarManagerUI::OnSettingDataReceived});
}

// Opens the view right after the request, mostly still without an opponent; goFound follows later
// from OnDataChanged. A search from within the open view leaves the page as it is and just plays
// the slide again.
void MimicWarManagerUI::ShowSearchView() {
  SetDisplays(goFound, mData->oppo != nullptr);
  if (!goSearchView->active()) {
    SetUiStatus(UIStatus::Search);
    goSearchView->active(true);
  }
  PlayTweenPositions(bgTws, true);  // they may be on their way out
  // RevertSearchView may have left its handler here. Without this line the end of the slide in
  // would run OnRevertSearchViewFinish and close the view that has just opened.
  if (!mPlayerTws.empty()) mPlayerTws[0]->finished = nullptr;
  PlayTweenPositions(mPlayerTws, true);
}

// The view stays active while everything slides out. It closes when the first player tween is
// done, and until then a new search can still call that off in ShowSearchView.
void MimicWarManagerUI::RevertSearchView() {
  SetDisplays(goFound, false);  // nobody enters the battle that he is leaving
  PlayTweenPositions(bgTws, false);
  PlayTweenPositions(mPlayerTws, false);
  mPlayerTws[0]->finished = {this, [this](Tween*) { OnRevertSearchViewFinish(); }};
}

void MimicWarManagerUI::OnRevertSearchViewFinish() {
  SetUiStatus(UIStatus::Init);
  goSearchView->active(false);
  if (!mData) return;
  // Cleared before Notify, so OnDataChanged finds no opponent and hides his panel.
  mData->oppo = nullptr;
  mData->Notify();
}

// The page is chosen by the text of the enum member: UIStatus::Search asks for the group "Search".
// Renaming a member therefore breaks its page unless the group is renamed with it.
void MimicWarManagerUI::SetUiStatus(UIStatus sk) {
  if (mUiMgr) mUiMgr->SetGroup(enumText(sk));
}

// Runs with each OnDataChanged. Without a battle status the labels keep their last text.
void MimicWarManagerUI::RefreshCostNums() {
  if (!mData || !mData->battle_status) return;
  const MimicBattleStatus& status = *mData->battle_status;
  for (const Ref<Label>& label : txtSearchNums) label->text(std::to_string(status.search_price));
  txtRemainTimes->text(
      labelled(LangMappingKeys::lbl_BattleNumName(), std::to_string(status.remain_times)));
  const std::string price =
      text::format(LangMappingKeys::Mimic_NeedDiamond(), {status.change_buffer_price});
  for (const Ref<Label>& label : txtBuyBufNums) label->text(price);
}

// Tests the balance and shows the tip, but takes nothing. Holding exactly the price is enough: 50
// for a price of 50 passes, 49 does not.
bool MimicWarManagerUI::HasEnoughResource(Resource rType, int rNum) {
  if (QuvLua::Player2PlayerProxy::Instance()->GetResNum(rType) >= rNum) return true;
  showTip(LangMappingKeys::IET_LackOfRes());
  return false;
}

// A new day may have brought battles since the last one was fought.
bool MimicWarManagerUI::CountsAgain() {
  // With mDay 100, today 101 and no battles left, this asks for a new summary and returns true;
  // the caller drops the click, and the player clicks again when the new count is there. On the
  // same day it returns false and the caller gives its own refusal. mData and its battle_status
  // must exist, which both callers test first.
  if (mData->battle_status->remain_times > 0 || mDay == today()) return false;
  mSettingUI->InitData({this, &MimicWarManagerUI::OnSettingDataReceived});
  return true;
}

void MimicWarManagerUI::OnSearchMatch(Node* /*go*/) {
  if (!mData || !mData->player || !mData->player->status || !mData->battle_status) return;
  // Has to stand before the test of remain_times, or a count of 0 from an earlier day would refuse
  // a player who has new battles.
  if (CountsAgain()) return;
  const MimicBattleStatus& status = *mData->battle_status;
  if (serverNow() < mData->player->status->last_war_end_time)
    return showTip(LangMappingKeys::Mimic_LastWarIsRunning());
  if (status.remain_times < 1) return showTip(LangMappingKeys::Mimic_NoRemainTime());
  if (!HasEnoughResource(status.search_price_type, status.search_price)) return;
  if (!attackersOf(*mSettingUI)) return showTip(LangMappingKeys::Mimic_NoHero());
  // The conditions above go by the last summary. Nothing is taken from the player's balance here.
  MimicWarManager::Instance()->SearchMimicWar({this, &MimicWarManagerUI::OnSearchMatchReceived});
  ShowSearchView();
}

// The answer is not read here: the opponent is painted by OnDataChanged, from mData->oppo.
void MimicWarManagerUI::OnSearchMatchReceived(const std::shared_ptr<MimicSummaryData>& /*dt*/) {
  // Who clicks on has not seen him, and does not pay for the next one.
  UiCamera::asks(*goSearchView->find("Another"));
}

// Nothing changes on the screen until the answer comes; OnLockOpponentBufsReceived then opens the
// report page.
void MimicWarManagerUI::OnEnterWarClick(Node* /*go*/) {
  MimicWarManager::Instance()->GetLockOpponentBufs(
      {this, &MimicWarManagerUI::OnLockOpponentBufsReceived});
}

void MimicWarManagerUI::OnStartMatch(Node* go) {
  OnBuffHintClick();
  if (const auto heroes = attackersOf(*mSettingUI)) {
    mReportUI->StartMimicBattle(*heroes, {this, &MimicWarManagerUI::OnReportDataReceived});
  }
  // The clicked node goes, so it takes no second click for the same battle. A caller may pass
  // null.
  if (go) go->active(false);
  SetUiStatus(UIStatus::Report);
}

// Puts a yes or no question and calls agreed on a yes; any other answer does nothing. The call
// comes later than the click, so the methods passed here read mData anew.
void MimicWarManagerUI::Ask(const std::string& message, void (MimicWarManagerUI::*agreed)()) {
  const CustomDialogUI::ChoiceDlg answer{this, [this, agreed](int button) {
                                           // Button 0 is the yes, the first text in the list
                                           // below. Swapping the two texts would turn the answers
                                           // round.
                                           if (button == 0) (this->*agreed)();
                                         }};
  CustomDialogUI::sInstance()->Choose(answer, LangMappingKeys::Pvp_BtnChallenge(), message,
                                      {LangMappingKeys::DC_YES(), LangMappingKeys::DC_NO()});
}

void MimicWarManagerUI::OnBuyChallengeClick(Node* /*go*/) {
  // CountsAgain reads battle_status and so must come after the null tests. When it is true a new
  // summary is on its way, and the question would show old numbers.
  if (!mData || !mData->battle_status || CountsAgain()) return;
  const MimicBattleStatus& status = *mData->battle_status;
  if (status.buy_remain_times < 1) return showTip(LangMappingKeys::Mimic_NoVipTimes());
  // The leading :: is needed, since within this class player is the panel of the player's side.
  // The number from the VIP data is just shown in the question; buy_remain_times decides.
  const auto& vip = ::player().vip;
  const int allowed = vip ? vip->GetNumber(VipAssets_PrivilegeType::ArenaCount) : 0;
  Ask(text::format(LangMappingKeys::Mimic_BuyChallengeHint(),
                   {status.buy_price, status.buy_remain_times, allowed}),
      &MimicWarManagerUI::OnBuyChallengeConfirm);
}

// Reads the status from mData again, as a new summary may have replaced it while the question was
// open. The balance is tested after the yes, not before the question.
void MimicWarManagerUI::OnBuyChallengeConfirm() {
  const MimicBattleStatus& status = *mData->battle_status;
  if (!HasEnoughResource(status.buy_price_type, status.buy_price)) return;
  MimicWarManager::Instance()->BuyChallengeCount(
      {this, &MimicWarManagerUI::OnBuyChallengeReceived});
}

void MimicWarManagerUI::OnChangeBufClick(Node* /*go*/) {
  if (!mData || !mData->battle_status) return;
  // Skips the question but not the test of the balance, which is in OnChangeBufConfirm.
  if (noBuyBufTips) return OnChangeBufConfirm();
  Ask(text::format(LangMappingKeys::Mimic_BuyBufHint(),
                   {mData->battle_status->change_buffer_price}),
      &MimicWarManagerUI::OnChangeBufConfirm);
  // Belongs to the question that Ask has just put up, so it must follow it. The tick is kept in
  // this component and is forgotten when the screen is destroyed.
  CustomDialogUI::sInstance()->SetCheckBox({this, &MimicWarManagerUI::OnShowBuyBufDialogChanged},
                                           noBuyBufTips, LangMappingKeys::BS_NoTip());
}

void MimicWarManagerUI::OnChangeBufConfirm() {
  const MimicBattleStatus& status = *mData->battle_status;
  if (!HasEnoughResource(status.change_buffer_price_type, status.change_buffer_price)) return;
  MimicWarManager::Instance()->ChangedBuff({this, &MimicWarManagerUI::OnChangeBufReceived});
}

void MimicWarManagerUI::OnBuffClick(const std::shared_ptr<MimicBuffer>& dt) {
  if (!dt || !txtBuffHint) return;
  txtBuffHint->node().parent()->active(true);
  // The name of the picture is also the key of the text, so each buff needs a text under its
  // sprite name.
  txtBuffHint->text(LangMappingKeys::GetStringEx(dt->SpriteName()));
}

// Called on page changes and after new buffs, so that no bubble stays open for a buff that is no
// longer shown.
void MimicWarManagerUI::OnBuffHintClick() {
  if (txtBuffHint) txtBuffHint->node().parent()->active(false);
}

void MimicWarManagerUI::OnCloseClick() {
  // A battle counts as running when the board is in view, plays no replay and has not finished. On
  // the roads page the board is out of view, so the screen closes at once.
  const bool fighting =
      mReportUI->node().activeInScene() && !mReportUI->IsReplay() && !mReportUI->IsFinished();
  if (!fighting) return OnConfirmClose();
  Ask(LangMappingKeys::Mimic_ContinueBattle(), &MimicWarManagerUI::OnConfirmClose);
}

void MimicWarManagerUI::OnConfirmClose() {
  // Worked out again, because the battle may have ended while the question was open.
  const bool fighting =
      mReportUI->node().activeInScene() && !mReportUI->IsReplay() && !mReportUI->IsFinished();
  const auto heroes = mData && mData->player ? mData->player->attack_hero_list : nullptr;
  // Passes no callback: the node is destroyed below, so nothing here would be left to take an
  // answer.
  if (fighting && heroes) MimicWarManager::Instance()->GetMimicWarReadyData(*heroes, nullptr);
  SetDisplays(goSettings, false);
  SetDisplays(goReports, false);
  oppo.SetVisiable(false);
  goSearchView->active(false);
  node().destroy();
}

// Runs after OnSettingDataReceived has registered this screen, so mData is set. A null opponent
// hides his whole panel and goFound; a null buff list hides just the buffs of that side.
void MimicWarManagerUI::OnDataChanged() {
  const auto& buffs = mData->buffs;
  player.RefreshUI(mData->player, buffs ? buffs->player : nullptr);
  oppo.RefreshUI(mData->oppo, buffs ? buffs->oppo : nullptr);
  SetDisplays(goFound, mData->oppo != nullptr);
  RefreshCostNums();
}

void MimicWarManagerUI::OnSettingDataReceived(const std::shared_ptr<MimicSummaryData>& dt) {
  // Who comes back from a battle finds his heroes on the roads where he has put them.
  if (mData && mData->player && dt->player) {
    // Must happen while mData is still the old summary, and before SetMimicSettingConf gets the
    // new one.
    dt->player->attack_hero_list = mData->player->attack_hero_list;
  }
  mData = dt;
  mDay = today();
  dt->Observer()->AddObserver(this);
  if (dt->player) player.RefreshUI(dt->player, nullptr);
  // Cleared first, so that no old text stays when there is no countdown. The test below is the one
  // in OnSearchMatch: the countdown is set up while a search would be refused because the last war
  // still runs.
  txtSearchHint->text("");
  const auto status = dt->player ? dt->player->status : nullptr;
  if (status && dt->battle_status && serverNow() < status->last_war_end_time) {
    auto* const countdown = QuvUI::AutoRefreshCoolDown::AddCoolDown(txtSearchHint.get());
    countdown->SetPreText(LangMappingKeys::EWAR_REMAIN_TIME());
    countdown->SetEndText(std::to_string(dt->battle_status->search_price));
    countdown->SetEndTime(status->last_war_end_time);
  }
  MimicWarManager::Instance()->SetMimicSettingConf(mSettingUI.get(), dt);
}

void MimicWarManagerUI::OnLockOpponentBufsReceived(const std::shared_ptr<MimicSummaryData>& dt) {
  // Any other code leaves the search view open with its opponent.
  if (dt->code != 0) return;
  goSearchView->active(false);
  EnterReportUI();
}

void MimicWarManagerUI::OnChangeBufReceived(const std::shared_ptr<MimicSummaryData>& dt) {
  OnBuffHintClick();
  UiCamera::asks(*node().find("MatchPage/Change"));  // a double click pays for no others
  // Repaints just the player's buffs, straight from the answer. An answer without them leaves the
  // old pictures.
  if (dt->buffs && dt->buffs->player) player.RefreshBuffsUI(dt->buffs->player);
}

void MimicWarManagerUI::OnBuyChallengeReceived(const std::shared_ptr<MimicSummaryData>& /*dt*/) {
  ZVTools::ZVGdb::L("OnBuyChallengeReceived...");
}

// mReportUI calls this for a new battle and for a replay. The buffs come from the log and not from
// mData, so a replay shows those of its own battle. A side that the log lacks keeps its panel.
void MimicWarManagerUI::OnReportDataReceived(const std::shared_ptr<MimicWarData>& dt) {
  if (dt->code != 0) return;
  MimicWarManager::Instance()->SetWarReportConf(mReportUI.get(), dt);
  const auto buffs = dt->init ? dt->init->buffers : nullptr;
  if (dt->player) player.RefreshUI(dt->player, buffs ? buffs->player : nullptr);
  if (dt->oppo) oppo.RefreshUI(dt->oppo, buffs ? buffs->oppo : nullptr);
}

void MimicWarManagerUI::onWake() {
  *live<MimicWarManagerUI> = this;
  // Until this is set SetUiStatus does nothing.
  mUiMgr = get<QuvLua::UIStatusManager>();
}

void MimicWarManagerUI::SetDisplays(const std::vector<Ref<Node>>& srcLst, bool bShow) {
  for (const Ref<Node>& shown : srcLst) shown->active(bShow);
}

void MimicWarManagerUI::PlayTweenPositions(const std::vector<Ref<TweenPosition>>& tws,
                                           bool forward) {
  for (const Ref<TweenPosition>& tween : tws) {
    // Only the way in starts from the beginning. The way out starts where the tween stands, so a
    // slide that is half done turns round on the spot.
    if (forward) tween->reset();
    forward ? tween->forward() : tween->backward();
  }
}

void MimicWarManagerUI::SetupUI() {
  if (auto* const atlases = get<QuvLua::BuiltInAtlasHelper>()) atlases->ReplaceBuiltAtlas();
}

// Belongs to no single screen, so the next Open finds the bundle already loaded.
Ref<Bundle>& MimicWarManagerUI::sMimicAb() {
  static Static<Ref<Bundle>> bundle;
  return *bundle;
}

DESCRIBE_ENUM(MimicWarManagerUI::UIStatus) {
  MEMBERS(Init, Setting, Search, Match, Report, Result);
}

}  // namespace MimicWar
