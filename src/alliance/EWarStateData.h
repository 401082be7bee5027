/*
 * Declares EWarStateData as a plain struct with no base class.
 */
#pragma once

namespace EWarData {

struct EWarStateData {
  DESCRIBED(EWarStateData)
};

}  // namespace EWarData
