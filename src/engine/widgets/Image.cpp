/*
 * Draws widgets that show an atlas picture or a texture, and steps an image through a row of
 * pictures. Image::draw() looks up the frame of the picture's name and, by mode, hands the brush
 * one rectangle, nine patches cut to the filled share, or a fan of triangles; paint() with the
 * frame's texture comes last. Rows of a picture count downwards while widget space counts upwards,
 * so the code that pairs the two turns y round. FrameAnimation draws nothing itself: it sets the
 * name on the Image of its node, and the next draw picks that up.
 */
#include "engine/widgets/Image.h"

#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "engine/widgets/Brush.h"

DESCRIBE_ENUM(Image::Mode) { MEMBERS(Plain, Sliced, Filled, FilledUpwards, FilledRound); }
DESCRIBE(Image, Widget) {
  FIELDS(atlas, mode, autoAtlas);
  PARTS(picture_, fill_);
  PROPERTIES(picture, fill);
}
DESCRIBE(TextureImage, Widget) { FIELDS(texture, material, source); }
DESCRIBE(FrameAnimation, Component) {
  FIELDS(pictures, framesPerSecond, index);
  CLASS_MARK(StepOrder{StepOrder::animation});
}

namespace {

Static<Delegate<void(Image&, const std::string&)>> pictureHook_;

// A rectangle on the picture and the one that shows it.
struct Patch {
  Rect source, place;
};

// Corners keep their size, edges are stretched along, the middle both ways. A widget that is
// smaller than its corners shrinks them.
std::vector<Patch> slices(const Atlas::Frame& frame, Rect place, Vec2 size) {
  const Rect outer = frame.outer, inner = frame.inner;
  // In pixels of the atlas. The rows of the picture run downwards, so its y is the upper edge and
  // its top() the lower one.
  const float borders[] = {inner.x - outer.x, outer.right() - inner.right(), inner.y - outer.y,
                           outer.top() - inner.top()};  // left, right, top, bottom
  float scale = 1 / frame.density;  // one for both directions: round corners stay round
  // For example, borders of 24 pixels at density 2 are 12 units wide. On a widget 20 units wide,
  // 48 pixels have to fit, so scale drops from 0.5 to about 0.42 and both corners get 10 units,
  // with nothing left between them.
  if (borders[0] + borders[1] > 0) scale = std::min(scale, size.x / (borders[0] + borders[1]));
  if (borders[2] + borders[3] > 0) scale = std::min(scale, size.y / (borders[2] + borders[3]));
  // Turns border pixels into a share of the widget, since place is in its local space and size in
  // units: 24 pixels at scale 0.5 on a width of 100 are 0.12 of place.width.
  const float across = size.x > 0 ? scale / size.x : 0, down = size.y > 0 ? scale / size.y : 0;
  const float fromX[] = {outer.x, inner.x, inner.right(), outer.right()};
  const float fromY[] = {outer.y, inner.y, inner.top(), outer.top()};
  const float toX[] = {place.x, place.x + borders[0] * across * place.width,
                       place.right() - borders[1] * across * place.width, place.right()};
  // From the upper edge down, in step with fromY, so that row 0 is the top one in both.
  const float toY[] = {place.top(), place.top() - borders[2] * down * place.height,
                       place.y + borders[3] * down * place.height, place.y};
  std::vector<Patch> patches;
  for (int row = 0; row < 3; ++row) {
    for (int column = 0; column < 3; ++column) {
      patches.push_back(
          {{fromX[column], fromY[row], fromX[column + 1] - fromX[column],
            fromY[row + 1] - fromY[row]},
           {toX[column], toY[row + 1], toX[column + 1] - toX[column], toY[row] - toY[row + 1]}});
    }
  }
  return patches;
}

// What a patch shows within a rectangle.
Patch cut(const Patch& patch, Rect to) {
  const Rect place = patch.place;
  const float left = std::max(place.x, to.x), right = std::min(place.right(), to.right());
  const float low = std::max(place.y, to.y), high = std::min(place.top(), to.top());
  // Picture pixels for one step in local space. A patch squeezed to nothing gets 0 here instead of
  // a division by zero.
  const float across = place.width > 0 ? patch.source.width / place.width : 0;
  const float down = place.height > 0 ? patch.source.height / place.height : 0;
  return {{patch.source.x + (left - place.x) * across, patch.source.y + (place.top() - high) * down,
           (right - left) * across, (high - low) * down},
          {left, low, right - left, high - low}};
}

// A sector that begins at the top and opens clockwise.
void fillRound(Brush& brush, const Texture& texture, const Patch& whole, float share) {
  const auto at = [&](Vec2 p) {  // from the middle, in half sizes
    return brush.corner(texture,
                        {whole.source.x + whole.source.width * (1 + p.x) / 2,
                         whole.source.y + whole.source.height * (1 - p.y) / 2},
                        {whole.place.x + whole.place.width * (1 + p.x) / 2,
                         whole.place.y + whole.place.height * (1 + p.y) / 2});
  };
  // The triangles share this corner and follow the outline of the rectangle, not a circle.
  const int middle = at({});
  int last = at({0, 1});
  constexpr float eighths[] = {1, 3, 5, 7, 8};  // the corners, and the top again
  for (const float eighth : eighths) {
    // In eighths of a turn: a share of 0.5 is 4, so the corners at 1 and 3 are passed whole and
    // the third triangle stops at 4, the middle of the lower edge.
    const float angle = std::min(share * 8, eighth) * num::pi / 4;
    const Vec2 way{num::sin(angle), num::cos(angle)};
    // Dividing by the longer side pushes the point out from the circle onto the edge of the
    // square.
    const int next = at(way / std::max(std::fabs(way.x), std::fabs(way.y)));
    brush.triangle(middle, last, next);
    last = next;
    if (share * 8 <= eighth) return;
  }
}

}  // namespace

void Image::picture(std::string name) {
  if (picture_ == name) return;
  picture_ = std::move(name);
  // Comes after the name is stored, so the hook finds the image with its new picture.
  if (autoAtlas && !picture_.empty()) (*pictureHook_)(*this, picture_);
}

// Not a number has to go here: it would slip through the test for an empty fill in draw(), as
// comparisons with it are false.
void Image::fill(float share) { fill_ = std::isnan(share) ? 0 : num::clamp(share, 0.0f, 1.0f); }

const Atlas::Frame* Image::frame() const {
  if (picture_.empty()) return nullptr;
  const Ref<Atlas> holder = atlas ? atlas : Atlas::holding(picture_);
  return holder ? holder->frame(picture_) : Atlas::standIn(picture_);
}

void Image::naturalSize() {
  if (const Atlas::Frame* shown = frame()) size(shown->size());
}

Delegate<void(Image&, const std::string&)>& Image::pictureHook() { return *pictureHook_; }

void Image::draw(Canvas& canvas, const Camera& camera) {
  // Counts on the order of Mode: the modes that use fill_ stand from Filled onwards. Plain and
  // Sliced ignore it.
  if (picture_.empty() || (mode >= Mode::Filled && fill_ <= 0)) return;
  Brush brush(*this, canvas, camera);
  // Images out of sight skip the search through the atlases.
  const Atlas::Frame* frame = brush.seen() ? this->frame() : nullptr;
  if (!frame || !frame->texture) return;
  const Texture& texture = *frame->texture;
  const Patch whole{frame->outer, localRect()};
  if (mode == Mode::FilledRound) {
    fillRound(brush, texture, whole, fill_);
  } else if (mode == Mode::Plain) {
    brush.rectangle(texture, whole.source, whole.place);
  } else {
    Rect shown = whole.place;
    if (mode == Mode::Filled) shown.width *= fill_;
    if (mode == Mode::FilledUpwards) shown.height *= fill_;
    // Sliced for the full size first and cut afterwards, so borders stay in place while the fill
    // grows. Sliced itself passes the same loop with nothing cut off.
    for (const Patch& patch : slices(*frame, whole.place, size())) {
      const Patch part = cut(patch, shown);
      brush.rectangle(texture, part.source, part.place);
    }
  }
  brush.paint(texture);
}

const Texture* TextureImage::shownTexture() const {
  return texture ? texture : material ? material->texture : nullptr;
}

void TextureImage::naturalSize() {
  const Texture* const shown = shownTexture();
  if (!shown) return;
  size({static_cast<float>(shown->width) * source.width,
        static_cast<float>(shown->height) * source.height});
}

void TextureImage::draw(Canvas& canvas, const Camera& camera) {
  const Texture* const shown = shownTexture();
  if (!shown) return;
  Brush brush(*this, canvas, camera);
  if (!brush.seen()) return;
  const Vec2 pixels{static_cast<float>(shown->width), static_cast<float>(shown->height)};
  brush.rectangle(*shown,
                  {source.x * pixels.x, (1 - source.top()) * pixels.y, source.width * pixels.x,
                   source.height * pixels.y},
                  localRect());
  brush.paint(*shown);
}

void FrameAnimation::restart() {
  index = 0;
  rest_ = 0;
}

void FrameAnimation::onLateFrame() {
  auto* const image = get<Image>();
  if (!image || pictures.empty() || framesPerSecond <= 0) return;
  // What is left of a picture is carried on in rest_, so the speed does not hang on the frame
  // rate: at 30 pictures a second, two frames of 0.05 s move on by 3.
  rest_ += Clock::frameTime() * framesPerSecond;
  const int passed = num::toInt(rest_), count = static_cast<int>(pictures.size());
  rest_ -= static_cast<float>(passed);
  // The remainder also skips several pictures after a slow frame, and brings an index back that is
  // too large for the list.
  index = (index + passed) % count;
  // A negative index stays negative in the remainder, so it shows the first picture until it has
  // counted up. Setting the same name again costs next to nothing.
  image->picture(pictures.at(static_cast<std::size_t>(std::max(index, 0))));
}
