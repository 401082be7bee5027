/*
 * Defines the main mimic war screen, whose states are named in UIStatus and run from setting and
 * search to report and result. Clicks come in through the click handlers, and answers through the
 * On...Received handlers, which take typed data where the manager's handlers take raw events.
 * Closing, buying a challenge and changing a buff have a confirm method each, apart from the click
 * itself. The screen is also a Gof::IQelObserver and so can react to changed data.
 */
#include "modes/MimicWarManagerUI.h"

namespace MimicWar {

// Handlers and functions are listed by name alone, so a rename has to be repeated here.
// EnterReportUI and the confirm methods are not in these lists.
DESCRIBE(MimicWarManagerUI, Component, Gof::IQelObserver) {
  PARTS(player, oppo, mSettingUI, mReportUI, goSettings, goReports, goSearchView, txtSearchHint,
        txtBuffHint, txtRemainTimes, txtSearchNums, txtBuyBufNums, bgTws, mPlayerTws);
  HANDLERS(OnSearchMatch, OnEnterWarClick, OnStartMatch, OnBuyChallengeClick, OnChangeBufClick,
           OnBuffClick, OnBuffHintClick, OnCloseClick, OnSettingDataReceived,
           OnLockOpponentBufsReceived, OnChangeBufReceived, OnBuyChallengeReceived,
           OnReportDataReceived);
  FUNCTIONS(Instance, NewUIInst, Open, EnterSettingUI, EnterRelayUI, ReturnToSettingUI,
            RevertSearchView, SetUiStatus, RefreshCostNums, HasEnoughResource);
}

Ref<MimicWarManagerUI> MimicWarManagerUI::Instance() { NOT_BUILT(); }

// Returns a bare Node where Instance and Open return the typed screen, so the caller has to find
// the component it needs on that node.
Ref<Node> MimicWarManagerUI::NewUIInst(const std::string& /*abName*/,
                                       const std::string& /*uiName*/) {
  NOT_BUILT();
}

Ref<MimicWarManagerUI> MimicWarManagerUI::Open() { NOT_BUILT(); }

void MimicWarManagerUI::EnterSettingUI() { NOT_BUILT(); }

void MimicWarManagerUI::EnterReportUI() { NOT_BUILT(); }

// Takes a string, as one overload of MimicWarReportUI::StartReplay does, while EnterReportUI takes
// nothing.
void MimicWarManagerUI::EnterRelayUI(const std::string& /*jstr*/) { NOT_BUILT(); }

void MimicWarManagerUI::ReturnToSettingUI() { NOT_BUILT(); }

void MimicWarManagerUI::RevertSearchView() { NOT_BUILT(); }

void MimicWarManagerUI::SetUiStatus(UIStatus /*sk*/) { NOT_BUILT(); }

void MimicWarManagerUI::RefreshCostNums() { NOT_BUILT(); }

// Type and amount are separate arguments, the same split as in MimicBattleStatus, for example
// search_price_type and search_price. Pass both from the same pair.
bool MimicWarManagerUI::HasEnoughResource(Resource /*rType*/, int /*rNum*/) { NOT_BUILT(); }

void MimicWarManagerUI::OnSearchMatch(Node* /*go*/) { NOT_BUILT(); }

void MimicWarManagerUI::OnEnterWarClick(Node* /*go*/) { NOT_BUILT(); }

void MimicWarManagerUI::OnStartMatch(Node* /*go*/) { NOT_BUILT(); }

void MimicWarManagerUI::OnBuyChallengeClick(Node* /*go*/) { NOT_BUILT(); }

void MimicWarManagerUI::OnChangeBufClick(Node* /*go*/) { NOT_BUILT(); }

// Receives the buffer itself and not the clicked Node, so no lookup from the scene is needed.
void MimicWarManagerUI::OnBuffClick(const std::shared_ptr<MimicBuffer>& /*dt*/) { NOT_BUILT(); }

void MimicWarManagerUI::OnBuffHintClick() { NOT_BUILT(); }

void MimicWarManagerUI::OnCloseClick() { NOT_BUILT(); }

// Gets no argument, so whatever has changed must be read from stored data.
void MimicWarManagerUI::OnDataChanged() { NOT_BUILT(); }

void MimicWarManagerUI::OnSettingDataReceived(const std::shared_ptr<MimicSummaryData>& /*dt*/) {
  NOT_BUILT();
}

// MimicWarManager has a method of the same name that takes the raw event; this one takes the
// summary. Of the On...Received handlers here, only OnReportDataReceived takes MimicWarData.
void MimicWarManagerUI::OnLockOpponentBufsReceived(
    const std::shared_ptr<MimicSummaryData>& /*dt*/) {
  NOT_BUILT();
}

void MimicWarManagerUI::OnChangeBufReceived(const std::shared_ptr<MimicSummaryData>& /*dt*/) {
  NOT_BUILT();
}

void MimicWarManagerUI::OnBuyChallengeReceived(const std::shared_ptr<MimicSummaryData>& /*dt*/) {
  NOT_BUILT();
}

void MimicWarManagerUI::OnReportDataReceived(const std::shared_ptr<MimicWarData>& /*dt*/) {
  NOT_BUILT();
}

void MimicWarManagerUI::onWake() { NOT_BUILT(); }

void MimicWarManagerUI::onDestroy() { NOT_BUILT(); }

void MimicWarManagerUI::SetDisplays(const std::vector<Ref<Node>>& /*srcLst*/, bool /*bShow*/) {
  NOT_BUILT();
}

// One direction flag applies to the whole list, so tweens that must run opposite ways need
// separate calls.
void MimicWarManagerUI::PlayTweenPositions(const std::vector<Ref<TweenPosition>>& /*tws*/,
                                           bool /*forward*/) {
  NOT_BUILT();
}

void MimicWarManagerUI::SetupUI() { NOT_BUILT(); }

void MimicWarManagerUI::ShowSearchView() { NOT_BUILT(); }

void MimicWarManagerUI::OnRevertSearchViewFinish() { NOT_BUILT(); }

// Takes a string, as the two confirm methods below do, so all three fit the same delegate type.
void MimicWarManagerUI::OnConfirmClose(const std::string& /*desc*/) { NOT_BUILT(); }

void MimicWarManagerUI::OnBuyChallengeConfirm(const std::string& /*desc*/) { NOT_BUILT(); }

void MimicWarManagerUI::OnChangeBufConfirm(const std::string& /*desc*/) { NOT_BUILT(); }

// Returns a reference, so a caller can replace the bundle by assigning through the call. The Ref
// must therefore outlive the call and cannot be a local.
Ref<Bundle>& MimicWarManagerUI::sMimicAb() { NOT_BUILT(); }

DESCRIBE_ENUM(MimicWarManagerUI::UIStatus) {
  MEMBERS(Init, Setting, Search, Match, Report, Result);
}

}  // namespace MimicWar
