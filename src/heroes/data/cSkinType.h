#pragma once

namespace QuvData {

enum class cSkinType : int { Soul = 1, Skin = 2, Book = 3, Gift = 4 };

}  // namespace QuvData
