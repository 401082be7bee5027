/*
 * Declares two unrelated polymorphic bases of one name, told apart by their namespace.
 */
#pragma once

namespace QuvData {

struct BaseServerData {
  virtual ~BaseServerData() = default;
  DESCRIBED(BaseServerData)
};

}  // namespace QuvData

namespace Sns {

struct BaseServerData {
  virtual ~BaseServerData() = default;
  DESCRIBED(BaseServerData)
};

}  // namespace Sns
