// A second name of an enumeration member: a text key, an item code or the name of a picture.
//
//   DESCRIBE_ENUM(HornType) { MEMBERS(Small, Big); MARK(Small, EnumExAttribute{"2030001"}); }
//   EnumExAttribute::GetName(HornType::Small)   // "2030001"
#pragma once

struct EnumExAttribute {
  std::string mName = "name";

  // The member's own name when it has no other; the number of a value without a member.
  template <class E>
  static std::string GetName(E value) {
    return GetName(enumOf<E>(), static_cast<int>(value));
  }
  static std::string GetName(const EnumType& type, int value);
};

namespace VqJson {
using ::EnumExAttribute;
}  // namespace VqJson
