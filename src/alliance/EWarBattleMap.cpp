/*
 * Describes the war map screen, an EWarBaseState that is also a Gof::IObserver, and defines the
 * half of its methods for opening, closing, member loading and state changes. Block house
 * selection, soldier requests and battle triggers are defined in EWarBattleMap_Selection.cpp, so
 * two sources implement one class and share its members. The nested refs group the labels of the
 * summary, its two teams and a house position.
 */
#include "alliance/EWarBattleMap.h"

namespace EWar {

DESCRIBE(EWarBattleMap, EWarBaseState, Gof::IObserver) {
  PARTS(title, dragMapPanel, sprBg, bgClder, enemyBgColor, opRoot, btnView, btnBattle,
        btnSendSoldier, txtName, txtCapacity, btnViewOppo, btnReturn, preplacedHouses, pfbHouse,
        pfbSoldierCard, popSelectSoldier, soldierRoot, uiRes, myMaxRes, sprCursor);
  // This list spans both sources: nine of the fourteen names, such as OnBlockhouseClick and
  // OnReplayReceived, are defined in EWarBattleMap_Selection.cpp. Renaming a handler there means
  // changing it here too.
  HANDLERS(OnBlockhouseClick, OnPreBlockHouse, OnNextBlockHouse, OnViewOpponetMap, OnReturnMap,
           OnShowStatistics, OnInfoClick, OnClosedClick, SendEWarViewEvent, OnSendEWarBattleEvent,
           OnRequestSoldier, OnEWarMapViewTrigger, OnEWarBattleTrigger, OnReplayReceived);
}

// AsyncOpen, Open and DoOpen all take just a root node, so the compiler cannot catch a call to the
// wrong one.
void EWarBattleMap::AsyncOpen(Node* /*root*/) { NOT_BUILT(); }

void EWarBattleMap::Open(Node* /*root*/) { NOT_BUILT(); }

void EWarBattleMap::ForceClose() { NOT_BUILT(); }

void EWarBattleMap::Reopen() { NOT_BUILT(); }

void EWarBattleMap::OnViewOpponetMap() { NOT_BUILT(); }

void EWarBattleMap::OnReturnMap() { NOT_BUILT(); }

void EWarBattleMap::OnShowStatistics() { NOT_BUILT(); }

void EWarBattleMap::OnInfoClick() { NOT_BUILT(); }

void EWarBattleMap::OnClosedClick() { NOT_BUILT(); }

bool EWarBattleMap::IsInOppoMap() const { NOT_BUILT(); }

std::shared_ptr<EWarData::EWarMemberData> EWarBattleMap::MyEWarData() const { NOT_BUILT(); }

Ref<EWarBlockHouse> EWarBattleMap::MyBlockHouse() const { NOT_BUILT(); }

std::shared_ptr<EWarData::EWarMemberData> EWarBattleMap::GetMemberDataByUid(
    const std::string& /*uid*/) const {
  NOT_BUILT();
}

// EWarSettlement, the other screen built on EWarBaseState, also defines OnEnterNextState and
// OnCalendarDataChanged, so a change to what either method means has to hold for both screens.
void EWarBattleMap::OnEnterNextState() { NOT_BUILT(); }

void EWarBattleMap::OnCalendarDataChanged() { NOT_BUILT(); }

void EWarBattleMap::onEnable() { NOT_BUILT(); }

void EWarBattleMap::onFrame() { NOT_BUILT(); }

void EWarBattleMap::onDestroy() { NOT_BUILT(); }

void EWarBattleMap::DoOpen(Node* /*root*/) { NOT_BUILT(); }

void EWarBattleMap::LoadMembers(const std::string& /*union_id*/, bool /*isUpdate*/) { NOT_BUILT(); }

// Has the same signature as OnMembersUpdated, so swapping the two as callbacks would still
// compile.
void EWarBattleMap::OnMembersReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) { NOT_BUILT(); }

void EWarBattleMap::OnMembersUpdated(const std::shared_ptr<ZVSnsEvent>& /*evt*/) { NOT_BUILT(); }

void EWarBattleMap::InitMembers(const EWarData::EWarBattleMember& /*dt*/) { NOT_BUILT(); }

DESCRIBE(EWarBattleMap::TeamRef) { FIELDS(txtName, sprFlag, txtStar, sliderBar, txtAtk); }

DESCRIBE(EWarBattleMap::SummaryRef) {
  FIELDS(myTeam, oppoTeam, txtCurState, txtLeftTime, lblBattleNumName, txtLeftAtkNum);
}

void EWarBattleMap::SummaryRef::RefreshUI(const EWarData::EWarStateData& /*dt*/) { NOT_BUILT(); }

DESCRIBE(EWarBattleMap::BlockHouseRef) { FIELDS(trans, pos); }

}  // namespace EWar
