// A picture in memory. Its pixels stay at hand, so that it can be drawn by any renderer, in a
// window or without one, and be read back.
#pragma once

#include "engine/object/Asset.h"

class Texture : public Asset {
 public:
  ~Texture() override;

  int width = 0, height = 0;
  std::vector<std::uint8_t> pixels;  // RGBA, rows from the top; call changed() after writing

  static Ref<Texture> create(std::string name, int width, int height);
  // From the bytes of a PNG or JPEG file; none, and a log line, when they are broken.
  static Ref<Texture> decode(std::string name, std::string_view bytes);
  static Ref<Texture> load(const std::string& file);

  void changed();
  void changed(Rect part);  // in pixels; drawing then takes over only that part
  std::string png() const;  // as the bytes of a PNG file; empty and a log line on failure

  int version = 0;
  mutable Bounds changes;  // since it was last drawn
  DESCRIBED(Texture)
};
