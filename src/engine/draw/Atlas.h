// Named pictures, as images and scene sprites show them. A picture that exists in assets/pictures/
// is used; for any other name the artist draws a stand-in, the same one each time.
//
//   pictures/heroes/Athena.png      of the atlas "heroes"
//   pictures/common/BtnRed@12.png   whose outer 12 pixels are never stretched
//   pictures/Logo.png               of no atlas: any of them shows it
#pragma once

#include "engine/draw/Texture.h"

class Atlas : public Asset {
 public:
  struct Frame {
    std::string name;
    mutable Ref<Texture> texture;
    std::string file;  // from which it is loaded again
    Rect outer;        // pixels of the texture
    Rect inner;  // what stays unstretched lies outside of it; equal to outer for plain pictures
    bool standIn = false;
    float density = 1;      // pixels of the texture for one unit of the picture's own size
    Vec2 foot{0.5f, 0.5f};  // what stands at the place of a scene sprite: a share from the top left

    Vec2 size() const { return {outer.width / density, outer.height / density}; }
  };

  // Who knows what the names stand for: the game sets its own. Without one there are tiles with the
  // names on them.
  struct Artist {
    Frame (*draw)(const std::string& picture);
    Vec2 (*foot)(const std::string& picture);  // as in Frame
  };
  static Artist artist;

  Dictionary<std::string, Frame> frames;
  Ref<Atlas> replacement;  // all who show this atlas follow at once

  // By name in any case; made empty when new.
  static Ref<Atlas> named(const std::string& name);
  static std::vector<Ref<Atlas>> all();
  // The atlas that holds a picture of this name; none when only a stand-in would be shown.
  static Ref<Atlas> holding(const std::string& picture);

  // Frees the textures; each is loaded again when it is next shown.
  void unloadTextures();
  // The border is the width of what is never stretched.
  void add(const std::string& picture, const Ref<Texture>& texture, int border = 0);
  bool has(const std::string& picture) const;  // truthful: stand-ins do not count
  // What to draw for a name: the picture, else its stand-in; none only for the empty name.
  const Frame* frame(const std::string& picture) const;
  static const Frame* standIn(const std::string& picture);

  DESCRIBED(Atlas)
};
