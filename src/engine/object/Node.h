// A thing in the scene: a name, a place, children in order, and components that give it behaviour.
// A node outside every scene is a template: nothing in it wakes, and copies are made of it.
//
// destroy() makes a node read as none in every Ref at once and takes it out of its parent; its
// destroy steps run, and its memory goes, at the end of the frame.
#pragma once

#include "engine/object/Component.h"

class Node : public Object {
 public:
  std::string name;
  std::string tag;
  int layer = 0;  // 0 to 31, see Layers; at 0 it takes that of the node under which it is put

  explicit Node(std::string name = "");  // use create() or instantiate()
  ~Node() override;

  // A new empty node; without a parent at the top of the loaded scene.
  static Node* create(std::string name, Node* parent = nullptr);
  // A node that belongs to no scene, to be built up and copied.
  static std::unique_ptr<Node> createTemplate(std::string name);
  static std::unique_ptr<Node> createTemplate(const Node& original);  // as a copy of it
  // A copy of the whole subtree with its fields as they are now; references into the subtree point
  // into the copy. It is named after the original with "(Clone)" behind it.
  static Node* instantiate(const Node* original, Node* parent = nullptr);
  static Node* instantiate(const Node* original, Vec3 position, Quat rotation = {});
  // Copies the component's node; gives the copy's component of that class.
  template <class T>
  static T* instantiate(const T* original, Node* parent = nullptr) {
    return static_cast<T*>(instantiateComponent(original, parent));
  }

  // The tree.
  Node* parent() const;  // none for a top node
  // Keeps the place in the world, or with keepWorld false the local place.
  void parent(Node* parent, bool keepWorld = true);
  std::vector<Node*> children() const;  // a copy: it may be walked while children come and go
  int childCount() const { return static_cast<int>(children_.size()); }
  Node* child(int i) const;  // none outside the range
  int siblingIndex() const;
  void siblingIndex(int i);                  // held to the range; -1 is the last place
  bool isBelow(const Node* ancestor) const;  // the ancestor itself counts
  Node* top() const;
  bool inScene() const { return inScene_; }
  std::string path() const;  // "UI/PopUI/Camera", for logs

  // By relative path with "/", hidden nodes included; none when missing.
  Node* find(std::string_view path) const;
  template <class T>
  T* find(std::string_view path) const {
    const Node* found = find(path);
    return found ? found->get<T>() : nullptr;
  }
  // The nearest of that path at any depth.
  Node* findBelow(std::string_view path) const;

  // Its own flag, and whether it and all its ancestors are active in a loaded scene.
  bool active() const { return active_; }
  void active(bool on);
  bool activeInScene() const { return activeInScene_; }
  void setLayer(int layer, bool below = true);

  // Components, by class, base class or interface; in the order added.
  template <class T>
  T* get() const {
    return static_cast<T*>(pointer(get(typeOf<T>()), typeOf<T>()));
  }
  template <class T>
  T* add() {
    return static_cast<T*>(static_cast<Component*>(add(typeOf<T>())));
  }
  template <class T>
  T* getOrAdd() {
    T* found = get<T>();
    return found ? found : add<T>();
  }
  template <class T>
  std::vector<T*> all() const {
    return listed<T>(false, true);
  }
  // On this node and below it, in tree order; hidden nodes on request.
  template <class T>
  std::vector<T*> allBelow(bool hidden = false) const {
    return listed<T>(true, hidden);
  }
  template <class T>
  T* firstBelow(bool hidden = false) const {
    return static_cast<T*>(pointer(firstBelow(typeOf<T>(), hidden), typeOf<T>()));
  }
  template <class T>
  T* nearestAbove() const {  // starts with this node
    return static_cast<T*>(pointer(nearestAbove(typeOf<T>()), typeOf<T>()));
  }
  // The same by a class that is only known at run time.
  Component* get(const Type& type) const;
  Component* add(const Type& type);
  Component* firstBelow(const Type& type, bool hidden = false) const;
  Component* nearestAbove(const Type& type) const;
  const std::vector<Component*>& components() const { return components_; }

  // Calls the handler of that name on every component of this node, disabled ones too. An inactive
  // node hears nothing. Gives false, and one error line when it is required, if no component has
  // it.
  bool send(std::string_view handler, const Value& argument = {}, bool required = false);

  // Place. Writing one keeps the others.
  Vec3 localPosition() const { return localPosition_; }
  void localPosition(Vec3 position);
  Quat localRotation() const { return localRotation_; }
  void localRotation(Quat rotation);
  Vec3 localAngles() const { return localRotation_.euler(); }
  void localAngles(Vec3 degrees) { localRotation(Quat::euler(degrees)); }
  Vec3 localScale() const { return localScale_; }
  void localScale(Vec3 scale);
  Vec3 position() const;
  void position(Vec3 position);
  Quat rotation() const;
  void rotation(Quat rotation);
  Vec3 angles() const { return rotation().euler(); }
  void angles(Vec3 degrees) { rotation(Quat::euler(degrees)); }
  Vec3 worldScale() const;
  Vec3 forward() const { return rotation() * Vec3::forward(); }
  void forward(Vec3 direction) { rotation(Quat::look(direction)); }
  Vec3 right() const { return rotation() * Vec3::right(); }
  Vec3 up() const { return rotation() * Vec3::up(); }
  void lookAt(Vec3 point, Vec3 up = Vec3::up());
  void rotateAround(Vec3 point, Vec3 axis, float degrees);
  const Mat4& toWorld() const;
  Vec3 toWorld(Vec3 localPoint) const { return toWorld().point(localPoint); }
  Vec3 toLocal(Vec3 worldPoint) const;
  Vec3 directionToWorld(Vec3 direction) const { return rotation() * direction; }
  Vec3 directionToLocal(Vec3 direction) const { return rotation().inverse() * direction; }

  void destroy();
  void destroyAfter(float seconds);  // of game time
  // Runs the disable and destroy steps inside the call: for rows and cards replaced in the same
  // call.
  void destroyNow();

  // A top node with this mark outlives its scene; what is moved below it does too.
  bool survivesScenes = false;

 private:
  friend class Component;
  friend class World;
  class Copier;
  void endLives(bool removing);
  void detach();
  void attach(Node* parent);
  void takeLayer(int above);
  void refreshActive();
  void collect(std::vector<Component*>& components, bool activeOnly) const;
  static Component* instantiateComponent(const Component* original, Node* parent);
  static void* pointer(Component* component, const Type& type);  // to that class
  void list(const Type& type, bool below, bool hidden, std::vector<Component*>& found) const;
  template <class T>
  std::vector<T*> listed(bool below, bool hidden) const {
    std::vector<Component*> found;
    list(typeOf<T>(), below, hidden, found);
    std::vector<T*> typed;
    typed.reserve(found.size());
    for (Component* one : found) typed.push_back(static_cast<T*>(pointer(one, typeOf<T>())));
    return typed;
  }
  void moved();

  Node* parent_ = nullptr;
  std::vector<Node*> children_;
  std::vector<Component*> components_;
  bool active_ = true, activeInScene_ = false, inScene_ = false;
  Vec3 localPosition_, localScale_ = Vec3::one();
  Quat localRotation_;
  mutable Mat4 toWorld_, fromWorld_;
  mutable bool toWorldKnown_ = false, fromWorldKnown_ = false;  // the second only with the first
  DESCRIBED(Node)
};

template <class T>
T* Component::get() const {
  return node_->get<T>();
}
template <class T>
T* Component::add() const {
  return node_->add<T>();
}
