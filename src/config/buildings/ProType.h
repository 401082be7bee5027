// How a building's production or training is sped up. The members carry their factor: see
// RatioAttribute.
#pragma once

namespace Conf {

enum class ProType : int { None = 0, Normal = 1, Duplation = 2, Quatary = 3, Octuple = 4 };

}  // namespace Conf
