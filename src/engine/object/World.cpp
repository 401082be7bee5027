/*
 * Keeps two root nodes and drives the components below them through waking, enabling, starting,
 * their repeated steps, disabling and destruction. Activation sets a component running, which
 * enters it in the start list and in the lists of the steps it asks for. A step, frame or late
 * frame first starts what is new and then passes over its own list. Buried nodes and components
 * are collected until removeDestroyed runs their last steps and frees them. The step lists hold
 * plain pointers, so they have to drop what has stopped before that memory goes.
 */
#include "engine/object/World.h"

#include "engine/time/Clock.h"
#include "engine/time/Routine.h"

namespace {

Static<World> world_;

// Calls one step of a component. What it throws is logged with the component's name and place.
template <class Call>
void attempt(Component& component, std::string_view step, Call call) {
  try {
    call(component);
  } catch (...) {
    Log::exception(
        fmt::format("{}.{} of {}", component.type().name, step, component.node().path()));
  }
}

}  // namespace

World& World::get() { return *world_; }

World::World() : sceneRoot_(new Node("scene")), keptRoot_(new Node("kept")) {
  for (Node* root : {sceneRoot_.get(), keptRoot_.get()})
    root->inScene_ = root->activeInScene_ = true;
}

World::~World() {
  for (Node* root : {sceneRoot_.get(), keptRoot_.get()}) {
    for (Node* top : root->children()) top->destroy();
  }
  // No later frame would do this, so the last steps run here, while the roots and the lists still
  // exist.
  removeDestroyed();
}

void World::activate(const std::vector<Component*>& components) {
  // Held as Refs and checked anew at each turn, since the wake or enable step of one component may
  // destroy or deactivate another.
  std::vector<Ref<Component>> waking(components.begin(), components.end());
  std::ranges::stable_sort(waking, {}, [](const Ref<Component>& one) { return one->order_; });
  for (const Ref<Component>& one : waking) {
    if (!one || !one->node_->activeInScene_) continue;
    if (!one->woken_) {
      // Set before the call, so that an activation from within onWake does not wake the component
      // a second time.
      one->woken_ = true;
      attempt(*one, "onWake", [](Component& waking) { waking.onWake(); });
    }
    if (one && one->enabled_ && one->node_->activeInScene_) get().run(*one, true);
  }
}

void World::run(Component& component, bool on) {
  if (component.running_ == on || (on && !component.woken_)) return;
  component.running_ = on;
  const unsigned callbacks = component.type_->callbacks;
  const bool framesStep = component.framesOnSteps_;
  if (on) {
    // Each run gets a new number. An entry left from run 7 is no longer current once the component
    // runs again as 9, so it is not called twice in a pass.
    component.activation_ = ++activations_;
    if (!component.started_ && callbacks & Component::Start) unstarted_.push_back(&component);
    if (callbacks & Component::Step || (framesStep && callbacks & Component::Frame))
      steps_.add(&component);
    if (callbacks & Component::Frame && !framesStep) frames_.add(&component);
    if (callbacks & Component::LateFrame) lateFrames_.add(&component);
    attempt(component, "onEnable", [](Component& one) { one.onEnable(); });
  } else {
    // Leaving only marks the list. A pass may be walking through it at this moment, so the entry
    // itself is removed by the next settle.
    steps_.leave();
    frames_.leave();
    lateFrames_.leave();
    attempt(component, "onDisable", [](Component& one) { one.onDisable(); });
  }
}

void World::StepList::add(Component* component) {
  // The order is copied, so a later change to the component's order cannot break the sorting of
  // the list; it counts from the next run on.
  joined_.push_back({component, component->order_, component->activation_});
}

void World::StepList::settle() {
  if (stale_) std::erase_if(all_, [](const Entry& entry) { return !entry.current(); });
  if (stale_) std::erase_if(joined_, [](const Entry& entry) { return !entry.current(); });
  stale_ = false;
  if (joined_.empty()) return;
  const auto key = [](const Entry& entry) { return std::pair(entry.order, entry.activation); };
  std::ranges::sort(joined_, {}, key);
  // Both halves are sorted by now, and merging keeps them so: orders 0 and 10 joined by a 5 give
  // middle 2 and then 0, 5, 10. Equal orders follow the activation number.
  const auto middle = static_cast<std::ptrdiff_t>(all_.size());
  all_.insert(all_.end(), joined_.begin(), joined_.end());
  joined_.clear();
  std::ranges::inplace_merge(all_, all_.begin() + middle, {}, key);
}

void World::StepList::pass(std::string_view what, void (*call)(Component&)) {
  settle();
  for (const Entry& entry : all_) {
    if (entry.current()) attempt(*entry.component, what, call);
  }
}

void World::startNew() {
  // A start may bring further components, which start before their first step too.
  while (!unstarted_.empty()) {
    std::vector<Ref<Component>> starting = std::exchange(unstarted_, {});
    // The sort below reads the order through each Ref, so empty ones must go first.
    std::erase_if(starting, [](const Ref<Component>& one) { return !one; });
    std::ranges::stable_sort(starting, {}, [](const Ref<Component>& one) { return one->order_; });
    for (const Ref<Component>& one : starting) {
      // One that does not run is listed again when it next does.
      if (!one || one->started_ || !one->running_) continue;
      one->started_ = true;
      attempt(*one, "onStart", [](Component& started) { started.onStart(); });
    }
  }
}

void World::step() {
  startNew();
  steps_.pass("onStep", [](Component& component) {
    component.onStep();
    if (component.framesOnSteps() && component.running()) component.onFrame();
  });
}

void World::frame() {
  startNew();
  frames_.pass("onFrame", [](Component& component) { component.onFrame(); });
}

void World::lateFrame() {
  startNew();
  lateFrames_.pass("onLateFrame", [](Component& component) { component.onLateFrame(); });
}

void World::bury(Node* node) { buriedNodes_.push_back(node); }
void World::bury(Component* component) { buriedComponents_.push_back(component); }

void World::buryNow(const std::vector<Component*>& components) {
  for (Component* component : components) {
    // Disabling comes before destruction, and a component that never woke gets no destroy step.
    // One buried both by itself and below a buried node arrives here twice.
    run(*component, false);
    if (!component->woken_) continue;
    component->woken_ = false;  // the destroy step comes once
    attempt(*component, "onDestroy", [](Component& one) { one.onDestroy(); });
  }
}

void World::destroyLater(Node& node, double time) { dying_.emplace_back(time, &node); }

void World::removeDestroyed() {
  for (std::size_t i = 0; i < dying_.size();) {
    if (dying_[i].second && dying_[i].first > Clock::now()) {
      ++i;
      continue;
    }
    // Copied out and erased before the call, because destroy may lead to changes in this list. The
    // index stays, as the next entry has moved into its place.
    const Ref<Node> node = dying_[i].second;
    dying_.erase(dying_.begin() + static_cast<std::ptrdiff_t>(i));
    if (node) node->destroy();
  }
  // Destroy steps may destroy more.
  std::vector<Node*> nodes;
  std::vector<Component*> components;
  while (!buriedNodes_.empty() || !buriedComponents_.empty()) {
    const std::vector<Node*> nextNodes = std::move(buriedNodes_);
    const std::vector<Component*> nextComponents = std::move(buriedComponents_);
    buriedNodes_.clear();
    buriedComponents_.clear();
    buryNow(nextComponents);
    for (Node* node : nextNodes) {
      node->endLives(true);
      std::vector<Component*> below;
      node->collect(below, false);
      buryNow(below);
    }
    nodes.insert(nodes.end(), nextNodes.begin(), nextNodes.end());
    components.insert(components.end(), nextComponents.begin(), nextComponents.end());
  }
  if (nodes.empty() && components.empty()) return;
  Routines::removeEnded();
  // Settling reads the components to see who still runs, so it has to happen before they are
  // deleted.
  for (StepList* list : {&steps_, &frames_, &lateFrames_}) list->settle();
  for (Component* component : components) delete component;
  for (Node* node : nodes) delete node;
}

std::vector<Ref<Component>> World::listeners(unsigned callback) const {
  std::vector<Component*> found;
  for (const Node* root : {sceneRoot_.get(), keptRoot_.get()}) root->collect(found, true);
  // One common bit is enough to be a listener.
  std::erase_if(found, [&](const Component* one) { return !(one->type_->callbacks & callback); });
  return {found.begin(), found.end()};
}
