/*
 * Turns JSON files into trees of nodes with components, for templates and for scenes. The public
 * functions read a file and hand its map to a Builder, which goes over the tree in passes: it
 * makes nodes and components and queues the plain values, then sets those values, then fills
 * references still empty by the names of nodes, and last gives buttons their colliders. Mistakes
 * in an entry are reported with their place in the file, and the rest is still built. The scene
 * list and the function that builds a scene are handed to Scene.
 */
#include "engine/object/TemplateFile.h"

#include "engine/camera/Collider.h"
#include "engine/camera/Layers.h"
#include "engine/object/Scene.h"
#include "engine/store/AssetFiles.h"
#include "engine/store/AssetStore.h"
#include "engine/store/Files.h"
#include "engine/store/RecordText.h"
#include "engine/store/Resources.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/Kit.h"
#include "engine/widgets/Translation.h"

namespace {

// Some values say by themselves what their node is.
const Type* bringer(std::string_view value) {
  // Asked only when no component of the node takes the value, so "text" on a bare node brings a
  // Label, while a node that already has a field or property of that name keeps what it has.
  return value == "text"      ? &typeOf<Label>()
         : value == "picture" ? &typeOf<Image>()
         : value == "texture" ? &typeOf<TextureImage>()
                              : nullptr;
}

const Type* componentClass(std::string_view name) {
  const Type* type = Type::findShort(name);
  // Types that are no components, or that cannot be made, count as unknown, and addComponents()
  // reports their names.
  return type && type->is(typeOf<Component>()) && type->canMake() ? type : nullptr;
}

bool refersToObjects(const ValueType& type) {
  // Decides what a { } value means in shape(): for a field that refers to objects, or a list of
  // such, it tells of a node below; for other fields it is the value itself.
  return type.kind == Kind::Ref || (type.element && refersToObjects(*type.element));
}

bool saysWhatItIs(const ValueMap& entry) {
  // Tells an entry for a new node from one that only changes an existing node. {"at": [0, 1]}
  // gives false, so a misspelt name below a copied template is reported and makes no stray node;
  // {"is": "Node"} and {} give true.
  for (const auto& [name, value] : entry) {
    if (value.map() || name == "is" || name == "click" || bringer(name)) return true;
  }
  return entry.empty();
}

// A part may be held by a node below, such as the plate of a button.
bool bind(const ValueType& type, void* variable, const Node* found) {
  const Type* wanted = Type::find(type.name);
  if (!found || !wanted) return false;
  // A reference to a node takes the found node itself; one to a component takes the first fitting
  // one there or below, hidden ones included.
  if (wanted->is(typeOf<Node>())) return instanceOf(const_cast<Node*>(found)).to(type, variable);
  for (Component* one : found->allBelow<Component>(true)) {
    if (one->type().is(*wanted)) return instanceOf(one).to(type, variable);
  }
  return false;
}

void bindEmpty(const ValueType& type, void* variable, const Node& node, const std::string& path) {
  if (type.kind == Kind::Ref) {
    // A reference that the file or the template has set is left alone, so binding a component
    // twice changes nothing.
    if (!type.get(variable)) bind(type, variable, node.findBelow(path));
  } else if (type.kind == Kind::Record) {
    // Field names add to the path: field "label" in record "plate" looks for "plate/label".
    const Type* record = Type::find(type.name);
    for (const Field& field : record ? record->fields : std::vector<Field>())
      bindEmpty(*field.type, field.in(variable), node, path + "/" + field.name);
  } else if ((type.kind == Kind::List || type.kind == Kind::Array) && type.count(variable) == 0) {
    // Counting stops at the first gap: with "slot1", "slot2" and "slot4" the list gets 2 elements.
    // A list that already has elements is not extended.
    int count = 0;
    while (node.findBelow(path + std::to_string(count + 1))) ++count;
    if (count > 0) type.resize(variable, count);
    for (int i = 0; i < count; ++i)
      bindEmpty(*type.element, type.at(variable, i), node, path + std::to_string(i + 1));
  }
}

// Lets the empty references of a component find the nodes below it that bear their names; lists
// find "name1", "name2" and so on.
void bindParts(Component& component) {
  for (const Field& field : component.type().fields) {
    if (field.address) continue;
    // The cast gives the start of the whole object, whatever its class, and the field is found
    // from there; a plain Component pointer may point elsewhere inside it.
    bindEmpty(*field.type, field.in(dynamic_cast<void*>(&component)), component.node(),
              field.path.empty() ? field.name : field.path);
  }
}

// Carries out one file: first all nodes and components are made, then their values are set, which
// may refer to any of them.
class Builder {
 public:
  Builder(AssetStore& store, const std::string& file, const json::Lines& lines) : store_(store) {
    reader_.file = file;
    reader_.lines = &lines;
    reader_.namesMustExist = true;
  }

  // A copy of another template, or none.
  std::unique_ptr<Node> begin(const std::string& name, const Value& from);

  void build(Node& root, const ValueMap& entry) {
    root_ = &root;
    // A root with children was copied from a template. It stays out of own_, so that entries
    // naming a node it lacks must say what they are.
    if (root.childCount() == 0) own_.insert(&root);
    shape(root, entry);
    // Waits until all nodes exist, so a value may refer to a node that stands further down in the
    // file.
    for (const Setting& setting : settings_) set(setting);
    for (const Ref<Component>& component : made_) bindParts(*component);
    // Components copied along with the root's template are not in made_, yet this file may add the
    // parts they look for.
    for (Component* component : root.components()) bindParts(*component);
    // Comes after the values, so that the collider is fitted to the final size. Buttons inside
    // copied templates are covered too.
    for (Button* button : root.allBelow<Button>(true)) {
      if (!button->get<BoxCollider>()) BoxCollider::fit(button->node());
    }
  }

 private:
  // Points into the map given to build(), which must therefore stay alive and unchanged until the
  // settings are carried out.
  struct Setting {
    Node* node;
    const std::string* name;
    const Value* value;
  };
  // Where a value goes: a field, else a property.
  struct Target {
    Component* component = nullptr;
    const Field* field = nullptr;
    const Property* property = nullptr;
  };

  template <class... Args>
  void complain(const Value& at, fmt::format_string<Args...> format, Args&&... args) {
    reader_.report(at, fmt::format(format, std::forward<Args>(args)...));
  }

  void shape(Node& node, const ValueMap& entry);
  void addComponents(Node& node, const Value& is);
  void setLayer(Node& node, const Value& layer);
  void makeButton(Node& node, const ValueMap& entry);
  Node* nodeFor(Node& above, const std::string& path, const Value& value);
  Node& make(Node& above, std::string_view path);
  Node* replace(Node& above, const std::string& path, Node* known, const Value& from);

  Target find(const Node& node, std::string_view name) const;
  void set(const Setting& setting);
  static void showPicture(Image& image);
  bool setWord(Node& node, std::string_view name, const Value& value);
  void link(const Setting& setting, const Component& owner, HandlerLink& link);
  Object* resolve(const Node& from, const std::string& name, const Type& type) const;

  AssetStore& store_;
  Node* root_ = nullptr;
  RecordReader reader_;
  std::vector<Setting> settings_;
  std::unordered_set<const Node*> own_;  // nodes of this file, beside those it was given
  // Also holds the top components of the copies that replace() puts in.
  std::vector<Ref<Component>> made_;
};

// Nodes and components

void Builder::shape(Node& node, const ValueMap& entry) {
  // These three come first wherever they stand in the entry, because the search for the other
  // names needs the components to be there.
  if (const Value* is = entry.find("is")) addComponents(node, *is);
  if (const Value* layer = entry.find("layer")) setLayer(node, *layer);
  if (entry.contains("click") && !node.get<Button>()) makeButton(node, entry);
  for (const auto& [name, value] : entry) {
    if (name == "is" || name == "from" || name == "layer") continue;
    const Target target = find(node, name);
    // A { } under the name of a reference field makes a child of that name, and bindParts() later
    // finds it: "plate": { ... } both makes the plate and fills the field.
    if (value.map() && !(target.field && !refersToObjects(*target.field->type))) {
      if (Node* below = nodeFor(node, name, value)) shape(*below, *value.map());
      continue;
    }
    // The letter size is set here and not with the queued values, so that one given in the file
    // comes later and wins.
    if (const Type* type = target.component ? nullptr : bringer(name)) {
      made_.push_back(node.add(*type));
      if (auto* label = node.get<Label>()) label->letterSize(kit::textSize);
    }
    settings_.push_back({&node, &name, &value});
  }
}

void Builder::addComponents(Node& node, const Value& is) {
  // A single name is treated as a list of one. "Node" is accepted and adds nothing: it marks a
  // node as meant to be new and bare.
  const ValueList one{is};
  for (const Value& name : is.list() ? *is.list() : one) {
    if (const Type* type = componentClass(name.text())) {
      made_.push_back(node.add(*type));
    } else if (name.text() != "Node") {
      complain(is, "there is no component class \"{}\"", name.text());
    }
  }
}

void Builder::setLayer(Node& node, const Value& layer) {
  const int number = layer.isNumber() ? layer.as<int>() : Layers::number(layer.text());
  // A layer given by number or by name passes the same check, and one that fails leaves the node's
  // layer as it was.
  if (number < 0 || number > 31) return complain(layer, "there is no layer \"{}\"", layer.text());
  node.setLayer(number);
}

// With a text it looks as all plain buttons do; without one it is its picture that is pressed.
void Builder::makeButton(Node& node, const ValueMap& entry) {
  // Measured by the text as shown, since the file's text may be a key whose translation is longer
  // or shorter.
  if (const Value* text = entry.find("text"); text && !node.get<Widget>())
    kit::makeButton(node, text->text(), kit::buttonSize(Translation::shown(text->text())));
  made_.push_back(node.add<Button>());
}

// The node that an entry tells of. Given ones are found by their names, however deep they lie.
Node* Builder::nodeFor(Node& above, const std::string& path, const Value& value) {
  const ValueMap& entry = *value.map();
  // The exact path comes first, then any depth below, but there only among given nodes. If this
  // file made "row/icon", then "icon" on the root means a new node and not the one in the row.
  Node* known = above.find(path);
  if (!known) {
    known = above.findBelow(path);
    if (own_.contains(known)) known = nullptr;
  }
  // Comes before the return of a known node: with "from", a given node is exchanged and not merely
  // changed.
  if (const Value* from = entry.find("from")) return replace(above, path, known, *from);
  if (known) return known;
  if (!own_.contains(&above) && !saysWhatItIs(entry)) {
    complain(value, "there is no node \"{}\" below {}", path, above.name);
    return nullptr;
  }
  return &make(above, path);
}

Node& Builder::make(Node& above, std::string_view path) {
  Node* at = &above;
  for (const std::string& name : text::split(path, '/')) {
    // Only the missing steps are made: for "bar/fill" below a node that has "bar", just "fill" is
    // new.
    Node* const known = at->find(name);
    at = known ? known : Node::create(name, at);
    if (!known) own_.insert(at);
  }
  return *at;
}

Node* Builder::replace(Node& above, const std::string& path, Node* known, const Value& from) {
  const std::size_t slash = path.rfind('/');
  // Without a slash, npos + 1 wraps to 0 and the whole path is the name.
  std::unique_ptr<Node> begun = begin(path.substr(slash + 1), from);
  // With an unknown template, already reported, the entry is still applied to the given node or to
  // a bare new one.
  if (!begun) return known ? known : &make(above, path);
  Node* const holder = known                ? known->parent()
                       : slash == path.npos ? &above
                                            : &make(above, path.substr(0, slash));
  // The holder is read before this, while the old node can still tell its parent. It goes at once,
  // so that later searches for the name find only the new copy.
  if (known) known->destroyNow();
  // Ownership passes from the pointer to the tree. The copy is not put into own_, so entries below
  // it follow the stricter rule for given nodes.
  Node* const placed = begun.release();
  placed->parent(holder, false);
  // This file may give it parts that its template lacks.
  for (Component* component : placed->components()) made_.push_back(component);
  return placed;
}

std::unique_ptr<Node> Builder::begin(const std::string& name, const Value& from) {
  const auto* original = static_cast<Node*>(store_.refer(from.text(), typeOf<Node>()));
  if (!original) {
    complain(from, "there is no template \"{}\"", from.text());
    return nullptr;
  }
  // Copies the template, so that changes made by this file never reach the original.
  std::unique_ptr<Node> made = Node::createTemplate(*original);
  made->name = name;
  return made;
}

// Values

Builder::Target Builder::find(const Node& node, std::string_view name) const {
  // "Label.color" asks only components whose short name is "Label"; "color" alone takes the first
  // component that has it. Within a component a field goes before a property, and properties that
  // cannot be written are passed over.
  const std::size_t dot = name.find('.');
  const std::string_view field = name.substr(dot == name.npos ? 0 : dot + 1);
  const auto search = [&](const Node& holder) -> Target {
    for (Component* component : holder.components()) {
      const Type& type = component->type();
      if (dot != name.npos && type.shortName() != name.substr(0, dot)) continue;
      if (const Field* found = type.field(field); found && !found->address)
        return {component, found, nullptr};
      if (const Property* found = type.property(field); found && found->write)
        return {component, nullptr, found};
    }
    return {};
  };
  Target target = search(node);
  // A button of the kit has its picture and its text below it.
  const bool isHolder = node.get<BoxCollider>() && !node.get<Widget>();
  for (int i = 0; isHolder && !target.component && i < node.childCount(); ++i)
    target = search(*node.child(i));
  return target;
}

void Builder::set(const Setting& setting) {
  Node& node = *setting.node;
  const Value& value = *setting.value;
  // Words win over fields of the same name. To reach a component's own "size", the file has to put
  // the class before it, as in "Label.size".
  if (setWord(node, *setting.name, value)) return;
  const auto [component, field, property] = find(node, *setting.name);
  if (!component) return complain(value, "{} has no \"{}\"", node.name, *setting.name);

  void* const object = dynamic_cast<void*>(component);
  // The text is handed over as a key and not through the property, in line with makeButton(),
  // which looks up its translation.
  if (auto* label = dynamic_cast<Label*>(component); label && property && property->name == "text")
    return label->key(value.text());
  if (property) {
    property->set(object, value);
    return;
  }
  // A plain string names a handler to look for further up; any other value goes through the reader
  // like other fields.
  if (field->type->name == typeName<HandlerLink>() && value.get<std::string>())
    return link(setting, *component, *static_cast<HandlerLink*>(field->in(object)));
  // Set anew for each value, because names are looked up starting from the node that holds it.
  reader_.find = [&](const std::string& name, const Type& type) {
    return resolve(node, name, type);
  };
  if (!reader_.set(*field->type, field->in(object), value))
    complain(value, "the value does not fit {}.{}", component->type().shortName(), field->name);
  // Only the name has been stored so far; the atlas, mode and size follow from it.
  if (auto* image = dynamic_cast<Image*>(component); image && field->name == "picture")
    showPicture(*image);
}

// "heroes/Athena" is of the atlas "heroes"; a name alone finds its atlas.
void Builder::showPicture(Image& image) {
  const std::string name = image.picture();
  // The last slash divides the name, so "a/b/c" is picture "c" of atlas "a/b".
  const std::size_t slash = name.rfind('/');
  if (name.starts_with("Kit/")) kit::atlas();
  image.atlas = slash == name.npos ? Atlas::holding(name) : Atlas::named(name.substr(0, slash));
  image.picture(name.substr(slash + 1));
  const Atlas::Frame* frame = image.atlas ? image.atlas->frame(image.picture()) : nullptr;
  // Differing inner and outer frames mean a border that must not be stretched. A mode other than
  // Plain is kept, and a "mode" further down in the file still wins.
  if (frame && image.mode == Image::Mode::Plain && !(frame->inner == frame->outer))
    image.mode = Image::Mode::Sliced;
  // A size of 1 by 1 is taken as not yet set. A "size" after the picture replaces this one anyway.
  if (image.size() == Vec2{1, 1}) image.naturalSize();  // unless the file tells another
}

bool Builder::setWord(Node& node, std::string_view name, const Value& value) {
  static constexpr std::string_view words[] = {"at", "size", "turn", "active", "tag"};
  const auto word = std::ranges::find(words, name);
  // From here on the result is true even when the value does not fit: the name is used up, and
  // set() must not look for a field or report it again.
  if (word == std::end(words)) return false;
  Vec3 numbers;
  bool fits = true;
  if (name == "active") {
    node.active(value.as<bool>());
  } else if (name == "tag") {
    node.tag = value.text();
  } else if (value.isNumber()) {
    const auto number = value.as<float>();
    // "turn": 90 becomes (0, 0, 90), a turn in the plane, and "size": 40 becomes 40 by 40. A
    // single number for "at" is refused, since it names no place.
    numbers = name == "turn" ? Vec3(0, 0, number) : Vec3(number, number, 1);
    fits = name != "at";
  } else {
    fits = value.list() && reader_.set(*valueTypeOf<Vec3>(), &numbers, value);
  }
  if (!fits) {
    complain(value, "\"{}\" takes a list of numbers", name);
  } else if (name == "at") {
    node.localPosition(numbers);
  } else if (name == "turn") {
    node.localAngles(numbers);
  } else if (name == "size") {
    kit::resize(node, numbers.xy());
  }
  return true;
}

// To the nearest component above that has the handler, but not to the one that calls it.
void Builder::link(const Setting& setting, const Component& owner, HandlerLink& link) {
  const std::string handler = setting.value->text();
  // Starts at the setting's own node, so another component beside the caller may take the call
  // before those further up.
  for (const Node* at = setting.node; at; at = at->parent()) {
    for (Component* component : at->components()) {
      const auto& functions = component->type().functions;
      if (component == &owner) continue;
      if (std::ranges::find(functions, handler, &Function::name) == functions.end()) continue;
      // Ends the search with a report: the node's own OnClick hears of the click already, and a
      // link would call it a second time.
      if (handler == "OnClick" && at == &owner.node())
        return complain(*setting.value, "{} is told of clicks without this", at->name);
      link = {component, handler};
      return;
    }
  }
  complain(*setting.value, "nothing above {} has {} among its HANDLERS", setting.node->name,
           handler);
}

// A node by its path from here or from any node above, else another template or an asset.
Object* Builder::resolve(const Node& from, const std::string& name, const Type& type) const {
  const auto asWanted = [&](Node* node) -> Object* {
    // A node is given as itself when a node or one of its base types is wanted, otherwise by a
    // fitting component directly on it. Without one the result is null and the search goes on.
    if (!node || typeOf<Node>().is(type)) return node;
    for (Component* component : node->components()) {
      if (component->type().is(type)) return component;
    }
    return nullptr;
  };
  // The nearest match wins, so a node close by hides one of the same name further up, and any node
  // of this tree hides a template or an asset.
  for (const Node* at = &from; at; at = at->parent()) {
    if (Object* found = asWanted(at->find(name))) return found;
  }
  if (Object* found = asWanted(root_->findBelow(name))) return found;
  return store_.refer(name, type);
}

// Files

// An unreadable file gives its log line and counts as empty.
Value readFile(const AssetFiles& files, const std::string& file, json::Lines& lines) {
  Value content;
  try {
    content = json::read(files.read(file), file, lines);
    if (!content.map()) Log::warning("{}:1: this is no {{ ... }}", file);
  } catch (const std::exception& error) {
    Log::warning("{}", error.what());
  }
  // The result is a map in all cases, which is why callers use content.map() without a check.
  return content.map() ? content : ValueMap();
}

constexpr std::string_view folder = "templates/", ending = ".json";
std::string nameOf(const std::string& file) {
  // "templates/ui/Shop.json" has 22 characters; less 10 in front and 5 behind, 7 remain:
  // "ui/Shop". The file must have both ends, or the lengths do not work out.
  return file.substr(folder.size(), file.size() - folder.size() - ending.size());
}

bool buildScene(const std::string& name) {
  const std::unique_ptr<Node> root = TemplateFile::loadScene(name);
  if (!root) return false;
  // The root only held the tree together: its children move to the top level, and it is destroyed
  // on return without them.
  for (Node* top : root->children()) top->parent(nullptr, false);
  return true;
}

}  // namespace

std::unique_ptr<Node> TemplateFile::load(AssetStore& store, const std::string& name) {
  const std::string file = store.files().find(std::string(folder) + name + std::string(ending));
  if (file.empty()) return nullptr;

  json::Lines lines;
  const Value content = readFile(store.files(), file, lines);
  const ValueMap& entry = *content.map();
  // Taken from the file that was found and not from the name asked for, so the root bears the
  // file's own spelling.
  const std::string spelled = nameOf(file);
  const std::string lastName = spelled.substr(spelled.rfind('/') + 1);

  Builder builder(store, file, lines);
  std::unique_ptr<Node> root;
  if (const Value* from = entry.find("from")) root = builder.begin(lastName, *from);
  // Also reached when "from" names no known template; the rest of the entry is then built on a
  // bare root.
  if (!root) root = Node::createTemplate(lastName);
  builder.build(*root, entry);
  return root;
}

std::vector<std::string> TemplateFile::names(const AssetFiles& files) {
  std::vector<std::string> names;
  for (const std::string& file : files.names()) {
    if (file.starts_with(folder) && file.ends_with(ending)) names.push_back(nameOf(file));
  }
  return names;
}

std::unique_ptr<Node> TemplateFile::loadScene(const std::string& name) {
  AssetStore& store = Resources::store();
  const std::string file =
      Files::isPlain(name) ? store.files().find("scenes/" + name + ".json") : "";
  if (file.empty()) return nullptr;
  json::Lines lines;
  const Value content = readFile(store.files(), file, lines);
  // A scene's root is always new: shape() passes over "from", so one at the top of a scene file
  // has no effect.
  std::unique_ptr<Node> root = Node::createTemplate(name);
  Builder(store, file, lines).build(*root, *content.map());
  return root;
}

void TemplateFile::offerScenes() {
  const AssetFiles& files = Resources::store().files();
  std::vector<std::string> names;
  guarded("reading the list of scenes", [&] {
    // If the list cannot be read, names stays empty and Scene then refuses every name with a log
    // line.
    names = json::read(files.read("scenes/order.json"), "scenes/order.json")
                .as<std::vector<std::string>>();
  });
  Scene::builder(buildScene, names);
}
