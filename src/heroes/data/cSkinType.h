// The kinds of rows in the skin table.
#pragma once

namespace QuvData {

enum class cSkinType : int {
  Soul = 1,  // a number of which makes a skin
  Skin = 2,
  Book = 3,  // turns a skin into another
  Gift = 4   // can be used
};

}  // namespace QuvData
