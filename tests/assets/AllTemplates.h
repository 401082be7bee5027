// Every template that comes with the game: those of the program, of the bundles and of the scenes
// that players see.
#pragma once

#include "engine/object/Node.h"
#include "engine/store/Bundle.h"

class AllTemplates {
 public:
  AllTemplates();

  struct Template {
    std::string place;  // "BuildUI", "scene 2dtest", "championship: UIChampionshipVs4"
    const Node* node;
    bool scene = false;
  };
  const std::vector<Template>& all() const { return all_; }
  // Classes of components that stand in a scene.
  const std::set<const Type*>& inScenes() const { return inScenes_; }

 private:
  void addBundle(const std::string& file);

  std::vector<Ref<Bundle>> bundles_;
  std::vector<std::unique_ptr<Node>> scenes_;
  std::vector<Template> all_;
  std::set<const Type*> inScenes_;
};
