/*
 * Covers the selection and battle half of EWarBattleMap: stepping through block houses, view and
 * battle events with their triggers, map scrolling and soldier cards. The handlers among these
 * methods are registered in the HANDLERS list in EWarBattleMap.cpp, not here.
 */
#include "alliance/EWarBattleMap.h"

#include "engine/time/Routine.h"

namespace EWar {

void EWarBattleMap::OnBlockhouseClick(Node* /*house*/) { NOT_BUILT(); }

void EWarBattleMap::OnPreBlockHouse() { NOT_BUILT(); }

void EWarBattleMap::OnNextBlockHouse() { NOT_BUILT(); }

void EWarBattleMap::SendEWarViewEvent() { NOT_BUILT(); }

void EWarBattleMap::OnSendEWarBattleEvent() { NOT_BUILT(); }

void EWarBattleMap::OnRequestSoldier() { NOT_BUILT(); }

// The answer is one of the attack info panel's View, Battle, Replay or ChangedHouse values, and
// comes with a block house.
void EWarBattleMap::OnAttackInfoReceived(EWarAttackInfo::AtkInfoSK /*answer*/,
                                         EWarBlockHouse* /*house*/) {
  NOT_BUILT();
}

void EWarBattleMap::OnEWarMapViewTrigger(const std::shared_ptr<EWarData::EWarNewMapData>& /*dt*/) {
  NOT_BUILT();
}

void EWarBattleMap::OnEWarBattleTrigger(int /*code*/) { NOT_BUILT(); }

void EWarBattleMap::OnReplayReceived() { NOT_BUILT(); }

void EWarBattleMap::OnRemovedSoldier(int /*aid*/, int /*level*/) { NOT_BUILT(); }

// The subject comes as its base type ASubject, so the concrete data has to be identified before
// its fields can be read.
void EWarBattleMap::OnDataChanged(Gof::ASubject* /*dt*/) { NOT_BUILT(); }

void EWarBattleMap::MoveToCurrentBlockHouse(bool /*scroll*/) { NOT_BUILT(); }

void EWarBattleMap::ShowBlockHouseDetails(EWarBlockHouse* /*house*/, bool /*scroll*/) {
  NOT_BUILT();
}

void EWarBattleMap::SetOperationButtons() { NOT_BUILT(); }

void EWarBattleMap::MoveToBlockHouse(EWarBlockHouse* /*house*/, bool /*scroll*/, bool /*cursor*/) {
  NOT_BUILT();
}

// The target is taken by value, so a Routine that runs on after the call does not depend on the
// caller's variable staying alive.
Routine EWarBattleMap::ScrollMap(float /*delay*/, int /*steps*/, Vec3 /*to*/) { NOT_BUILT(); }

void EWarBattleMap::InitSoldierCards() { NOT_BUILT(); }

void EWarBattleMap::ClearSoldierCards() { NOT_BUILT(); }

}  // namespace EWar
