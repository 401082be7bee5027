// What a pet's unit has besides that of a soldier: places for effects, the small picture of itself
// that follows a hero, and the look of a decoy.
#pragma once

class Node;

namespace QelPet {

// To a new template: `unit` bears the unit, `model` below it the picture.
void AddPetLook(Node& unit, Node& model);

void AddPressed(Node& unit);  // guards are sent about at home

}  // namespace QelPet
