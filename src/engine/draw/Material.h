// How a picture is drawn: its texture, colour and one of a few fixed looks. Sharing counts: a
// change shows on everything that uses the same material.
#pragma once

#include "engine/draw/Texture.h"

class Material : public Asset {
 public:
  std::string shader;  // a name; unknown ones draw plain
  Ref<Texture> texture;
  Color color;
  Dictionary<std::string, float> numbers;

  static Ref<Material> create(std::string shader, Ref<Texture> texture = {});
  Ref<Material> copy() const;
  float number(const std::string& property) const { return numbers.get(property); }
  void number(const std::string& property, float value) { numbers[property] = value; }

  DESCRIBED(Material)
};
