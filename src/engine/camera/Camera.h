// An orthographic view of the scene. It draws the layers of its mask; cameras draw one after
// another in the order of their depth.
#pragma once

#include "engine/draw/Canvas.h"
#include "engine/object/Component.h"

class Drawable;
class PictureTarget;

class Camera : public Component {
 public:
  enum class Clear { Color, Nothing };

  float size = 1;  // half the visible height, in world units
  float nearPlane = 0.3f, farPlane = 1000;
  Rect viewport{0, 0, 1, 1};  // share of the screen, from the bottom left
  unsigned layerMask = ~0u;
  Color background{0.1f, 0.1f, 0.12f, 1};
  Clear clear = Clear::Color;
  int depth = 0;              // draw order
  Ref<PictureTarget> target;  // none draws to the screen
  Vec2 shift;                 // of the view to the right and up, in world units

  Rect pixels() const;  // of the screen or target, from the bottom left
  float aspect() const;
  bool shows(int layer) const { return layerMask >> layer & 1; }
  // Screen points are pixels from the bottom left; z is the distance along the view.
  Vec3 toScreen(Vec3 world) const;
  Vec3 toWorld(Vec3 screen) const;
  Ray ray(Vec2 screen) const;
  // Along the view. What lies side by side gives the same number, whatever its sums were rounded
  // to.
  float distance(Vec3 world) const;
  Vec2 toCanvas(Vec3 world) const;  // as a Canvas counts: from the top left

  // Takes over all but the target: place, view, layers, clear rule.
  void copySettings(const Camera& other);
  // Draws the scene into its target at once, also while it is switched off.
  void drawOnce();
  // Draws those of the drawables that are on its layers.
  void draw(Canvas& canvas, const std::vector<Drawable*>& drawables) const;

  static Camera* main();  // the enabled camera tagged "MainCamera"; none outside the game scene
  static std::vector<Camera*> all();  // enabled ones in draw order
  static Camera* drawing(int layer);  // the camera that draws a layer, the frontmost of several

  void onEnable() override;
  void onDisable() override;

  DESCRIBED(Camera)
};
