/*
 * Computes the pictures of a plain look from distance functions and builds nodes, images, labels
 * and buttons with them. A shape function tells light and cover at a point, draw() asks it for the
 * pixels of a texture, and atlas() adds those pictures that the atlas "Kit" still lacks. picture()
 * calls atlas() itself, so callers need no setup. Buttons are a rim and a smaller plate, and
 * resize() later knows such parts by how closely they fit the collider.
 */
#include "engine/widgets/Kit.h"

#include "engine/camera/Collider.h"
#include "engine/object/Node.h"
#include "engine/widgets/Button.h"

namespace kit {

namespace {

// How a picture looks at a point, given from its middle in UI units: brightness and cover, 0 to 1.
struct Shade {
  float light = 1, cover = 0;
};

constexpr Vec2 rimSize{8, 7};  // of a button, on both sides together
constexpr int density = 2;     // pixels for one UI unit, for sharp edges on large screens

// Takes a distance that is negative within a shape and makes an edge one pixel wide: at density 2,
// -0.25 gives 1, 0 gives 0.5 and 0.25 gives 0.
float inside(float distance) { return num::clamp(0.5f - distance * density, 0.0f, 1.0f); }

// How far a point lies outside a square with round corners.
float roundSquare(Vec2 p, float half, float radius) {
  // Measured from the middle of the corner's circle. With half 16 and radius 9, the point (16, 0)
  // gives (9, -7) and so distance 0; the middle gives -16.
  const Vec2 q{std::fabs(p.x) - half + radius, std::fabs(p.y) - half + radius};
  return Vec2{std::max(q.x, 0.0f), std::max(q.y, 0.0f)}.length() +
         std::min(std::max(q.x, q.y), 0.0f) - radius;
}

float stroke(Vec2 p, Vec2 from, Vec2 to, float width) {
  const Vec2 way = to - from, gone = p - from;
  // The nearest point on the line, held to its ends, which makes them round. The two ends must
  // differ, else this divides by zero.
  const float share =
      num::clamp((gone.x * way.x + gone.y * way.y) / (way.x * way.x + way.y * way.y), 0.0f, 1.0f);
  return (gone - way * share).length() - width / 2;
}

// A plate with a rim: light above and dark below makes it stand out, the reverse lies deeper.
Shade plate(Vec2 p, float half, float radius, float top, float bottom, float rim) {
  const float outer = roundSquare(p, half, radius), height = p.y / half;
  const float body = num::lerp(bottom, top, (height + 1) / 2);
  // For the button, the upper edge is 0.95 + 0.3, held to 1, and the lower one 0.74 - 0.3 = 0.44.
  const float edge = num::clamp(body + rim * height, 0.0f, 1.0f);
  // Adding 2 moves the border inwards, so the rim is two units wide before the body takes over.
  return {num::lerp(edge, body, inside(outer + 2)), inside(outer)};
}

Shade button(Vec2 p) { return plate(p, 16, 9, 0.95f, 0.74f, 0.3f); }

struct Drawing {
  std::string_view name;
  int size;
  // Twice the border has to stay below the size, so that a middle is left to stretch: Pill has 2
  // units of it. With 0 the picture is stretched as a whole.
  int border;  // in UI units; keeps its size when the picture is stretched
  Shade (*shade)(Vec2 p);
  Color color = {1, 1, 1};  // most are white, to be tinted
};

constexpr Drawing drawings[] = {
    {"Frame", 48, 18, [](Vec2 p) { return plate(p, 24, 14, 1, 0.86f, 0.3f); }},
    {"Button", 32, 12, button},
    {"Tab", 32, 12, button, {0.3f, 0.57f, 0.83f}},
    {"Slot", 32, 12, [](Vec2 p) { return plate(p, 16, 8, 0.9f, 1, -0.35f); }},
    {"Pill", 32, 15, [](Vec2 p) { return plate(p, 16, 16, 1, 1, 0); }},
    {"Flat", 4, 1,
     [](Vec2) {
       return Shade{1, 1};
     }},
    {"Shadow", 64, 30,
     [](Vec2 p) {
       // Grows from 0 at the edge to 1 at 26 units inside; the curve below starts and ends flat,
       // so no line shows where the shadow begins.
       const float depth = num::clamp(-roundSquare(p, 32, 28) / 26, 0.0f, 1.0f);
       return Shade{0, depth * depth * (3 - 2 * depth)};
     }},
    {"Check", 32, 0,
     [](Vec2 p) {
       return Shade{
           1, inside(std::min(stroke(p, {-9, 0}, {-3, -7}, 5), stroke(p, {-3, -7}, {9, 8}, 5)))};
     }},
    {"Cross", 32, 0,
     [](Vec2 p) {
       return Shade{1, inside(std::min(stroke(p, {-8, -8}, {8, 8}, 4.5f),
                                       stroke(p, {-8, 8}, {8, -8}, 4.5f)))};
     }},
};

Ref<Texture> draw(const Drawing& drawing) {
  const int size = drawing.size * density;
  const Ref<Texture> texture = Texture::create("Kit/" + std::string(drawing.name), size, size);
  for (int i = 0; i < size * size; ++i) {
    // Middle of a pixel in units from the middle of the picture: with 64 pixels, pixel 0 lies at
    // -15.75 and pixel 63 at 15.75. Rows run downwards, hence the minus for y below.
    const auto place = [&](int pixel) {
      return (static_cast<float>(pixel) + 0.5f - static_cast<float>(size) / 2) / density;
    };
    const Shade shade = drawing.shade({place(i % size), -place(i / size)});
    std::uint8_t* const pixel = &texture->pixels[static_cast<std::size_t>(i) * 4];
    pixel[0] = static_cast<std::uint8_t>(num::round(shade.light * drawing.color.r * 255));
    pixel[1] = static_cast<std::uint8_t>(num::round(shade.light * drawing.color.g * 255));
    pixel[2] = static_cast<std::uint8_t>(num::round(shade.light * drawing.color.b * 255));
    pixel[3] = static_cast<std::uint8_t>(num::round(shade.cover * 255));
  }
  texture->changed();
  return texture;
}

}  // namespace

Ref<Atlas> atlas() {
  Ref<Atlas> atlas = Atlas::named("Kit");
  for (const Drawing& drawing : drawings) {
    const std::string name(drawing.name);
    // Pictures that are there already, from an earlier call or from elsewhere, keep their look and
    // density.
    if (atlas->has(name)) continue;
    atlas->add(name, draw(drawing), drawing.border * density);
    // Lets Image turn the border back into units: 12 units are added as 24 pixels and shown as 12
    // again.
    atlas->frames[name].density = density;
  }
  return atlas;
}

Node& node(Node& above, const std::string& name, Vec2 at, Vec2 size) {
  Node& made = *Node::create(name, &above);
  // A child is scaled by the node above, so that is divided out: below one of 200 by 50, a size of
  // 100 by 25 becomes a scale of 0.5 by 0.5. Neither x nor y of that scale may be 0.
  const Vec3 unit = above.localScale();
  made.localPosition({at.x / unit.x, at.y / unit.y});
  made.localScale({size.x / unit.x, size.y / unit.y, 1});
  return made;
}

Image& picture(Node& above, const std::string& name, std::string_view picture, Vec2 at, Vec2 size,
               Color color) {
  Image& image = *node(above, name, at, size).add<Image>();
  image.atlas = atlas();
  image.picture(std::string(picture));
  image.mode = Image::Mode::Sliced;
  image.color = color;
  return image;
}

Label& label(Node& above, const std::string& name, const std::string& text, Vec2 at, float size,
             Color color, Pivot pivot) {
  Label& label = *node(above, name, at, {size, size}).add<Label>();
  // Goes through key(), so the text may be a key and then follows the language.
  label.key(text);
  label.color = color;
  label.pivot = pivot;
  return label;
}

Vec2 buttonSize(const std::string& caption) {
  const Ref<Font> font = Font::standard();
  float width = 0;
  for (const char32_t letter : text::characters(caption)) width += font->advance(letter);
  // One letter height is left free on both sides, and short captions get the least width: 6 * 19 +
  // 8 = 122, at a height of 46.
  return {std::ceil(std::max(6 * textSize, width * textSize + 2 * textSize)) + rimSize.x,
          std::ceil(2.4f * textSize)};
}

void makeButton(Node& node, const std::string& caption, Vec2 size) {
  picture(node, "Rim", "Button", {}, size, rim);
  picture(node, "Plate", "Button", {}, size - rimSize, action);
  // The reverse of the height in buttonSize(): a button 36 high gets letters of 15, and from 46
  // upwards they stay at 19.
  label(node, "Caption", caption, {0, 1}, std::min(textSize, size.y / 2.4f), light).outline =
      outline;
  node.add<BoxCollider>()->size = {size.x, size.y, 0};
  node.add<PressOffset>()->offset = {0, -2};
}

void resize(Node& node, Vec2 size) {
  auto* collider = node.get<BoxCollider>();
  // A widget's size is its scale, so nothing below needs fitting.
  if (!collider || node.get<Widget>()) {
    node.localScale({size.x, size.y, node.localScale().z});
    return;
  }
  for (Node* child : node.children()) {
    auto* image = child->get<Image>();
    if (!image) continue;
    const Vec2 free = collider->size.xy() - image->size();  // a plate leaves some for its rim
    // Rim and plate pass, with 0 and rimSize left free; smaller images such as icons keep their
    // size. When a button grows from 122 to 200 in width, its plate goes from 114 to 192.
    const bool fills = free.x >= 0 && free.x <= rimSize.x && free.y >= 0 && free.y <= rimSize.y;
    if (fills) image->size(size - free);
  }
  // Set last, as the loop compares the images with the old size.
  collider->size = {size.x, size.y, collider->size.z};
}

}  // namespace kit
