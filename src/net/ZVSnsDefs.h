/*
 * Declares ZVSnsDefs twice, in Sns and globally; ServerType is global.
 */
#pragma once

namespace Sns {

struct ZVSnsDefs {
  DESCRIBED(ZVSnsDefs)
};

}  // namespace Sns

struct ZVSnsDefs {
  enum class ServerType : int {};
  DESCRIBED(ZVSnsDefs)
};
