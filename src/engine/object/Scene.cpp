/*
 * Remembers which scene is loaded and which is asked for, and finds nodes by path. A load only
 * checks and notes the name; change() later clears the old nodes, runs the registered builder and
 * wakes the result. Several loads before that leave the last valid name in force. Path searches
 * cover the scene's own nodes and those kept across scenes, and pass over inactive ones.
 */
#include "engine/object/Scene.h"

#include "engine/object/World.h"

namespace {

struct Loaded {
  std::string name, next;
  bool changing = false;
  std::function<bool(const std::string&)> build;
  std::vector<std::string> names;
  std::string replaced, replacement;
};
Static<Loaded> loaded_;

Node* findAnywhere(const std::vector<Node*>& nodes, std::string_view path) {
  const std::string_view first = path.substr(0, path.find('/'));
  for (Node* node : nodes) {
    if (!node->activeInScene()) continue;
    // A node with the right first name but without the rest of the path does not end the search.
    // For "a/b", an "a" lacking "b" is itself searched for another "a", and then its siblings are.
    if (node->name == first) {
      Node* found = first.size() == path.size() ? node : node->find(path.substr(first.size() + 1));
      if (found && found->activeInScene()) return found;
    }
    if (Node* found = findAnywhere(node->children(), path)) return found;
  }
  return nullptr;
}

// A node that outlives scenes may be a guest below a node of this one.
void keepSurvivors(Node& node) {
  for (Node* child : node.children()) {
    // A survivor takes everything below it along, so its children need no look.
    if (child->survivesScenes) {
      child->parent(nullptr);
    } else {
      keepSurvivors(*child);
    }
  }
}

}  // namespace

void Scene::builder(std::function<bool(const std::string& name)> build,
                    std::vector<std::string> names) {
  loaded_->build = std::move(build);
  loaded_->names = std::move(names);
}

void Scene::instead(std::string name, std::string other) {
  loaded_->replaced = std::move(name);
  loaded_->replacement = std::move(other);
}

void Scene::load(const std::string& name) {
  if (name == loaded_->replaced) {
    // Cleared before the inner call, so the swap happens once and a replacement of the same name
    // cannot recurse forever.
    loaded_->replaced.clear();
    return load(std::string(loaded_->replacement));
  }
  // An unknown name leaves an earlier valid request standing.
  if (std::ranges::find(loaded_->names, name) == loaded_->names.end()) {
    Log::error("there is no scene named \"{}\"; the present one stays", name);
    return;
  }
  loaded_->next = name;
  loaded_->changing = true;
}

void Scene::load(int index) {
  if (index < 0 || index >= static_cast<int>(loaded_->names.size())) {
    Log::error("there is no scene with index {}", index);
    return;
  }
  // Goes by name, so instead() applies to indexes too.
  load(loaded_->names[index]);
}

const std::string& Scene::name() { return loaded_->name; }

int Scene::index() {
  const auto place = std::ranges::find(loaded_->names, loaded_->name);
  return place == loaded_->names.end() ? -1 : static_cast<int>(place - loaded_->names.begin());
}

std::vector<Node*> Scene::tops() {
  std::vector<Node*> all = World::get().sceneRoot().children();
  const std::vector<Node*> kept = World::get().keptRoot().children();
  all.insert(all.end(), kept.begin(), kept.end());
  return all;
}

Node* Scene::find(std::string_view path) {
  if (!path.starts_with('/')) return findAnywhere(tops(), path);
  path.remove_prefix(1);
  const std::string_view first = path.substr(0, path.find('/'));
  for (Node* top : tops()) {
    // Several top nodes may share a name; the next one is tried when the rest of the path is not
    // below this one.
    if (top->name != first || !top->activeInScene()) continue;
    Node* found = first.size() == path.size() ? top : top->find(path.substr(first.size() + 1));
    if (found && found->activeInScene()) return found;
  }
  return nullptr;
}

void Scene::send(std::string_view path, std::string_view handler, const Value& argument) {
  if (Node* node = find(path)) {
    node->send(handler, argument, true);
  } else {
    Log::error("no active node is called {}; the message {} is lost", path, handler);
  }
}

bool Scene::change() {
  if (!loaded_->changing) return false;
  // The request is taken out before any node is touched. A load() from code that runs while old
  // nodes go or new ones wake is thus kept for the next call.
  loaded_->changing = false;
  const std::string name = std::exchange(loaded_->next, "");
  World& world = World::get();
  // Must come before the destruction below, which takes whatever still stands under the scene's
  // root.
  keepSurvivors(world.sceneRoot());
  // Some destroy steps make new nodes, which belong to the old scene too.
  for (int pass = 0; pass < 10 && world.sceneRoot().childCount() > 0; ++pass) {
    for (Node* top : world.sceneRoot().children()) top->destroy();
    world.removeDestroyed();
  }
  // Set before building, so that new nodes asking for the scene's name as they wake get the new
  // one.
  loaded_->name = name;
  // The new nodes are made asleep and wake together, so that all wake before any starts.
  world.sceneRoot().active(false);
  // A failed build does not bring the old scene back: the change still completes, listeners are
  // told and the result is true.
  if (!loaded_->build || !loaded_->build(name)) Log::error("scene \"{}\" cannot be built", name);
  world.sceneRoot().active(true);
  world.tellAll(Component::SceneLoaded, "telling that a scene is loaded",
                [&](Component& listener) { listener.onSceneLoaded(name); });
  return true;
}
