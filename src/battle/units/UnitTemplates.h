// Templates of troops, heroes and villagers that nobody has drawn. Each is made from the class of
// its kind and moves with the pictures of its name.
#pragma once

enum QELObjectID : int;
class Node;

struct UnitTemplates {
  static Ref<Node> of(QELObjectID id);  // none for what is no unit
};
