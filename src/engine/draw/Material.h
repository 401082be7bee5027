// How a picture is drawn: its texture, colour and one of a few fixed looks. Sharing counts: a
// change shows on everything that uses the same material.
//
// The shader's name chooses the look by the word in it: "Select" shines, "Move" lets the ground
// through, any other is plain. These numbers work with every shader:
//
//   _FadeLevel   0..1, takes the colour out        _Alpha   0..1, fades the whole
//   _Force       0..1, makes it brighter
#pragma once

#include "engine/draw/Texture.h"

class Material : public Asset {
 public:
  struct Look {
    Color color;
    float grey = 0, light = 0;
  };

  std::string shader;  // a name; unknown ones draw plain
  Ref<Texture> texture;
  Color color;
  Dictionary<std::string, float> numbers;

  static Ref<Material> create(std::string shader, Ref<Texture> texture = {});
  Ref<Material> copy() const;
  float number(const std::string& property) const { return numbers.get(property); }
  void number(const std::string& property, float value) { numbers[property] = value; }
  Look look() const;
  // What used a texture that was unloaded since shows nothing.
  bool visible() const { return texture || !texture.life(); }

  DESCRIBED(Material)
};
