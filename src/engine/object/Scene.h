// The loaded scene: its top nodes, searches through all of it, and the change to another one. One
// scene is loaded at a time; nodes that survive scene changes stand beside its own.
#pragma once

#include "engine/object/Node.h"

class Scene {
 public:
  // Loads a scene by its name, the present one too. The caller's remaining lines run first: the old
  // nodes go and the new ones wake at the end of the frame's own work.
  static void load(const std::string& name);
  static void load(int index);
  // The next time that one scene is asked for, the other is loaded: a way into tools.
  static void instead(std::string name, std::string other);
  static const std::string& name();
  static int index();
  // How a scene's nodes are made from its name, and the names of all scenes in the order of their
  // indexes; the templates set this.
  static void builder(std::function<bool(const std::string& name)> build,
                      std::vector<std::string> names);

  // Carries out the change that load() asked for; the frame loop calls it.
  static bool change();

  static std::vector<Node*> tops();
  // By path, active nodes only. Without a leading "/" the first name may stand anywhere in the
  // tree.
  static Node* find(std::string_view path);
  // For answers from outside: calls the handler on the node of that path. An unknown node or
  // handler gives one log line.
  static void send(std::string_view path, std::string_view handler, const Value& argument = {});
  template <class T>
  static T* first() {  // among active nodes
    for (Node* top : tops()) {
      if (T* found = top->activeInScene() ? top->firstBelow<T>() : nullptr) return found;
    }
    return nullptr;
  }
  template <class T>
  static std::vector<T*> all(bool hidden = false) {
    std::vector<T*> found;
    for (Node* top : tops()) {
      if (!hidden && !top->activeInScene()) continue;
      for (T* one : top->allBelow<T>(hidden)) found.push_back(one);
    }
    return found;
  }
};
