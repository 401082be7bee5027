/*
 * Rebuilds the frames of an atlas from a sprite sheet's JSON, and hooks images so that they can
 * change atlas when their picture is set. The text is first read into entries in full, so a fault
 * in it throws before the atlas is touched. Each entry then becomes a frame: an upright one shows
 * a part of the texture the atlas already had, a turned one gets a small texture of its own.
 * Borders are not read from the JSON but carried over from the former frames.
 */
#include "core/json/RuntimeJSON.h"
#include "engine/draw/Atlas.h"
#include "engine/object/Node.h"
#include "engine/store/Resources.h"
#include "engine/widgets/Image.h"
#include "game/objects/QELObjectID.h"
#include "scripting/Player2PlayerProxy.h"
#include "ui/windows/QuvUIUtility.h"

namespace QuvLua {

namespace {

struct SheetEntry {
  std::string name;
  int x = 0, y = 0, width = 0, height = 0;
  bool rotated = false;  // it lies in the sheet turned clockwise by a quarter
};

int wholeNumber(const JsonMap& map, const char* key) {
  int number = 0;
  if (text::parse(map.get(key).text(), number)) return number;
  throw std::invalid_argument(fmt::format("a sprite's \"{}\" is no whole number", key));
}

std::vector<SheetEntry> readSheet(const std::string& json) {
  const JsonValue sheet = VqJson::RuntimeJSON::jsonDecode(json);
  const JsonValue frames = sheet.map() ? sheet.map()->get("frames") : JsonValue();
  if (!frames.map()) throw std::invalid_argument("the text describes no sprites");
  std::vector<SheetEntry> entries;
  for (const auto& [name, value] : *frames.map()) {
    const JsonValue frame = value.map() ? value.map()->get("frame") : JsonValue();
    const JsonValue rotated = value.map() ? value.map()->get("rotated") : JsonValue();
    // The test is whether "rotated" is there as a boolean, not whether it is true: a sprite with
    // false passes. One bad sprite rejects the whole sheet.
    if (!frame.map() || !rotated.get<bool>())
      throw std::invalid_argument("the sprite " + std::string(name) + " is not described");
    const JsonMap& place = *frame.map();
    entries.push_back({std::string(name), wholeNumber(place, "x"), wholeNumber(place, "y"),
                       wholeNumber(place, "w"), wholeNumber(place, "h"), *rotated.get<bool>()});
  }
  return entries;
}

// A picture of its own for a sprite that lies turned in the sheet.
Ref<Texture> upright(const Texture& sheet, const SheetEntry& entry) {
  const Ref<Texture> made = Texture::create(entry.name, entry.width, entry.height);
  for (int y = 0; y < entry.height; ++y) {
    for (int x = 0; x < entry.width; ++x) {
      // Width and height are those of the upright picture, so in the sheet it takes up height
      // columns and width rows. A sprite 3 wide and 2 high at 10, 20 gets its pixel 0, 0 from
      // column 11, row 20 and its pixel 2, 1 from column 10, row 22.
      const int column = entry.x + entry.height - 1 - y, row = entry.y + x;
      if (column >= sheet.width || row >= sheet.height) continue;
      std::copy_n(&sheet.pixels[static_cast<std::size_t>(row * sheet.width + column) * 4], 4,
                  &made->pixels[static_cast<std::size_t>(y * entry.width + x) * 4]);
    }
  }
  made->changed();
  return made;
}

// The border that is never stretched, from the former sprite of that name if it was as wide, or
// turned if it was as high as this one is wide.
Rect innerOf(const Rect& outer, const Atlas::Frame& old) {
  const auto same = [](float a, float b) { return std::fabs(a - b) <= 1e-6f * std::fabs(a); };
  const float right = old.inner.x - old.outer.x, down = old.inner.y - old.outer.y;
  // With an old outer of 100, 50, 40, 30 and an inner of 104, 56, 20, 10, a new outer of 0, 0, 40,
  // 30 gets the inner 4, 6, 20, 10. If the new one is 30 wide, the sides swap and it gets 6, 4,
  // 10, 20.
  if (same(outer.width, old.outer.width))
    return {outer.x + right, outer.y + down, old.inner.width, old.inner.height};
  if (same(outer.width, old.outer.height))
    return {outer.x + down, outer.y + right, old.inner.height, old.inner.width};
  return outer;
}

}  // namespace

void Player2PlayerProxy::FixedBuildingPLIXAtlas(int oid, const std::string& json) {
  const Node* const screen =
      Resources::load<Node>("PLIXBuildings/PLIX_" + enumText(QELObjectID(oid)));
  const Image* const base = screen ? screen->find<Image>("BuildingBase") : nullptr;
  // Without the screen, its base image or an atlas nothing happens, and the text is not even read.
  if (base && base->atlas) FixedAtlasSprites(base->atlas, json);
}

void Player2PlayerProxy::FixedAtlasSprites(Atlas* atlas, const std::string& json) {
  const std::vector<SheetEntry> entries = readSheet(json);
  Atlas::Frame sheet;
  // A copy of the first frame with a texture, which keeps that texture in hand once the frames are
  // emptied below. An atlas without one stays as it was.
  for (const auto& [name, frame] : atlas->frames) {
    if (frame.texture && !sheet.texture) sheet = frame;
  }
  if (!sheet.texture) return;
  const Dictionary<std::string, Atlas::Frame> former = std::exchange(atlas->frames, {});
  for (const SheetEntry& entry : entries) {
    Atlas::Frame& frame = atlas->frames[entry.name];
    frame.name = entry.name;
    frame.texture = entry.rotated ? upright(*sheet.texture, entry) : sheet.texture;
    if (!entry.rotated) frame.file = sheet.file;
    frame.outer = {entry.rotated ? 0 : static_cast<float>(entry.x),
                   entry.rotated ? 0 : static_cast<float>(entry.y), static_cast<float>(entry.width),
                   static_cast<float>(entry.height)};
    frame.inner = frame.outer;
    for (const auto& [name, old] : former) {
      // Names match in any case of letters; a sprite new to the atlas keeps its whole area as
      // inner.
      if (text::equalsIgnoringCase(name, entry.name)) frame.inner = innerOf(frame.outer, old);
    }
  }
}

void Player2PlayerProxy::AttachSpriteEvent() {
  // There is one hook for all images, so this replaces whatever was set before.
  Image::pictureHook() = {this, [](Image& image, const std::string& name) {
                            QuvUIUtility::AutoSetCustomAtlas(&image, name);
                          }};
}

void Player2PlayerProxy::DetachSpriteEvent() { Image::pictureHook() = nullptr; }

}  // namespace QuvLua
