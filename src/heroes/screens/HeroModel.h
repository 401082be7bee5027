// A hero as windows show it.
#pragma once

class Node;
struct HeroData;

// Stands below the node and faces the player, with what the record says that it wears. None outside
// a scene.
Ref<Node> showHeroModel(int heroId, Node& stand, const std::shared_ptr<HeroData>& hero = nullptr);
