// The copies of textures from which canvases draw: made when first drawn, made again after a
// change, freed with the texture. There are also smaller ones, which keep a picture smooth that is
// drawn small, and ones with less colour.
#pragma once

#include "engine/draw/Texture.h"

struct Painted;
struct SDL_Renderer;
struct SDL_Texture;

class TextureCopies {
 public:
  // For a graphics card; none when it refuses. Each halving takes half the width and height; grey
  // is 0..1.
  static SDL_Texture* get(SDL_Renderer* renderer, const Texture& texture, int halvings, float grey);
  // For drawing into memory.
  static const std::shared_ptr<Painted>& paint(const Texture& texture, int halvings, float grey);
  static void forget(const Texture& texture);
  static void clear();  // before the renderer goes
};
