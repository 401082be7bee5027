/*
 * Declares two separate types, ZVReflector and ZVTypeDefs, without own fields.
 */
#pragma once

namespace ZVChat {

struct ZVReflector {
  DESCRIBED(ZVReflector)
};

struct ZVTypeDefs {
  DESCRIBED(ZVTypeDefs)
};

}  // namespace ZVChat
