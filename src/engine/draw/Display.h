// Where frames appear: a window, or a picture in memory that looks the same. One frame draws the
// enabled cameras in their order, and for each the drawables on its layers.
#pragma once

#include "engine/draw/Texture.h"

class Display {
 public:
  // Opens a window. Without one, or where there is no screen, frames are drawn into memory.
  static void open(int width, int height, bool window = true, const std::string& title = "");
  static void close();
  static void icon(const Texture& picture);  // of the window
  static bool isOpen();
  static bool inWindow();
  // In pixels; the window's present size. Without a display the size that screens are laid out for.
  static Vec2 size();
  static void resize(int width, int height);

  static void draw();
  // The scene as it would be drawn now; for tests, tools and screenshots.
  static Ref<Texture> picture();
  static bool savePicture(const std::string& file);  // as PNG; false and a log line on failure
};
