// The pages of the new shop. Its rows carry the members' names as text.
#pragma once

namespace Conf {

enum class ShopCategorySk : int {
  None = 0,
  RedPacket = 1,
  Fight = 2,
  Hero = 3,
  Building = 4,
  Consumer = 5,
  Artifact = 6,
  Pandora = 7,
  WallRune = 8,
  Wings = 9,
  DefenseItem = 10
};

}  // namespace Conf
