/*
 * Part of BuildingInfoUI for the town centre, resource, army and other non-defence buildings. Each
 * building type has its own method, taking a pointer of that exact type and the InfoMode, so the
 * caller must already know the concrete type.
 */
#include "base_ui/BuildingInfoUI.h"

void BuildingInfoUI::InitTownCenter(TownCenter* /*building*/, InfoMode /*mode*/) { NOT_BUILT(); }

void BuildingInfoUI::InitResourceCollector(ResourceCollector* /*building*/, InfoMode /*mode*/) {
  NOT_BUILT();
}

void BuildingInfoUI::InitResourceGarage(ResourceGarage* /*building*/, InfoMode /*mode*/) {
  NOT_BUILT();
}

// This name, initArch and initSmithy begin with a small letter, unlike their neighbours.
void BuildingInfoUI::initVault(Vault* /*building*/, InfoMode /*mode*/) { NOT_BUILT(); }

void BuildingInfoUI::initArch(Arch* /*building*/, InfoMode /*mode*/) { NOT_BUILT(); }

void BuildingInfoUI::initSmithy(Smithy* /*building*/, InfoMode /*mode*/) { NOT_BUILT(); }

void BuildingInfoUI::InitAlchemy(AlchemyFactory* /*building*/, InfoMode /*mode*/) { NOT_BUILT(); }

void BuildingInfoUI::InitArchSculpture(MimicWar::QelArchSculpture* /*building*/,
                                       InfoMode /*mode*/) {
  NOT_BUILT();
}

void BuildingInfoUI::InitMilitaryCamp(MilitaryCamp* /*building*/, InfoMode /*mode*/) {
  NOT_BUILT();
}

// The exception here: it takes a list of armies instead of a building and has no mode.
void BuildingInfoUI::InitSoldierView(const std::vector<std::shared_ptr<ArmyData>>& /*armies*/) {
  NOT_BUILT();
}

void BuildingInfoUI::InitEmpireCastle(EmpireCastle* /*building*/, InfoMode /*mode*/) {
  NOT_BUILT();
}

void BuildingInfoUI::InitTrainingBuilding(TrainingBuilding* /*building*/, InfoMode /*mode*/) {
  NOT_BUILT();
}
