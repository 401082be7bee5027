/*
 * Part of BuildingInfoUI for defence buildings; two of its four methods depend on the InfoMode.
 */
#include "base_ui/BuildingInfoUI.h"

void BuildingInfoUI::InitDefence(Defence* /*building*/, InfoMode /*mode*/) { NOT_BUILT(); }

void BuildingInfoUI::SetPetTowerAttack() { NOT_BUILT(); }

void BuildingInfoUI::SetDefenseItemInfo() { NOT_BUILT(); }

void BuildingInfoUI::InitDefensePetCapacity(InfoMode /*mode*/) { NOT_BUILT(); }
