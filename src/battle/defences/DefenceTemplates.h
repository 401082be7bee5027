// What a tower or trap has beside other buildings, for those that nobody has drawn: the point from
// which it shoots, the flash of a shot, a part that turns, and the rings that show its reach.
#pragma once

class Defence;
class Node;

void addDefenceParts(Defence& tower, float width);  // to a template whose model stands
void addRangeRing(Node& building);
