// A file that is loaded as it stands: a text or any bytes.
#pragma once

#include "engine/object/Asset.h"

class TextAsset : public Asset {
 public:
  std::string bytes;
  std::string text() const;  // without byte-order mark, and valid UTF-8

  DESCRIBED(TextAsset)
};
