// Paints textures into a picture in memory: where no graphics card draws, and for pictures within
// the scene. SDL's own software renderer makes new pictures for each one that it scales and is many
// times slower.
#pragma once

#include "engine/draw/Canvas.h"

// A picture whose colours are multiplied by their alpha, as mixing needs them. Rows from the top.
struct Painted {
  int width = 0, height = 0;
  std::uint64_t version = 0;          // no other paint has it, nor this one after a change
  std::vector<std::uint32_t> pixels;  // one more than it has: the last is read with its neighbour

  Painted() = default;
  Painted(int width, int height)
      : width(width), height(height), pixels(std::size_t{1} * width * height + 1) {}
  const std::uint32_t* row(int y) const { return pixels.data() + std::size_t{1} * y * width; }
  std::uint32_t* row(int y) { return pixels.data() + std::size_t{1} * y * width; }
};

using PaintedRef = std::shared_ptr<const Painted>;

// Whole pixels of the picture.
struct Box {
  int left = 0, top = 0, right = 0, bottom = 0;
  bool empty() const { return left >= right || top >= bottom; }
  bool operator==(const Box&) const = default;
};
Box common(const Box& a, const Box& b);

// The pixel there. Things may reach so far out of the picture that no whole number tells where.
inline int pixelAt(float at) { return num::toInt(num::clamp(at, -1e9f, 1e9f)); }

class Painter {
 public:
  enum class Mix { Over, Add };

  // RGBA, rows from the top.
  Painter(std::uint8_t* pixels, int width, int height);
  virtual ~Painter() = default;

  int width() const { return width_; }
  int height() const { return height_; }
  void clip(const Box& box) { clip_ = common(box, {0, 0, width_, height_}); }
  virtual void fill(Color color);  // replaces what is there
  // A part of the paint, in its pixels, over whole pixels of the picture; a width or height below 0
  // mirrors it. Without paint it is plain colour.
  virtual void rectangle(const PaintedRef& paint, Rect from, const Box& to, Color tint, Mix mix);
  virtual void triangle(const PaintedRef& paint, const std::array<Vertex, 3>& corners, Mix mix);

 protected:
  Box clip_;

 private:
  std::uint32_t* row(int y) const { return pixels_ + std::size_t{1} * y * width_; }

  std::uint32_t* pixels_;
  int width_, height_;
  std::vector<std::uint32_t> mixed_;  // a row between two of the paint
};
