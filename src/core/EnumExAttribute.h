/*
 * Declares two separate types named EnumExAttribute, one global and one in VqJson.
 */
#pragma once

struct EnumExAttribute {
  DESCRIBED(EnumExAttribute)
};

namespace VqJson {

struct EnumExAttribute {
  DESCRIBED(EnumExAttribute)
};

}  // namespace VqJson
