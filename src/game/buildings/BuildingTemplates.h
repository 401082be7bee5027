// Templates of buildings that nobody has drawn. Each is made from the class of its kind and shows
// the picture of its name; a template file "Buildings/<name>" takes its place.
#pragma once

class Node;
class QELObject;
namespace Conf {
struct WonderConf;
}

struct BuildingTemplates {
  static Ref<QELObject> of(int objectID);           // none for what is no building
  static Node* of(const Conf::WonderConf& wonder);  // shows the picture of each step
};
