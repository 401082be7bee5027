// How much faster something runs, on the members of an enumeration:
//
//   MARK(Duplation, RatioAttribute{2});
//   RatioAttribute::GetRatio(ProType::Duplation)   // 2
#pragma once

namespace Conf {

struct RatioAttribute {
  int Ratio = 1;

  // 1 for members without the mark, and for numbers without a member.
  template <class E>
  static int GetRatio(E value) {
    const EnumType::Member* member = enumOf<E>().member(static_cast<int>(value));
    const auto* mark = member ? member->marks.template find<RatioAttribute>() : nullptr;
    return mark ? mark->Ratio : 1;
  }
};

}  // namespace Conf
