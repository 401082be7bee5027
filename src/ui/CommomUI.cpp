/*
 * Describes the CommomUI component and the UseAccItemEvent that goes with it. The event lists
 * item_guid and build_id as its fields, and its ServerData lists code, build_list and item. The
 * two meet in OnUseAccItemReceived, which takes an event through its ZVSnsEvent base.
 */
#include "ui/CommomUI.h"

DESCRIBE(CommomUI::UseAccItemEvent, ZVSnsEvent) {
  FIELDS(item_guid, build_id);
  // Listed as a constant and not as a field, which keeps it apart from the two values that an
  // event carries.
  CONSTANTS(api_name);
}

void CommomUI_UseAccItemEvent::encode() { NOT_BUILT(); }

void CommomUI_UseAccItemEvent::decode() { NOT_BUILT(); }

DESCRIBE(CommomUI_UseAccItemEvent::ServerData) { FIELDS(code, build_list, item); }

DESCRIBE(CommomUI, Component) {
  PARTS(GoldNumTxt, GoldMaxNumTxt, GoldBar, GoldAnim, FoodNumTxt, FoodMaxNumTxt, FoodBar, FoodAnim,
        IronNumTxt, IronMaxNumTxt, IronBar, IronAnim, IronGameObject, m_OperateGrid,
        m_SelectionName, m_BOAnimationCurve, m_BOAlphaAnimationCurve, m_BOLowPosition,
        m_BOHighPosition, m_BOFlyDeltaValue, m_WaitingTimeInterval, boAccBg, pfbAccItem,
        cldGoldRoot);
  // OnSelect is not in this list; it has two overloads, and the bare name could stand for either.
  HANDLERS(OnUnSelect, OnSelectionNameFadeEnd, OnAccItemClick, OnUseAccItemReceived,
           OnPurchasedClick);
}

// Told apart from the other OnSelect by the first argument alone, a list of operations here and an
// int there.
void CommomUI::OnSelect(const OperateList& /*opCodes*/, QELBuilding* /*building*/) { NOT_BUILT(); }

void CommomUI::OnSelect(int /*operateList*/, QELBuilding* /*building*/) { NOT_BUILT(); }

void CommomUI::OnUnSelect() { NOT_BUILT(); }

void CommomUI::OnOperateFlyEnd(BuildingOperate* /*bo*/, float /*target*/) { NOT_BUILT(); }

void CommomUI::showBuildingOperate(bool /*show*/) { NOT_BUILT(); }

void CommomUI::ResetBuildingOperate() { NOT_BUILT(); }

void CommomUI::NotifySelectCommon() { NOT_BUILT(); }

void CommomUI::OnSelectionNameFadeEnd(CardFadeEffect* /*fx*/) { NOT_BUILT(); }

// The result is an int and not a bool. As a test for std::sort it would mislead, since a negative
// number converts to true just as a positive one does.
int CommomUI::SortBuildingOperate(const BuildingOperate& /*bo1*/, const BuildingOperate& /*bo2*/) {
  NOT_BUILT();
}

void CommomUI::ShowMoreItems(QELBuilding* /*bld*/) { NOT_BUILT(); }

void CommomUI::HideMoreItems() { NOT_BUILT(); }

void CommomUI::OnAccItemClick(BOAccItem* /*card*/) { NOT_BUILT(); }

// Arrives as the base type, so reading what belongs to UseAccItemEvent takes a cast first.
void CommomUI::OnUseAccItemReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) { NOT_BUILT(); }

void CommomUI::OnPurchasedClick() { NOT_BUILT(); }

void CommomUI::SetResourceUI(bool /*bShow*/) { NOT_BUILT(); }

void CommomUI::onStart() { NOT_BUILT(); }

void CommomUI::onFrame() { NOT_BUILT(); }

void CommomUI::CheckReadyFlyin() { NOT_BUILT(); }

void CommomUI::InitMoreUi(QELBuilding* /*bld*/) { NOT_BUILT(); }

void CommomUI::RefreshMoreItemUI() { NOT_BUILT(); }

void CommomUI::SetupInReviewUI() { NOT_BUILT(); }
