/*
 * Turns a dotted name into a place that can be written. The node is asked first, then its
 * components, and on each a writable property comes before a plain field. What is found is a field
 * in the object, a whole property, or a field within the record that a property gives, and set()
 * has one branch for each.
 */
#include "engine/anim/Member.h"

namespace {

std::string_view cutHead(std::string_view& path) {
  const std::string_view head = path.substr(0, path.find('.'));
  // "color.r" gives "color" and leaves "r"; without a dot the minimum keeps the cut within the
  // text.
  path.remove_prefix(std::min(path.size(), head.size() + 1));
  return head;
}

// Follows a path through records held by value; none when it leads nowhere.
const ValueType* follow(const Type* record, std::string_view path, std::ptrdiff_t& offset) {
  const ValueType* type = nullptr;
  while (!path.empty()) {
    const Field* field = record ? record->field(cutHead(path)) : nullptr;
    if (!field || field->address) return nullptr;
    type = field->type;
    offset += field->offset;
    // Anything but a record ends the way: a further name then finds no field and the whole path
    // fails.
    record = type->kind == Kind::Record ? Type::find(type->name) : nullptr;
  }
  return type;
}

}  // namespace

Member Member::in(Object& owner, const Type& type, std::string_view name) {
  Member found;
  found.owner_ = &owner;
  // Gives the address of the complete object, whatever base the reference has.
  found.object_ = dynamic_cast<void*>(&owner);
  std::string_view inner = name;
  if (const Property* property = type.property(cutHead(inner)); property && property->write) {
    if (!inner.empty()) {
      const Value whole = property->get(found.object_);
      const Value::Instance* record = whole.instance();
      found.type_ = record ? follow(record->type, inner, found.offset_) : nullptr;
      if (!found.type_) return {};
    }
    found.property_ = property;
  } else {
    found.type_ = follow(&type, name, found.offset_);
  }
  return found;
}

Member Member::find(const Node& node, std::string_view name) {
  if (Member own = in(const_cast<Node&>(node), typeOf<Node>(), name)) return own;
  std::string_view inner = name;
  const std::string_view head = cutHead(inner);
  for (Component* component : node.components()) {
    // The head is taken for a class name only if a member name follows it.
    const bool named = !inner.empty() && component->type().shortName() == head;
    if (Member found = in(*component, component->type(), named ? inner : name)) return found;
  }
  return {};
}

void Member::set(const Value& value) const {
  if (!owner_) return;
  if (!property_) {
    value.to(*type_, static_cast<char*>(object_) + offset_);
  } else if (!type_) {
    property_->set(object_, value);
  } else {
    // The record is fetched, changed in one field and handed back whole, so its other fields keep
    // their present values.
    const Value whole = property_->get(object_);
    value.to(*type_, static_cast<char*>(whole.instance()->pointer) + offset_);
    property_->set(object_, whole);
  }
}
