/*
 * Gives the sped-up members their factors 2, 4 and 8; None and Normal have none.
 */
#include "config/buildings/ProType.h"

#include "config/units/RatioAttribute.h"

namespace Conf {

DESCRIBE_ENUM(ProType) {
  MEMBERS(None, Normal, Duplation, Quatary, Octuple);
  MARK(Duplation, RatioAttribute{2});
  MARK(Quatary, RatioAttribute{4});
  MARK(Octuple, RatioAttribute{8});
}

}  // namespace Conf
