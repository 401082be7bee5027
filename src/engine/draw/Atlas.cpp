#include "engine/draw/Atlas.h"

#include "engine/draw/ShapePainter.h"
#include "engine/store/Files.h"

DESCRIBE(Atlas, Asset) { FIELDS(replacement); }

namespace {

// The atlases that come with the program and those made since, by name in lower case. The one
// without a name holds the pictures that all of them show.
struct Atlases {
  Dictionary<std::string, Ref<Atlas>> byName;

  Atlas& get(const std::string& name) {
    // A reference into the table, so filling it below also registers the new atlas. Only the key
    // is in lower case; the atlas keeps the name as first asked for.
    Ref<Atlas>& atlas = byName[text::lower(name)];
    if (!atlas) {
      atlas = Asset::own(std::make_unique<Atlas>());
      atlas->name = name;
    }
    return *atlas;
  }

  // "heroes/Athena@12.png"
  void load(const std::string& folder, const std::string& file) {
    const std::size_t slash = file.find('/'), dot = file.rfind('.');
    // Without a dot rfind gives npos, which min turns into the length: the ending is then empty
    // and the file is skipped.
    const std::string ending = text::lower(file.substr(std::min(dot, file.size())));
    if (ending != ".png" && ending != ".jpg") return;
    std::string picture = file.substr(slash == file.npos ? 0 : slash + 1);
    picture.resize(picture.rfind('.'));
    int border = 0;
    // "Athena@12" becomes the picture "Athena" with a border of 12. If no number can be read after
    // the @, the name stays whole.
    if (const std::size_t at = picture.rfind('@');
        at != picture.npos && text::parse(picture.substr(at + 1), border)) {
      picture.resize(at);
    }
    Atlas& atlas = get(slash == file.npos ? "" : file.substr(0, slash));
    if (const Ref<Texture> texture = Texture::load(folder + "/" + file)) {
      atlas.add(picture, texture, border);
      // Must come after add(), which resets the whole frame and with it the file.
      atlas.frames[picture].file = folder + "/" + file;
    }
  }

  Atlases() {
    const std::string folder = Files::application() + "/pictures";
    for (const std::string& file : Files::list(folder)) load(folder, file);
  }
};
Static<Atlases> atlases_;
Static<Dictionary<std::string, Atlas::Frame>> standIns_;

Atlas::Frame tile(const std::string& picture) {
  constexpr float size = 64;
  const std::size_t hash = std::hash<std::string>()(picture);
  // Six bits of the hash give 0 to 63, so each part of the colour lies between 0.3 and about 0.79:
  // never too dark, and light enough to differ from the white text.
  const auto part = [&](int bits) { return 0.3f + static_cast<float>(hash >> bits & 63) / 128; };
  ShapePainter painter({size, size}, 1);
  painter.box({2, 2, size - 4, size - 4}, 8, Paint::solid({part(0), part(8), part(16)}));
  painter.text(picture, {size / 2, size / 2}, 16, size - 12, Color::white());
  Atlas::Frame frame;
  frame.name = picture;
  frame.texture = painter.finish(picture);
  frame.outer = frame.inner = {0, 0, size, size};
  frame.standIn = true;
  return frame;
}

const Atlas& shownFor(const Atlas& atlas) {
  const Atlas* shown = &atlas;
  // The limit of eight steps ends the walk even if atlases replace each other in a ring.
  for (int i = 0; i < 8 && shown->replacement; ++i) shown = shown->replacement;
  return *shown;
}

}  // namespace

Atlas::Artist Atlas::artist{tile, [](const std::string&) { return Vec2{0.5f, 0.5f}; }};

Ref<Atlas> Atlas::named(const std::string& name) { return &atlases_->get(name); }

std::vector<Ref<Atlas>> Atlas::all() {
  std::vector<Ref<Atlas>> found;
  for (const auto& [name, atlas] : atlases_->byName) {
    if (atlas) found.push_back(atlas);
  }
  return found;
}

Ref<Atlas> Atlas::holding(const std::string& picture) {
  for (const Ref<Atlas>& atlas : all()) {
    // The search looks into the replacement, but the atlas returned is the one replaced, so its
    // users still follow later changes.
    if (shownFor(*atlas).frames.contains(picture)) return atlas;
  }
  return {};
}

void Atlas::add(const std::string& picture, const Ref<Texture>& texture, int border) {
  Frame& frame = frames[picture];
  frame = {};
  frame.name = picture;
  frame.texture = texture;
  frame.foot = artist.foot(picture);
  frame.outer = {0, 0, static_cast<float>(texture->width), static_cast<float>(texture->height)};
  // At most half the shorter side, or the inner rectangle would get a negative size: a border of
  // 40 on a picture of 100 by 60 becomes 30, which leaves 40 by 0.
  const float width =
      static_cast<float>(std::clamp(border, 0, std::min(texture->width, texture->height) / 2));
  frame.inner = {width, width, frame.outer.width - 2 * width, frame.outer.height - 2 * width};
}

void Atlas::unloadTextures() {
  for (auto& [name, frame] : frames) {
    // Pictures added without a file stay loaded, as there is nothing to load them from again.
    if (frame.texture && !frame.file.empty()) frame.texture->unload();
  }
}

bool Atlas::has(const std::string& picture) const {
  return shownFor(*this).frames.contains(picture) || atlases_->get("").frames.contains(picture);
}

const Atlas::Frame* Atlas::frame(const std::string& picture) const {
  const Frame* frame = shownFor(*this).frames.find(picture);
  if (!frame) frame = atlases_->get("").frames.find(picture);
  if (!frame) return standIn(picture);
  if (!frame->texture && !frame->file.empty()) frame->texture = Texture::load(frame->file);
  return frame;
}

const Atlas::Frame* Atlas::standIn(const std::string& picture) {
  if (picture.empty()) return nullptr;
  Frame& frame = (*standIns_)[picture];
  // Drawn on the first request for this name and kept; a later change of artist does not redraw
  // it.
  if (!frame.texture) frame = artist.draw(picture);
  return &frame;
}
