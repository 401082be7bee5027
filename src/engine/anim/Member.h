// A member of a node or of one of its components, reached by a name such as "localPosition.x",
// "alpha" or "PetMaterialHelper.alpha": what clips drive, and what developers change while the
// program runs.
#pragma once

#include "engine/object/Node.h"

class Member {
 public:
  // The node's own members come first, then those of its components in their order. Empty when
  // there is none of that name.
  static Member find(const Node& node, std::string_view name);

  explicit operator bool() const { return type_ || property_; }
  // Nothing happens once the owner is destroyed.
  void set(const Value& value) const;

 private:
  static Member in(Object& owner, const Type& type, std::string_view name);

  Ref<Object> owner_;
  void* object_ = nullptr;              // the owner as its own class
  const Property* property_ = nullptr;  // when it is reached by functions
  const ValueType* type_ = nullptr;     // of the field, or of one within the property's record
  std::ptrdiff_t offset_ = 0;           // of the field in the object or in that record
};
