// The picture of a kind of building on a card or panel, in place of what the root held before. A
// bundle may bring a template for it; else it is the picture of that name, and of the level if one
// is given.
#pragma once

class Node;
enum QELObjectID : int;

Node* showBuildingPicture(Node& root, QELObjectID id, Vec2 room, int level = 0);
