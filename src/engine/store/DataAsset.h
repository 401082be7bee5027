// The base of settings and data that come with the program: the fields of a described class, read
// by name from a text file.
//
//   Resources::load<GameSettingAssets>("GameSettingAssets")   // data/GameSettingAssets.json
//
// There is one running copy of each. It may be changed in place and is never written back. A field
// that the file does not name keeps the class's default; one that refers to a template, a picture
// or another data asset names it by its path.
#pragma once

#include "engine/object/Asset.h"

class DataAsset : public Asset {
 public:
  DESCRIBED(DataAsset)
};
