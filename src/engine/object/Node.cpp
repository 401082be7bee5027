/*
 * Keeps the scene as a tree whose nodes own their children and components, copies subtrees, and
 * works out place and activity along the tree. A node is made without a parent; attach then links
 * it in and wakes what became active. Removal ends the lives first, takes the node out of its
 * parent's list and leaves the burial to World. Attaching, a change of parent and a change of the
 * active flag meet in refreshActive, which settles the flags of the whole subtree before component
 * code runs. Place is stored relative to the parent, and the world matrices are caches that
 * moved() clears.
 */
#include "engine/object/Node.h"

#include "engine/object/World.h"
#include "engine/time/Clock.h"
#include "engine/time/Routine.h"

DESCRIBE(Node, Object) {
  FIELDS(name, tag, layer, survivesScenes);
  PROPERTIES(active, localPosition, localRotation, localAngles, localScale, position, rotation,
             angles, forward);
  FUNCTION(parent, Node * () const);
  FUNCTION(parent, void(Node*, bool));
  FUNCTION(find, Node * (std::string_view) const);
  FUNCTION(get, Component * (const Type&) const);
  FUNCTION(add, Component * (const Type&));
  FUNCTIONS(child, childCount, children, activeInScene, send, destroy, create);
}
DESCRIBE(Component, Object) {
  PROPERTIES(enabled);
  FUNCTIONS(node);
}

Node::Node(std::string name) : name(std::move(name)) {}

// Deletes the whole subtree but does not take the node out of its parent's list, so detach() has
// to come first for a node that has a parent.
Node::~Node() {
  for (Component* component : components_) delete component;
  for (Node* child : children_) delete child;
}

Node* Node::create(std::string name, Node* parent) {
  Node* const node = new Node(std::move(name));
  if (parent) node->layer = parent->layer;
  node->attach(parent ? parent : &World::get().sceneRoot());
  return node;
}

std::unique_ptr<Node> Node::createTemplate(std::string name) {
  return std::make_unique<Node>(std::move(name));
}

// Copies

namespace {

// Whether a value may refer to nodes, components or records of its own.
bool refers(const ValueType& type) {
  switch (type.kind) {
    case Kind::Ref:
    case Kind::Shared:
    case Kind::SharedList:
      // Answered without looking into the shared record, so a class that shares records of its own
      // class does not send this round in circles.
      return true;
    case Kind::Array:
    case Kind::List:
    case Kind::Dictionary:
      return refers(*type.element);
    case Kind::Record: {
      const Type* record = type.described();
      return record &&
             std::ranges::any_of(record->fields, [](const Field& f) { return refers(*f.type); });
    }
    default:
      return false;
  }
}

// What copying a component of one class takes; worked out once.
struct CopyPlan {
  // The second list is the part of the first that may need redirecting once the values are copied.
  std::vector<const Field*> fields, refs;
};
// The reference stays valid while plans for other classes are added, since an unordered_map does
// not move its elements. The plan points into type.fields, which must therefore stay as it is.
const CopyPlan& copyPlan(const Type& type) {
  static std::unordered_map<const Type*, CopyPlan> plans;
  const auto [place, added] = plans.try_emplace(&type);
  if (added) {
    for (const Field& field : type.fields) {
      // Callbacks stay behind: they were set for the original.
      if (field.address || !field.type->copy || field.type->kind == Kind::Callback) continue;
      place->second.fields.push_back(&field);
      if (refers(*field.type)) place->second.refs.push_back(&field);
    }
  }
  return place->second;
}

}  // namespace

// Turns references into the original subtree into references into its copy. What a live node shares
// with others stays shared; the records and lists of a template are copied too.
class Node::Copier {
 public:
  // Two passes: the whole tree is made before a field is copied, so a reference to a node further
  // down or to a later sibling already finds its copy.
  explicit Copier(const Node& original) : fromTemplate_(!original.inScene_) {
    copy = copyTree(original);
    for (const auto& [from, to] : components_) copyFields(*from, *to);
  }
  Node* copy = nullptr;

  // None when the component was not part of the copied subtree.
  Component* of(const Component* original) const {
    const auto place = std::ranges::find(components_, original, &Pair::first);
    return place == components_.end() ? nullptr : place->second;
  }

 private:
  using Pair = std::pair<const Component*, Component*>;

  Node* copyTree(const Node& original) {
    Node* const node = new Node(original.name);
    copies_.emplace(original.life(), std::pair(&original, node));
    node->tag = original.tag;
    node->layer = original.layer;
    node->active_ = original.active_;
    // The mark is taken over from a template only; the copy of a live node starts without it.
    node->survivesScenes = original.survivesScenes && fromTemplate_;
    node->localPosition_ = original.localPosition_;
    node->localRotation_ = original.localRotation_;
    node->localScale_ = original.localScale_;
    for (const Component* component : original.components_) {
      // Nothing wakes here: the new node is in no scene yet, so add() only makes and links the
      // component.
      Component* const made = node->add(*component->type_);
      made->enabled_ = component->enabled_;
      copies_.emplace(component->life(), std::pair(component, made));
      components_.emplace_back(component, made);
    }
    for (const Node* child : original.children_) {
      Node* const below = copyTree(*child);
      // Linked by hand instead of through attach(), which would also pass on layers and wake
      // components before their fields are copied.
      below->parent_ = node;
      node->children_.push_back(below);
    }
    return node;
  }

  void copyFields(const Component& from, Component& to) {
    const CopyPlan& plan = copyPlan(*from.type_);
    // Fields count from the start of the object, which need not be where its Component part lies.
    const void* const source = dynamic_cast<const void*>(&from);
    void* const target = dynamic_cast<void*>(&to);
    // After this loop a copied reference still leads to the original's target; the next loop turns
    // those that lead into the subtree.
    for (const Field* field : plan.fields) field->type->copy(field->in(target), field->in(source));
    for (const Field* field : plan.refs) redirect(*field->type, field->in(target));
  }

  void redirect(const ValueType& type, void* value) {
    switch (type.kind) {
      case Kind::Ref:
        return redirectRef(type, value);
      case Kind::Shared:
        return fromTemplate_ ? ownRecord(type, value) : void();
      case Kind::SharedList:
        // A negative count leaves the value as it is. Otherwise the list is replaced first, and
        // falling through then redirects the items of the new list, not those of the template.
        if (!fromTemplate_ || type.count(value) < 0) return;
        ownList(type, value);
        [[fallthrough]];
      case Kind::Array:
      case Kind::List:
        if (!refers(*type.element)) return;
        for (int i = 0; i < type.count(value); ++i) redirect(*type.element, type.at(value, i));
        return;
      case Kind::Dictionary:
        return type.walk(value, [&](const void*, void* item) { redirect(*type.element, item); });
      case Kind::Record:
        return redirectFields(*type.described(), value);
      default:
        return;
    }
  }

  void redirectRef(const ValueType& type, void* value) {
    const auto place = copies_.find(type.life(value));
    void* const old = type.get(value);
    // A target outside the copied subtree is not in the map, so the reference keeps it.
    if (place == copies_.end() || !old) return;
    const auto& [from, to] = place->second;
    // Both are of one class, so the referenced base lies at the same distance in both.
    const std::ptrdiff_t distance = static_cast<char*>(old) - reinterpret_cast<const char*>(from);
    // If the referenced part lies 16 bytes behind the original's Object part, the result is the
    // copy's Object part plus 16. The life must be the copy's, or the Ref would read as none when
    // the original ends.
    type.setRef(value, reinterpret_cast<char*>(to) + distance, to->life());
  }

  void redirectFields(const Type& type, void* record) {
    for (const Field& field : type.fields) {
      if (!field.address && refers(*field.type)) redirect(*field.type, field.in(record));
    }
  }

  // Gives the copy a record of its own, made from the record's run-time class so that fields of a
  // derived class are kept. Two fields that share one record in the template each get a separate
  // one.
  void ownRecord(const ValueType& type, void* value) {
    void* const old = type.get(value);
    if (!old || !type.described()) return;
    const Value::Instance record = Type::instance(*type.described(), old);
    const std::shared_ptr<void> made = record.type->make();
    // A class that cannot be made leaves the template's record shared.
    if (!made) return;
    for (const Field& field : record.type->fields) {
      if (field.address || !field.type->copy) continue;
      field.type->copy(field.in(made.get()), field.in(record.pointer));
    }
    redirectFields(*record.type, made.get());
    // The owner is the whole new record, while the pointer is cast back to the class that the
    // field declares.
    type.setShared(value, {made, record.type->cast(made.get(), *type.described())});
  }

  static void ownList(const ValueType& type, void* value) {
    const std::shared_ptr<void> made = type.make();
    type.resize(made.get(), type.count(value));
    for (int i = 0; i < type.count(value) && type.element->copy; ++i)
      type.element->copy(type.at(made.get(), i), type.at(value, i));
    // Until here the value still stands for the template's list, which the loop reads; now it
    // takes the new one.
    type.copy(value, made.get());
  }

  // Decides how deep the copy goes: true when the original is in no scene.
  bool fromTemplate_;
  std::vector<Pair> components_;
  // Nodes and components alike, found by the life that a Ref carries.
  std::unordered_map<const Life*, std::pair<const Object*, Object*>> copies_;
};

std::unique_ptr<Node> Node::createTemplate(const Node& original) {
  return std::unique_ptr<Node>(Copier(original).copy);
}

// Whoever wants a copy goes on with it at once: without a template that has to end here.
template <class T>
static const T& needed(const T* original) {
  if (original) return *original;
  throw std::invalid_argument(fmt::format("the template of a {} is missing", typeOf<T>().name));
}

Node* Node::instantiate(const Node* original, Node* parent) {
  Node* const copy = Copier(needed(original)).copy;
  copy->name += "(Clone)";
  // Comes last, because attaching may wake components, and those should find the name and all
  // fields in place.
  copy->attach(parent ? parent : &World::get().sceneRoot());
  return copy;
}

Node* Node::instantiate(const Node* original, Vec3 position, Quat rotation) {
  Node* const copy = Copier(needed(original)).copy;
  copy->name += "(Clone)";
  // Written directly, before the node is attached: no matrix has been worked out yet that moved()
  // would have to clear, and waking components already see the new place.
  copy->localPosition_ = position;
  copy->localRotation_ = rotation;
  copy->attach(&World::get().sceneRoot());
  return copy;
}

Component* Node::instantiateComponent(const Component* original, Node* parent) {
  // Copies the whole node with everything below it, then looks up which new component stands for
  // the original.
  const Copier copier(*needed(original).node_);
  copier.copy->name += "(Clone)";
  copier.copy->attach(parent ? parent : &World::get().sceneRoot());
  return copier.of(original);
}

// The tree

void Node::attach(Node* parent) {
  // Expects a node without a parent, as it does not remove it from an older list.
  parent_ = parent;
  parent->children_.push_back(this);
  takeLayer(parent->layer);
  moved();
  // After the links, layer and place are settled, since this can run handlers that read them.
  refreshActive();
}

void Node::detach() {
  if (!parent_) return;
  std::vector<Node*>& siblings = parent_->children_;
  // From behind: what was made last mostly goes first.
  siblings.erase(std::find(siblings.rbegin(), siblings.rend(), this).base() - 1);
  parent_ = nullptr;
}

// Top nodes do hang below a root inside the tree, but callers see them as having no parent.
Node* Node::parent() const { return parent_ && World::get().isRoot(parent_) ? nullptr : parent_; }

void Node::parent(Node* parent, bool keepWorld) {
  Node* const target = parent           ? parent
                       : survivesScenes ? &World::get().keptRoot()
                                        : &World::get().sceneRoot();
  // Since isBelow() counts the node itself, this also refuses to put a node below itself or its
  // own descendants, which would close the tree into a ring.
  if (target == parent_ || target->isBelow(this) || !alive()) return;
  // Measured while the old parent is still linked, because all three are worked out along that
  // chain.
  const Vec3 place = position(), scale = worldScale();
  const Quat turn = rotation();
  // A template without a parent had no place in the world to keep, so its local values are taken
  // as they are.
  const bool wasTemplate = parent_ == nullptr;
  detach();
  parent_ = target;
  target->children_.push_back(this);
  takeLayer(target->layer);
  moved();
  if (keepWorld && !wasTemplate) {
    rotation(turn);
    const Vec3 above = target->worldScale();
    // A world scale of 2 below an outer scale of 4 needs a local 0.5. Where the outer scale is 0
    // nothing can restore it, and the own value is used undivided.
    const auto share = [](float own, float outer) { return outer == 0 ? own : own / outer; };
    localScale({share(scale.x, above.x), share(scale.y, above.y), share(scale.z, above.z)});
    position(place);
  }
  refreshActive();
}

std::vector<Node*> Node::children() const { return children_; }

Node* Node::child(int i) const {
  return i >= 0 && i < childCount() ? children_[static_cast<std::size_t>(i)] : nullptr;
}

int Node::siblingIndex() const {
  if (!parent_) return 0;
  return static_cast<int>(std::ranges::find(parent_->children_, this) - parent_->children_.begin());
}

void Node::siblingIndex(int i) {
  if (!parent_) return;
  std::vector<Node*>& siblings = parent_->children_;
  std::erase(siblings, this);
  const int last = static_cast<int>(siblings.size());
  // The place counts in the list without this node: moving A to 2 in A, B, C, D gives B, C, A, D.
  // There 9 and -1 both end up as 3, the last place.
  siblings.insert(siblings.begin() + (i < 0 ? last : std::min(i, last)), this);
}

bool Node::isBelow(const Node* ancestor) const {
  for (const Node* at = this; at; at = at->parent_) {
    if (at == ancestor) return true;
  }
  return false;
}

Node* Node::top() const {
  // Asks parent() and not the field, so that it stops below the root.
  const Node* at = this;
  while (at->parent()) at = at->parent_;
  return const_cast<Node*>(at);
}

std::string Node::path() const {
  const Node* above = parent();
  return above ? above->path() + "/" + name : name;
}

Node* Node::find(std::string_view path) const {
  const std::size_t slash = path.find('/');
  const std::string_view first = path.substr(0, slash);
  for (Node* child : children_) {
    if (child->name != first) continue;
    if (slash == path.npos) return child;
    // A miss goes on to the next child of the same name: with two children "A" of which only the
    // second has "B", "A/B" is still found.
    if (Node* found = child->find(path.substr(slash + 1))) return found;
  }
  return nullptr;
}

// Searches level by level, so a match under this node wins over one deeper down, and among equals
// the earlier sibling's wins.
Node* Node::findBelow(std::string_view path) const {
  std::vector<const Node*> level{this}, next;
  for (; !level.empty(); level = std::exchange(next, {})) {
    for (const Node* node : level) {
      if (Node* found = node->find(path)) return found;
      next.insert(next.end(), node->children_.begin(), node->children_.end());
    }
  }
  return nullptr;
}

void Node::takeLayer(int above) {
  // A node with a layer of its own also shields what is below it: putting layer 5 above 0, 3, 0 in
  // a chain gives 5, 3, 0.
  if (layer != 0 || above == 0) return;
  layer = above;
  for (Node* child : children_) child->takeLayer(above);
}

void Node::setLayer(int value, bool below) {
  layer = value;
  if (!below) return;
  for (Node* child : children_) child->setLayer(value);
}

// Life

void Node::active(bool on) {
  if (active_ == on) return;
  active_ = on;
  refreshActive();
}

void Node::refreshActive() {
  const bool root = !parent_ && World::get().isRoot(this);
  inScene_ = root || (parent_ && parent_->inScene_);
  // The node's own flag is not enough: its parent must be active in the scene too, except for a
  // root.
  const bool now = inScene_ && active_ && (root || parent_->activeInScene_);
  std::vector<Component*> changed;
  const auto mark = [&](const auto& self, Node& node, bool active, bool inScene) -> void {
    node.inScene_ = inScene;
    // Below an inactive node nothing is active, so when it stays inactive only the scene flag has
    // to be passed down.
    if (node.activeInScene_ == active && !active) {
      for (Node* child : node.children_) self(self, *child, false, inScene);
      return;
    }
    if (node.activeInScene_ != active) {
      node.activeInScene_ = active;
      // Only gathered here. Handlers run after the walk, so they see final flags and may change
      // the tree without disturbing it.
      changed.insert(changed.end(), node.components_.begin(), node.components_.end());
    }
    for (Node* child : node.children_) self(self, *child, active && child->active_, inScene);
  };
  const bool before = activeInScene_;
  mark(mark, *this, now, inScene_);
  if (now) {
    World::activate(changed);
  } else if (before) {
    // Refs, because one component's disable step may destroy another, which then reads as none.
    // One whose node was switched on again meanwhile is skipped.
    for (const Ref<Component>& one : std::vector<Ref<Component>>(changed.begin(), changed.end())) {
      if (!one || one->node_->activeInScene_) continue;
      one->stopRoutines();
      World::get().run(*one, false);
    }
  }
}

void Node::collect(std::vector<Component*>& components, bool activeOnly) const {
  // An inactive node has no active descendants, so the whole branch can be left out.
  if (activeOnly && !activeInScene_) return;
  components.insert(components.end(), components_.begin(), components_.end());
  for (const Node* child : children_) child->collect(components, activeOnly);
}

// What is put below a destroyed node still wakes, since the code that does so relies on it; once
// the node is being removed it does not.
void Node::endLives(bool removing) {
  for (Component* component : components_) component->endLife();
  for (Node* child : children_) child->endLives(removing);
  endLife();
  if (removing) inScene_ = activeInScene_ = false;
}

void Node::destroy() {
  if (!alive()) return;
  endLives(false);
  if (!parent_) return;  // a template belongs to whoever made it
  detach();
  // The node is out of its parent's list by now, so World has to see to its deletion.
  World::get().bury(this);
}

void Node::destroyNow() {
  if (!alive()) return;
  std::vector<Component*> components;
  // Takes in the components of hidden nodes as well, so that buryNow() gets those of the whole
  // subtree.
  collect(components, false);
  destroy();
  World::get().buryNow(components);
}

void Node::destroyAfter(float seconds) { World::get().destroyLater(*this, Clock::now() + seconds); }

// Components

Component* Node::add(const Type& type) {
  void* const made = type.canMake() && type.is(typeOf<Component>()) ? type.create() : nullptr;
  if (!made) throw std::invalid_argument(type.name + " is no component class that can be made");
  // The object's start need not be where its Component part lies, so the class description has to
  // shift the pointer.
  auto* const component = static_cast<Component*>(type.cast(made, typeOf<Component>()));
  component->node_ = this;
  component->type_ = &type;
  if (const StepOrder* order = type.mark<StepOrder>()) component->order_ = order->order;
  component->framesOnSteps_ = type.mark<FramesOnSteps>() != nullptr;
  components_.push_back(component);
  // Comes after the fields are set and the component is listed, so that its wake step can use
  // node() and find itself through get(). On a template or an inactive node it does not wake yet.
  if (activeInScene_) World::activate({component});
  return component;
}

// Goes from the start of the whole object to the part of the wanted class. The typed functions
// cast the result from void*, which is only right if it already points to that part.
void* Node::pointer(Component* component, const Type& type) {
  return component ? component->type_->cast(dynamic_cast<void*>(component), type) : nullptr;
}

Component* Node::get(const Type& type) const {
  for (Component* component : components_) {
    if (component->type_->is(type)) return component;
  }
  return nullptr;
}

// Depth first: all that is below the first child comes before the second child. The flag of the
// starting node itself is not asked.
Component* Node::firstBelow(const Type& type, bool hidden) const {
  if (Component* own = get(type)) return own;
  for (const Node* child : children_) {
    // The own flag is used, not activeInScene(), so this works in templates too.
    if (!hidden && !child->active_) continue;
    if (Component* found = child->firstBelow(type, hidden)) return found;
  }
  return nullptr;
}

Component* Node::nearestAbove(const Type& type) const {
  for (const Node* at = this; at; at = at->parent_) {
    if (Component* found = at->get(type)) return found;
  }
  return nullptr;
}

void Node::list(const Type& type, bool below, bool hidden, std::vector<Component*>& found) const {
  for (Component* component : components_) {
    if (component->type_->is(type)) found.push_back(component);
  }
  if (!below) return;
  for (const Node* child : children_) {
    if (hidden || child->active_) child->list(type, below, hidden, found);
  }
}

bool Node::send(std::string_view handler, const Value& argument, bool required) {
  if (!activeInScene_) return false;
  bool heard = false;
  // Walks a copy made of Refs, as a handler may add or destroy components: new ones do not hear
  // this call, and destroyed ones are skipped.
  for (const Ref<Component>& one :
       std::vector<Ref<Component>>(components_.begin(), components_.end())) {
    if (one) heard |= one->call(handler, argument);
  }
  if (!heard && required) Log::error("{} has no handler {}", path(), handler);
  return heard;
}

// Place

void Node::moved() {
  if (!toWorldKnown_) return;  // then no descendant knows its place either
  toWorldKnown_ = fromWorldKnown_ = false;
  for (Node* child : children_) child->moved();
}

void Node::localPosition(Vec3 position) {
  localPosition_ = position;
  moved();
}
void Node::localRotation(Quat rotation) {
  localRotation_ = rotation;
  moved();
}
void Node::localScale(Vec3 scale) {
  localScale_ = scale;
  moved();
}

const Mat4& Node::toWorld() const {
  if (!toWorldKnown_) {
    toWorld_ = Mat4::pose(localPosition_, localRotation_, localScale_);
    // Asking the parent makes its matrix known as well. So a known matrix implies known ones above
    // it, on which the early return in moved() rests.
    if (parent_) toWorld_ = parent_->toWorld() * toWorld_;
    toWorldKnown_ = true;
  }
  return toWorld_;
}

Vec3 Node::toLocal(Vec3 worldPoint) const {
  if (!fromWorldKnown_) {
    fromWorld_ = toWorld().inverse();
    fromWorldKnown_ = true;
  }
  return fromWorld_.point(worldPoint);
}

Vec3 Node::position() const { return parent_ ? parent_->toWorld(localPosition_) : localPosition_; }
void Node::position(Vec3 position) {
  // Brings the world point into the parent's space, where the local position is measured.
  localPosition(parent_ ? parent_->toLocal(position) : position);
}
Quat Node::rotation() const {
  return parent_ ? parent_->rotation() * localRotation_ : localRotation_;
}
void Node::rotation(Quat rotation) {
  // The parent's turn is taken off on the left, where rotation() puts it on: for 120 degrees below
  // a parent at 90 about the same axis, 30 remain.
  localRotation(parent_ ? parent_->rotation().inverse() * rotation : rotation);
}
Vec3 Node::worldScale() const {
  // Multiplied axis by axis without regard to rotation, so below a turned parent of unequal scale
  // it can differ from what toWorld() does to a shape.
  return parent_ ? Vec3::scaled(parent_->worldScale(), localScale_) : localScale_;
}

void Node::lookAt(Vec3 point, Vec3 up) { rotation(Quat::look(point - position(), up)); }

void Node::rotateAround(Vec3 point, Vec3 axis, float degrees) {
  const Quat turn = Quat::axis(axis, degrees);
  // Turns the offset from the point: around the origin, half a turn about the up axis takes (2, 0,
  // 0) to (-2, 0, 0).
  position(point + turn * (position() - point));
  // The turn stands on the left because its axis is given in world space, not in the node's own.
  rotation(turn * rotation());
}
