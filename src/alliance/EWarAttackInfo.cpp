/*
 * Describes the attack info panel, a Component with buttons for replay, battle and viewing the
 * opponent, and with handlers for stepping between block houses. Open and Init both take a
 * selected house and the house list, while SetRespDlg takes the response callback together with
 * two flags.
 */
#include "alliance/EWarAttackInfo.h"

namespace EWar {

DESCRIBE(EWarAttackInfo, Component) {
  PARTS(txtName, txtAtkName, txtAtkRate, stars, uiRes, btnReplay, btnBattle, btnViewOppo);
  HANDLERS(OnClose, OnClosedClick, OnIntroClick, OnPreBlockHouse, OnNextBlockHouse, OnReplayClick,
           OnViewOppoClick, OnBattleClick);
}

Ref<EWarAttackInfo> EWarAttackInfo::Open(Node* /*root*/, float /*z*/, EWarBlockHouse* /*selHouse*/,
                                         const HouseList& /*houses*/) {
  NOT_BUILT();
}

void EWarAttackInfo::OnClose() { NOT_BUILT(); }

void EWarAttackInfo::Init(EWarBlockHouse* /*selHouse*/, const HouseList& /*houses*/) {
  NOT_BUILT();
}

void EWarAttackInfo::SetRespDlg(const RespDlg& /*callback*/, bool /*canBattle*/, bool /*inOppo*/) {
  NOT_BUILT();
}

void EWarAttackInfo::RefreshUis() { NOT_BUILT(); }

void EWarAttackInfo::OnClosedClick() { NOT_BUILT(); }

void EWarAttackInfo::OnIntroClick() { NOT_BUILT(); }

void EWarAttackInfo::OnPreBlockHouse() { NOT_BUILT(); }

void EWarAttackInfo::OnNextBlockHouse() { NOT_BUILT(); }

void EWarAttackInfo::OnReplayClick() { NOT_BUILT(); }

void EWarAttackInfo::OnViewOppoClick() { NOT_BUILT(); }

void EWarAttackInfo::OnBattleClick() { NOT_BUILT(); }

void EWarAttackInfo::onDestroy() { NOT_BUILT(); }

// These are the answers that EWarBattleMap::OnAttackInfoReceived takes along with a block house,
// so a change to this set touches that method too.
DESCRIBE_ENUM(EWarAttackInfo::AtkInfoSK) { MEMBERS(View, Battle, Replay, ChangedHouse); }

}  // namespace EWar
