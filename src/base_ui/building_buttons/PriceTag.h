// A price on a button: the number, red when the player cannot pay it, beside the icon of what it is
// paid in.
#pragma once

#include "game/player/Resource.h"

class Label;
class Node;

struct PriceIcon {
  Resource resource;
  Ref<Node> icon;
};

// Gives whether the player can pay. Without an icon for the resource he cannot.
bool showPrice(Label& label, Resource resource, int cost, const std::vector<PriceIcon>& icons);
