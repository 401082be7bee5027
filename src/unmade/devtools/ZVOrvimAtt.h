// Marks of an older editor. No member carries one.
#pragma once

#include "engine/object/Component.h"

namespace ZVTools {

class ZVAutoSetProperties : public Component {
 public:
  // An empty type that serves as a mark: it holds no value and does nothing by itself.
  struct IgnoreAutoProperty {};
  DESCRIBED(ZVAutoSetProperties)
};

struct ZVOrvimAtt {};
struct ZVOrvimAutoProperties : ZVOrvimAtt {};

// Both values are fixed when it is made and can only be read afterwards.
class ZVOrvimButton : public ZVOrvimAtt {
 public:
  ZVOrvimButton(std::string tips, bool autoForApplyPrefab)
      : mTips(std::move(tips)), mAutoForApplyPrefab(autoForApplyPrefab) {}
  // Refers to the string inside the button, so it must not be used after the button is gone.
  const std::string& Tips() const { return mTips; }
  bool AutoForApplyPrefab() const { return mAutoForApplyPrefab; }

 private:
  std::string mTips;
  bool mAutoForApplyPrefab;
};

}  // namespace ZVTools
