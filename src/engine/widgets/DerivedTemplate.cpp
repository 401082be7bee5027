/*
 * Makes captions out of names, ties the empty references of a component to nodes below it, and
 * builds templates. A class marked StandsInScene is built here, while others go on to
 * derived::buildScreen. Building in the scene adds the component, then the model's nodes, then
 * what is still lacking, and binds last because binding searches for finished nodes. Captions
 * share one table of wordings, which stays empty when its file cannot be read.
 */
#include "engine/widgets/DerivedTemplate.h"

#include "engine/camera/Collider.h"
#include "engine/draw/Sprite2D.h"
#include "engine/store/Files.h"
#include "engine/store/Json.h"
#include "engine/store/Resources.h"
#include "engine/widgets/DerivedSection.h"

// Names

namespace {

// "txtLeftTime2" -> txt, Left, Time, 2; "SNSLogin" -> SNS, Login.
std::vector<std::string> wordsOf(std::string_view name) {
  const auto kind = [](char c) {
    return std::isupper(static_cast<unsigned char>(c))   ? 'A'
           : std::islower(static_cast<unsigned char>(c)) ? 'a'
           : std::isdigit(static_cast<unsigned char>(c)) ? '0'
                                                         : ' ';
  };
  std::vector<std::string> words(1);
  for (std::size_t i = 0; i < name.size(); ++i) {
    const char now = kind(name[i]), before = i > 0 ? kind(name[i - 1]) : now;
    const bool wordStarts = now != before && !(before == 'A' && now == 'a');
    // The last capital of a run belongs to the word after it: in "SNSLogin" the L follows a
    // capital and precedes a small letter, so it opens "Login".
    const bool lastCapital =
        now == 'A' && before == 'A' && i + 1 < name.size() && kind(name[i + 1]) == 'a';
    // A separator opens an empty word that the next letter fills, so several in a row do not leave
    // empty words between them.
    if ((wordStarts || lastCapital) && !words.back().empty()) words.emplace_back();
    if (now != ' ') words.back() += name[i];
  }
  if (words.back().empty()) words.pop_back();
  return words;
}

// What to write for a word of a name; the empty text drops it.
struct Wording {
  Dictionary<std::string, std::string> words;
  Wording() {
    const std::string file = Files::application() + "/captions.json";
    const std::optional<std::string> text = Files::read(file);
    if (!text) return;
    guarded("reading the wording of captions",
            [&] { words = json::read(*text, file).as<decltype(words)>(); });
  }
};
Static<Wording> wording_;

}  // namespace

std::string DerivedTemplate::caption(std::string_view name) {
  // Without a slash or dot, find_last_of gives npos, and adding 1 wraps it to 0, so the whole name
  // is used.
  const std::vector<std::string> words = wordsOf(name.substr(name.find_last_of("/.") + 1));
  std::string caption;
  for (const std::string& word : words) {
    const std::string* known = wording_->words.find(word);
    std::string written = known ? *known : word;
    if (written.empty()) continue;
    // A later word turns to small letters when everything after its first letter is small: after
    // "Left", "Time" becomes "time", while "VIP" stays.
    const std::string rest = written.substr(1);
    if (!caption.empty() && text::lower(rest) == rest) written = text::lower(written);  // no "VIP"
    caption += (caption.empty() ? "" : " ") + written;
  }
  return text::upper(caption.substr(0, 1)) +
         caption.substr(std::min<std::size_t>(1, caption.size()));
}

// References

namespace {

// A part may be held by a node below, such as the plate of a button.
bool bind(const ValueType& type, void* variable, const Node* found) {
  const Type* wanted = Type::find(type.name);
  if (!found || !wanted) return false;
  // A reference to a node takes the found node itself; for a component the first one of a fitting
  // class is taken.
  if (wanted->is(typeOf<Node>())) return instanceOf(const_cast<Node*>(found)).to(type, variable);
  for (Component* one : found->allBelow<Component>(true)) {
    if (one->type().is(*wanted)) return instanceOf(one).to(type, variable);
  }
  return false;
}

void bindEmpty(const ValueType& type, void* variable, const Node& node, const std::string& path) {
  if (type.kind == Kind::Ref) {
    // A reference that is already set is left alone, so binding again does not replace it.
    if (!type.get(variable)) bind(type, variable, node.findBelow(path));
  } else if (type.kind == Kind::Record) {
    const Type* record = Type::find(type.name);
    for (const Field& field : record ? record->fields : std::vector<Field>())
      bindEmpty(*field.type, field.in(variable), node, path + "/" + field.name);
  } else if ((type.kind == Kind::List || type.kind == Kind::Array) && type.count(variable) == 0) {
    // Counting stops at the first gap: with "item1", "item2" and "item4" the list gets two
    // elements. They must exist before they can be bound, hence the resize first.
    int count = 0;
    while (node.findBelow(path + std::to_string(count + 1))) ++count;
    if (count > 0) type.resize(variable, count);
    for (int i = 0; i < count; ++i)
      bindEmpty(*type.element, type.at(variable, i), node, path + std::to_string(i + 1));
  }
}

}  // namespace

void DerivedTemplate::bindParts(Component& component) {
  for (const Field& field : component.type().fields) {
    if (field.address) continue;
    bindEmpty(*field.type, field.in(dynamic_cast<void*>(&component)), component.node(),
              field.path.empty() ? field.name : field.path);
  }
}

// Objects of the scene

namespace {

const Vec3 towardsCamera{45, 315, 0};  // the scene is seen from above, always at this angle

// Code looks for these by path.
void addPartsByPath(Node& node, const Type& type) {
  for (const Field& field : type.fields) {
    const Type* part = field.type->kind == Kind::Ref ? Type::find(field.type->name) : nullptr;
    if (!field.part || field.path.empty() || !part || node.find(field.path)) continue;
    Node* at = &node;
    // Nodes along the path are reused, so "Body/Icon" and "Body/Name" share one "Body".
    for (const std::string& name : text::split(field.path, '/')) {
      Node* const known = at->find(name);
      at = known ? known : Node::create(name, at);
    }
    if (part->is(typeOf<Component>()) && part->canMake()) at->add(*part);
  }
}

void addPicture(Node& body) {
  auto* const sprite = body.add<Sprite2D>();
  body.localAngles(towardsCamera);
  sprite->picture = body.parent()->name;
  const Atlas::Frame* frame = sprite->frame();
  const Vec2 size = frame->size() / Sprite2D::unitsPerWorldUnit;
  auto* const box = body.add<BoxCollider>();
  // Moves the box from the node's origin, where the foot stands, to the middle of the picture. A
  // foot of {0.5, 1} and a size of 2 by 3 give a centre of {0, 1.5}.
  box->center = {(0.5f - frame->foot.x) * size.x, (frame->foot.y - 0.5f) * size.y};
  box->size = size;
}

void buildInScene(Node& node, const Type& type, const StandsInScene& looks) {
  Component& component = *node.add(type);
  if (const Node* model = looks.model.empty() ? nullptr : Resources::load<Node>(looks.model)) {
    // The copy is just a carrier: its children move to the node, and the emptied rest is deleted
    // at the end of this block.
    const std::unique_ptr<Node> copy = Node::createTemplate(*model);
    for (Node* child : copy->children()) child->parent(&node, false);
  }
  addPartsByPath(node, type);
  // addPicture needs a first child to draw on, even when neither the model nor a path gave one.
  if (node.childCount() == 0) Node::create("Root", &node);
  const std::vector<Sprite2D*> sprites = node.allBelow<Sprite2D>(true);
  if (sprites.empty()) addPicture(*node.child(0));
  for (Sprite2D* sprite : sprites) {
    if (sprite->picture.empty()) sprite->picture = node.name;
  }
  DerivedTemplate::bindParts(component);
}

}  // namespace

void DerivedTemplate::build(Node& node, const Type& type, const ValueMap& refinement) {
  if (const auto* looks = type.mark<StandsInScene>()) return buildInScene(node, type, *looks);
  derived::buildScreen(node, type, refinement);
}
