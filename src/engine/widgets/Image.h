// A picture of an atlas: stretched as a whole, sliced (its borders keep their size), or sliced and
// shown up to a share of its width, height or round.
#pragma once

#include "engine/draw/Atlas.h"
#include "engine/draw/Material.h"
#include "engine/widgets/Widget.h"

class Image : public Widget {
 public:
  enum class Mode { Plain, Sliced, Filled, FilledUpwards, FilledRound };

  Ref<Atlas> atlas;
  Mode mode = Mode::Plain;
  bool autoAtlas = false;  // the process-wide hook chooses the atlas when the picture changes

  const std::string& picture() const { return picture_; }
  void picture(std::string name);  // keeps the size; the empty name draws nothing
  float fill() const { return fill_; }
  void fill(float share);             // held to 0..1; not a number is 0
  const Atlas::Frame* frame() const;  // where the picture lies; none for the empty name
  void naturalSize();                 // takes the size of that
  // Called with images that have `autoAtlas` when their name changes to another, non-empty one.
  static Delegate<void(Image&, const std::string&)>& pictureHook();

  void draw(Canvas& canvas, const Camera& camera) override;

 private:
  std::string picture_;
  float fill_ = 1;
  DESCRIBED(Image)
};

// A whole texture, or a part of it.
class TextureImage : public Widget {
 public:
  Ref<Texture> texture;  // none shows that of the material
  Ref<Material> material;
  Rect source{0, 0, 1, 1};  // share of the texture, from the bottom left
  void naturalSize();       // of the part that is shown
  void draw(Canvas& canvas, const Camera& camera) override;

 private:
  const Texture* shownTexture() const;
  DESCRIBED(TextureImage)
};

// Shows pictures of the atlas one after another on the image of its node.
class FrameAnimation : public Component {
 public:
  std::vector<std::string> pictures;
  float framesPerSecond = 30;
  int index = 0;
  void restart();
  void onLateFrame() override;

 private:
  float rest_ = 0;
  DESCRIBED(FrameAnimation)
};
