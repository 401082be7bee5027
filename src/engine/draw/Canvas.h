// Where everything is drawn: by a graphics card, or into a picture in memory that looks the same.
// Points are pixels from the top left.
#pragma once

#include <span>

#include "engine/draw/Texture.h"

class Painter;
struct SDL_Renderer;
struct SDL_Vertex;

struct Vertex {
  Vec2 point;
  Vec2 texture;  // 0..1 from the top left
  Color color;
};

Color greyed(Color color, float amount);  // with so much of the colour taken out

class Canvas {
 public:
  explicit Canvas(SDL_Renderer* renderer);
  explicit Canvas(Painter& painter);
  ~Canvas();

  int width() const;
  int height() const;
  void clear(Color color);
  // Triangles of one picture, or of plain colour without one. grey 0..1 takes the colour out of it,
  // light 0..1 makes it up to twice as bright.
  void triangles(const Texture* texture, std::span<const Vertex> vertices,
                 std::span<const int> indices, float grey = 0, float light = 0);
  // A rectangle that may be turned and mirrored: corners from the top left, clockwise. The source
  // is in pixels of the texture.
  void quad(const Texture* texture, Rect source, const std::array<Vec2, 4>& corners, Color color,
            float grey = 0, float light = 0);
  // Nothing outside is drawn until the clip is taken away; clips within clips narrow them.
  void pushClip(Rect pixels);
  void popClip();
  int clips() const { return static_cast<int>(clips_.size()); }

 private:
  struct Batch;
  void applyClip();
  bool outside(std::span<const Vertex> vertices) const;
  void render(const Batch& batch);
  void paint(const Batch& batch);

  SDL_Renderer* renderer_ = nullptr;
  Painter* painter_ = nullptr;  // in its place
  std::vector<Rect> clips_;
  Rect visible_;                       // the present clip, else the whole canvas
  std::vector<SDL_Vertex> converted_;  // kept for the next triangles
};
