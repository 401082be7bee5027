/*
 * Describes the ladder popup, which switches between several views. TopUIRef lists one root per
 * view, and the congratulation and demotion views are opened with an UpwardsStateData. Data
 * progress and display progress are tracked by two separate enums.
 */
#include "alliance/SubPopupUpwardsUI.h"

DESCRIBE(SubPopupUpwardsUI, Component) {
  PARTS(m_GetDataInterval, topRefs);
  HANDLERS(OnNormalClick, OnWaitClick, OnDetailClick, OnNotStartClick, OnNoLadderClick);
}

SubPopupUpwardsUI* SubPopupUpwardsUI::sInstance() { NOT_BUILT(); }

void SubPopupUpwardsUI::Open() { NOT_BUILT(); }

void SubPopupUpwardsUI::OpenWithRefresh() { NOT_BUILT(); }

// Takes the same state type as OpenDemotion, so the type doesn't stop a caller from opening the
// wrong one of the two.
void SubPopupUpwardsUI::OpenCongratulation(const std::shared_ptr<UpwardsStateData>& /*upData*/) {
  NOT_BUILT();
}

void SubPopupUpwardsUI::OpenDemotion(const std::shared_ptr<UpwardsStateData>& /*upData*/) {
  NOT_BUILT();
}

void SubPopupUpwardsUI::OpenNormal() { NOT_BUILT(); }

void SubPopupUpwardsUI::Close() { NOT_BUILT(); }

void SubPopupUpwardsUI::OnNormalClick() { NOT_BUILT(); }

void SubPopupUpwardsUI::OnWaitClick() { NOT_BUILT(); }

void SubPopupUpwardsUI::OnDetailClick() { NOT_BUILT(); }

void SubPopupUpwardsUI::OnNotStartClick() { NOT_BUILT(); }

void SubPopupUpwardsUI::OnNoLadderClick() { NOT_BUILT(); }

bool SubPopupUpwardsUI::SnsReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) { NOT_BUILT(); }

void SubPopupUpwardsUI::onWake() { NOT_BUILT(); }

void SubPopupUpwardsUI::onDestroy() { NOT_BUILT(); }

void SubPopupUpwardsUI::onFrame() { NOT_BUILT(); }

void SubPopupUpwardsUI::HideAll() { NOT_BUILT(); }

void SubPopupUpwardsUI::RequestData() { NOT_BUILT(); }

// Shares the names None and NotStart with UIState, but the two are different types and don't
// convert to each other.
DESCRIBE_ENUM(SubPopupUpwardsUI::DataState) {
  MEMBERS(None, NotStart, NotInLeaderBoard, NoChanged, NeedRefresh);
}

DESCRIBE_ENUM(SubPopupUpwardsUI::UIState) {
  MEMBERS(None, NotStart, WaitData, NoLadder, Init, Reload, CreateRankUIs, Done);
}

// Five of the seven roots pair with a click handler of the popup; rootNoUpwards goes with
// OnNoLadderClick despite the different name. The congratulation and demotion roots have no
// handler in that list.
DESCRIBE(SubPopupUpwardsUI::TopUIRef) {
  FIELDS(rootWait, rootNotStart, rootNoUpwards, rootNormal, rootDetail, rootCongratulation,
         rootDemotion);
}
