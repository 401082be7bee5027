/*
 * Describes one house on the war map, a Component and Gof::IObserver that is set up from an
 * EWarMemberData, which is itself a Gof::ASubject.
 */
#include "alliance/EWarBlockHouse.h"

namespace EWar {

DESCRIBE(EWarBlockHouse, Component, Gof::IObserver) {
  PARTS(root, txtNickname, sprTown, goFx, attacks, stars, txtStarMult);
}

void EWarBlockHouse::InitData(const std::shared_ptr<EWarData::EWarMemberData>& /*dt*/,
                              bool /*inOppo*/) {
  NOT_BUILT();
}

void EWarBlockHouse::OnDataChanged(Gof::ASubject* /*dt*/) { NOT_BUILT(); }

void EWarBlockHouse::onFrame() { NOT_BUILT(); }

void EWarBlockHouse::onDestroy() { NOT_BUILT(); }

}  // namespace EWar
