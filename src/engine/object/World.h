// The engine's own book-keeping behind nodes and components: who takes part in which step, who
// still has to start, and what was destroyed and goes at the end of the frame. Game code never uses
// it.
#pragma once

#include "engine/object/Node.h"

class World {
 public:
  static World& get();
  World();
  ~World();

  Node& sceneRoot() { return *sceneRoot_; }
  Node& keptRoot() { return *keptRoot_; }  // above nodes that survive scene changes
  bool isRoot(const Node* node) const {
    return node == sceneRoot_.get() || node == keptRoot_.get();
  }

  // Wakes and enables what has just become active, and disables what has not stayed so.
  static void activate(const std::vector<Component*>& components);
  void run(Component& component, bool on);

  void startNew();
  void step();
  void frame();
  void lateFrame();

  void bury(Node* node);
  void bury(Component* component);
  void buryNow(const std::vector<Component*>& components);
  void destroyLater(Node& node, double time);
  // Runs the destroy steps of what was destroyed and frees it.
  void removeDestroyed();

  template <class Call>
  void tellAll(unsigned callback, std::string_view what, Call call) {
    for (const Ref<Component>& listener : listeners(callback)) {
      if (listener) guarded(what, [&] { call(*listener); });
    }
  }

 private:
  // Components in the order in which one kind of step reaches them. Who leaves is skipped at once,
  // who joins takes part from the next pass on.
  class StepList {
   public:
    void add(Component* component);
    void leave() { stale_ = true; }
    void settle();  // drops who left and sorts in who joined
    void pass(std::string_view what, void (*call)(Component&));

   private:
    struct Entry {
      Component* component;
      int order;
      std::uint64_t activation;
      bool current() const {  // still the same run of the component
        return component->running() && component->activation_ == activation;
      }
    };
    std::vector<Entry> all_, joined_;
    bool stale_ = false;
  };

  std::vector<Ref<Component>> listeners(unsigned callback) const;

  std::unique_ptr<Node> sceneRoot_, keptRoot_;
  StepList steps_, frames_, lateFrames_;
  std::vector<Ref<Component>> unstarted_;
  std::vector<Node*> buriedNodes_;
  std::vector<Component*> buriedComponents_;
  std::vector<std::pair<double, Ref<Node>>> dying_;
  std::uint64_t activations_ = 0;
};
